/*
 * Holds one user's settings, counts and statistics in memory, in step with the local database and
 * the key-value store. Initializing loads the settings first and then the learning data; later
 * reloads leave the settings alone. An action goes to a service first and touches the state only
 * after that has succeeded, either by adding to a figure or by reading the counts again. Two small
 * wrappers, withRevision and followedByCounts, add these follow-up steps to an action and pass its
 * result through. The settings work the other way round: state first, then storage.
 */
import { createStore } from 'zustand/vanilla';

import { getDifficultCount } from '@/database/difficultWords';
import { getFavoriteCount } from '@/database/favorites';
import type { OutboxPayloads } from '@/database/outboxOperations';
import type { ListeningTally } from '@/database/phonemeProgress';
import type { VocabTestRecord } from '@/database/records';
import { getOverviewStats, getTodayStats, type OverviewStats } from '@/database/statistics';
import type { LearnSortMode } from '@/database/unlearnedWords';
import { VOCABULARY_LEVELS } from '@/database/vocabularyLevels';
import { type CATResult, getVocabularyTestResult } from '@/database/vocabularyTestResults';
import type { UserId, WordId } from '@/ids';
import { createLog } from '@/log';
import type { KeyValue } from '@/platform/keyValue/types';
import * as services from '@/services';

const log = createLog('UserStore');

const RETEST_AFTER_MS = 30 * 86_400_000;

const NOTHING_TODAY = {
  learnedCount: 0,
  masteredCount: 0,
  reviewedCount: 0,
  phonemePracticedCount: 0,
};
/**
 * Derived from the constant, so a counter added there becomes part of the type and must also be
 * picked out in loadStats.
 */
export type TodayStats = typeof NOTHING_TODAY;

export interface UserState {
  userId: UserId;
  isInitialized: boolean;
  isLoading: boolean;
  /** The library that the user learns from. */
  currentLibraryTag: string | null;
  learnSortMode: LearnSortMode;
  favoriteCount: number;
  difficultCount: number;
  todayStats: TodayStats;
  overviewStats: OverviewStats;
  vocabularyTest: VocabTestRecord | null;
  /** Rises when the status of words has changed, here or by a pull: whoever shows it reads it again. */
  progressRevision: number;

  /** Loads everything once. This and the next three never fail. */
  initialize(): Promise<void>;
  /**
   * Reads the counts, statistics and vocabulary test again, then raises progressRevision even if
   * reading failed.
   */
  reloadAfterSync(): Promise<void>;
  /**
   * Reads the statistics and the two counts, but neither the vocabulary test nor the settings.
   */
  refresh(): Promise<void>;
  refreshStatsFromLocal(): Promise<void>;

  // The one door for what a learner does to words. Each action is stored here at once and told to the server
  // when it can be reached; one that can't be stored rejects and has changed nothing.

  /** True when the word had never been learned before. */
  learnWord(wordId: WordId): Promise<boolean>;
  /** True when the word had never been mastered before. It also leaves the difficult words. */
  masterWord(wordId: WordId): Promise<boolean>;
  /** Marks a word as known without learning it. It also leaves the difficult words. */
  skipWord(wordId: WordId): Promise<void>;
  skipWords(wordIds: readonly WordId[]): Promise<void>;
  addFavorite(wordId: WordId): Promise<void>;
  removeFavorite(wordId: WordId): Promise<void>;
  /** Makes the word a difficult one. */
  recordWrongAnswer(wordId: WordId): Promise<void>;
  /** The third in a row takes the word off the difficult ones. */
  recordCorrectAnswer(wordId: WordId): Promise<void>;
  removeDifficultWords(wordIds: readonly WordId[]): Promise<void>;
  clearAllDifficultWords(): Promise<void>;

  /** For screens that changed the words themselves. */
  incrementFavoriteCount(): void;
  decrementFavoriteCount(): void;
  incrementDifficultCount(): void;
  decrementDifficultCount(): void;
  updateTodayStats(changes: Partial<TodayStats>): void;
  setCurrentLibraryTag(tag: string): Promise<void>;
  setLearnSortMode(mode: LearnSortMode): Promise<void>;

  /** Keeps it until the server has it, and counts it; gives the outbox entry's id. */
  saveGrammarResult<Kind extends services.GrammarResultKind>(
    kind: Kind,
    report: OutboxPayloads[Kind],
  ): Promise<number>;
  /** Counts a practice run of a sound: its spoken words, and the answers of its listening drills. */
  savePhonemePractice(
    phonemeSymbol: string,
    results: readonly { accuracyScore: number }[],
    listening?: ListeningTally,
  ): Promise<void>;
  saveVocabularyTestResult(result: CATResult): Promise<void>;
  hasVocabularyTest(): boolean;
  shouldRetestVocabulary(): boolean;
  getWordsToNextLevel(): { nextLevel: string; wordsNeeded: number } | null;
}

