export interface AppInfo {
  /** "1.0.0" when the build names none. */
  version: string;
  platform: 'android' | 'web';
  /** Android's API level, or how the browser calls itself. */
  systemVersion: string;
  deviceModel: string;
}
