/** The application without its views: a phone loads it anew at every start. */
export { connectApi } from '@/api';
export { setDatabaseHost } from '@/database/databaseManager';
export { savePhonemeSessionResult } from '@/database/phonemeProgress';
export { readRows } from '@/database/query';
export { useAuthStore } from '@/session/authStore';
export { connectSessions } from '@/session/connectSessions';
export { tryGetSession } from '@/session/registry';
export { connectSync, SyncManager } from '@/sync';
