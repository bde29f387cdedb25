/*
 * Asks for the meaning of a sentence: the sentence stands on a card, with the options to choose
 * from below it.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { OptionList } from './OptionList';
import { QuestionFrame } from '../QuestionFrame';
import type { QuestionViewProps } from '../viewProps';

export function MeaningChoiceView({ question, ...answering }: QuestionViewProps<'meaning_choice'>) {
  const { t } = useI18n();
  // Read without being taken out of `answering`, so the spread below still passes the styles on to
  // `OptionList`.
  const { styles } = answering;
  return (
    <QuestionFrame task={t('exercise.meaningChoice.prompt')} styles={styles}>
      <View style={styles.promptCard}>
        <Text style={styles.promptText}>{question.sentence}</Text>
      </View>
      <OptionList options={question.options} answer={question.answer} {...answering} />
    </QuestionFrame>
  );
}
