/*
 * Calls the learning services against a test database and checks both sides of each change: the
 * local state, read back through the database functions, and the entries left in `sync_outbox`.
 * The order of calls within a test matters, because later results depend on the state that earlier
 * calls left behind.
 */
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import { getWordProgress } from '@/database/wordProgress';
import { isInDifficultList } from '@/database/difficultWords';
import { isFavorited } from '@/database/favorites';
import { readRows } from '@/database/query';
import type { UserId, WordId } from '@/ids';

import {
  addFavorite,
  clearAllDifficultWords,
  learnWord,
  masterWord,
  recordCorrectAnswer,
  recordWrongAnswer,
  removeDifficultWord,
  removeFavorite,
  saveVocabularyTestResult,
  skipWord,
  skipWords,
} from './index';

const ANNA = 'anna' as UserId;
const WORD = 'word' as WordId;
beforeEach(() => createTestDatabase());
afterEach(() => jest.restoreAllMocks());

/**
 * Gives each entry as its type and raw JSON text in the order of insertion, so the comparisons
 * also fix the order of keys in a payload.
 */
const readOutbox = async () =>
  (
    await readRows<{ op_type: string; payload: string }>(
      'SELECT op_type, payload FROM sync_outbox ORDER BY id',
    )
  ).map(({ op_type, payload }) => `${op_type} ${payload}`);

test('learning, mastering and skipping a word are told to the server in this order', async () => {
  expect(await learnWord(ANNA, WORD)).toBe(true);
  // A repeated call that changes nothing gives false and adds no outbox entry.
  expect(await learnWord(ANNA, WORD)).toBe(false);
  expect(await recordWrongAnswer(ANNA, WORD)).toEqual({ isNew: true });
  expect(await recordWrongAnswer(ANNA, WORD)).toEqual({ isNew: false });
  expect(await masterWord(ANNA, WORD)).toBe(true);
  expect(await masterWord(ANNA, WORD)).toBe(false);
  // Learning doesn't take a mastered word back; after the skip below, the same call does.
  expect(await learnWord(ANNA, WORD)).toBe(false);
  // The word is already mastered, yet this queues a second `word_mastered`, now with `isSkipped`
  // true. No second `difficult_remove` follows, as mastering had already taken the word off the
  // list.
  await skipWord(ANNA, WORD);

  expect(await getWordProgress(ANNA, WORD)).toMatchObject({ status: 'mastered', isSkipped: 1 });
  expect(await isInDifficultList(WORD, ANNA)).toBe(false);
  await learnWord(ANNA, WORD); // It was not so well known after all.
  expect(await getWordProgress(ANNA, WORD)).toMatchObject({ status: 'learned', isSkipped: 0 });
  expect(await readOutbox()).toEqual([
    'word_learned {"wordId":"word"}',
    'difficult_wrong {"wordId":"word"}',
    'difficult_wrong {"wordId":"word"}',
    'word_mastered {"wordId":"word","isSkipped":false}',
    'difficult_remove {"wordId":"word"}',
    'word_mastered {"wordId":"word","isSkipped":true}',
    'word_learned {"wordId":"word"}',
  ]);
});

test('favourites, answers and test results change here and are queued for the server', async () => {
  await addFavorite(ANNA, WORD);
  expect(await isFavorited(WORD, ANNA)).toBe(true);
  await removeFavorite(ANNA, WORD);
  expect(await isFavorited(WORD, ANNA)).toBe(false);
  expect(await recordCorrectAnswer(ANNA, WORD)).toEqual({ removed: false }); // perhaps difficult elsewhere
  // No wrong answer was recorded in this test, but the removal and the clearing are still queued.
  await removeDifficultWord(ANNA, WORD);
  await clearAllDifficultWords(ANNA);
  // Fixes the clock so that `eventTime` can be compared exactly; `afterEach` restores it.
  jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_000);
  const { id } = await saveVocabularyTestResult(ANNA, {
    estimatedVocabulary: 8200,
    theta: 0,
    standardError: 0.2,
    confidenceInterval: { lower: 7000, upper: 9000 },
    totalQuestions: 65,
    totalCorrect: 40,
    accuracy: 0.6,
    vocabularyLevel: 'B2',
    levelDescription: '中高级',
    testDuration: 120_400,
    responseHistory: [],
  });

  const outbox = await readOutbox();
  // The last entry is the test result, compared separately because its id is known only from the
  // saved record.
  expect(outbox.slice(0, -1)).toEqual([
    'favorite_add {"wordId":"word"}',
    'favorite_remove {"wordId":"word"}',
    'difficult_correct {"wordId":"word"}',
    'difficult_remove {"wordId":"word"}',
    'difficult_clear {}',
  ]);
  // `totalCorrect` arrives as `correctCount`, and a `testDuration` of 120_400 as a `duration` of
  // 120. Fields such as `theta` and `accuracy` must be absent, since `toEqual` rejects extra
  // defined keys.
  expect(JSON.parse(outbox.at(-1)!.replace('vocab_test_push ', ''))).toEqual({
    id,
    estimatedVocabulary: 8200,
    totalQuestions: 65,
    correctCount: 40,
    duration: 120,
    level: 'B2',
    levelDescription: expect.any(String),
    confidenceLower: 7000,
    confidenceUpper: 9000,
    eventTime: 1_700_000_000_000,
  });
});

test('several words are marked as known together', async () => {
  const words = ['word', 'other'] as WordId[];
  // Makes only the second word difficult, so a single `difficult_remove` is expected, after the
  // `word_mastered` entries of both words.
  await recordWrongAnswer(ANNA, words[1]!);
  await skipWords(ANNA, words);
  for (const word of words)
    expect(await getWordProgress(ANNA, word)).toMatchObject({ status: 'mastered', isSkipped: 1 });
  expect(await readOutbox()).toEqual([
    'difficult_wrong {"wordId":"other"}',
    'word_mastered {"wordId":"word","isSkipped":true}',
    'word_mastered {"wordId":"other","isSkipped":true}',
    'difficult_remove {"wordId":"other"}',
  ]);
});
