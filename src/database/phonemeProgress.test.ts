/*
 * Runs the progress and reference modules against a test database, with the clock held still and
 * the API client mocked where a fetch is needed. Practice runs are saved through the real code and
 * the stored record is compared with the expected totals. The later tests follow a record through
 * upload, marking and pull, and the phoneme reference through good, incomplete and failed fetches.
 */
import { apiClient, type SyncedPhonemeProgress } from '@/api';
import type { PhonemeCategory } from '@/data/phonemeRecords';
import type { UserId } from '@/ids';

import {
  cachePhonemeData,
  getCachedPhonemeData,
  getCachedPhonemeVersion,
  syncPhonemeData,
} from './phonemeData';
import {
  getAllPhonemeProgress,
  getPhonemeProgress,
  getUnsyncedPhonemeProgress,
  type ListeningTally,
  markPhonemeProgressSynced,
  savePhonemeSessionResult,
  upsertPhonemeProgressFromServer,
} from './phonemeProgress';
import { createTestDatabase } from './testing/createTestDatabase';

const USER = 'u1' as UserId;
const NOW = 1_800_000_000_000;

/**
 * Each call is one run of the same user and phoneme, so successive calls add up in one row.
 */
const practise = (scores: number[], listening?: ListeningTally) =>
  savePhonemeSessionResult(
    USER,
    'θ',
    scores.map((accuracyScore) => ({ accuracyScore })),
    listening,
  );
const times = <T>(count: number, value: T) => Array<T>(count).fill(value);

beforeEach(async () => {
  await createTestDatabase();
  // With the clock standing still, updatedAt can grow only by the one millisecond that a save adds
  // to the old value.
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
});
afterEach(() => jest.restoreAllMocks());

const heard = (correctCount: number, totalCount: number) => ({ correctCount, totalCount });

// The second run of 60 and 80 averages 70, so the total is (90 + 70) / 2 = 80, which just reaches
// a level. Five runs at 92 score 92 * 0.7 + 30 = 94.4 when everything is heard, but 64.4 + 15 =
// 79.4 when half is, and that falls below 80.
test.each<[string, [number[], ListeningTally?][], object]>([
  [
    'a first run',
    [[[80, 90, 100]]],
    { practiceCount: 1, totalWordCount: 3, avgScore: 90, bestScore: 90, masteryLevel: 'beginner' },
  ],
  [
    'listening only',
    [[[], heard(4, 5)]],
    { practiceCount: 0, avgScore: 0, listenCorrectCount: 4, masteryLevel: 'none' },
  ],
  [
    'a weaker second run',
    [[[90]], [[60, 80]]],
    { practiceCount: 2, avgScore: 80, bestScore: 90, lastScore: 70, masteryLevel: 'intermediate' },
  ],
  [
    'listening after speaking',
    [[[90]], [[], heard(1, 1)]],
    {
      practiceCount: 1,
      avgScore: 90,
      lastScore: 90,
      listenTotalCount: 1,
      masteryLevel: 'beginner',
    },
  ],
  ['three good runs', times(3, [[85]]), { masteryLevel: 'advanced' }],
  ['five that are heard, too', times(5, [[92], heard(2, 2)]), { masteryLevel: 'mastered' }],
  ['five that are half heard', times(5, [[92], heard(1, 2)]), { masteryLevel: 'none' }],
])('folds in %s', async (_, runs, expected) => {
  for (const [scores, listening] of runs) await practise(scores, listening);
  expect(await getPhonemeProgress(USER, 'θ')).toMatchObject(expected);
});

