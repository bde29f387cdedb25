/*
 * Makes the thirty questions of a day from its date alone, with no stored state. The date becomes
 * a day number, which picks a slice of the taught words and of the scene words and also seeds the
 * random source. That one source runs through all the question builders and the final shuffle, so
 * changing the order of the calls changes everybody's questions for a given day.
 */
import type { ChallengeQuestion, TodayChallenge } from '@/api/dailyGoals';
import type { WordId } from '@/ids';
import { DAY_MS, parseLocalDate } from '@/localDate';
import { shuffleArray } from '@/shuffleArray';

import type { WordWithSentences } from '../../tools/words/readDictionary';
import { getWrittenPractices, listSceneWords } from '../content/wordPractices';
import { loadDictionary } from '../dictionary';
import { createRandom } from '../random';
import { findOthers, getCommonWords } from '../wordPractices';

/** Seconds. */
const TIME_LIMIT = 300;

/** How many questions there are of each kind. */
const KINDS = { meaningChoice: 9, wordChoice: 8, listenChoice: 6, sentenceFill: 7 };
/**
 * Must be kept equal to the sum of KINDS by hand: 9 + 8 + 6 + 7.
 */
export const QUESTION_COUNT = 30;

/** Taught at school, so that everybody has a chance. */
const EASIEST_BANDS = 3;
const SCHOOLS = ['小学', '初中', '高中'];
/** Words of a letter or two say nothing by themselves. */
const SHORTEST = 3;

/**
 * Holds one day; asking for another date replaces it. Callers share the object, so a change to it
 * would show up in everyone's challenge.
 */
let latest: TodayChallenge | null = null;

/** The questions of a day, the same for everybody. */
export function getChallenge(date: string): TodayChallenge {
  if (latest?.date === date) return latest;
  const day = Math.floor(parseLocalDate(date).getTime() / DAY_MS);
  const random = createRandom(day);
  const choices = KINDS.meaningChoice + KINDS.wordChoice + KINDS.listenChoice;
  // Draws 23 words at once so that the three kinds can't share one: the splices below take 9, then
  // 8, and leave 6 for listening.
  const words = drawForDay(day, listTaughtWords(), choices);
  const scenes = drawForDay(day, listSceneWords(), KINDS.sentenceFill);
  const questions = [
    ...words.splice(0, KINDS.meaningChoice).map((entry) => askMeaning(entry, random)),
    ...words.splice(0, KINDS.wordChoice).map((entry) => askWord(entry, random)),
    ...words.map((entry) => askSound(entry, random)),
    ...scenes.map((word) => askSentence(loadDictionary().words.get(word)!, random)),
  ];
  return (latest = {
    date,
    totalQuestions: questions.length,
    timeLimit: TIME_LIMIT,
    questions: shuffleArray(questions, random),
  });
}

/** The next so many of a list: nothing comes again before all of it was drawn. */
function drawForDay<Item>(day: number, items: readonly Item[], count: number): Item[] {
  // With 100 items and a count of 23 a round has 4 days. Day 10 is the third day of round 2 and
  // takes items 46 to 68 of that round's shuffle; the 8 items past 92 sit the round out. The list
  // must hold at least `count` items, or `days` is 0 and the remainder NaN.
  const days = Math.floor(items.length / count);
  const start = (day % days) * count;
  return shuffleArray(items, createRandom(Math.floor(day / days))).slice(start, start + count);
}

const listTaughtWords = (): WordWithSentences[] =>
  [...getCommonWords().values()]
    .flat()
    .filter(
      ({ band, word, libraries }) =>
        band <= EASIEST_BANDS &&
        word.length >= SHORTEST &&
        libraries.some((library) => SCHOOLS.includes(library)),
    );

/**
 * The answer must be among the options exactly as written: indexOf gives -1 otherwise.
 */
const ask = (
  type: keyof typeof KINDS,
  { id, word, meaningCn }: WordWithSentences,
  options: readonly string[],
  answer: string,
  sentence = '',
): ChallengeQuestion => ({
  type,
  wordId: id as WordId,
  word,
  meaningCn,
  sentence,
  options: [...options],
  correctIndex: options.indexOf(answer),
});

function askMeaning(entry: WordWithSentences, random: () => number): ChallengeQuestion {
  const options = shuffleArray([entry, ...findOthers(entry, random)], random);
  return ask(
    'meaningChoice',
    entry,
    options.map(({ meaningCn }) => meaningCn),
    entry.meaningCn,
  );
}

const askWord = (
  entry: WordWithSentences,
  random: () => number,
  type: 'wordChoice' | 'listenChoice' = 'wordChoice',
  isFit?: (other: WordWithSentences) => boolean,
): ChallengeQuestion => {
  const options = shuffleArray([entry, ...findOthers(entry, random, isFit)], random);
  return ask(
    type,
    entry,
    options.map(({ word }) => word),
    entry.word,
  );
};

/**
 * Wrong options that sound too close are kept out, since the ear alone couldn't decide between
 * them.
 */
const askSound = (entry: WordWithSentences, random: () => number): ChallengeQuestion =>
  askWord(entry, random, 'listenChoice', (other) => !soundAlike(entry, other));

/**
 * Stress, length and syllable marks don't count as sounds. A word without phonetics has none, so
 * two such words count as alike.
 */
const soundsOf = ({ phoneticUs }: WordWithSentences): string[] => [
  ...(phoneticUs ?? '').replace(/[ˈˌː.]/g, ''),
];

/** Also when a single sound tells them apart. */
export function soundAlike(one: WordWithSentences, other: WordWithSentences): boolean {
  // Strips the common beginning and the common end, then measures what is left of the longer word.
  // ʃɪp and ʃip share one sound on either side, leaving 1: alike.
  const [a, b] = [soundsOf(one), soundsOf(other)];
  const shorter = Math.min(a.length, b.length);
  let start = 0;
  while (start < shorter && a[start] === b[start]) start += 1;
  let end = 0;
  // The end may not reach into the beginning already counted. For "aba" and "ababa" the start is 3
  // and the end stays 0, leaving 2; without the limit the end would also be 3 and they would pass
  // as alike.
  while (end < shorter - start && a.at(-1 - end) === b.at(-1 - end)) end += 1;
  return Math.max(a.length, b.length) - start - end <= 1;
}

/** The situation stands above the sentence: without it several words would fit. */
function askSentence(entry: WordWithSentences, random: () => number): ChallengeQuestion {
  for (const practice of getWrittenPractices(entry, random)) {
    if (practice.type !== 'scene_choice') continue;
    const { scene, sentence, options, answer } = practice;
    return ask('sentenceFill', entry, options, answer, `${scene}\n${sentence}`);
  }
  // Reached when none of the word's practices is a scene choice; the whole day's challenge then
  // fails.
  throw new Error(`${entry.word} has no situation`);
}
