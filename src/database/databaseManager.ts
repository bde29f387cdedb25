import { singleflight } from '@/async';
import { createLog } from '@/log';
import type { KeyValue } from '@/platform/keyValue/types';
import type { Connection, Databases } from '@/platform/sqlite/types';

import { looksDamaged, watchForDamage } from './damage';
import { CURRENT_VERSION, getDatabaseVersion, runMigrations } from './migrations';
import { readSurvivors, restoreSurvivors, type Survivors } from './survivors';
import { copyWordsAsset, getWordsVersion, importWords } from './wordsImport';
import { setWordsState } from './wordsState';
import { WORDS_VERSION_KEY } from './wordsNote';
import { WORDS_DATA_VERSION } from './wordsVersion';
import { runSerialWrite } from './writeQueue';

const log = createLog('DatabaseManager');

/** Only one is in use. The other, if it is there, is the damaged one that was given up last. */
const FILES = ['quillory.db', 'quillory-restored.db'] as const;
const FILE_KEY = 'database_file';
const DAMAGED_KEY = 'damaged_database_file';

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
  /** The imported words.db; null for a test that brings its own words. */
  wordsAsset: number | string | null;
  /** A damaged database was replaced. What the server knows of the learner must be fetched anew. */
  onRestored?(): void;
  /** The dictionary of this build is there: at every start, and after a database was replaced. */
  onWordsReady?(): void;
}

let host: DatabaseHost | null = null;
let connection: Connection | null = null;
let closing: Promise<void> = Promise.resolve();

/** Called once at start-up, before anything opens the database. */
export function setDatabaseHost(newHost: DatabaseHost): void {
  host = newHost;
  connection = null;
  setWordsState(
    newHost.wordsAsset === null ? { status: 'ready' } : { status: 'preparing', progress: null },
  );
}

function getHost(): DatabaseHost {
  if (!host) throw new Error('setDatabaseHost must come before the first use of the database');
  return host;
}

/** The one connection; the first call opens the database. The dictionary may come later: see `wordsState`. */
export async function getDatabase(): Promise<Connection> {
  return connection ?? openDatabase();
}

const openDatabase = singleflight(async () => {
  connection = await initializeDatabase();
  ensureWordsData().catch(() => {}); // It has been logged, and the words' state tells of it.
  return connection;
});

async function initializeDatabase(): Promise<Connection> {
  await closing;
  const { keyValue } = getHost();
  const file = await getFile();
  if ((await keyValue.get(DAMAGED_KEY)) !== file) {
    try {
      return watch(await openFile(file), file);
    } catch (error) {
      if (!looksDamaged(error)) throw error;
    }
  }
  return restore(file);
}

const getFile = async () => (await getHost().keyValue.get(FILE_KEY)) ?? FILES[0];

async function openFile(file: string, survivors?: Survivors): Promise<Connection> {
  const opened = await getHost().databases.open(file);
  try {
    await opened.execute('PRAGMA foreign_keys = ON');
    if ((await getDatabaseVersion(opened)) < CURRENT_VERSION) await runMigrations(opened);
    if (survivors) await restoreSurvivors(opened, survivors);
  } catch (error) {
    await opened.close().catch(() => {});
    throw error;
  }
  return opened;
}

/** Goes on in a new file with all that can be read of the damaged one. Only the last step makes it count. */
async function restore(damaged: string): Promise<Connection> {
  log.warn('The database is damaged and will be replaced:', damaged);
  const { databases, keyValue, onRestored } = getHost();
  const survivors = await readSurvivors(databases, damaged);
  const file = FILES.find((name) => name !== damaged)!;
  await databases.delete(file).catch(() => {}); // as a rule there is none
  const opened = await openFile(file, survivors);
  try {
    await keyValue.set(FILE_KEY, file);
  } catch (error) {
    await opened.close().catch(() => {});
    throw error;
  }
  onRestored?.();
  return watch(opened, file);
}

/** Whoever asks for the database after it broke gets a new one. */
function watch(opened: Connection, file: string): Connection {
  const watched = watchForDamage(opened, () => {
    if (connection !== watched) return;
    const marked = getHost().keyValue.set(DAMAGED_KEY, file);
    closeDatabase();
    closing = Promise.all([closing, marked]).then(
      () => {},
      (error: unknown) => log.error('Failed to note the damage:', error),
    );
  });
  return watched;
}

/** Brings the dictionary up to date; shared by all who call. Not for use inside a write task. */
export const ensureWordsData = singleflight(async () => {
  for (;;) {
    const opened = await getDatabase();
    const failure = await prepareWords(opened).then(
      () => null,
      (error: unknown) => ({ error }),
    );
    // A damaged database may have been replaced meanwhile by one without words.
    if (connection && connection !== opened) continue;
    if (failure) throw failure.error;
    return;
  }
});

async function prepareWords(opened: Connection): Promise<void> {
  const { databases, keyValue, wordsAsset, onWordsReady } = getHost();
  if (wordsAsset === null) return;
  const version = await getWordsVersion(opened);
  if (version < WORDS_DATA_VERSION) {
    // The old words do until the new ones are there.
    const tell: typeof setWordsState = version ? () => {} : setWordsState;
    if (version) setWordsState({ status: 'ready' });
    tell({ status: 'preparing', progress: null });
    try {
      await copyWordsAsset(databases, wordsAsset, (progress) =>
        tell({ status: 'preparing', progress }),
      );
      await runSerialWrite(() => importWords(opened, databases));
    } catch (error) {
      log.error('Failed to import words data:', error);
      tell({ status: 'failed' });
      throw error;
    }
  }
  setWordsState({ status: 'ready' });
  await keyValue.set(WORDS_VERSION_KEY, String(WORDS_DATA_VERSION));
  onWordsReady?.();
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
  const used = connection && (await getFile());
  closeDatabase();
  const deleted = closing.then(async () => {
    for (const file of FILES)
      await databases.delete(file).catch((error: unknown) => {
        if (file === used) throw error; // the others may not be there
      });
    for (const key of [FILE_KEY, DAMAGED_KEY]) await keyValue.remove(key);
  });
  closing = deleted.catch(() => {}); // whoever opens next waits for the delete
  await deleted;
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
    wordsDataVersion: await getWordsVersion(opened),
    tables: tables.rows.map(({ name }) => name),
    size: `${(bytes / 1024 / 1024).toFixed(2)} MB`,
    wordCount: await readNumber('SELECT COUNT(*) FROM words'),
  };
}
