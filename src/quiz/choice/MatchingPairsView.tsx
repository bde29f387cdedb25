/*
 * Has the learner join pairs until none is left, then reports one right answer. The matchPairs
 * reducer holds the progress, PairColumns sends it the taps, and effects end the flash of a
 * mismatch and notice the last match.
 */
import { useEffect, useEffectEvent, useReducer } from 'react';

import { useI18n } from '@/i18n';

import { QuestionFrame } from '../QuestionFrame';
import { Verdict } from '../Verdict';
import type { QuestionViewProps } from '../viewProps';
import { matchPairs, UNMATCHED } from './matchPairs';
import { PairColumns } from './PairColumns';

const FLASH_MS = 800;

/** English on the left, Chinese on the right; wrong matches cost time only. */
export function MatchingPairsView({
  question,
  isAnswered,
  onAnswer,
  styles,
}: QuestionViewProps<'matching_pairs'>) {
  const { t } = useI18n();
  const { pairs } = question;
  const [matching, take] = useReducer(matchPairs, UNMATCHED);

  // Each mismatch is a new object, so a second one within 800 ms clears the old timer and flashes
  // for its full time.
  useEffect(() => {
    if (!matching.wrong) return;
    const timer = setTimeout(() => take('endFlash'), FLASH_MS);
    return () => clearTimeout(timer);
  }, [matching.wrong]);

  const isDone = matching.matched.length === pairs.length;
  // Reads the current isAnswered and onAnswer without making the effect run again when they
  // change.
  const answer = useEffectEvent(() => {
    if (!isAnswered) onAnswer(true);
  });
  useEffect(() => {
    if (isDone) answer();
  }, [isDone]);

  return (
    <QuestionFrame task={t('exercise.matchingPairs.prompt')} styles={styles}>
      <PairColumns
        pairs={pairs}
        matching={matching}
        isLocked={isAnswered}
        onTake={take}
        styles={styles}
      />
      <Verdict isCorrect={isAnswered ? true : null} />
    </QuestionFrame>
  );
}
