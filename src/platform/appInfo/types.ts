export interface AppInfo {
  /** "1.0.0" when the build names none. */
  version: string;
  platform: 'android' | 'web';
  systemVersion: string;
  deviceModel: string;
}
