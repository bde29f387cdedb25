import type { UserId } from '@/ids';
import type { SqlValue } from '@/platform/sqlite/types';

import { listOperations, type OutboxFamily, subjectOf } from './outboxOperations';
import { runWrite } from './query';

interface StoreOptions {
  /** May name the columns of the new row, and the user as ?2. */
  condition?: string;
  onConflict?: string;
}

/**
 * Stores one page of what the server sent in one statement: four smaller ones take three times as long, and each keeps
 * a search waiting for nearly as long. A row that breaks a rule of its table is left out, or it would keep all others
 * from ever arriving. Gives how many rows were written.
 */
export async function storePulled(
  table: string,
  userId: UserId,
  rows: readonly Record<string, SqlValue | undefined>[],
  { condition = 'TRUE', onConflict = 'DO NOTHING' }: StoreOptions = {},
): Promise<number> {
  if (rows.length === 0) return 0;
  const columns = Object.keys(rows[0]!);
  const parts = columns.map((column, i) => `value ->> ${i} AS ${column}`);
  const statement = `INSERT OR IGNORE INTO ${table} (${columns.join(', ')}, user_id)
    SELECT ${parts.join(', ')}, ?2 FROM json_each(?1) WHERE ${condition} ON CONFLICT ${onConflict}`;
  const values = JSON.stringify(rows.map((row) => columns.map((column) => row[column])));
  return runWrite(statement, [values, userId]);
}

/**
 * For the condition: holds when the server has heard of all that the user did here to the subject. The storing
 * statement itself must ask it: a word that is taken off a list between the question and the write would come back
 * for good. `operations` asks only for some of what may be done to it.
 */
export function isSent(
  family: OutboxFamily,
  column: string,
  operations = listOperations(family),
): string {
  // An entry about the whole family has no such field: then the answer is NULL for every row, and none is taken.
  return `${column} NOT IN (SELECT payload ->> '${subjectOf(family)}' FROM sync_outbox
    WHERE user_id = ?2 AND op_type IN (${operations}))`;
}
