import type { ConversationEvaluation } from '@/api/stories';

import type { AnswerRequest } from '../types';
import { reviewText } from './review';

const wordsOf = (text: string): string[] => text.toLowerCase().match(/[a-z']+/g) ?? [];

/** Too common to tell whether an answer says what was expected. */
const SMALL = new Set(
  "a an the i i'm you he she it we they is am are to of in on at and my".split(' '),
);

/** By the share of the expected answer's words that carry meaning. */
export function judgeWrittenAnswer(request: AnswerRequest): ConversationEvaluation {
  const given = new Set(wordsOf(request.answer));
  const expected = wordsOf(request.expectedAnswer).filter((word) => !SMALL.has(word));
  const share = expected.filter((word) => given.has(word)).length / Math.max(expected.length, 1);
  const review = reviewText({ text: request.answer });
  const achieved = share >= 0.4;
  return {
    achieved,
    score: achieved ? review.score : Math.min(5, Math.round(share * 10)),
    feedback: achieved
      ? (review.tips ?? '说得好，意思清楚。')
      : `可以这样说：${request.expectedAnswer}`,
    corrections: review.mistakes.map(({ original, corrected }) => ({ original, corrected })),
  };
}
