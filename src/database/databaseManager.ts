import { singleflight } from '@/async';
import { createLog } from '@/log';
import type { KeyValue } from '@/platform/keyValue/types';
import type { Connection, Databases } from '@/platform/sqlite/types';

import { CURRENT_VERSION, getDatabaseVersion, runMigrations } from './migrations';
import { importWords } from './wordsImport';
import { WORDS_DATA_VERSION } from './wordsVersion';
import { runSerialWrite } from './writeQueue';

const log = createLog('DatabaseManager');

const DATABASE_FILE = 'quillory.db';
const WORDS_VERSION_KEY = 'words_data_version';

export interface DatabaseInfo {
  version: number;
  wordsDataVersion: number;
  tables: string[];
  size: string;
  wordCount: number;
}

/** What the database needs of the device. */
export interface DatabaseHost {
  databases: Databases;
  keyValue: Pick<KeyValue, 'get' | 'set' | 'remove'>;
  /** The imported words.db. */
  wordsAsset: number | string;
}

let host: DatabaseHost | null = null;
let connection: Connection | null = null;
let closing: Promise<void> = Promise.resolve();
let wordsReady = false;

/** Called once at start-up, before anything opens the database. */
export function setDatabaseHost(newHost: DatabaseHost): void {
  host = newHost;
  connection = null;
  wordsReady = false;
}

function getHost(): DatabaseHost {
  if (!host) throw new Error('setDatabaseHost must come before the first use of the database');
  return host;
}

/** The one connection; the first call opens the database and brings schema and dictionary up to date. */
export async function getDatabase(): Promise<Connection> {
  return connection ?? openDatabase();
}

const openDatabase = singleflight(async () => (connection = await initializeDatabase()));

async function initializeDatabase(): Promise<Connection> {
  await closing;
  const opened = await getHost().databases.open(DATABASE_FILE);
  try {
    await opened.execute('PRAGMA foreign_keys = ON');
    if ((await getDatabaseVersion(opened)) < CURRENT_VERSION) await runMigrations(opened);
  } catch (error) {
    await opened.close().catch(() => {});
    throw error;
  }
  // Not through the write queue: a task waiting for this opening would be in front of it.
  await importWordsDataIfNeeded(opened).catch((error: unknown) =>
    log.error('Words import failed, will retry on demand:', error),
  );
  return opened;
}

/** Imports the dictionary when the import at start-up failed. Not for use inside a write task. */
export async function ensureWordsData(): Promise<void> {
  if (!wordsReady) await retryWordsImport();
}

const retryWordsImport = singleflight(async () => {
  const opened = await getDatabase();
  await runSerialWrite(() => importWordsDataIfNeeded(opened));
});

async function importWordsDataIfNeeded(opened: Connection): Promise<void> {
  if (wordsReady) return;
  const { databases, keyValue, wordsAsset } = getHost();
  if (await checkWordsDataNeedsUpdate()) {
    try {
      await importWords(opened, databases, wordsAsset);
      await keyValue.set(WORDS_VERSION_KEY, String(WORDS_DATA_VERSION));
    } catch (error) {
      log.error('Failed to import words data:', error);
      throw error;
    }
  }
  wordsReady = true;
}

async function checkWordsDataNeedsUpdate(): Promise<boolean> {
  try {
    return (await getWordsDataVersion()) < WORDS_DATA_VERSION;
  } catch (error) {
    log.error('Failed to check words data version, assuming needs import:', error);
    return true;
  }
}

async function getWordsDataVersion(): Promise<number> {
  return parseInt((await getHost().keyValue.get(WORDS_VERSION_KEY)) ?? '', 10) || 0;
}

/** The next `getDatabase` opens it again. */
export function closeDatabase(): void {
  if (!connection) return;
  const closed = connection;
  connection = null;
  closing = closed.close().catch((error: unknown) => log.error('Failed to close:', error));
}

/** Starts anew with an empty database and the dictionary of this build. */
export async function resetDatabase(): Promise<void> {
  log.warn('Resetting database - all data will be lost!');
  const { databases, keyValue } = getHost();
  if (connection) {
    closeDatabase();
    const deleted = closing.then(() => databases.delete(DATABASE_FILE));
    closing = deleted.catch(() => {}); // whoever opens next waits for the delete
    await deleted;
  }
  await keyValue.remove(WORDS_VERSION_KEY);
  wordsReady = false;
  await getDatabase();
}

export async function getDatabaseInfo(): Promise<DatabaseInfo> {
  const opened = await getDatabase();
  const readNumber = async (sql: string) => {
    const { rows } = await opened.execute<Record<string, number>>(sql);
    return Object.values(rows[0]!)[0]!;
  };
  const tables = await opened.execute<{ name: string }>(
    "SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite_%'",
  );
  const bytes = (await readNumber('PRAGMA page_count')) * (await readNumber('PRAGMA page_size'));
  return {
    version: await getDatabaseVersion(opened),
    wordsDataVersion: await getWordsDataVersion(),
    tables: tables.rows.map(({ name }) => name),
    size: `${(bytes / 1024 / 1024).toFixed(2)} MB`,
    wordCount: await readNumber('SELECT COUNT(*) FROM words'),
  };
}
