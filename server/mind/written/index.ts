/*
 * Fulfils the Mind interface by handing each request to a function that works by rule. Those
 * functions are called directly, and the async wrappers turn their results into promises, so a
 * thrown error reaches the caller as a rejection.
 */
import { isKnownPhrase, translate } from '../../translation';
import type { Mind } from '../types';
import { judgeWrittenAnswer } from './answer';
import { writeAssistantAnswer } from './assistant';
import { playWrittenAdventure } from './chat/adventure';
import { writeReply } from './chat/reply';
import { correctWrittenDiary } from './diary';
import { explainWrittenExercise } from './exercise';
import { noteWords } from './notes';
import { reviewText } from './review';
import { scoreWrittenSentence } from './sentence';
import { writeWordExplanation } from './wordExplanation';

/** Answers from written texts and by rule. */
export const writtenMind: Mind = {
  chat: async (request) => writeReply(request),
  review: async (request) => reviewText(request),
  // A text that isn't a known phrase is still translated, but marked as literal.
  translate: async (text, to) => ({
    translation: translate(text, to),
    isLiteral: !isKnownPhrase(text, to),
  }),
  explainWord: async (word) => writeWordExplanation(word),
  // At most one word is explained, from band 2 on; without a note the answer is an empty string,
  // not undefined.
  explainSentence: async ({ en, zh }) => noteWords(en, zh, { most: 1, leastBand: 2 }) ?? '',
  scoreSentence: async (request) => scoreWrittenSentence(request),
  correctDiary: async (request) => correctWrittenDiary(request),
  assist: async (request) => writeAssistantAnswer(request),
  judgeAnswer: async (request) => judgeWrittenAnswer(request),
  playAdventure: async (request) => playWrittenAdventure(request),
  explainExercise: async (request) => explainWrittenExercise(request),
};
