/*
 * Runs the store of vocabulary test results against a new database for each test, with the clock
 * held at 1,000,000. The first test follows a local result from saving through sending to
 * deletion. The other two pull made-up server results, whose ids and times count up together, so
 * that an id in an expectation also tells the event time.
 */
import type { SyncedVocabularyTest } from '@/api';
import type { UserId } from '@/ids';

import { createTestDatabase } from './testing/createTestDatabase';
import {
  type CATResult,
  deleteVocabularyTestResult,
  getUnsyncedVocabularyTests,
  getVocabularyTestLastSyncTime,
  getVocabularyTestResult,
  insertVocabularyTestsFromServer,
  markVocabularyTestsSynced,
  saveVocabularyTestResult,
} from './vocabularyTestResults';

const USER = 'u1' as UserId;
/**
 * Only part of this reaches the table. The 1500 ms come back as 2 seconds, since 1.5 rounds up.
 */
const RESULT: CATResult = {
  estimatedVocabulary: 25000,
  theta: 3,
  standardError: 0.24,
  confidenceInterval: { lower: 23120, upper: 25000 },
  totalQuestions: 70,
  totalCorrect: 60,
  accuracy: 6 / 7,
  vocabularyLevel: 'C2+',
  levelDescription: '精通·母语',
  testDuration: 1500,
  responseHistory: [],
};

const createServerTests = (first: number, count: number): SyncedVocabularyTest[] =>
  Array.from({ length: count }, (_, i) => ({
    id: `s${first + i}`,
    estimatedVocabulary: 5000,
    totalQuestions: 66,
    correctCount: 33,
    duration: 300,
    level: 'B2',
    levelDescription: '中级·六级',
    confidenceLower: 4000,
    confidenceUpper: 6000,
    eventTime: first + i,
  }));

beforeEach(async () => {
  await createTestDatabase();
  // Event times such as 594 therefore lie in the past and 2,000,000 in the future.
  jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
});
afterEach(() => jest.restoreAllMocks());

test('keeps a result until it is sent', async () => {
  const record = await saveVocabularyTestResult(USER, RESULT, null);
  expect(record).toMatchObject({
    level: 'C2+',
    levelDescription: '精通·母语',
    duration: 2,
    correctCount: 60,
    eventTime: 1_000_000,
    syncStatus: 'pending',
  });
  expect(await getVocabularyTestResult(USER)).toEqual(record);
  expect(await getUnsyncedVocabularyTests(USER)).toEqual([record]);
  expect(await getVocabularyTestLastSyncTime(USER)).toBeNull();
  await expect(saveVocabularyTestResult(USER, RESULT, null)).rejects.toThrow('UNIQUE'); // the same instant

  await markVocabularyTestsSynced([record.id]);
  expect(await getUnsyncedVocabularyTests(USER)).toEqual([]);
  expect(await getVocabularyTestLastSyncTime(USER)).toBe(1_000_000);

  await deleteVocabularyTestResult(USER);
  expect(await getVocabularyTestResult(USER)).toBeNull();
});

test('adds what the server has and keeps the newest 500 of each user', async () => {
  const other = 'u2' as UserId;
  // One row of another user, which the pruning for USER must leave alone.
  await insertVocabularyTestsFromServer(other, createServerTests(5000, 1));
  expect(await insertVocabularyTestsFromServer(USER, createServerTests(100, 495))).toBe(495);
  // The ten are the oldest: five of them go at once, and all ten count.
  expect(await insertVocabularyTestsFromServer(USER, createServerTests(1, 10))).toBe(10);
  // If it were stored, "s9000" would be the latest and show up below. Neither a result without a
  // level nor one already here counts as added.
  const [incomplete] = createServerTests(9000, 1);
  const unreadable = { ...incomplete!, level: undefined as unknown as string };
  const known = createServerTests(100, 3);
  expect(await insertVocabularyTestsFromServer(USER, [unreadable, ...known])).toBe(0);

  expect(await getVocabularyTestResult(USER)).toMatchObject({ id: 's594', syncStatus: 'synced' });
  expect(await getVocabularyTestResult(other)).toMatchObject({ id: 's5000' });
  // "s6" to "s10" survived the first pruning, which cut 505 rows to 500, and aren't added twice.
  const kept = await insertVocabularyTestsFromServer(USER, createServerTests(1, 10));
  expect(kept).toBe(5); // "s1" to "s5" had gone
});

test('a result dated by a clock that was ahead hides no newer one', async () => {
  await insertVocabularyTestsFromServer(USER, createServerTests(2_000_000, 1));
  expect(await getVocabularyTestResult(USER)).toMatchObject({ id: 's2000000' });
  // Saved at 1,000,000, it comes first although the other has the higher event time, because the
  // other lies after now.
  const record = await saveVocabularyTestResult(USER, RESULT, null);
  expect(await getVocabularyTestResult(USER)).toEqual(record);
});
