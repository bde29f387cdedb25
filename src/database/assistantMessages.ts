/*
 * Keeps the chat with the learning assistant in one table, which is filled by upserts and read
 * back as a window of the newest messages. Metadata travels as JSON text: it is serialized on the
 * way in and parsed on the way out, with null standing for none. The synced flag is written here,
 * but reading, counting and clearing take no notice of it.
 */
import type { AssistantMessage, AssistantMetadata } from '@/api/companion';
import { safeJsonParse } from '@/safeJsonParse';

import { readCount, readRows, runWrite, runWriteTransaction } from './query';

/** The latest messages of the learning assistant, kept on this device. They bear no user's name. */
interface MessageRow {
  id: string;
  role: AssistantMessage['role'];
  content: string;
  metadata: string | null;
  created_at: string;
}

/**
 * A row that clashes on a unique key is deleted and written anew, so saving a message again
 * replaces its content, metadata and synced flag together.
 */
export async function saveMessages(
  messages: readonly AssistantMessage[],
  synced = true,
): Promise<void> {
  // With nothing to save, no transaction is started.
  if (messages.length === 0) return;
  // The inserts are awaited one by one, so rows get their rowid in the order of the list.
  // getRecentMessages relies on that order for messages with the same created_at.
  await runWriteTransaction(async (execute) => {
    for (const { id, role, content, metadata, createdAt } of messages)
      await execute(
        `INSERT OR REPLACE INTO assistant_messages (id, role, content, metadata, created_at, synced)
         VALUES (?, ?, ?, ?, ?, ?)`,
        [id, role, content, metadata ? JSON.stringify(metadata) : null, createdAt, synced ? 1 : 0],
      );
  });
}

export function saveMessage(message: AssistantMessage, synced = true): Promise<void> {
  return saveMessages([message], synced);
}

/** The newest ones, of which the oldest comes first. */
export async function getRecentMessages(limit = 20): Promise<AssistantMessage[]> {
  // Descending order is needed for LIMIT to cut off the old end. With limit 2 and messages 1, 2, 3
  // the query gives 3, 2, and the reversal below returns 2, 3.
  const rows = await readRows<MessageRow>(
    'SELECT * FROM assistant_messages ORDER BY created_at DESC, rowid DESC LIMIT ?',
    [limit],
  );
  return rows.reverse().map((row) => ({
    id: row.id,
    role: row.role,
    content: row.content,
    metadata: safeJsonParse<AssistantMetadata | null>(row.metadata, null),
    createdAt: row.created_at,
  }));
}

export function getMessageCount(): Promise<number> {
  return readCount('SELECT COUNT(*) AS count FROM assistant_messages');
}

/**
 * There is no condition, so rows saved with synced = 0 go too.
 */
export async function clearMessages(): Promise<void> {
  await runWrite('DELETE FROM assistant_messages');
}
