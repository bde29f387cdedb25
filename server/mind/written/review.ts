/*
 * Corrects a learner's text and scores it. Worrying texts, and texts without English at the start,
 * leave early with fixed answers. The rest are mended, and the mistakes found there supply both
 * the cost and the tips.
 */
import type { Review, ReviewRequest } from '../types';
import { findLoss } from './chat/care/loss';
import { findMissedQuestion } from './chat/relevance';
import { isConcerning } from './chat/safety';
import { costOf, mend } from './grammar/mend';
import { findBetterWords } from './grammar/polish';

export const FAULTLESS = 9;
const LONG_SENTENCE = 9;
const COST = { small: 0.5, large: 2 };
/** However good the English: it answers something else. */
const BEST_BESIDE_THE_POINT = 4;

const countWords = (text: string): number => text.match(/[a-z0-9']+/gi)?.length ?? 0;

/** Corrections by rule, and a score that follows from them. */
export function reviewText({ text, question }: ReviewRequest): Review {
  // Who needs help is not corrected.
  if (isConcerning(text)) {
    return { corrected: text.trim(), mistakes: [], tips: null, score: FAULTLESS };
  }
  const words = countWords(text);
  if (words === 0 || /^\p{Script=Han}/u.test(text.trim()))
    return {
      corrected: text.trim(),
      mistakes: [],
      tips: '试着用英语说一遍，哪怕只有一个词。',
      score: 2,
    };
  const { corrected, mistakes } = mend(text);
  const cost = costOf(mistakes, COST);
  // Only nine words or more can reach 10; a shorter text stops at 9.
  const best = FAULTLESS + (words >= LONG_SENTENCE ? 1 : 0);
  // Sad news may come at any time.
  const missed = question && !findLoss(text) ? findMissedQuestion(question, text) : null;
  // A cost of 0.5 from 9 leaves 8.5, which rounds back up to 9. The floor of 3 stays above the 2
  // for no English.
  const score = Math.round(Math.max(3, best - cost));

  const tips = mistakes.map((it) => `${it.original} → ${it.corrected}：${it.reason}`);
  if (missed) tips.unshift(`这句话没有回答问题：${missed}`);
  // Livelier wording is offered only when nothing else needs saying.
  if (tips.length === 0) tips.push(...findBetterWords(corrected));
  return {
    corrected,
    mistakes: mistakes.map(({ small, ...mistake }) => mistake),
    tips: tips.join('\n') || null,
    score: missed ? Math.min(score, BEST_BESIDE_THE_POINT) : score,
  };
}
