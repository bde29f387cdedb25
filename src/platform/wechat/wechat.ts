/*
 * Passes calls on to the native module, which is looked up at each call.
 */
import { NativeModules } from 'react-native';
import { deviceError } from '../deviceError';
import type { Wechat } from './types';

/** Missing in a build without WeChat's SDK. */
const findSdk = () => (NativeModules as { WechatSDK?: Wechat }).WechatSDK;

/**
 * Throws when the module is missing; the async callers turn that into a rejection, while
 * `isWechatInstalled` avoids it and answers false.
 */
function getSdk() {
  const sdk = findSdk();
  if (!sdk) throw deviceError('E_UNAVAILABLE', 'this build has no WeChat login');
  return sdk;
}

export const wechat: Wechat = {
  registerApp: async (options) => getSdk().registerApp(options),
  isWechatInstalled: async () => (await findSdk()?.isWechatInstalled()) ?? false,
  sendAuthRequest: async (options) => getSdk().sendAuthRequest(options),
};
