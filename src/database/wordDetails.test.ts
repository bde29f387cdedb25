/*
 * Exercises the cache of word details and the choice of words for a learning run on 120 made-up
 * words. The server call is mocked: it notes each request in asked and replies through answer,
 * which a test may replace. Both start afresh for each test. The clock moves only when a test adds
 * to now, and that carries over to the next.
 */
import { apiClient, type WordDetails } from '@/api';
import type { UserId, WordId } from '@/ids';

import { resetLearningSessionWords, selectWordsForLearning } from './learningSession';
import { createTestDatabase, wordId } from './testing/createTestDatabase';
import { ensureWordDetails, getCachedWordDetails, getFullWords } from './wordDetails';
import { updateWordProgress } from './wordProgress';

const DAY_MS = 24 * 60 * 60 * 1000;
/**
 * Enough for batches of 50, 50 and 20.
 */
const WORDS = Array.from({ length: 120 }, (_, i) => `w${i}`);
const anna = 'anna' as UserId;

let now = DAY_MS * 100;
let asked: WordId[][];
let answer: (ids: readonly WordId[]) => WordDetails[];

beforeEach(async () => {
  asked = [];
  answer = (ids) =>
    ids.map((id) => ({ id, phoneticUs: `/${id}/`, examples: [{ en: id, cn: '' }] }));
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.spyOn(apiClient, 'getWordDetailsBatch').mockImplementation(async (ids) => {
    // Noted before the reply is made, so an answer that throws on the second request finds two
    // entries.
    asked.push([...ids]);
    return { success: true, data: answer(ids) };
  });
  await createTestDatabase(
    WORDS.map((word, i) => ({
      word,
      band: i < 5 ? 2 : 9,
      tags: i < 10 ? ['few'] : [],
      etymology: { root: word },
    })),
  );
});
afterEach(() => jest.restoreAllMocks());

test('details are laid over the words, and asked for again after a day', async () => {
  const ids = [wordId('w1'), wordId('none'), wordId('w0'), wordId('w1')];
  await ensureWordDetails(ids.slice(0, 1));
  const words = await getFullWords(ids);
  // The unknown id drops out, while the repeated one gives its word twice.
  expect(words.map(({ id }) => id)).toEqual(['w1', 'w0', 'w1']);
  expect(words[0]).toMatchObject({
    phoneticUs: '/w1/',
    examples: '[{"en":"w1","cn":""}]',
    etymology: '{"root":"w1"}', // not in the reply
  });
  expect(words[1]!.phoneticUs).toBeNull();

  // One millisecond short of a day the entry still counts as fresh; at exactly a day it is fetched
  // again.
  now += DAY_MS - 1;
  await ensureWordDetails(ids.slice(0, 1));
  expect(asked).toHaveLength(1);
  now += 1;
  await ensureWordDetails(ids.slice(0, 1));
  expect(asked).toHaveLength(2);
});

test('a failure ends the fetch and keeps what has come', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  answer = (ids) => {
    if (asked.length === 2) throw new Error('offline');
    return ids.map((id) => ({ id }));
  };
  const ids = WORDS.map(wordId);
  await ensureWordDetails(ids);
  expect(asked.map(({ length }) => length)).toEqual([50, 50]);
  expect((await getCachedWordDetails(ids)).size).toBe(50);
  expect(warn).toHaveBeenCalledWith('[WordDetailCache] API 请求失败，使用离线降级:', 'offline');
  answer = (list) => list.map((id) => ({ id }));
  // The first 50 are cached and fresh, so 70 are left to ask for.
  await ensureWordDetails(ids);
  expect(asked.slice(2).map(({ length }) => length)).toEqual([50, 20]);
});

test('a learning run gets each untouched word once, those of its bands first', async () => {
  // This row keeps "w0" out of the runs, though its status is "new": nine of the ten tagged words
  // remain.
  await updateWordProgress(anna, wordId('w0'), { status: 'new' }, null);
  const select = (totalCount: number) =>
    selectWordsForLearning({
      userId: anna,
      tags: ['few'],
      totalCount,
      bncLevelMin: 1,
      bncLevelMax: 3,
    });
  // Started together, the two runs must still not share a word.
  const runs = await Promise.all([select(3), select(3)]);
  const handedOut = runs.flat().map(({ id }) => id);
  expect(new Set(handedOut).size).toBe(6);
  // These four lie in bands 1 to 3; the other two of the six come from band 9.
  expect(handedOut).toEqual(expect.arrayContaining(['w1', 'w2', 'w3', 'w4']));
  expect(await select(9)).toHaveLength(3);
  expect(await select(9)).toEqual([]);
  await resetLearningSessionWords();
  expect(await select(99)).toHaveLength(9);
});
