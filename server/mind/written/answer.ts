import type { ConversationEvaluation } from '@/api/stories';

import { findWord } from '../../dictionary';
import type { AnswerRequest } from '../types';
import { offerHelp } from './chat/safety';
import { FAULTLESS, reviewText } from './review';

const lemmasOf = (text: string): string[] =>
  (text.toLowerCase().match(/[a-z']+/g) ?? []).map((word) => findWord(word)?.entry.word ?? word);

/** Too common to tell whether an answer says what was expected. */
const SMALL = new Set(
  "a an the i i'm i'd you he she it we they be is am are do to of in on at and my me for would like can please with have that this".split(
    ' ',
  ),
);

const isNoun = (word: string): boolean => findWord(word)?.entry.meanings[0]?.pos === 'n.';

const shareOf = (expected: readonly string[], given: ReadonlySet<string>): number =>
  expected.length === 0 ? 0 : expected.filter((word) => given.has(word)).length / expected.length;

const ENOUGH = 0.4;

/** By the words of the expected answer that carry its meaning, most of all what it is about. */
export function judgeWrittenAnswer(request: AnswerRequest): ConversationEvaluation {
  const help = offerHelp(request.answer);
  if (help) return { achieved: true, score: FAULTLESS, feedback: help[1], corrections: [] };
  const given = new Set(lemmasOf(request.answer));
  const expected = lemmasOf(request.expectedAnswer).filter((word) => !SMALL.has(word));
  const share = Math.max(shareOf(expected, given), shareOf(expected.filter(isNoun), given));
  const review = reviewText({ text: request.answer });
  const achieved = share >= ENOUGH;
  return {
    achieved,
    score: achieved ? review.score : Math.min(5, Math.round(share * 10)),
    feedback: achieved
      ? (review.tips ?? '说得好，意思清楚。')
      : `可以这样说：${request.expectedAnswer}`,
    corrections: review.mistakes.map(({ original, corrected }) => ({ original, corrected })),
  };
}
