/*
 * Reads the browser's values once, at loading; trimming leaves "web" where the platform is empty.
 */
import Constants from 'expo-constants';
import type { AppInfo } from './types';

export const appInfo: AppInfo = {
  version: Constants.expoConfig?.version ?? '1.0.0',
  platform: 'web',
  systemVersion: navigator.userAgent,
  deviceModel: `web ${navigator.platform}`.trim(),
};
