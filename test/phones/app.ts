/** The application without its views: a phone loads it anew at every start. */
export { connectApi } from '@/api';
export { saveNewSession } from '@/database/conversations';
export { setDatabaseHost } from '@/database/databaseManager';
export { readRows } from '@/database/query';
export { saveSentenceChallenge } from '@/database/sentenceChallenges';
export { recordEncounter } from '@/database/wordEncounters';
export { finishRun } from '@/features/levels/summary/finishRun';
export { createChatSession } from '@/services/chatExchanges';
export { saveGrammarResult } from '@/services/saveGrammarResult';
export { useAuthStore } from '@/session/authStore';
export { connectSessions } from '@/session/connectSessions';
export { tryGetSession } from '@/session/registry';
export { connectSync, createSync } from '@/sync';
