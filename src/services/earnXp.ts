import type { XpAction } from '@/api/engagement';
import type { Alongside } from '@/database/query';
import type { UserId } from '@/ids';
import { insertOutboxEntry } from '@/sync';

/** Earned together with what is stored, and given by the server once it can be reached. */
export const earnXp =
  (userId: UserId, ...actions: XpAction[]): Alongside =>
  async (execute) => {
    for (const action of actions) await insertOutboxEntry(execute, userId, 'xp', { action });
  };