test('counts runs that end together, and sends again what changed during an upload', async () => {
  // Neither run waits for the other here. Had both read the empty table, the count would be 1; the
  // second one has to see the first for 2 runs and (80 + 90) / 2 = 85.
  await Promise.all([practise([80]), practise([90])]);
  const sent = await getUnsyncedPhonemeProgress(USER);
  expect(sent).toMatchObject([{ id: 'pp_θ_u1', practiceCount: 2, avgScore: 85 }]);
  expect(await getUnsyncedPhonemeProgress('u2' as UserId)).toEqual([]);
  await practise([100]); // in the same millisecond
  // The rows were sent with updatedAt NOW + 1, and the third run has moved it to NOW + 2. The mark
  // therefore matches no row, and the record is still waiting.
  await markPhonemeProgressSynced(sent);
  const again = await getUnsyncedPhonemeProgress(USER);
  expect(again).toMatchObject([{ practiceCount: 3 }]);
  await markPhonemeProgressSynced(again);
  expect(await getUnsyncedPhonemeProgress(USER)).toEqual([]);
});

test('takes from the server only what holds more practice, or as much and is newer', async () => {
  await practise([80]);
  const { updatedAt } = (await getPhonemeProgress(USER, 'θ'))!;
  const item: SyncedPhonemeProgress = {
    phonemeSymbol: 'θ',
    practiceCount: 9,
    totalWordCount: 90,
    avgScore: 95.5,
    bestScore: 100,
    lastScore: 90,
    masteryLevel: 'mastered',
    listenCorrectCount: 0,
    listenTotalCount: 0,
    lastPracticedAt: null,
    updatedAt,
  };
  const take = (changes: Partial<SyncedPhonemeProgress>) =>
    upsertPhonemeProgressFromServer(USER, [{ ...item, ...changes }]);
  // Practice, listening and time are all equal to the local row, and equal is not more, so nothing
  // is taken.
  expect(await take({ practiceCount: 1 })).toBe(0);
  // One millisecond newer is enough when the counts are equal.
  expect(await take({ practiceCount: 1, updatedAt: updatedAt + 1 })).toBe(1);
  // Nine runs beat one, although this item carries a far older time.
  expect(await take({ updatedAt: 1 })).toBe(1);
  // Eight runs lose to the nine just taken, however new they are.
  expect(await take({ practiceCount: 8, updatedAt: NOW + 1 })).toBe(0);
  // Pulled rows come with a sync stamp, so they are not sent back.
  expect(await getUnsyncedPhonemeProgress(USER)).toEqual([]);

  const other = { ...item, phonemeSymbol: 'ð' };
  // The item with an unknown level is left out, and the one after it must still be stored.
  const wrong = { ...item, phonemeSymbol: 'ʃ', masteryLevel: 'expert' };
  expect(await upsertPhonemeProgressFromServer(USER, [wrong, other])).toBe(1);
  expect([...(await getAllPhonemeProgress(USER)).keys()].sort()).toEqual(['ð', 'θ']);
});

test('keeps the phoneme reference that the server sent last', async () => {
  const categories = [{ id: 'vowels', phonemes: [] as unknown }] as PhonemeCategory[];
  const fetch = jest.spyOn(apiClient, 'getPhonemeData');
  expect(await getCachedPhonemeData()).toBeNull();

  fetch.mockResolvedValue({ success: true, data: { version: 3, categories } });
  await syncPhonemeData();
  expect(fetch).toHaveBeenLastCalledWith(0);
  // Without categories the answer is not stored, so version 3 and its categories stay.
  fetch.mockResolvedValue({ success: true, data: { version: 4 } });
  await syncPhonemeData();
  expect(fetch).toHaveBeenLastCalledWith(3);
  expect(await getCachedPhonemeData()).toEqual({ version: 3, categories });

  const error = jest.spyOn(console, 'error').mockImplementation();
  const failure = new Error('offline');
  fetch.mockRejectedValue(failure);
  // This await would throw if the rejected fetch got through to the caller.
  await syncPhonemeData();
  expect(error).toHaveBeenCalledWith('[PhonemeDataDB] 同步音素数据失败:', failure);

  // An empty list is a reference too and must come back as a list, not as null.
  await cachePhonemeData(5, []);
  expect([await getCachedPhonemeVersion(), (await getCachedPhonemeData())?.categories]).toEqual([
    5,
    [],
  ]);
});
