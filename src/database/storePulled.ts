import type { UserId } from '@/ids';
import type { SqlValue } from '@/platform/sqlite/types';

import { listOperations, OUTBOX_OPERATIONS, type OutboxFamily } from './outboxOperations';
import { runWrite } from './query';

interface StoreOptions {
  /** May name the columns of the new row, and the user as ?2. */
  condition?: string;
  onConflict?: string;
}

/** What one statement stores: a search that comes in between hardly waits for so few. */
const ROWS_AT_ONCE = 250;

/**
 * Stores what the server sent, many rows in each statement, and lets reads in between. A row that breaks a rule of its
 * table is left out, or it would keep all others from ever arriving. Gives how many rows were written.
 */
export async function storePulled(
  table: string,
  userId: UserId,
  rows: readonly Record<string, SqlValue | undefined>[],
  { condition = 'TRUE', onConflict = 'DO NOTHING' }: StoreOptions = {},
): Promise<number> {
  const columns = Object.keys(rows[0] ?? {});
  const values = columns.map((column, i) => `value ->> ${i} AS ${column}`);
  const statement = `INSERT OR IGNORE INTO ${table} (${columns.join(', ')}, user_id)
    SELECT ${values.join(', ')}, ?2 FROM json_each(?1) WHERE ${condition} ON CONFLICT ${onConflict}`;
  let written = 0;
  for (let first = 0; first < rows.length; first += ROWS_AT_ONCE) {
    const some = rows.slice(first, first + ROWS_AT_ONCE);
    const lists = some.map((row) => columns.map((column) => row[column]));
    written += await runWrite(statement, [JSON.stringify(lists), userId]);
  }
  return written;
}

/**
 * For the condition: holds when the server has heard of all that the user did here to the subject. The storing
 * statement itself must ask it: a word that is taken off a list between the question and the write would come back
 * for good.
 */
export function isSent(family: OutboxFamily, column: string): string {
  const operations = Object.values(OUTBOX_OPERATIONS).filter((known) => known.family === family);
  const subject = operations.find((known) => known.subject !== null)!.subject;
  // An entry about the whole family has no such field: then the answer is NULL for every row, and none is taken.
  return `${column} NOT IN (SELECT payload ->> '${subject}' FROM sync_outbox
    WHERE user_id = ?2 AND op_type IN (${listOperations(family)}))`;
}
