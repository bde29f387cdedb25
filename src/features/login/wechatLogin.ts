import { isRetryableError } from '@/api';
import { wait } from '@/async';
import { i18n } from '@/i18n';
import { wechat } from '@/platform/wechat/wechat';
import { useAuthStore } from '@/session';
import { toast } from '@/stores/toastStore';

import type { LoginOwner } from './loginStore';

/** WeChat's codes for a user who went back or said no. */
const CHOSEN_ENDINGS = [-2, -4];
/** WeChat answers the moment its user comes back. Who came back another way gets no answer at all. */
const ANSWER_MS = 3000;

export function createWechatLogin({ store, setMethod }: Omit<LoginOwner, 'isShown'>) {
  /** Taken before anything is asked: two quick taps must not become two requests. */
  let isBusy = false;
  /** Ends the wait for an answer; null while none is awaited. */
  let giveUp: (() => void) | null = null;

  const release = () => {
    isBusy = false;
    store.setState({ isWechatLoading: false });
  };

  async function signIn(): Promise<void> {
    store.setState({ isWechatLoading: true, isWechatOverlayVisible: true });
    const givenUp = new Promise<null>((resolve) => {
      giveUp = () => resolve(null);
    });
    try {
      const code = await Promise.race([authorise(), givenUp]).finally(() => (giveUp = null));
      if (code === null) {
        setTimeout(release, 500);
      } else {
        // The button stays busy after a success: the application takes the screen's place.
        await useAuthStore.getState().loginWithWechat(code);
        await setMethod('wechat');
      }
    } catch (error) {
      if (!isChosenEnding(error) && !isRetryableError(error)) toast.error(explain(error));
      release();
    }
    setTimeout(() => store.setState({ isWechatOverlayVisible: false }), 300);
  }

  async function handleWechatLogin(isAgreed = store.getState().agreed): Promise<void> {
    if (isBusy) return;
    if (!isAgreed) return toast.bottom.error(i18n.t('auth.login.messages.agreementRequired'));
    isBusy = true;
    const isInstalled = await wechat.isWechatInstalled().catch(() => null);
    if (isInstalled) return signIn();
    isBusy = false;
    if (isInstalled === false) toast.bottom.error(i18n.t('auth.login.errors.wechatNotInstalled'));
  }

  return {
    handleWechatLogin,
    /** To be called when the application comes back to the front. */
    async expectAnswer(): Promise<void> {
      const giveUpThis = giveUp;
      if (!giveUpThis) return;
      await wait(ANSWER_MS);
      giveUpThis();
    },
  };
}

/** Gives the code that stands for the user's consent, or null when there was none. */
async function authorise(): Promise<string | null> {
  const { errorCode, errorStr, data } = await wechat.sendAuthRequest({ scope: 'snsapi_userinfo' });
  if (errorCode && CHOSEN_ENDINGS.includes(errorCode)) return null;
  if (errorCode === 0 && data?.code) return data.code;
  throw new Error((errorCode !== 0 && errorStr) || i18n.t('auth.login.errors.wechatAuthFailed'));
}

/** Some versions of WeChat's library fail with the code in their text instead of answering it. */
const isChosenEnding = (error: unknown) =>
  error instanceof Error && CHOSEN_ENDINGS.some((code) => error.message.includes(`(${code})`));

const explain = (error: unknown) =>
  error instanceof Error ? error.message : i18n.t('auth.login.errors.wechatLoginFailed');
