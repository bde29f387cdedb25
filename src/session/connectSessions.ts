/*
 * Wires the API client and token manager to whichever session is live. The handlers look the
 * session up when called, so they survive sign-outs and new sign-ins without being registered
 * again.
 */
import { apiClient, isRetryableError, tokenManager } from '@/api';
import { createLog } from '@/log';
import { toast } from '@/stores/toastStore';

import { useAuthStore } from './authStore';
import { type SessionHost, setSessionHost } from './host';
import { tryGetSession } from './registry';

const log = createLog('AuthStore');

/** To be called once, before anything is drawn: lets sessions and API client know each other. */
export function connectSessions(host: SessionHost): void {
  setSessionHost(host);
  apiClient.setAchievementHandler((event) =>
    tryGetSession()?.achievementStore.getState().enqueueEvent(event),
  );
  apiClient.setToastHandler((message, type) => toast.show({ message, type }));
  apiClient.setSessionSignalProvider(() => tryGetSession()?.signal);
  tokenManager.subscribe((token, cause) => {
    const { user, logout } = useAuthStore.getState();
    // An ordinary sign-out empties the user before it clears the tokens, so its own null token
    // stops here and starts no second sign-out.
    if (token !== null || !user) return;
    logout(isRetryableError(cause) ? 'unreachable' : 'expired').catch((error: unknown) =>
      log.warn('forceLogout via tokenManager subscribe failed:', error),
    );
  });
}
