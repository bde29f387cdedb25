/*
 * Asks the server about updates and keeps its last successful answer in a zustand store that
 * starts from START. A check writes the answer and may raise the notice. Dismissing lowers the
 * notice and notes the time in a module variable, which the next check reads.
 */
import { create } from 'zustand';

import { apiClient } from '@/api/apiClient';
import { getErrorMessage } from '@/api/errors';
import type { VersionInfo } from '@/api/service';
import { createLog } from '@/log';

const log = createLog('VersionStore');
const REMIND_AFTER_MS = 24 * 60 * 60 * 1000;

const START = {
  updateType: 'none' as VersionInfo['updateType'],
  latestVersion: '',
  currentVersion: '',
  releaseNotes: '',
  iosUrl: '',
  androidUrl: '',
  showUpdateModal: false,
  /** Switches sent by the server; on unless it says otherwise. */
  features: { enableMultiLogin: true, enablePasswordReset: true },
};

interface VersionActions {
  checkVersion(options?: { manual?: boolean }): Promise<'failed' | VersionInfo['updateType']>;
  /** Closes an optional notice; a forced one stays. */
  dismissUpdateModal(): void;
  getDownloadUrl(): string;
  reset(): void;
}

/**
 * Kept in memory outside the store, so a restart forgets it. At 0 an optional notice is due at
 * once.
 */
let lastDismissedAt = 0;

/** Whether the server still accepts this version of the application, and the notice that says so. */
export const useVersionStore = create<typeof START & VersionActions>()((set, get) => ({
  ...START,
  async checkVersion({ manual = false } = {}) {
    try {
      const { success, data } = await apiClient.checkVersion();
      if (!success || !data) return 'failed';
      const { updateType, latestVersion, currentVersion, releaseNotes, iosUrl, androidUrl } = data;
      // Dismissed 23 hours ago, 82,800,000 ms is not above 86,400,000, so the notice rests; a
      // manual check skips this wait.
      const isDue = manual || Date.now() - lastDismissedAt > REMIND_AFTER_MS;
      // When no notice is due, showUpdateModal is left out and keeps its value. Switches missing
      // from the reply fall back to START, not to an earlier reply.
      set({
        updateType,
        latestVersion,
        currentVersion,
        releaseNotes,
        iosUrl,
        androidUrl,
        features: { ...START.features, ...data.features },
        ...(updateType === 'forced' || (updateType === 'optional' && isDue)
          ? { showUpdateModal: true }
          : {}),
      });
      return updateType;
    } catch (error) {
      log.warn('版本检查失败:', getErrorMessage(error));
      return 'failed';
    }
  },
  dismissUpdateModal() {
    if (get().updateType === 'forced') return;
    lastDismissedAt = Date.now();
    set({ showUpdateModal: false });
  },
  getDownloadUrl: () => get().androidUrl,
  reset() {
    lastDismissedAt = 0;
    // Merged into the state, so the actions survive.
    set(START);
  },
}));
