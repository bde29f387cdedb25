import { singleflight, wait } from '@/async';
import { config } from '@/config';
import { i18n } from '@/i18n';
import { appState } from '@/platform/appState/appState';
import { wechat } from '@/platform/wechat/wechat';

/** WeChat's codes for a user who went back or said no. */
const CHOSEN_ENDINGS = [-2, -4];
/** WeChat answers the moment its user comes back. Who came back another way gets no answer at all. */
const ANSWER_MS = 3000;

let isRegistered = false;

/** Once per run of the application, before anything is asked of WeChat. */
export const registerWechat = singleflight(async () => {
  if (isRegistered) return;
  await wechat.registerApp({ appid: config.wechatAppId, log: false });
  isRegistered = true;
});

/** Asks for consent in WeChat. Gives the code that stands for it, or null when there was none. */
export async function askWechatConsent(): Promise<string | null> {
  await registerWechat();
  let stopListening = () => {};
  const givenUp = new Promise<null>((resolve) => {
    stopListening = appState.onChange((state) => {
      if (state === 'active') void wait(ANSWER_MS).then(() => resolve(null));
    });
  });
  return Promise.race([authorise(), givenUp]).finally(stopListening);
}

async function authorise(): Promise<string | null> {
  const { errorCode, errorStr, data } = await wechat.sendAuthRequest({ scope: 'snsapi_userinfo' });
  if (errorCode && CHOSEN_ENDINGS.includes(errorCode)) return null;
  if (errorCode === 0 && data?.code) return data.code;
  throw new Error((errorCode !== 0 && errorStr) || i18n.t('auth.login.errors.wechatAuthFailed'));
}

/** Some versions of WeChat's library fail with the code in their text instead of answering it. */
export const isChosenWechatEnding = (error: unknown): boolean =>
  error instanceof Error && CHOSEN_ENDINGS.some((code) => error.message.includes(`(${code})`));
