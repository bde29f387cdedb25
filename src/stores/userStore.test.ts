/*
 * Runs the user store against a fresh test database and an in-memory key-value store, with the
 * real services between them. Actions are checked by the figures they leave in the state, and
 * reloading shows whether the database agrees. Each test makes its own store, while the database
 * lasts for the whole test.
 */
import { createMemoryKeyValue } from '../../test/fakes/memoryKeyValue';

import { createTestDatabase, wordId } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';

import { createUserStore } from './userStore';

const ANNA = 'anna' as UserId;
const [tree, river] = [wordId('tree'), wordId('river')];

beforeEach(async () => {
  await createTestDatabase([{ word: 'tree' }, { word: 'river' }]);
});

/**
 * A second call within a test starts with empty state and settings but finds the same database,
 * which makes it a new session of the same user.
 */
function createStore(values: Record<string, string> = {}) {
  const keyValue = createMemoryKeyValue(values);
  const get = jest.spyOn(keyValue, 'get');
  return { store: createUserStore(ANNA, keyValue), keyValue, get };
}

test('a word counts once for each step, and a new session finds the same', async () => {
  const { store } = createStore();
  const { learnWord, masterWord, skipWord } = store.getState();
  expect(await learnWord(tree)).toBe(true);
  expect(await learnWord(tree)).toBe(false);
  expect(await masterWord(tree)).toBe(true);
  expect(await masterWord(tree)).toBe(false);
  // Skipping adds to neither count: the one learned and the one mastered word are both 'tree'.
  await skipWord(river);
  const counted = {
    todayStats: { learnedCount: 1, masteredCount: 1, reviewedCount: 0, phonemePracticedCount: 0 },
    overviewStats: { totalLearned: 1, totalMastered: 1 },
  };
  expect(store.getState()).toMatchObject(counted);

  const next = createStore().store;
  await next.getState().initialize();
  expect(next.getState()).toMatchObject({ ...counted, isInitialized: true, isLoading: false });
  expect(next.getState().overviewStats).toMatchObject({ totalDays: 1, streakDays: 1 });
});

test('the counts follow favourites and difficult words', async () => {
  const { store } = createStore();
  const state = store.getState();
  await Promise.all([state.addFavorite(tree), state.addFavorite(river)]);
  await state.removeFavorite(tree);
  // Both words become difficult, then three correct answers in a row take 'river' off again, which
  // leaves one.
  for (const word of [tree, river, tree]) await state.recordWrongAnswer(word);
  for (let answer = 0; answer < 3; answer++) await state.recordCorrectAnswer(river);
  expect(store.getState()).toMatchObject({ favoriteCount: 1, difficultCount: 1 });
  // The count goes from 1 to 0 and stays there. Only the figure in memory has changed, so refresh
  // brings back the 1 from the database.
  state.decrementFavoriteCount();
  state.decrementFavoriteCount();
  expect(store.getState().favoriteCount).toBe(0);
  await state.refresh();
  expect(store.getState()).toMatchObject({ favoriteCount: 1, difficultCount: 1 });
});

test('library and order of learning are kept for each user', async () => {
  const { store, keyValue, get } = createStore({ '@learnSortMode_anna': 'random' });
  await Promise.all([1, 2, 3].map(() => store.getState().initialize()));
  // One read for each of the two keys: the three calls share a single load.
  expect(get).toHaveBeenCalledTimes(2);
  expect(store.getState()).toMatchObject({ learnSortMode: 'random', currentLibraryTag: null });
  await store.getState().setCurrentLibraryTag('CET4');
  expect(keyValue.values.get('@currentLibraryTag_anna')).toBe('CET4');
  // The choice is already in the state when the write fails, so the caller hears of the error
  // while the new order stays in use.
  jest.spyOn(keyValue, 'set').mockRejectedValueOnce(new Error('full'));
  await expect(store.getState().setLearnSortMode('smart')).rejects.toThrow('full');
  expect(store.getState().learnSortMode).toBe('smart');
});

// At 4000 words the next level begins at 5000, hence 1000 to go. The larger sizes have no level
// after them to name.
test.each([
  [4000, { nextLevel: 'B2 中级·六级', wordsNeeded: 1000 }],
  [13_000, null],
  [20_000, null],
])('from %i words the next level is %j', async (estimatedVocabulary, expected) => {
  const { store } = createStore();
  expect(store.getState().getWordsToNextLevel()).toBeNull();
  expect(store.getState().shouldRetestVocabulary()).toBe(true);
  await store.getState().saveVocabularyTestResult({
    estimatedVocabulary,
    theta: 0,
    standardError: 0.3,
    confidenceInterval: { lower: 3800, upper: 4200 },
    totalQuestions: 65,
    totalCorrect: 50,
    accuracy: 50 / 65,
    vocabularyLevel: 'B1',
    levelDescription: '',
    testDuration: 300_000,
    responseHistory: [],
  });
  const { hasVocabularyTest, shouldRetestVocabulary, getWordsToNextLevel } = store.getState();
  expect(hasVocabularyTest()).toBe(true);
  expect(getWordsToNextLevel()).toEqual(expected);
  const test = store.getState().vocabularyTest!;
  const retestAfter = (days: number) => {
    // Moves the test into the past rather than the clock forward. The function taken from the
    // state earlier still sees this, as it reads the current state on each call.
    store.setState({ vocabularyTest: { ...test, eventTime: Date.now() - days * 86_400_000 } });
    return shouldRetestVocabulary();
  };
  expect([retestAfter(29), retestAfter(31)]).toEqual([false, true]);
});
