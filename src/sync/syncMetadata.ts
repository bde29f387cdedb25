import { readFirst, runWrite } from '@/database/query';
import type { UserId } from '@/ids';

/** The server time up to which a syncer has pulled everything; null before its first complete pull. */
export async function getSyncServerTime(
  userId: UserId,
  syncerName: string,
): Promise<number | null> {
  const row = await readFirst<{ last_server_time: number | null }>(
    'SELECT last_server_time FROM sync_metadata WHERE user_id = ? AND syncer_name = ?',
    [userId, syncerName],
  );
  return row?.last_server_time || null;
}

export async function saveSyncServerTime(
  userId: UserId,
  syncerName: string,
  serverTime: number,
): Promise<void> {
  await runWrite(
    `INSERT INTO sync_metadata (user_id, syncer_name, last_server_time, updated_at)
     VALUES (?, ?, ?, ?) ON CONFLICT (user_id, syncer_name) DO UPDATE
     SET last_server_time = excluded.last_server_time, updated_at = excluded.updated_at`,
    [userId, syncerName, serverTime, Date.now()],
  );
}

/** The next pull of every kind starts from the beginning. */
export async function clearSyncMetadata(userId: UserId): Promise<void> {
  await runWrite('DELETE FROM sync_metadata WHERE user_id = ?', [userId]);
}

export async function clearSyncerMetadata(userId: UserId, syncerName: string): Promise<void> {
  await runWrite('DELETE FROM sync_metadata WHERE user_id = ? AND syncer_name = ?', [
    userId,
    syncerName,
  ]);
}
