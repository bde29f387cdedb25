import { create } from 'zustand';

import {
  apiClient,
  type ApiResponse,
  type CurrentUser,
  getErrorMessage,
  isRequestCancelled,
  type ProfileChanges,
  RequestCancelledError,
  type SignIn,
  tokenManager,
} from '@/api';
import { safe, singleflight } from '@/async';
import { clearMessages as clearAssistantMessages } from '@/database/assistantMessages';
import { createLog } from '@/log';

import { getSessionHost } from './host';
import { endSession, startSession } from './registry';
import { loadUserProfile, removeUserProfile, saveUserProfile } from './userProfile';

const log = createLog('AuthStore');

/** Why somebody was signed out who didn't ask for it: the sign-in had run out, or couldn't be renewed just then. */
export type SignOutReason = 'expired' | 'unreachable';

export interface AuthState {
  /** A sign-in, the request of a login code or a profile update is running. */
  isLoading: boolean;
  /** Whether somebody is still signed in from last time is not known yet. */
  isCheckingAuthStatus: boolean;
  user: CurrentUser | null;
  /** Why the last action failed. The action rejects as well. */
  error: string | null;
  /** Until the next sign-in. */
  signOutReason: SignOutReason | null;

  /** Once the signal is given, a reply that comes later signs nobody in. */
  loginWithPhone(phone: string, verifyCode: string, signal?: AbortSignal): Promise<void>;
  loginWithWechat(code: string): Promise<void>;
  loginWithCarrier(accessToken: string): Promise<void>;
  sendPhoneVerificationCode(phone: string): Promise<void>;
  updateProfile(changes: ProfileChanges): Promise<void>;
  sendBindPhoneCode(phone: string): Promise<void>;
  bindPhone(phone: string, verifyCode: string): Promise<void>;
  bindWechat(code: string): Promise<void>;
  clearError(): void;
  /** Neither of these two fails. */
  checkAuthStatus(): Promise<void>;
  logout(reason?: SignOutReason): Promise<void>;
}

/** Who is signed in. Screens that need a user are shown while `useSession` gives a session. */
export const useAuthStore = create<AuthState>()((set, get) => {
  let signOut: Promise<void> = Promise.resolve();

  async function attempt(action: () => Promise<void>, flags: { isLoading?: true } = {}) {
    set({ error: null, ...flags });
    try {
      await action();
    } catch (error) {
      // A request that ended with its session is nobody's concern.
      set({ error: isRequestCancelled(error) ? null : getErrorMessage(error) });
      throw error;
    } finally {
      if (flags.isLoading) set({ isLoading: false });
    }
  }

  /** The session and its user appear together: no view is ever drawn with only one of them. */
  async function enter(user: CurrentUser): Promise<void> {
    await startSession(user.id, () =>
      set({
        user,
        isLoading: false,
        isCheckingAuthStatus: false,
        error: null,
        signOutReason: null,
      }),
    );
    void getSessionHost().loadAuthenticatedResources();
  }

  const signIn = (
    request: () => Promise<ApiResponse<SignIn>>,
    fallback: string,
    signal?: AbortSignal,
  ) =>
    attempt(
      async () => {
        const { user, tokens } = dataOf(await request(), fallback);
        await signOut; // it would take the new tokens with the old ones
        if (signal?.aborted) throw new RequestCancelledError('The sign-in was left');
        await tokenManager.setTokens(tokens);
        await saveUserProfile(user);
        // Another user's may still be there, after a sign-out that was cut short.
        void safe('AuthStore.clearAssistantMessages', clearAssistantMessages);
        await enter(user);
      },
      { isLoading: true },
    );

  async function takeProfile(
    request: Promise<ApiResponse<{ user: CurrentUser }>>,
    fallback: string,
  ): Promise<void> {
    const { user } = dataOf(await request, fallback);
    const isSignedIn = () => get().user?.id === user.id;
    if (isSignedIn()) await saveUserProfile(user);
    if (isSignedIn()) set({ user });
  }

  const checkAuthStatus = singleflight(async () => {
    set({ isCheckingAuthStatus: true });
    try {
      await signOut;
      // Tokens held already are newer than the stored ones.
      if (tokenManager.peek() === null) await tokenManager.hydrate();
      const user = await loadUserProfile();
      if (user && tokenManager.peek() !== null) await enter(user);
      else set({ isCheckingAuthStatus: false });
    } catch (error) {
      log.warn('Auth status check failed:', error);
      await safe('AuthStore.checkAuthStatus.cleanup', removeUserProfile);
      await safe('AuthStore.checkAuthStatus.tokenClear', () => tokenManager.clear());
      set({ user: null, isCheckingAuthStatus: false, error: null });
    }
  });

  const runSignOut = singleflight(async () => {
    // In one go, the session first: no screen is drawn without its user.
    const ended = safe('AuthStore.endSession', endSession);
    set({ isLoading: false, isCheckingAuthStatus: false, user: null, error: null });
    await ended;
    await safe('AuthStore.tokenManager.clear', () => tokenManager.clear());
    await safe('AuthStore.clearUserProfile', removeUserProfile);
  });
  const logout = (reason: SignOutReason | null = null) => {
    if (get().user) set({ signOutReason: reason });
    return (signOut = runSignOut());
  };

  return {
    isLoading: false,
    isCheckingAuthStatus: true,
    user: null,
    error: null,
    signOutReason: null,

    loginWithPhone: (phone, verifyCode, signal) =>
      signIn(() => apiClient.loginWithPhone({ phone, verifyCode }), 'Phone login failed', signal),
    loginWithWechat: (code) => signIn(() => apiClient.loginWithWechat(code), 'WeChat login failed'),
    loginWithCarrier: (accessToken) =>
      signIn(() => apiClient.loginWithCarrier(accessToken), 'Carrier login failed'),
    sendPhoneVerificationCode: (phone) =>
      attempt(
        async () =>
          accept(
            await apiClient.sendPhoneVerificationCode(phone),
            'Failed to send verification code',
          ),
        { isLoading: true },
      ),
    updateProfile: (changes) =>
      attempt(() => takeProfile(apiClient.updateUserProfile(changes), 'Profile update failed'), {
        isLoading: true,
      }),
    sendBindPhoneCode: (phone) =>
      attempt(async () =>
        accept(await apiClient.sendBindPhoneCode(phone), 'Failed to send verification code'),
      ),
    bindPhone: (phone, verifyCode) =>
      attempt(() => takeProfile(apiClient.bindPhone(phone, verifyCode), 'Bind phone failed')),
    bindWechat: (code) =>
      attempt(() => takeProfile(apiClient.bindWechat(code), 'Bind WeChat failed')),

    clearError: () => set({ error: null }),
    checkAuthStatus,
    logout,
  };
});

function accept({ success, error }: ApiResponse, fallback: string): void {
  if (!success) throw new Error(error || fallback);
}

function dataOf<Data>(reply: ApiResponse<Data>, fallback: string): Data {
  accept(reply, fallback);
  if (!reply.data) throw new Error(reply.error || fallback);
  return reply.data;
}
