/*
 * Mixes a sentence's words with its distractors into one bank for `WordOrderQuiz`. No count shows
 * when the answer is complete, so each change is told; taking out the last word sends an empty
 * text, which disables the submit button.
 */
import { useMemo } from 'react';

import { useI18n } from '@/i18n';
import { shuffleArray } from '@/shuffleArray';

import type { GrammarQuizProps } from './quizProps';
import { WordOrderQuiz } from './WordOrderQuiz';

/** The words of a sentence among others that don't belong there. */
export function WordAssemblyQuiz(props: GrammarQuizProps) {
  const { t } = useI18n();
  const { words, distractors } = props.question;
  // Without the memo each tap would deal the chips anew. The lists are defaulted inside it,
  // because a fresh `[]` per render as a dependency would reshuffle too.
  const bank = useMemo(
    () => shuffleArray([...(words ?? []), ...(distractors ?? [])]),
    [words, distractors],
  );
  return (
    <WordOrderQuiz
      {...props}
      task={t('learn.selectWords')}
      bank={bank}
      onChange={(placed) => props.onSelect(placed.join(' '))}
    />
  );
}
