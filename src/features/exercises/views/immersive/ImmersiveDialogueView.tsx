/*
 * Shows a dialogue with one line left blank and, below it, the options to fill it. A tap on an
 * option goes through OptionList, which gets the answering props and so reports the answer, while
 * this view notes the option to write it into the gap. The gap is filled once isAnswered comes
 * back from the parent; until then it is drawn dashed and in italics.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { OptionList, QuestionFrame } from '@/quiz';
import type { Theme } from '@/theme';

import type { ExerciseViewProps } from '../exerciseViewProps';
import { ScriptLine } from '../ScriptLine';

const BLANK_LINE = '______';

/** A dialogue without one of its lines; the chosen one takes its place. */
export function ImmersiveDialogueView({
  question,
  ...answering
}: ExerciseViewProps<'immersive_dialogue'>) {
  const { context, dialogue, blankLineIndex, options, answer } = question;
  // The rest props are read here for the look and also handed on whole to OptionList, so a new
  // prop of the view reaches the list by itself.
  const { isAnswered, styles, theme } = answering;
  // The first choice stays: later calls keep the value already there. It is null until a tap, and
  // if the question is answered without one, the gap goes on showing underscores.
  const [chosen, setChosen] = useState<string | null>(null);
  const own = createOwnStyles(theme);
  return (
    <QuestionFrame task="Choose the best response" styles={styles}>
      <Text style={own.context}>{context}</Text>
      <View style={own.dialogue}>
        {dialogue.map(({ speaker, text }, at) => {
          const isBlank = at === blankLineIndex;
          // Apart from isBlank because the gap keeps its border after the answer but loses the
          // dashes and the faded text.
          const isOpen = isBlank && !isAnswered;
          return (
            <ScriptLine
              key={at}
              speaker={speaker}
              style={[isBlank && own.blank, isOpen && own.open]}
              theme={theme}
            >
              <Text style={[own.text, isOpen && own.openText]}>
                {isBlank ? (isAnswered && chosen) || BLANK_LINE : text}
              </Text>
            </ScriptLine>
          );
        })}
      </View>
      <OptionList
        options={options}
        answer={answer}
        {...answering}
        onChoose={(option) => setChosen((first) => first ?? option)}
        styles={{ ...styles, optionText: { ...styles.optionText, ...own.option } }}
      />
    </QuestionFrame>
  );
}

const createOwnStyles = ({ colors, spacing, typography, fontScale }: Theme) =>
  StyleSheet.create({
    context: {
      ...typography.textStyles.caption,
      textAlign: 'center',
      color: colors.text.tertiary,
    },
    dialogue: { gap: spacing.spacing[3] },
    blank: {
      borderWidth: 1,
      borderColor: colors.primary,
      backgroundColor: `${colors.primary}10`,
    },
    open: { borderStyle: 'dashed' },
    text: { ...typography.textStyles.body, color: colors.text.primary },
    openText: { fontStyle: 'italic', color: colors.text.disabled },
    option: { fontSize: fontScale(16), lineHeight: fontScale(22) },
  });
