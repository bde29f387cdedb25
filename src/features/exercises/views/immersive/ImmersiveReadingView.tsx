/*
 * Shows a passage, a question about it and the options. It keeps no state: OptionList takes the
 * answering props and deals with the choice and the explanation.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/text';
import { OptionList, QuestionFrame } from '@/quiz';
import type { Theme } from '@/theme';

import type { ExerciseViewProps } from '../exerciseViewProps';
import { Passage } from './Passage';

export function ImmersiveReadingView({
  question,
  ...answering
}: ExerciseViewProps<'immersive_reading'>) {
  const { passage, questionText, options, answer, explanation } = question;
  const { styles, theme } = answering;
  const own = createOwnStyles(theme);
  return (
    <QuestionFrame task="Read and answer" styles={styles}>
      <Passage text={passage} styles={styles} theme={theme} />
      <Text style={[styles.questionType, own.question]}>{questionText}</Text>
      <OptionList options={options} answer={answer} explanation={explanation} {...answering} />
    </QuestionFrame>
  );
}

/**
 * Listed after questionType where the question is drawn, so its size and colour win over the
 * shared style.
 */
const createOwnStyles = ({ colors, fontScale }: Theme) =>
  StyleSheet.create({
    question: { fontSize: fontScale(20), lineHeight: fontScale(28), color: colors.text.primary },
  });
