import type { WordId } from '@/ids';
import { shuffleArray } from '@/shuffleArray';

import { drawOne } from './examples';
import {
  generateCompleteTranslation,
  generateDictation,
  generateFillBlank,
  generateListenChoice,
  generateListenRepeat,
  generateMatchingPairs,
  generateMeaningChoice,
  generatePerfectPronunciation,
  generateReadAloud,
  generateReadRespond,
  generateSentenceShuffle,
  generateTranslation,
  generateWordPuzzle,
  type QuizWord,
} from './generators';
import type { QuizQuestion } from './records';

type Made = QuizQuestion | null;
type Generator = (word: QuizWord) => Made | Promise<Made>;

const FEWEST_TO_MATCH = 5;
const STAGE_3_WORDS = 8;
const STAGE_3_FEWEST = 5;
const REVIEW_WORDS = 20;
const PRACTICE_QUESTIONS = 20;

/** Tries generators in their order until one gives a question. */
async function firstOf(word: QuizWord, ...generators: Generator[]): Promise<QuizQuestion[]> {
  for (const generate of generators) {
    const question = await generate(word);
    if (question) return [question];
  }
  return [];
}

/** One word after another: all at once would only queue up in the database. */
async function askEach(
  words: readonly QuizWord[],
  askOne: (word: QuizWord) => Promise<QuizQuestion[]>,
): Promise<QuizQuestion[]> {
  const questions: QuizQuestion[] = [];
  for (const word of words) questions.push(...(await askOne(word)));
  return questions;
}

/** The meaning of every word, then one more question for each of the extra words. */
export async function generateStage2Questions(
  words: readonly QuizWord[],
  extraWordIds: readonly WordId[] = [],
): Promise<QuizQuestion[]> {
  const extra = words.filter(({ id }) => extraWordIds.includes(id));
  return [
    ...(await askEach(words, (word) => firstOf(word, generateMeaningChoice))),
    ...(await askEach(extra, generateExtraQuestion)),
  ];
}

const EXTRA_KINDS: readonly (readonly Generator[])[] = [
  [generateListenChoice],
  [generateFillBlank, generateWordPuzzle],
  [generateCompleteTranslation, generateWordPuzzle],
  [generateWordPuzzle],
  [generateReadRespond, generateMeaningChoice],
];

const generateExtraQuestion = (word: QuizWord) => firstOf(word, ...drawOne(EXTRA_KINDS)!);

const SENTENCE_KINDS: readonly Generator[] = [
  generateTranslation,
  generateSentenceShuffle,
  generateReadAloud,
  generateDictation,
  generateListenRepeat,
];

/** They need neither voice nor ear, and so no connection. */
const WRITTEN_KINDS: readonly Generator[] = [generateTranslation, generateSentenceShuffle];

/** Whole sentences, about the words answered wrongly before when there are any. */
export async function generateStage3Questions(
  words: readonly QuizWord[],
  wrongWordIds: readonly WordId[] = [],
  isOffline = false,
): Promise<QuizQuestion[]> {
  const kinds = isOffline ? WRITTEN_KINDS : SENTENCE_KINDS;
  const focus = wrongWordIds.length ? words.filter(({ id }) => wrongWordIds.includes(id)) : words;
  const pool = focus.length >= STAGE_3_FEWEST ? focus : [...focus, ...words];
  const source = shuffleArray(pool).slice(0, STAGE_3_WORDS);
  const questions = await askEach(source, (word) => firstOf(word, drawOne(kinds)!));
  for (const word of source) {
    if (questions.length >= STAGE_3_FEWEST) break;
    questions.push(...(await firstOf(word, generateSentenceShuffle, generateTranslation)));
  }
  return questions;
}

/** The spelling or the sound of single words, those answered wrongly before first. */
export function generateWordTasks(
  words: readonly QuizWord[],
  wrongWordIds: readonly WordId[],
  isOffline = false,
): Promise<QuizQuestion[]> {
  const wasWrong = ({ id }: QuizWord) => wrongWordIds.includes(id);
  const ordered = [
    ...shuffleArray(words.filter(wasWrong)),
    ...shuffleArray(words.filter((word) => !wasWrong(word))),
  ];
  const kinds = isOffline ? [generateWordPuzzle] : [generateWordPuzzle, generateListenChoice];
  return askEach(ordered.slice(0, STAGE_3_WORDS), (word) => firstOf(word, drawOne(kinds)!));
}

/** A mixed review of at most twenty words, opened by matching five of them. */
export async function generateReviewQuestions(words: readonly QuizWord[]): Promise<QuizQuestion[]> {
  const taken = shuffleArray(words).slice(0, REVIEW_WORDS);
  return [
    ...openWithPairs(taken),
    ...(await askEach(taken, (word) => firstOf(word, ...drawReviewKind()))),
  ];
}

function drawReviewKind(): Generator[] {
  const chance = Math.random();
  if (chance < 0.3) return [generateMeaningChoice];
  if (chance < 0.5) return [generateListenChoice];
  if (chance < 0.65) return [generateFillBlank, generateWordPuzzle];
  if (chance < 0.8) return [generateWordPuzzle];
  return [generateReadRespond, generateMeaningChoice];
}

const openWithPairs = (words: readonly QuizWord[]) =>
  words.length >= FEWEST_TO_MATCH ? [generateMatchingPairs(words)] : [];

export type PracticeCategory = 'spelling' | 'meaning' | 'listening' | 'pronunciation';

/** Pairs are matched once at the beginning, so they are not among these. */
const CATEGORY_KINDS: Record<PracticeCategory, readonly Generator[]> = {
  spelling: [generateFillBlank, generateCompleteTranslation, generateWordPuzzle],
  meaning: [generateMeaningChoice, generateReadRespond],
  listening: [generateListenChoice, generateDictation],
  pronunciation: [generatePerfectPronunciation],
};

/** At most twenty questions that train the given skills. */
export async function generatePracticeQuestions(
  words: readonly QuizWord[],
  categories: readonly PracticeCategory[],
): Promise<QuizQuestion[]> {
  const shuffled = shuffleArray(words);
  const kinds = [...new Set(categories)].flatMap((category) => CATEGORY_KINDS[category]);
  const questions = categories.includes('meaning') ? openWithPairs(shuffled) : [];
  for (const word of shuffled) {
    const generate = drawOne(kinds);
    if (!generate || questions.length >= PRACTICE_QUESTIONS) break;
    questions.push(...(await firstOf(word, generate)));
  }
  return questions;
}

/** Three questions for every word: its meaning, its sound, its spelling. */
export async function generateReviewSessionQuestions(
  words: readonly QuizWord[],
): Promise<QuizQuestion[]> {
  const meanings = await askEach(words, (word) => firstOf(word, generateMeaningChoice));
  const sounds = await askEach(words, (word) => firstOf(word, generateListenChoice));
  const spellings = await askEach(words, (word) =>
    firstOf(word, ...shuffleArray([generateFillBlank, generateWordPuzzle, generateDictation])),
  );
  return [meanings, sounds, spellings].flatMap((block) => shuffleArray(block));
}
