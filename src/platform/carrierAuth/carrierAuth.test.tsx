/*
 * Checks the wrapper around the native carrier module, first with the module absent and then with
 * a fake in `NativeModules`, which is taken out again after each test.
 */
import { NativeModules } from 'react-native';
import { carrierAuth } from './carrierAuth';

afterEach(() => delete NativeModules.AliyunPNVS);

it('says that a build without the SDK has no carrier login', async () => {
  expect(carrierAuth.isAvailable()).toBe(false);
  await expect(carrierAuth.preLogin(5000)).rejects.toMatchObject({ code: 'E_UNAVAILABLE' });
  // Subscribing doesn't fail without the SDK, and what it returns can still be removed.
  carrierAuth.onSwitch('PNVS_SwitchToPhone', () => {}).remove();
});

it('hands calls and failures through once the SDK is there', async () => {
  const refusal = Object.assign(new Error('left'), { code: 'USER_CANCELLED' });
  const getLoginToken = jest.fn().mockRejectedValue(refusal);
  NativeModules.AliyunPNVS = { getLoginToken };
  const look = { themeColor: '#7C5CFC', appName: '墨雀', hideNav: false };
  // The very same error object has to arrive, so that its code survives.
  await expect(carrierAuth.getLoginToken(5000, look)).rejects.toBe(refusal);
  expect(getLoginToken).toHaveBeenCalledWith(5000, look);
});
