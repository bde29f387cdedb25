/*
 * Holds the version limits in the shared store and tells an application by its own version whether
 * it must, may or need not update.
 */
import type { ServerContext } from './context';
import { slot } from './store';

/** The newest version of the application and the oldest that may still be used. */
export const release = slot('release', () => ({
  latestVersion: '1.0.0',
  oldestVersion: '1.0.0',
  androidUrl: '',
  notes: {
    en: 'Smaller fixes and a calmer reading page.',
    'zh-CN': '修复若干问题，阅读页面更清爽。',
  },
}));

/**
 * Numeric comparison puts 1.10.0 after 1.9.0, which plain text order would not. Equal versions are
 * not older.
 */
const isOlder = (first: string, second: string): boolean =>
  first.localeCompare(second, 'en', { numeric: true }) < 0;

export function judgeVersion(server: ServerContext, version: string, language: 'en' | 'zh-CN') {
  const { latestVersion, oldestVersion, androidUrl, notes } = server.store.shared(release);
  // Also true for a version newer than the latest.
  const isLatest = !isOlder(version, latestVersion);
  return {
    updateType: isOlder(version, oldestVersion) ? 'forced' : isLatest ? 'none' : 'optional',
    latestVersion,
    currentVersion: version,
    releaseNotes: isLatest ? '' : notes[language],
    iosUrl: '',
    androidUrl,
    features: { enableMultiLogin: true, enablePasswordReset: true },
  };
}
