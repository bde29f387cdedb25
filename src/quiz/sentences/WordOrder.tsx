import { View } from 'react-native';

import { Text } from '@/components/text';

import { QuestionFrame } from '../QuestionFrame';
import { useSentenceInput } from './useSentenceInput';
import { useSubmit } from '../useSubmit';
import { Verdict } from '../Verdict';
import type { CheckedViewProps } from '../viewProps';
import { WordBank } from './WordBank';

interface WordOrderProps extends Omit<CheckedViewProps, 'question'> {
  /** What the learner has to do. */
  task: string;
  /** Tells what the sentence is to say. */
  prompt: string;
  placeholder: string;
  correctWords: readonly string[];
  /** May hold words that don't belong to the sentence. */
  shuffledWords: readonly string[];
}

/** A sentence to be built from its words. */
export function WordOrder({
  task,
  prompt,
  placeholder,
  correctWords,
  shuffledWords,
  isAnswered,
  onAnswer,
  styles,
  theme,
  submitRef,
  onSubmitReady,
}: WordOrderProps) {
  const input = useSentenceInput(shuffledWords, onSubmitReady);
  const answer = correctWords.join(' ');
  const isCorrect = input.text === answer;
  useSubmit(submitRef, () => {
    if (input.text) onAnswer(isCorrect);
  });
  return (
    <QuestionFrame task={task} styles={styles}>
      <View style={styles.promptCard}>
        <Text style={styles.promptText}>{prompt}</Text>
      </View>
      <WordBank
        input={input}
        placeholder={placeholder}
        isLocked={isAnswered}
        styles={styles}
        theme={theme}
      />
      <Verdict isCorrect={isAnswered && input.text ? isCorrect : null} answer={answer} />
    </QuestionFrame>
  );
}
