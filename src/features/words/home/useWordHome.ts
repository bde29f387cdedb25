/*
 * Gathers what the word home draws and does into one object. The user id and the current library's
 * tag feed a loader that counts words; its result sets the call to action, the totals and the home
 * state, with zeros standing in until there is one. The handlers mostly navigate, while a choice
 * of library or sort mode goes to the shared user store, whose new tag or progress revision is a
 * dependency of the loader in turn.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { safe } from '@/async';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import type { LearnSortMode } from '@/database';
import type { AppNavigation } from '@/navigation/types';
import { useCurrentUser, useUserStore, useVocabularyTest } from '@/session';

import { chooseLibrary } from '../library/chooseLibrary';
import { scheduleWordEncounterNotification } from '../service/wordService';
import { loadWordHome } from './loadWordHome';
import { recommendLibraries } from './recommendLibraries';

const NOTHING_TO_DO = { unlearnedCount: 0, practiceCount: 0 };

/** What the learner can do with words now: find out their level, choose a library, or learn from it. */
export function useWordHome() {
  const navigation = useNavigation<AppNavigation>();
  const userId = useCurrentUser()?.id;
  const { vocabularyTest } = useVocabularyTest();
  const progressRevision = useUserStore((state) => state.progressRevision);
  const tag = useUserStore((state) => state.currentLibraryTag);
  const isStoreLoading = useUserStore((state) => state.isLoading);
  const learnSortMode = useUserStore((state) => state.learnSortMode);
  const setLearnSortMode = useUserStore((state) => state.setLearnSortMode);
  const refreshStore = useUserStore((state) => state.refresh);

  // Without a user the loader gives null, so the fallbacks below hold and the home state cannot be
  // "C".
  const {
    data: counts,
    isLoading,
    reload,
  } = useFocusLoader(
    async () => (userId ? loadWordHome(userId, tag) : null),
    [userId, tag, progressRevision],
  );
  const currentLibrary = counts?.currentLibrary ?? null;

  useEffect(() => {
    if (userId) void scheduleWordEncounterNotification(userId);
  }, [userId]);

  const [isRefreshing, setIsRefreshing] = useState(false);
  const handleRefresh = async () => {
    setIsRefreshing(true);
    await Promise.all([reload(), refreshStore()]); // Neither of them fails.
    setIsRefreshing(false);
  };

  // Nobody awaits this promise, so `safe` wraps the call that stores the mode.
  const handleChooseSortMode = (sortMode: LearnSortMode) =>
    void safe('WordHome.setLearnSortMode', () => setLearnSortMode(sortMode));

  // A library outranks a test result, so a learner who has both gets "C". Loading counts as such
  // while there are no counts at all; a later reload keeps the old numbers on view.
  return {
    navigation,
    isLoading: !counts && (isLoading || isStoreLoading),
    isRefreshing,
    homeState: currentLibrary ? 'C' : vocabularyTest ? 'B' : 'A',
    currentLibrary,
    vocabularyTest,
    learnSortMode,
    cta: counts?.cta ?? NOTHING_TO_DO,
    favoriteCount: counts?.favoriteCount ?? 0,
    difficultCount: counts?.difficultCount ?? 0,
    recommendedTags: recommendLibraries(vocabularyTest?.level),

    handleRefresh,
    handleOpenVocabularyTest: () => navigation.navigate('VocabularyTest'),
    handleSwitchLibrary: () => navigation.navigate('LibrarySelect'),
    handleOpenFavorites: () => navigation.navigate('FavoriteWords'),
    handleOpenDifficult: () => navigation.navigate('DifficultWords'),
    handleOpenWordBook() {
      if (currentLibrary) navigation.navigate('WordBook', { tag: currentLibrary.tag });
    },
    handleChooseSortMode,
    // Called without a mode, it learns by "smart" and stores that too, even if `learnSortMode` was
    // another. The mode travels as a parameter because navigation does not wait for the store.
    handleStartLearn(sortMode: LearnSortMode = 'smart') {
      if (!currentLibrary) return;
      handleChooseSortMode(sortMode);
      navigation.navigate('Learn', { tag: currentLibrary.tag, sortMode });
    },
    handleStartPractice() {
      if (currentLibrary) navigation.navigate('Practice', { tag: currentLibrary.tag });
    },
    // The boolean result can be dropped, since `chooseLibrary` deals with a failure itself.
    handleAddRecommendedLibrary: async (recommended: string) => {
      await chooseLibrary(recommended);
    },
  } as const;
}
