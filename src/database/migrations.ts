/*
 * Brings a database file from the version stored in its user_version up to CURRENT_VERSION.
 * runMigrations goes through MIGRATIONS in order, runs each newer step in its own transaction and
 * records its version afterwards. The steps build on small helpers that look before they add a
 * column, because a step can meet tables that are already there. The schema modules supply the
 * statements as lists of strings.
 */
import { createLog } from '@/log';
import type { Connection } from '@/platform/sqlite/types';

import * as conversations from './schema/conversations';
import * as dictionary from './schema/dictionary';
import * as learning from './schema/learning';
import * as sync from './schema/sync';

const log = createLog('Migration');

/** A connection, or a transaction on one. */
export type Executor = Pick<Connection, 'execute'>;

export interface Migration {
  /**
   * Steps must be listed in ascending order: the loop runs them as listed and records each version
   * in turn.
   */
  version: number;
  description: string;
  /** May run again after it succeeded, so it must change nothing the second time. */
  up(connection: Executor): Promise<void>;
}

/**
 * Must be raised together with a new step. Otherwise files at the old number return early, and the
 * loop stops before the step.
 */
export const CURRENT_VERSION = 4;

export const MIGRATIONS: readonly Migration[] = [
  {
    version: 1,
    description: '初始版本 - 创建基础表结构',
    // The order matters: a table has to exist before a column is added to it, and a column before
    // its index. Columns are added one by one even after creating the table, for files whose table
    // is older than the column.
    async up(connection) {
      await executeAll(connection, [
        conversations.SESSIONS,
        conversations.MESSAGES,
        learning.WORD_PROGRESS,
        learning.FAVORITE_WORDS,
        learning.DIFFICULT_WORDS,
        dictionary.WORDS,
        dictionary.WORD_TAGS,
        dictionary.LIBRARY_INFO,
        learning.VOCABULARY_TEST_RESULTS,
        learning.LEARNING_EVENTS,
        learning.DAILY_STATS,
        learning.DAILY_STATS_UNSYNCED,
        learning.LEARNING_SESSION_WORDS,
        sync.SYNC_METADATA,
        conversations.ASSISTANT_MESSAGES,
        learning.WORD_LEVELS,
        learning.USER_LEVEL_PROGRESS,
        learning.ROOT_INDEX,
        learning.USER_ROOT_PROGRESS,
        learning.SENTENCE_CHALLENGES,
        learning.ENCOUNTERED_WORDS,
      ]);
      const add = (table: string, column: string, definition: string) =>
        addColumnIfNotExists(connection, table, column, definition);
      await add('word_progress', 'encounter_count', 'INTEGER DEFAULT 0');
      await add('word_progress', 'sentence_count', 'INTEGER DEFAULT 0');
      await add('word_progress', 'best_sentence_score', 'INTEGER');
      await add('word_progress', 'is_skipped', 'INTEGER NOT NULL DEFAULT 0');
      await executeAll(connection, [learning.PHONEME_PROGRESS]);
      await add('phoneme_progress', 'synced_at', 'INTEGER');
      await executeAll(connection, [
        learning.EXERCISE_HISTORY,
        sync.SYNC_OUTBOX,
        dictionary.WORD_DETAILS_CACHE,
      ]);
      // The index right below needs this column, which an older words table doesn't have yet.
      await add('words', 'etymology_root', 'TEXT');
      await executeAll(connection, [
        ['CREATE INDEX IF NOT EXISTS idx_words_etymology_root ON words (etymology_root)'],
        learning.PHONEME_DATA_CACHE,
        conversations.COMPANION_THREADS,
        conversations.COMPANION_MESSAGES,
      ]);
    },
  },
  {
    version: 2,
    description: '添加同声传译记录表',
    up: (connection) => executeAll(connection, [conversations.INTERPRETATION_RECORDS]),
  },
  {
    version: 3,
    description: 'sync_outbox 加 user_id 列（防跨用户残留误推）',
    async up(connection) {
      // SQLite adds a NOT NULL column to a table only with a default that isn't NULL. Existing
      // rows get the empty string, which marks them as having no known owner.
      await addColumnIfNotExists(connection, 'sync_outbox', 'user_id', "TEXT NOT NULL DEFAULT ''");
      // Has to follow the new column. When the step runs again, entries with an owner stay.
      await executeAll(connection, [
        ["DELETE FROM sync_outbox WHERE user_id = ''"],
        ['CREATE INDEX IF NOT EXISTS idx_outbox_user ON sync_outbox (user_id)'],
      ]);
    },
  },
  {
    version: 4,
    description: '词库版本移入数据库',
    up: (connection) => executeAll(connection, [dictionary.WORDS_VERSION]),
  },
];

