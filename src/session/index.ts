export { afterPush } from './afterPush';
export { AuthProvider } from './AuthProvider';
export { type SignOutReason, useAuthStore } from './authStore';
export { connectSessions } from './connectSessions';
export { createSessionStoreHook } from './createSessionStoreHook';
export type { SessionHost } from './host';
export { FALLBACK_QUERY_CLIENT } from './queryClients';
export {
  endSession,
  getSession,
  getSessionSnapshot,
  startSession,
  subscribeSession,
  tryGetSession,
} from './registry';
export { SessionContainer } from './SessionContainer';
export { SessionScope } from './SessionScope';
export {
  getAchievementStoreState,
  getAssistantStoreState,
  getUserStoreState,
  useAchievementStore,
  useAssistantStore,
  useAssistantUnread,
  useCompanionMessages,
  useCompanionSending,
  useCompanionStore,
  useCompanionTyping,
  useCurrentLibrary,
  useMessageStore,
  useSessionMessages,
  useUserStats,
  useUserStore,
  useVocabularyTest,
} from './sessionStores';
export { useAuth, useCurrentUser } from './useAuth';
export { useRequiredSession, useSession } from './useSession';
