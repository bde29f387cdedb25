/*
 * Sends the phoneme progress that the server lacks in one request and marks those same rows as
 * synced once the reply reports success. A failure is logged, not thrown, and the rows stay
 * unsynced for a later push.
 */
import { apiClient } from '@/api';
import { getUnsyncedPhonemeProgress, markPhonemeProgressSynced } from '@/database/phonemeProgress';
import type { UserId } from '@/ids';
import { createLog } from '@/log';

import type { MayGoOn } from './types';

const log = createLog('Sync:phoneme-progress');

export async function pushPhonemeProgress(
  userId: UserId,
  mayGoOn: MayGoOn = () => true,
): Promise<void> {
  try {
    const phonemes = await getUnsyncedPhonemeProgress(userId);
    if (phonemes.length === 0 || !mayGoOn()) return;
    const { success } = await apiClient.pushPhonemeProgress({
      progress: phonemes.map(({ id, userId: _, ...progress }) => progress),
    });
    if (success) await markPhonemeProgressSynced(phonemes);
  } catch (error) {
    if (mayGoOn()) log.error('推送失败:', error);
  }
}
