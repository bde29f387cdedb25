import { readRows } from '@/database/query';

/** What still waits to be told to the server, oldest first. */
export const readEarnedXp = async (): Promise<string[]> =>
  (
    await readRows<{ action: string }>(
      "SELECT payload ->> 'action' AS action FROM sync_outbox WHERE op_type = 'xp' ORDER BY id",
    )
  ).map(({ action }) => action);
