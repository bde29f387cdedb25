/*
 * Hands a word-arranging question to the shared `WordOrder`, adding only the translated task and
 * placeholder; the answering props pass through untouched, so judging happens there.
 */
import { useI18n } from '@/i18n';
import { WordOrder } from '@/quiz';

import type { ExerciseViewProps } from './exerciseViewProps';

export function ArrangeWordsView({
  question: { hint, correctWords, shuffledWords },
  ...answering
}: ExerciseViewProps<'arrange_words'>) {
  const { t } = useI18n();
  return (
    <WordOrder
      task={t('exercise.arrange.prompt')}
      prompt={hint}
      placeholder={t('exercise.arrange.placeholder')}
      correctWords={correctWords}
      shuffledWords={shuffledWords}
      {...answering}
    />
  );
}
