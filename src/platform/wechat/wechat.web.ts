/*
 * Reads the device script at each question and each login, and answers from it. A login waits for
 * the script's delay and then grants, grants without a code, returns a failure or throws one.
 */
import { deviceError } from '../deviceError';
import { delay, readDeviceScript } from '../deviceScript.web';
import type { Wechat } from './types';

const FAILURES = {
  cancel: { errorCode: -2, errorStr: 'the user cancelled' },
  refuse: { errorCode: -4, errorStr: 'the user refused' },
  error: { errorCode: -1, errorStr: 'WeChat failed' },
};

/** Plays WeChat as the device script says; without one it isn't installed. */
export const wechat: Wechat = {
  registerApp: async () => true,
  async isWechatInstalled() {
    const { wechat: script } = readDeviceScript();
    // A script counts as installed unless it says false.
    return !!script && script.installed !== false;
  },
  async sendAuthRequest() {
    const { wechat: script } = readDeviceScript();
    if (!script) throw deviceError('E_UNAVAILABLE', 'this browser has no WeChat login');
    const { answer = 'grant', code = 'visitor.1', delayMs } = script;
    await delay(delayMs);
    if (answer === 'grant') return { errorCode: 0, errorStr: '', data: { code } };
    if (answer === 'noCode') return { errorCode: 0, errorStr: '', data: {} };
    // "cancel" and "cancelRejected" share one entry: the first is returned as an answer with -2,
    // the second thrown as "the user cancelled (-2)".
    const failure = FAILURES[answer.replace('Rejected', '') as keyof typeof FAILURES];
    if (answer in FAILURES) return failure;
    throw new Error(`${failure.errorStr} (${failure.errorCode})`);
  },
};