/** What one user has learned, and the actions by which screens record more. */
export function createUserStore(userId: UserId, keyValue: Pick<KeyValue, 'get' | 'set'>) {
  // The user's id is part of both keys, so users of one device don't overwrite each other's
  // choice.
  const libraryKey = `@currentLibraryTag_${userId}`;
  const sortModeKey = `@learnSortMode_${userId}`;
  // Set by the first call of initialize and handed to later callers.
  let initializing: Promise<void> | null = null;

  return createStore<UserState>()((set, get) => {
    // Stops at zero: a decrement from 0 leaves 0.
    const change = (count: 'favoriteCount' | 'difficultCount', by: 1 | -1) =>
      set((state) => ({ [count]: Math.max(0, state[count] + by) }));

    const reviseProgress = () =>
      set(({ progressRevision }) => ({ progressRevision: progressRevision + 1 }));
    // If the action rejects, the revision stays as it was and the caller gets the error.
    const withRevision = async <T>(action: Promise<T>): Promise<T> => {
      const result = await action;
      reviseProgress();
      return result;
    };

    async function loadSettings(): Promise<void> {
      const [tag, mode] = await Promise.all([keyValue.get(libraryKey), keyValue.get(sortModeKey)]);
      // A key without a value leaves the starting state: no library, and the 'smart' order.
      if (tag) set({ currentLibraryTag: tag });
      if (mode) set({ learnSortMode: mode as LearnSortMode });
    }

    // Lets a failure through, unlike loadStats and loadVocabularyTest, so its callers have to
    // catch it.
    async function loadCounts(): Promise<void> {
      const [favoriteCount, difficultCount] = await Promise.all([
        getFavoriteCount(userId),
        getDifficultCount(userId),
      ]);
      set({ favoriteCount, difficultCount });
    }

    // Both reads must succeed before anything is set, so today's figures and the overview change
    // together. A failure is logged and leaves the old ones on show.
    async function loadStats(): Promise<void> {
      try {
        const [today, overviewStats] = await Promise.all([
          getTodayStats(userId),
          getOverviewStats(userId),
        ]);
        const { learnedCount, masteredCount, reviewedCount, phonemePracticedCount } = today;
        // Names the four counters one by one, so that other fields of the result stay out of the
        // state.
        const todayStats = { learnedCount, masteredCount, reviewedCount, phonemePracticedCount };
        set({ todayStats, overviewStats });
      } catch (error) {
        log.error('加载本地统计失败:', error);
      }
    }

    async function loadVocabularyTest(): Promise<void> {
      try {
        set({ vocabularyTest: await getVocabularyTestResult(userId) });
      } catch (error) {
        log.error('加载词汇量测试结果失败:', error);
      }
    }

    // The statistics wait for the counts and are skipped if those fail. The vocabulary test is
    // read alongside and doesn't depend on either.
    const loadLearningData = () =>
      Promise.all([loadCounts().then(loadStats), loadVocabularyTest()]);

    async function initialize(): Promise<void> {
      set({ isLoading: true });
      try {
        await loadSettings();
        await loadLearningData();
        // Reached only if the settings and the counts could be read. Failed statistics or a failed
        // vocabulary test don't prevent it, since those loaders catch their own errors.
        set({ isInitialized: true });
      } catch (error) {
        log.error('初始化失败:', error);
      } finally {
        set({ isLoading: false });
      }
    }

    /** The figures on show follow the lists themselves: not every action changes them. */
    const followedByCounts = async <T>(action: Promise<T>): Promise<T> => {
      const result = await action;
      // The action is already stored at this point. A failed count is therefore only logged, since
      // rejecting would tell the caller that the action itself had failed.
      await loadCounts().catch((error: unknown) => log.error('刷新统计数据失败:', error));
      return result;
    };

    const progressAction =
      (
        step: typeof services.learnWord,
        today: 'learnedCount' | 'masteredCount',
        total: 'totalLearned' | 'totalMastered',
      ) =>
      async (wordId: WordId): Promise<boolean> => {
        const counts = await step(userId, wordId);
        // Adds one in memory instead of reading the statistics again. Learning the same word twice
        // gives true and then false, so the count rises from 0 to 1 and stays there. The days and
        // the streak aren't touched here and change with the next loadStats.
        if (counts)
          set(({ todayStats, overviewStats }) => ({
            todayStats: { ...todayStats, [today]: todayStats[today] + 1 },
            overviewStats: { ...overviewStats, [total]: overviewStats[total] + 1 },
          }));
        return counts;
      };
    const learnWord = progressAction(services.learnWord, 'learnedCount', 'totalLearned');
    const masterWord = progressAction(services.masterWord, 'masteredCount', 'totalMastered');

    return {
      userId,
      isInitialized: false,
      isLoading: false,
      currentLibraryTag: null,
      learnSortMode: 'smart',
      favoriteCount: 0,
      difficultCount: 0,
      todayStats: NOTHING_TODAY,
      overviewStats: { totalLearned: 0, totalMastered: 0, totalDays: 0, streakDays: 0 },
      vocabularyTest: null,
      progressRevision: 0,

      // Calls made at the same time share one load, as the promise is kept before the first read
      // has finished.
      initialize: () => (initializing ??= initialize()),
      async reloadAfterSync() {
        await loadLearningData().catch((error: unknown) =>
          log.error('reloadAfterSync 失败:', error),
        );
        reviseProgress();
      },
      async refresh() {
        set({ isLoading: true });
        await loadStats();
        // Caught here so that the next line still runs and isLoading doesn't stay true.
        await loadCounts().catch((error: unknown) => log.error('刷新统计数据失败:', error));
        set({ isLoading: false });
      },
      refreshStatsFromLocal: loadStats,

      learnWord: (wordId) => withRevision(learnWord(wordId)),
      // The revision rises before the counts are read again, and also when the word had been
      // mastered before.
      masterWord: (wordId) => followedByCounts(withRevision(masterWord(wordId))),
      skipWord: (wordId) => followedByCounts(withRevision(services.skipWord(userId, wordId))),
      skipWords: (wordIds) => followedByCounts(withRevision(services.skipWords(userId, wordIds))),
      // Favourites and difficult words leave progressRevision alone; only the counts are read
      // again.
      addFavorite: (wordId) => followedByCounts(services.addFavorite(userId, wordId)),
      removeFavorite: (wordId) => followedByCounts(services.removeFavorite(userId, wordId)),
      async recordWrongAnswer(wordId) {
        // Awaited without being returned, so the service's result doesn't reach the caller.
        await followedByCounts(services.recordWrongAnswer(userId, wordId));
      },
      async recordCorrectAnswer(wordId) {
        await followedByCounts(services.recordCorrectAnswer(userId, wordId));
      },
      removeDifficultWords: (wordIds) =>
        followedByCounts(services.removeDifficultWords(userId, wordIds)),
      clearAllDifficultWords: () => followedByCounts(services.clearAllDifficultWords(userId)),

      incrementFavoriteCount: () => change('favoriteCount', 1),
      decrementFavoriteCount: () => change('favoriteCount', -1),
      incrementDifficultCount: () => change('difficultCount', 1),
      decrementDifficultCount: () => change('difficultCount', -1),
      updateTodayStats: (changes) =>
        set(({ todayStats }) => ({ todayStats: { ...todayStats, ...changes } })),
      async setCurrentLibraryTag(tag) {
        // Shown before it is stored. If the write fails the promise rejects, but the choice holds
        // until the store is created anew.
        set({ currentLibraryTag: tag });
        await keyValue.set(libraryKey, tag);
      },
      async setLearnSortMode(mode) {
        set({ learnSortMode: mode });
        await keyValue.set(sortModeKey, mode);
      },

      saveGrammarResult: (...result) => services.saveGrammarResult(userId, ...result),
      async savePhonemePractice(phonemeSymbol, results, listening) {
        await services.savePhonemePractice(userId, phonemeSymbol, results, listening);
        // One run counts as one, however many results it has, and only once it has been stored.
        set(({ todayStats }) => ({
          todayStats: {
            ...todayStats,
            phonemePracticedCount: todayStats.phonemePracticedCount + 1,
          },
        }));
      },
      async saveVocabularyTestResult(result) {
        // The state takes the record that the service gives back, not the result passed in. If
        // saving fails, the previous test stays.
        set({ vocabularyTest: await services.saveVocabularyTestResult(userId, result) });
      },
      hasVocabularyTest: () => get().vocabularyTest !== null,
      shouldRetestVocabulary() {
        const { vocabularyTest } = get();
        // Without a test the answer is true. With one, exactly 30 days is still too early and one
        // millisecond more is enough.
        return !vocabularyTest || Date.now() - vocabularyTest.eventTime > RETEST_AFTER_MS;
      },
      getWordsToNextLevel() {
        const { vocabularyTest } = get();
        if (!vocabularyTest) return null;
        const size = vocabularyTest.estimatedVocabulary;
        // The lower bound belongs to a level and the upper one doesn't, so a size on a boundary
        // counts for the higher level.
        const index = VOCABULARY_LEVELS.findIndex(({ min, max }) => min <= size && size < max);
        // Without the check, an index of -1 for a size outside all levels would become 0 and offer
        // the first level as the next. After the last level there is no entry, which gives null as
        // well.
        const next = index < 0 ? undefined : VOCABULARY_LEVELS[index + 1];
        if (!next) return null;
        return {
          nextLevel: `${next.level} ${next.description}`,
          wordsNeeded: next.min - size,
        };
      },
    };
  });
}
