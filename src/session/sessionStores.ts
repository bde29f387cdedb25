/*
 * Ties components to the stores of the live session, so that they needn't pass the session around.
 * `createSessionStoreHook` finds the store through the selector given to it; without a session
 * `getState` throws, while the safe getters return null for code that may run signed out. The
 * hooks below narrow a store down to what a view needs, which decides how often it is drawn.
 */
import { useShallow } from 'zustand/react/shallow';

import type { ChatMessage } from '@/navigation/records';

import { createSessionStoreHook } from './createSessionStoreHook';

export const { useStore: useUserStore, getStateSafe: getUserStoreState } = createSessionStoreHook(
  (session) => session.userStore,
);
export const { useStore: useAchievementStore, getStateSafe: getAchievementStoreState } =
  createSessionStoreHook((session) => session.achievementStore);
export const { useStore: useAssistantStore, getStateSafe: getAssistantStoreState } =
  createSessionStoreHook((session) => session.assistantStore);
export const { useStore: useCompanionStore } = createSessionStoreHook(
  (session) => session.companionStore,
);
export const { useStore: useMessageStore } = createSessionStoreHook(
  (session) => session.messageStore,
);

/**
 * The selector builds a new object each time. `useShallow` compares its fields, so a change
 * elsewhere in the store doesn't draw the view again.
 */
export const useUserStats = () =>
  useUserStore(
    useShallow((state) => ({
      favoriteCount: state.favoriteCount,
      difficultCount: state.difficultCount,
      todayStats: state.todayStats,
      overviewStats: state.overviewStats,
      incrementFavoriteCount: state.incrementFavoriteCount,
      decrementFavoriteCount: state.decrementFavoriteCount,
      incrementDifficultCount: state.incrementDifficultCount,
      decrementDifficultCount: state.decrementDifficultCount,
      updateTodayStats: state.updateTodayStats,
    })),
  );

export const useCurrentLibrary = () =>
  useUserStore(
    useShallow(({ currentLibraryTag, setCurrentLibraryTag }) => ({
      currentLibraryTag,
      setCurrentLibraryTag,
    })),
  );

export const useVocabularyTest = () =>
  useUserStore(
    useShallow((state) => ({
      vocabularyTest: state.vocabularyTest,
      hasVocabularyTest: state.hasVocabularyTest,
      shouldRetestVocabulary: state.shouldRetestVocabulary,
      getWordsToNextLevel: state.getWordsToNextLevel,
      saveVocabularyTestResult: state.saveVocabularyTestResult,
    })),
  );

export const useAssistantUnread = () =>
  useAssistantStore(useShallow(({ unreadCount, latestPush }) => ({ unreadCount, latestPush })));

/**
 * Each of these three takes a single value, which needs no shallow comparison, and a change of
 * typing alone doesn't redraw a view that only reads the messages.
 */
export const useCompanionMessages = () => useCompanionStore((state) => state.messages);
export const useCompanionSending = () => useCompanionStore((state) => state.sendingStatus);
export const useCompanionTyping = () => useCompanionStore((state) => state.isTyping);

/** One and the same list, so that a missing conversation never looks like a change. */
const NO_MESSAGES: ChatMessage[] = [];

export const useSessionMessages = (sessionId: string) =>
  useMessageStore(
    useShallow(({ sessions }) => {
      // Undefined for an id the store doesn't know: the view then gets an empty list, `idle`, no
      // typing and no error.
      const conversation = sessions[sessionId];
      const sendingStatus = conversation?.sendingStatus ?? 'idle';
      // `isTyping` is derived and not stored: it is true exactly while the status is `sending`, so
      // the two can't contradict each other.
      return {
        messages: conversation?.messages ?? NO_MESSAGES,
        sendingStatus,
        isTyping: sendingStatus === 'sending',
        error: conversation?.error,
      };
    }),
  );
