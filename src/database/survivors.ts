import { createLog } from '@/log';
import type { Connection, Databases, SqlValue } from '@/platform/sqlite/types';

const log = createLog('DatabaseManager');

/** What comes with the application, is made from that or is fetched anew. Where pulls got to is forgotten as well. */
const REPLACEABLE = [
  'words',
  'word_tags',
  'library_info',
  'words_version',
  'word_details_cache',
  'word_levels',
  'root_index',
  'user_root_progress',
  'phoneme_data_cache',
  'learning_session_words',
  'sync_metadata',
];

const ROWS_AT_ONCE = 250;

type Row = Record<string, SqlValue>;
export type Survivors = ReadonlyMap<string, readonly Row[]>;

/** All that can still be read of what the learners of a damaged database did, by table. */
export async function readSurvivors(databases: Databases, file: string): Promise<Survivors> {
  const survivors = new Map<string, readonly Row[]>();
  let connection: Connection | undefined;
  try {
    connection = await databases.open(file);
    const { rows } = await connection.execute<{ name: string }>(
      "SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite_%'",
    );
    for (const { name } of rows)
      if (!REPLACEABLE.includes(name)) survivors.set(name, await readTable(connection, name));
  } catch (error) {
    log.error('Nothing more to be read:', error);
  }
  await connection?.close().catch(() => {}); // it is left as it is
  return survivors;
}

async function readTable(connection: Connection, table: string): Promise<Row[]> {
  try {
    return (await connection.execute(`SELECT * FROM ${table}`)).rows;
  } catch {
    const fromStart = await readUntilDamage(connection, table, 'ASC');
    return [...fromStart, ...(await readUntilDamage(connection, table, 'DESC'))];
  }
}

async function readUntilDamage(
  connection: Connection,
  table: string,
  order: 'ASC' | 'DESC',
): Promise<Row[]> {
  const found: Row[] = [];
  const beyond = order === 'ASC' ? '>' : '<';
  let last: SqlValue = order === 'ASC' ? Number.MIN_SAFE_INTEGER : Number.MAX_SAFE_INTEGER;
  for (let limit = 64; limit > 0;) {
    try {
      const { rows }: { rows: Row[] } = await connection.execute(
        `SELECT rowid AS row_number, * FROM ${table}
         WHERE rowid ${beyond} ? ORDER BY rowid ${order} LIMIT ?`,
        [last, limit],
      );
      if (rows.length === 0) break;
      last = rows.at(-1)!.row_number!;
      found.push(...rows.map(({ row_number, ...row }) => row));
    } catch {
      limit = Math.floor(limit / 4); // closer to the damaged place
    }
  }
  return found;
}

/** Puts them into a new database; a row that fits nowhere any more is left out. */
export async function restoreSurvivors(
  connection: Connection,
  survivors: Survivors,
): Promise<void> {
  await connection.execute('PRAGMA foreign_keys = OFF'); // until the rows they speak of are there
  await connection.transaction(async (execute) => {
    for (const [table, rows] of survivors) {
      const { rows: known } = await execute<{ name: string }>(`PRAGMA table_info(${table})`);
      const columns = known.map(({ name }) => name).filter((name) => name in (rows[0] ?? {}));
      if (columns.length === 0) continue;
      const values = columns.map((_, i) => `value ->> ${i}`).join(', ');
      for (let first = 0; first < rows.length; first += ROWS_AT_ONCE) {
        const some = rows.slice(first, first + ROWS_AT_ONCE);
        await execute(
          `INSERT OR IGNORE INTO ${table} (${columns.join(', ')}) SELECT ${values} FROM json_each(?)`,
          [JSON.stringify(some.map((row) => columns.map((column) => row[column])))],
        );
      }
    }
    const orphans = await execute<{ table: string; rowid: number }>('PRAGMA foreign_key_check');
    for (const { table, rowid } of orphans.rows)
      await execute(`DELETE FROM ${table} WHERE rowid = ?`, [rowid]);
  });
  await connection.execute('PRAGMA foreign_keys = ON');
}
