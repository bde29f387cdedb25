import { wait } from '@/async';
import { ensureWordDetails } from '@/database';
import type { WordId } from '@/ids';

const PATIENCE_MS = 1500;

/**
 * Fetches the words' newest details. A slow server keeps nobody waiting: the dictionary on the device has all
 * that a card or a question needs, and what comes later is there the next time.
 */
export const refreshDetails = (wordIds: readonly WordId[]): Promise<void> =>
  Promise.race([ensureWordDetails(wordIds).catch(() => {}), wait(PATIENCE_MS)]);
