/*
 * Waits for the database and the files, then starts the remaining work without waiting for it. The
 * returned promise can therefore resolve while cleaning up and restoring are still running.
 */
import { safe } from '@/async';
import { deleteOldRecordings } from '@/audio/deleteOldRecordings';
import { getDatabase } from '@/database/databaseManager';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';
import { keyValue } from '@/platform/keyValue/keyValue';
import { carrierNumber } from '@/services/carrierNumber';
import { restoreInterpretations } from '@/services/interpretationDrafts';
import { initNotifications, restoreReminders } from '@/services/reminders';
import { useVersionStore } from '@/stores/versionStore';

const log = createLog('App');

/** The start-up steps; they may be run again. Failures are logged and never stop the application. */
export async function initApp(): Promise<void> {
  try {
    log.info('initApp 开始...');
    // If either rejects, the catch below skips all later steps, so none of them starts without
    // storage.
    await Promise.all([getDatabase(), files.ready()]);
    log.info('数据库初始化成功');
    initNotifications();
    void safe('deleteOldRecordings', deleteOldRecordings);
    void safe('restoreInterpretations', restoreInterpretations);
    // Not awaited, so the surrounding try can't see a rejection; it needs a catch of its own.
    restoreReminders().catch((error: unknown) => log.warn('恢复提醒失败:', error));
    keyValue.remove('@assistant_last_user_id').catch(() => {}); // An old entry; next time will do.
    void useVersionStore.getState().checkVersion();
    carrierNumber.prefetch();
  } catch (error) {
    log.error('Initialization failed:', error);
  }
}
