/*
 * Takes a WeChat sign-in from the tap to the session: agreement, installed app, consent, then
 * login with the code received. A variable in the closure blocks a second start, while flags in
 * the login store drive the loading state and the overlay. Each way out but success frees the
 * button again.
 */
import { isRetryableError } from '@/api';
import { i18n } from '@/i18n';
import { wechat } from '@/platform/wechat/wechat';
import { askWechatConsent, isChosenWechatEnding } from '@/services/wechatConsent';
import { useAuthStore } from '@/session';
import { toast } from '@/stores/toastStore';

import { type LoginOwner, requireAgreement } from './loginStore';

export function createWechatLogin({ store, setMethod }: Omit<LoginOwner, 'isShown'>) {
  /** Taken before anything is asked: two quick taps must not become two requests. */
  let isBusy = false;

  const release = () => {
    isBusy = false;
    store.setState({ isWechatLoading: false });
  };

  async function signIn(): Promise<void> {
    store.setState({ isWechatLoading: true, isWechatOverlayVisible: true });
    try {
      const code = await askWechatConsent();
      if (code === null) {
        // No code and no error: the button is freed after half a second, and taps until then are
        // ignored.
        setTimeout(release, 500);
      } else {
        // The button stays busy after a success: the application takes the screen's place.
        await useAuthStore.getState().loginWithWechat(code);
        await setMethod('wechat');
      }
    } catch (error) {
      if (!isChosenWechatEnding(error) && !isRetryableError(error)) toast.error(explain(error));
      release();
    }
    // Runs after success and failure alike.
    setTimeout(() => store.setState({ isWechatOverlayVisible: false }), 300);
  }

  // The default is read at each call; a caller may pass its own answer instead of the stored one.
  async function handleWechatLogin(isAgreed = store.getState().agreed): Promise<void> {
    if (isBusy) return;
    if (!isAgreed) return requireAgreement(store);
    isBusy = true;
    // Three outcomes: true goes on, false tells that the app is missing, and null, a failed check,
    // ends without a message.
    const isInstalled = await wechat.isWechatInstalled().catch(() => null);
    if (isInstalled) return signIn();
    // Only the variable needs resetting, as the store flags are first set in signIn.
    isBusy = false;
    if (isInstalled === false) toast.bottom.error(i18n.t('auth.login.errors.wechatNotInstalled'));
  }

  return { handleWechatLogin };
}

const explain = (error: unknown) =>
  error instanceof Error ? error.message : i18n.t('auth.login.errors.wechatLoginFailed');
