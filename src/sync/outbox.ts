import {
  findOperation,
  listOperations,
  type OutboxOpType,
  type OutboxPayloads,
} from '@/database/outboxOperations';
import { readFirst, readRows, runWrite } from '@/database/query';
import type { UserId } from '@/ids';
import type { Execute, SqlValue } from '@/platform/sqlite/types';

/** One row of the queue: something that a user did and that the server hasn't confirmed yet. */
export interface OutboxEntry {
  /** Grows with every entry. */
  id: number;
  user_id: UserId;
  op_type: OutboxOpType;
  /** JSON. */
  payload: string;
  created_at: number;
  /** Failed tries. */
  attempts: number;
  max_attempts: number;
  last_error: string | null;
  /** Not to be sent before; 0 until a try has failed. */
  scheduled_at: number;
}

/** How many entries one pass takes. */
export const OUTBOX_BATCH = 20;

const FIRST_RETRY_MS = 3000;
const LONGEST_RETRY_MS = 48_000;

/** A time further ahead than any wait comes from a clock that has been put back since. */
const IS_DUE = `(scheduled_at <= ?2 OR scheduled_at > ?2 + ${LONGEST_RETRY_MS}) AND attempts < max_attempts`;

const INSERT_ENTRY = `INSERT INTO sync_outbox (user_id, op_type, payload, created_at, scheduled_at)
  VALUES (?, ?, ?, ?, 0)`;

export async function enqueueOutbox<Op extends OutboxOpType>(
  userId: UserId,
  opType: Op,
  payload: OutboxPayloads[Op],
): Promise<void> {
  await runWrite(INSERT_ENTRY, toValues(userId, opType, payload));
}

/** The same inside a write transaction; gives the entry's id. */
export async function insertOutboxEntry<Op extends OutboxOpType>(
  execute: Execute,
  userId: UserId,
  opType: Op,
  payload: OutboxPayloads[Op],
): Promise<number> {
  return (await execute(INSERT_ENTRY, toValues(userId, opType, payload))).insertId;
}

function toValues(userId: UserId, opType: OutboxOpType, payload: object): SqlValue[] {
  if (!userId) throw new Error('[OutboxDB] enqueueOutbox: userId is required');
  return [userId, opType, JSON.stringify(payload), Date.now()];
}

/** The entries whose time has come, the oldest first, as far as they have tries left. */
export function getPendingEntries(
  userId: UserId,
  limit = OUTBOX_BATCH,
  afterId = 0,
): Promise<OutboxEntry[]> {
  return readRows<OutboxEntry>(
    `SELECT * FROM sync_outbox
     WHERE user_id = ?1 AND id > ?3 AND ${IS_DUE} ORDER BY id LIMIT ?4`,
    [userId, Date.now(), afterId, limit],
  );
}

/** All others: they failed, and their next try comes later or in another session. */
export function getDelayedEntries(userId: UserId): Promise<OutboxEntry[]> {
  return readRows<OutboxEntry>(
    `SELECT * FROM sync_outbox WHERE user_id = ?1 AND NOT (${IS_DUE}) ORDER BY id`,
    [userId, Date.now()],
  );
}

/** What of these kinds the server hasn't confirmed yet, in the order in which it was done. */
export function getUnconfirmedEntries(
  userId: UserId,
  opTypes: readonly string[],
): Promise<Pick<OutboxEntry, 'id' | 'op_type' | 'payload'>[]> {
  return readRows(
    `SELECT id, op_type, payload FROM sync_outbox
     WHERE user_id = ? AND op_type IN (SELECT value FROM json_each(?)) ORDER BY id`,
    [userId, JSON.stringify(opTypes)],
  );
}

/** "refused": trying again is of no use before the next renewal of all tries. */
export async function getDeliveryState(id: number): Promise<'delivered' | 'waiting' | 'refused'> {
  const entry = await readFirst<{ isRefused: 0 | 1 }>(
    'SELECT attempts > max_attempts AS isRefused FROM sync_outbox WHERE id = ?',
    [id],
  );
  if (!entry) return 'delivered';
  return entry.isRefused ? 'refused' : 'waiting';
}

export async function removeEntry(id: number): Promise<void> {
  await runWrite('DELETE FROM sync_outbox WHERE id = ?', [id]);
}

/** Takes a delivered entry out, and with it the earlier ones that it settled. */
export async function removeDelivered({ id, user_id, op_type }: OutboxEntry): Promise<void> {
  const operation = findOperation(op_type);
  if (operation?.subject !== null) return removeEntry(id);
  await runWrite(
    `DELETE FROM sync_outbox
     WHERE user_id = ? AND id <= ? AND op_type IN (${listOperations(operation.family)})`,
    [user_id, id],
  );
}

/** What the server refused once it would refuse again: that has more than all its tries behind it. */
export async function markRefused(id: number, error: string): Promise<void> {
  await runWrite(
    'UPDATE sync_outbox SET attempts = max_attempts + 1, last_error = ? WHERE id = ?',
    [error, id],
  );
}

/** Every further try waits twice as long. */
export async function markFailed(id: number, error: string): Promise<void> {
  await runWrite(
    `UPDATE sync_outbox
     SET attempts = attempts + 1, last_error = ?, scheduled_at = ? + ${FIRST_RETRY_MS} * (1 << attempts)
     WHERE id = ?`,
    [error, Date.now(), id],
  );
}

/** Gives entries that have used up their tries as many again, the first at once. */
export async function renewAttempts(userId: UserId): Promise<void> {
  await runWrite(
    `UPDATE sync_outbox SET attempts = 0, scheduled_at = 0
     WHERE user_id = ? AND attempts >= max_attempts`,
    [userId],
  );
}
