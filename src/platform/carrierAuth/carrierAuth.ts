/*
 * Hands calls to the native carrier module, which is looked up at each call, not once at loading.
 * When it is absent the promises reject with E_UNAVAILABLE, while `isAvailable` and `onSwitch`
 * still answer normally.
 */
import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native';
import { deviceError } from '../deviceError';
import type { CarrierAuth } from './types';

type CarrierSdk = Omit<CarrierAuth, 'isAvailable' | 'onSwitch'> & NativeModule;

/** Missing in a build without the carrier's SDK. */
const findSdk = () => (NativeModules as { AliyunPNVS?: CarrierSdk }).AliyunPNVS;

function getSdk() {
  const sdk = findSdk();
  if (!sdk) throw deviceError('E_UNAVAILABLE', 'this build has no carrier login');
  return sdk;
}

export const carrierAuth: CarrierAuth = {
  isAvailable: () => !!findSdk(),
  // Being `async` turns the error thrown by `getSdk` into a rejection, so callers handle an absent
  // SDK like any other failure.
  setAuthSDKInfo: async (key) => getSdk().setAuthSDKInfo(key),
  preLogin: async (timeoutMs) => getSdk().preLogin(timeoutMs),
  getLoginToken: async (timeoutMs, look) => getSdk().getLoginToken(timeoutMs, look),
  dismissLoginPage: async () => getSdk().dismissLoginPage(),
  onSwitch(event, listener) {
    const sdk = findSdk();
    return sdk ? new NativeEventEmitter(sdk).addListener(event, listener) : { remove() {} };
  },
};
