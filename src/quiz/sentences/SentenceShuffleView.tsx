import { View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { QuestionFrame } from '../QuestionFrame';
import { useSentenceInput } from './useSentenceInput';
import { useSubmit } from '../useSubmit';
import { Verdict } from '../Verdict';
import type { CheckedViewProps } from '../viewProps';
import { WordBank } from './WordBank';

export function SentenceShuffleView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
  submitRef,
  onSubmitReady,
}: CheckedViewProps<'sentence_shuffle'>) {
  const { t } = useI18n();
  const input = useSentenceInput(question.shuffledWords, onSubmitReady);
  const answer = question.correctWords.join(' ');
  const isCorrect = input.text === answer;
  useSubmit(submitRef, () => {
    if (input.text) onAnswer(isCorrect);
  });
  return (
    <QuestionFrame task={t('exercise.sentenceShuffle.prompt')} styles={styles}>
      <View style={styles.promptCard}>
        <Text style={styles.promptText}>{question.sentenceCn}</Text>
      </View>
      <WordBank
        input={input}
        placeholder={t('exercise.sentenceShuffle.placeholder')}
        isLocked={isAnswered}
        styles={styles}
        theme={theme}
      />
      <Verdict isCorrect={isAnswered && input.text ? isCorrect : null} answer={answer} />
    </QuestionFrame>
  );
}
