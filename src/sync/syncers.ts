/*
 * Describes in one table how each kind of learning data is pulled and, for two of them, pushed. An
 * entry hands createPull the API call, the name of the list in the reply and the function that
 * stores it. Kinds in 'outbox' mode have no `push`, since their changes travel as outbox entries.
 * Two entries share priority 11, so priority alone doesn't decide between them.
 */
import { apiClient } from '@/api';
import { upsertDifficultFromServer } from '@/database/difficultWords';
import { upsertFavoritesFromServer } from '@/database/favorites';
import { upsertPhonemeProgressFromServer } from '@/database/phonemeProgress';
import { upsertDailyStatsFromServer, upsertEventsFromServer } from '@/database/statistics';
import { insertVocabularyTestsFromServer } from '@/database/vocabularyTestResults';
import { upsertWordProgressFromServer } from '@/database/wordProgress';
import { getLocalDateString } from '@/localDate';

import { createPull } from './createPull';
import { pushLearning } from './learningPush';
import { pushPhonemeProgress } from './phonemePush';
import type { Syncer } from './types';

/** All kinds of learning data. Removals on the server reach no phone: its lists don't tell of them. */
export const SYNCERS: readonly Syncer[] = [
  {
    name: 'favorites',
    priority: 2,
    strategy: 'local-first',
    pushMode: 'outbox',
    initSync: createPull({
      name: 'favorites',
      // The method is looked up when `open` is called, not when the table is built, so a spy set
      // on apiClient later still takes effect. It is passed on without its object and has to work
      // that way.
      open: () => apiClient.pullFavorites,
      list: 'favorites',
      store: upsertFavoritesFromServer,
    }),
  },
  {
    name: 'difficult',
    priority: 3,
    strategy: 'local-first',
    pushMode: 'outbox',
    initSync: createPull({
      name: 'difficult',
      open: () => apiClient.pullDifficultWords,
      list: 'words',
      store: upsertDifficultFromServer,
    }),
  },
  {
    name: 'word-progress',
    priority: 5,
    strategy: 'merge',
    pushMode: 'outbox',
    initSync: createPull({
      name: 'word-progress',
      open: () => apiClient.pullWordProgress,
      list: 'progress',
      store: upsertWordProgressFromServer,
    }),
  },
  {
    name: 'phoneme-progress',
    priority: 6,
    strategy: 'merge',
    pushMode: 'push-loop',
    initSync: createPull({
      name: 'phoneme-progress',
      open: () => apiClient.pullPhonemeProgress,
      list: 'progress',
      store: upsertPhonemeProgressFromServer,
    }),
    push: pushPhonemeProgress,
  },
  {
    name: 'daily-stats',
    priority: 10,
    strategy: 'merge',
    pushMode: 'pull-only',
    initSync: createPull({
      name: 'daily-stats',
      // There is no `push`, as local changes to these figures travel with another kind. A reply
      // without the list is accepted here, whereas for favorites it makes the pull fail.
      open: () => apiClient.pullDailyStats,
      list: 'dailyStats',
      isListOptional: true,
      store: upsertDailyStatsFromServer,
    }),
  },
  {
    name: 'events',
    priority: 11,
    strategy: 'merge',
    pushMode: 'push-loop',
    initSync: createPull({
      name: 'events',
      open() {
        // A pull that begins at 23:59 and fetches its second page at 00:01 still asks for the
        // first day; otherwise its pages would mix two days.
        const date = getLocalDateString(); // one day for all pages, also around midnight
        return (page) => apiClient.pullTodayEvents({ ...page, date });
      },
      list: 'events',
      isListOptional: true,
      store: upsertEventsFromServer,
    }),
    push: pushLearning,
  },
  {
    name: 'vocabulary-test',
    priority: 11,
    strategy: 'merge',
    pushMode: 'outbox',
    initSync: createPull({
      name: 'vocabulary-test',
      open: () => apiClient.pullVocabularyTests,
      list: 'tests',
      isListOptional: true,
      store: insertVocabularyTestsFromServer,
    }),
  },
];
