import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { ChoicePractice } from './ChoicePractice';
import { PromptSentence } from './PromptSentence';
import { splitAtBlanks, splitAtMarks } from './sentenceParts';
import type { PracticeViewProps } from './types';

type BlankKind = 'fill_blank' | 'scene_choice' | 'collocation_choice';

/** A sentence with a blank and what it means. */
export function BlankPrompt({ question, styles, theme }: PracticeViewProps<BlankKind>) {
  return (
    <View style={[styles.promptCard, CARD.lines]}>
      <PromptSentence parts={splitAtBlanks(question.sentence)} styles={styles} theme={theme} />
      <Text style={styles.promptSubText}>{question.sentenceCn}</Text>
    </View>
  );
}

export const FillBlankChoiceView = (props: PracticeViewProps<'fill_blank'>) => (
  <ChoicePractice {...props} asChips>
    <BlankPrompt {...props} />
  </ChoicePractice>
);

export const CollocationChoiceView = (props: PracticeViewProps<'collocation_choice'>) => (
  <ChoicePractice {...props}>
    <BlankPrompt {...props} />
  </ChoicePractice>
);

export const SceneChoiceView = (props: PracticeViewProps<'scene_choice'>) => (
  <ChoicePractice {...props}>
    <View
      style={[props.styles.promptCard, CARD.scene, { borderLeftColor: props.theme.colors.warning }]}
    >
      <Text style={props.styles.promptSubText}>{props.question.scene}</Text>
    </View>
    <BlankPrompt {...props} />
  </ChoicePractice>
);

export function ReadRespondView(props: PracticeViewProps<'read_respond'>) {
  const { question, styles, theme } = props;
  const { t } = useI18n();
  const task = question.questionText || question.question || t('exercise.readRespond.prompt');
  return (
    <ChoicePractice {...props}>
      <View style={styles.promptCard}>
        <PromptSentence parts={splitAtMarks(question.sentence)} styles={styles} theme={theme} />
      </View>
      <Text style={[styles.hintText, CARD.upright]}>{task}</Text>
    </ChoicePractice>
  );
}

const CARD = StyleSheet.create({
  lines: { gap: 8 },
  scene: { borderLeftWidth: 4 },
  upright: { fontStyle: 'normal' },
});
