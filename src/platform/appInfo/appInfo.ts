/*
 * Reads the values once, when the module loads; API level 34 gives "34" and "android 34".
 */
import { nativeApplicationVersion } from 'expo-application';
import { Platform } from 'react-native';
import type { AppInfo } from './types';

export const appInfo: AppInfo = {
  version: nativeApplicationVersion ?? '1.0.0',
  platform: 'android',
  systemVersion: String(Platform.Version),
  deviceModel: `android ${Platform.Version}`,
};
