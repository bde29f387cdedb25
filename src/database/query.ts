import type { UserId } from '@/ids';
import type { Execute, SqlValue } from '@/platform/sqlite/types';

import { getDatabase } from './databaseManager';
import { runSerialWrite } from './writeQueue';

/** Reads beside the write queue, between its tasks' statements. */
export async function readRows<T>(sql: string, params?: SqlValue[]): Promise<T[]> {
  return (await (await getDatabase()).execute<T>(sql, params)).rows;
}

export async function readFirst<T>(sql: string, params?: SqlValue[]): Promise<T | null> {
  return (await readRows<T>(sql, params))[0] ?? null;
}

/** For statements whose one column is called "count". */
export async function readCount(sql: string, params?: SqlValue[]): Promise<number> {
  return (await readFirst<{ count: number | null }>(sql, params))?.count ?? 0;
}

/** When the user's rows of a table were last exchanged with the server; null before the first time. */
export async function readLastSyncTime(table: string, userId: UserId): Promise<number | null> {
  const row = await readFirst<{ time: number | null }>(
    `SELECT MAX(synced_at) AS time FROM ${table} WHERE user_id = ?`,
    [userId],
  );
  return row!.time;
}

/** What else the caller writes: it is kept or lost together with the change it is handed to. */
export type Alongside = (execute: Execute) => Promise<unknown>;

/** One statement as a task of the write queue; gives the number of rows changed. */
export function runWrite(
  sql: string,
  params?: SqlValue[],
  alongside: Alongside | null = null,
): Promise<number> {
  const write = async (execute: Execute) => (await execute(sql, params)).rowsAffected;
  if (!alongside) return runSerialWrite(async () => write((await getDatabase()).execute));
  return runWriteTransaction(async (execute) => {
    const changed = await write(execute);
    await alongside(execute);
    return changed;
  });
}

/** What belongs together: one task of the write queue, one transaction. Only `execute` may be used inside. */
export function runWriteTransaction<T>(work: (execute: Execute) => Promise<T>): Promise<T> {
  return runSerialWrite(async () => (await getDatabase()).transaction(work));
}

/** One statement for each set of values, in order, as one task: all of them or none. */
export async function runWriteEach(sql: string, rows: readonly SqlValue[][]): Promise<void> {
  if (rows.length === 0) return;
  await runWriteTransaction(async (execute) => {
    for (const params of rows) await execute(sql, params);
  });
}

/** "?, ?, ?" for a list of bound values. */
export function placeholders(values: readonly unknown[]): string {
  return values.map(() => '?').join(', ');
}
