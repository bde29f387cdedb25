import { isAppError, isRetryableError } from '@/api';
import { wait } from '@/async';
import { i18n } from '@/i18n';
import { createLog } from '@/log';
import { carrierNumber } from '@/services/carrierNumber';
import { useAuthStore } from '@/session';
import { toast } from '@/stores/toastStore';

import type { LoginOwner } from './loginStore';

const log = createLog('Login');

/** The learner chose to leave the carrier's page: nothing went wrong. */
const CHOSEN_ENDINGS: Partial<Record<string, string>> = {
  E_USER_SWITCHED: 'user switched to phone login',
  E_USER_SWITCH_TO_WECHAT: 'user switched to wechat',
  USER_CANCELLED: 'SDK auth page cancelled by user, stay on login page',
};

/** The sign-in with the phone's own number, through the page of its carrier. */
export function createCarrierLogin({ store, isShown, setMethod }: LoginOwner) {
  const set = store.setState;
  /** Taken by whoever asks the carrier, until a page opened thereby is closed again. */
  let isBusy = false;
  let isPageOpen = false;

  async function exclusively(attempt: () => Promise<void>): Promise<void> {
    if (isBusy) return;
    isBusy = true;
    await attempt();
    isBusy = false;
  }

  async function findNumber(): Promise<boolean> {
    const startedAt = Date.now();
    set({ isPreLoginLoading: true, preLoginFailed: false });
    try {
      await carrierNumber.init();
      const preLogin = await carrierNumber.preLogin();
      const { carrier, maskedPhone } = preLogin;
      const totalMs = Date.now() - startedAt;
      log.info('preLogin success', { totalMs, carrier, hasMasked: !!maskedPhone });
      set({ preLogin });
      return true;
    } catch (error) {
      const totalMs = Date.now() - startedAt;
      log.warn('preLogin failed → fallback', {
        totalMs,
        ...describe(error),
        raw: String(error),
      });
      set({ preLogin: null, preLoginFailed: true });
      return false;
    } finally {
      set({ isPreLoginLoading: false });
    }
  }

  async function signIn(): Promise<void> {
    set({ isCarrierLoading: true });
    try {
      const token = await askConsent();
      log.info('getLoginToken ok', { tokenLen: token.length });
      await useAuthStore.getState().loginWithCarrier(token);
      await setMethod('carrier');
    } catch (error) {
      const { code, message } = describe(error);
      log.warn('getLoginToken failed', { code, message });
      const ending = CHOSEN_ENDINGS[code ?? ''];
      if (ending) return log.info(ending);
      if (!isRetryableError(error)) toast.error(explain(error));
      set({ preLoginFailed: true });
    } finally {
      set({ isCarrierLoading: false });
    }
  }

  async function askConsent(): Promise<string> {
    isPageOpen = true;
    try {
      return await carrierNumber.getLoginToken();
    } finally {
      isPageOpen = false;
    }
  }

  const retryPreLogin = () => exclusively(async () => void (await findNumber()));
  const handleCarrierLogin = () =>
    exclusively(async () => {
      if ((await findNumber()) && isShown()) await signIn();
    });

  /** A page that the system put into the background may never finish: it is opened anew. */
  async function reopenPage(): Promise<void> {
    if (!isPageOpen) return;
    const { step } = store.getState();
    if (step !== 'main') return log.info('resumed but step != main, skip relaunch', { step });
    log.info('resumed during SDK loading — relaunch auth page');
    await wait(100);
    // Closing the page brings the application to the front as well: then it stays closed.
    if (!isShown() || !isPageOpen) return;
    await carrierNumber.dismissLoginPage().catch(() => {}); // It may have closed by itself.
    await wait(50);
    if (isShown() && store.getState().step === 'main') await handleCarrierLogin();
  }

  return {
    retryPreLogin,
    handleCarrierLogin,
    reopenPage,
    /** The learner went on elsewhere: coming back to the application must not bring the page back. */
    leavePage() {
      isPageOpen = false;
    },
  };
}

function describe(error: unknown): { code?: string; message?: string } {
  if (!isAppError(error)) return {};
  const { code, message } = error;
  return { code, message };
}

function explain(error: unknown): string {
  if (describe(error).code === 'PRE_LOGIN_EXPIRED') {
    return i18n.t('auth.login.carrier.errors.tokenExpired');
  }
  return error instanceof Error ? error.message : i18n.t('auth.login.carrier.errors.authFailed');
}
