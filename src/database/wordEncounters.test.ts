/*
 * Covers two stores of a learner's activity, sentences with their scores and encounters with
 * words, and the two queries that pick recently learned words. The clock stands still at NOW, so
 * ages in days are exact and the limits can be tested to the day. Learned dates are written
 * through the progress store, while cached details are put straight into their table.
 */
import type { UserId } from '@/ids';

import { getSentenceHistory, getSentenceStats, saveSentenceChallenge } from './sentenceChallenges';
import { createTestDatabase, wordId } from './testing/createTestDatabase';
import {
  getEncounterStats,
  getLearnedWordsWithExamples,
  getRecentLearnedWords,
  recordEncounter,
} from './wordEncounters';
import { updateWordProgress } from './wordProgress';

const USER = 'u1' as UserId;
const NOW = 1_800_000_000_000;
const DAY_MS = 86_400_000;
const EXAMPLES = [{ en: 'An example.', cn: '一个例子。' }];

beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW));
afterEach(() => jest.restoreAllMocks());

test('keeps sentences with their scores; those without don’t count', async () => {
  await createTestDatabase();
  const apple = wordId('apple');
  const scores = { grammarScore: 7, usageScore: 8, naturalScore: 6, improvedSentence: 'Better.' };
  const first = await saveSentenceChallenge(USER, apple, 'One.', { ...scores, overallScore: 7 });
  expect(await getSentenceStats(USER)).toEqual({ totalCount: 1, avgScore: 7 });
  await saveSentenceChallenge(USER, apple, 'Two.', { overallScore: 8 });
  const last = await saveSentenceChallenge(USER, apple, 'Three.');
  // The average of 7 and 8 is 7.5, given as 8; the sentence without a score enters neither the
  // count nor the average.
  expect(await getSentenceStats(USER)).toEqual({ totalCount: 2, avgScore: 8 });
  expect(await getSentenceStats('u2' as UserId)).toEqual({ totalCount: 0, avgScore: 0 });
  const history = await getSentenceHistory(USER, apple);
  // Date.now gives the same time for all three, so the order, newest first, can't rest on it.
  expect(history.map(({ sentence }) => sentence)).toEqual(['Three.', 'Two.', 'One.']);
  expect(history[0]).toMatchObject({ id: last, overallScore: null, feedback: null });
  expect(history[2]).toMatchObject({ id: first, ...scores, feedback: null });
});

test('counts encounters and the words among them', async () => {
  await createTestDatabase();
  await recordEncounter(USER, wordId('apple'), 'reading', 'An apple a day.');
  await recordEncounter(USER, wordId('apple'), 'conversation', '');
  await recordEncounter(USER, wordId('pear'), 'conversation');
  expect(await getEncounterStats(USER)).toEqual({ totalEncounters: 3, uniqueWords: 2 });
});

test('finds words learned in the last days, and those of some days ago with examples', async () => {
  const learned: [word: string, days: number | null][] = [
    ['two', 2],
    ['three', 3],
    ['seven', 7],
    ['eight', 8],
    ['never', null],
    ['hidden', 5],
  ];
  const words = learned.map(([word]) => ({ word, examples: EXAMPLES }));
  const connection = await createTestDatabase([...words, { word: 'bare' }, { word: 'seen' }]);
  for (const [word, days] of [...learned, ['bare', 5] as const, ['seen', 5] as const]) {
    const learnedAt = days === null ? null : NOW - days * DAY_MS;
    await updateWordProgress(USER, wordId(word), { status: 'learned', learnedAt }, null);
  }
  // The update names no learnedAt, so the earlier date stands and "seven" stays seven days old.
  await updateWordProgress(USER, wordId('seven'), { status: 'mastered' }, null);
  // "seen" keeps a date within range but is in neither list, because of its status.
  await updateWordProgress(USER, wordId('seen'), { status: 'learning' }, null);
  // The cached empty list covers the dictionary's examples of "hidden"; the NULL for "three" lets
  // them through.
  await connection.execute(
    "INSERT INTO word_details_cache (word_id, examples, cached_at) VALUES ('hidden', '[]', 0), ('three', NULL, 0)",
  );

  const recent = await getRecentLearnedWords(USER);
  expect(recent[0]).toEqual({ wordId: 'two', word: 'two', learnedAt: NOW - 2 * DAY_MS });
  // The seventh day is included and the eighth isn't. Sorting the rest leaves only the first place
  // checked for order.
  expect(
    recent
      .map(({ word }) => word)
      .slice(1)
      .sort(),
  ).toEqual(['bare', 'hidden', 'seven', 'three']);
  expect(await getRecentLearnedWords(USER, 2, 1)).toHaveLength(1);

  const shown = await getLearnedWordsWithExamples(USER);
  // Two days are too few here and eight too many; "bare" and "hidden" fall out for lack of
  // examples.
  expect(shown.map(({ word }) => word).sort()).toEqual(['seven', 'three']);
  expect(JSON.parse(shown[0]!.examples)).toEqual(EXAMPLES);
});