/** Brings the schema up to date; false when it was. */
export async function runMigrations(connection: Connection): Promise<boolean> {
  // Stored in the file itself; 0 for a new one, so all steps run.
  const current = await getDatabaseVersion(connection);
  // A file with a higher version than this code knows is left as it is, too.
  if (current >= CURRENT_VERSION) return false;
  // Stands before the loop because SQLite ignores this setting inside a transaction.
  await connection.execute('PRAGMA foreign_keys = ON');
  for (const { version, up } of MIGRATIONS) {
    // A file at version 2 skips steps 1 and 2 and goes on with 3 and 4.
    if (version <= current) continue;
    if (version > CURRENT_VERSION) break;
    try {
      // The step gets the transaction's execute, not the connection, so that its statements belong
      // to the transaction.
      await connection.transaction((execute) => up({ execute }));
      // Recorded only after the transaction has ended. If the app stops in between, the step is
      // done but not recorded, and the next start runs it again; hence the rule that a step must
      // be repeatable.
      await setDatabaseVersion(connection, version);
    } catch (error) {
      log.error(`Failed at v${version}:`, error);
      const message = error instanceof Error ? error.message : 'Unknown error';
      // Ends the loop, since later steps may rely on this one. Versions recorded so far stay, so
      // the next start resumes at the step that failed.
      throw new Error(`Database migration failed at version ${version}: ${message}`, {
        cause: error,
      });
    }
  }
  return true;
}

export async function getDatabaseVersion(connection: Executor): Promise<number> {
  const { rows } = await connection.execute<{ user_version: number }>('PRAGMA user_version');
  return rows[0]?.user_version ?? 0;
}

async function setDatabaseVersion(connection: Executor, version: number): Promise<void> {
  await connection.execute(`PRAGMA user_version = ${version}`);
}

/**
 * COUNT gives one row even when nothing matches, so the first row is there. The comparison is
 * case-sensitive, unlike table names elsewhere in SQLite.
 */
export async function tableExists(connection: Executor, name: string): Promise<boolean> {
  const { rows } = await connection.execute<{ count: number }>(
    "SELECT COUNT(*) AS count FROM sqlite_master WHERE type = 'table' AND name = ?",
    [name],
  );
  return rows[0]!.count > 0;
}

export async function columnExists(
  connection: Executor,
  table: string,
  column: string,
): Promise<boolean> {
  const { rows } = await connection.execute<{ name: string }>(`PRAGMA table_info(${table})`);
  return rows.some(({ name }) => name === column);
}

/** The names go into the statement as they are: never pass on what a user typed. */
export async function addColumnIfNotExists(
  connection: Executor,
  table: string,
  column: string,
  definition: string,
): Promise<void> {
  // SQLite has no IF NOT EXISTS for columns, and adding one twice is an error.
  if (await columnExists(connection, table, column)) return;
  await connection.execute(`ALTER TABLE ${table} ADD COLUMN ${column} ${definition}`);
}

/**
 * Each group is a list of statements, so a single one has to be wrapped in brackets. They run one
 * after another, and the first failure keeps the rest from running.
 */
async function executeAll(connection: Executor, groups: readonly string[][]): Promise<void> {
  for (const statement of groups.flat()) await connection.execute(statement);
}
