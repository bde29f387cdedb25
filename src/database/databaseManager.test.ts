/*
 * Drives the database manager through whole application starts on in-memory SQLite files and an
 * in-memory key-value store. A test builds an encrypted words file on disk, hands it over with
 * `start` or `startApp`, and then reads through `getDatabase` to see what the import, a reset or a
 * repair has left. The manager keeps its host and connection in module variables, so a second
 * start within a test has to close the first. The `memory` files outlive such a restart, which is
 * what makes upgrades and repairs testable. The last test needs no database and checks the write
 * queue alone.
 */
import { mkdtempSync, rmSync, truncateSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { config } from '@/config';
import { createMemoryDatabases } from '@/platform/sqlite/memoryDatabases';
import type { Databases } from '@/platform/sqlite/types';

import {
  closeDatabase,
  ensureWordsData,
  getDatabase,
  getDatabaseInfo,
  resetDatabase,
  setDatabaseHost,
} from './databaseManager';
import { getAllAvailableLibraries } from './libraries';
import { createMemoryKeyValue } from './testing/createTestDatabase';
import { wordsState } from './wordsState';
import { WORDS_DATA_VERSION } from './wordsVersion';
import { runSerialWrite } from './writeQueue';

/**
 * The columns of a short asset. `synced_at` and the rest come back from the import unchanged,
 * since the tests compare whole objects.
 */
const WORD = {
  id: 'new',
  word: 'new',
  phonetic_us: 'nuː',
  pos: 'adj.',
  meaning_cn: '新的',
  meaning_en: null,
  level: 1,
  bnc_coca_level: 1,
  is_headword: 1,
  headword_id: 'new',
  synced_at: 5,
  etymology_root: 'nov',
};
/**
 * The short word plus the detail columns. The lists are JSON text here, as they are in the table.
 */
const FULL_WORD = {
  ...WORD,
  phonetic_uk: 'njuː',
  audio_url_us: null,
  audio_url_uk: null,
  audio_ai_explanation_url: null,
  meanings: '[{"id":"1"}]',
  examples: '[]',
  etymology: null,
  collocations: '[]',
  inflections: '[]',
  tags: '["小学"]',
};

/**
 * Shared by the whole run: each new asset overwrites words.db in it, so a path returned earlier
 * leads to the latest content.
 */
const folder = mkdtempSync(join(tmpdir(), 'words-'));
afterAll(() => rmSync(folder, { recursive: true }));

type Row = Record<string, string | number | null>;

/** An encrypted file with these words, each in the library 小学; gives its path. */
async function writeWordsAsset(words: Row[], key = config.wordsKey): Promise<string> {
  // A set of databases of its own, so that builder.db and words.db don't turn up among the files
  // of the test's `memory`.
  const databases = await createMemoryDatabases();
  const { execute, close } = await databases.open('builder.db');
  await execute("ATTACH DATABASE 'words.db' AS asset KEY ?", [key]);
  const columns = Object.keys(words[0]!);
  // The first word decides the columns. They carry no key or uniqueness rule, so the same word can
  // stand here twice and fails only when it is imported.
  await execute(`CREATE TABLE asset.words (${columns.join(', ')})`);
  for (const word of words) {
    // Values go in by position, so all words of one asset need the same properties in the same
    // order.
    await execute(
      `INSERT INTO asset.words VALUES (${columns.map(() => '?').join(', ')})`,
      Object.values(word),
    );
  }
  // The builder's main database has no table `words`, so the plain name finds the one in the
  // asset.
  await execute("CREATE TABLE asset.word_tags AS SELECT id AS word_id, '小学' AS tag FROM words");
  await execute("CREATE TABLE asset.library_info AS SELECT '小学' AS tag, 1 AS word_count");
  // Detached before its bytes are read, so that SQLite has finished with the file.
  await execute('DETACH DATABASE asset');
  await close();
  const path = join(folder, 'words.db');
  writeFileSync(path, databases.read('words.db'));
  return path;
}

let memory: Awaited<ReturnType<typeof createMemoryDatabases>>;
let keyValue: ReturnType<typeof createMemoryKeyValue>;
let errors: jest.SpyInstance;

// Fresh files and keys for each test. The console is silenced, and its errors are recorded for
// `messages`.
beforeEach(async () => {
  memory = await createMemoryDatabases();
  keyValue = createMemoryKeyValue();
  errors = jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

/**
 * Only sets the host; nothing is opened until the first `getDatabase`. It also drops the old
 * connection without closing it, so `closeDatabase` comes first when one is open.
 */
const start = (wordsAsset: string, databases: Databases = memory) =>
  setDatabaseHost({ databases, keyValue, wordsAsset });
/**
 * A failed import is swallowed here, so that a test can see which words are left after it.
 */
const readWords = async () => {
  await ensureWordsData().catch(() => {});
  return (await (await getDatabase()).execute('SELECT * FROM words')).rows;
};
const messages = () => errors.mock.calls.map(([message]) => message);

test('the first start imports the dictionary, the second finds it there', async () => {
  start(await writeWordsAsset([FULL_WORD]));
  // Both calls come before the database is open, so they share one opening and get the same
  // connection.
  const [first, second] = await Promise.all([getDatabase(), getDatabase()]);
  expect(first).toBe(second);
  expect(await readWords()).toEqual([expect.objectContaining(FULL_WORD)]);
  expect(await getAllAvailableLibraries()).toEqual([{ tag: '小学', wordCount: 1 }]);
  expect((await getDatabaseInfo()).wordsDataVersion).toBe(WORDS_DATA_VERSION);
  expect(() => memory.read('words.db')).toThrow(); // the copy is gone

  closeDatabase();
  // This path leads nowhere. The start still succeeds without an error because the stored version
  // is up to date and the asset isn't touched.
  start('missing file');
  expect(await readWords()).toHaveLength(1);
  expect(errors).not.toHaveBeenCalled();
});

test('a short asset leaves the details at their defaults', async () => {
  start(await writeWordsAsset([WORD]));
  expect(await readWords()).toEqual([
    expect.objectContaining({ ...WORD, phonetic_uk: null, meanings: '[]', tags: '[]' }),
  ]);
});

describe('an upgrade', () => {
  beforeEach(async () => {
    start(await writeWordsAsset([{ ...FULL_WORD, id: 'old', word: 'old' }]));
    await ensureWordsData();
    const { execute } = await getDatabase();
    await execute("INSERT INTO favorite_words VALUES ('fav', 'old', 'anna', 1, NULL)");
    // Version 1 is below that of this build, so the next start imports again. It isn't 0 either,
    // so the manager treats the old words as usable meanwhile.
    await execute('UPDATE words_version SET version = 1');
    closeDatabase();
  });

  // The favorite points to the word `old`, which the new dictionary doesn't have; its row must
  // stay all the same.
  test('replaces the dictionary and leaves the learning data', async () => {
    start(await writeWordsAsset([FULL_WORD]));
    expect(await readWords()).toEqual([expect.objectContaining({ id: 'new' })]);
    const favorites = await (await getDatabase()).execute('SELECT * FROM favorite_words');
    expect(favorites.rows).toHaveLength(1);
  });

  // The imports break at different points: the file can't be decrypted, it ends after 9000 bytes,
  // or a row is refused.
  test.each([
    ['a wrong key', () => writeWordsAsset([FULL_WORD], 'another')],
    [
      'a cut file',
      () => writeWordsAsset([FULL_WORD]).then((path) => (truncateSync(path, 9000), path)),
    ],
    // It fails while rows are being copied.
    ['the same word twice', () => writeWordsAsset([FULL_WORD, FULL_WORD])],
  ])('with %s keeps the old dictionary, and the next start tries again', async (_, writeAsset) => {
    start(await writeAsset());
    expect(await readWords()).toEqual([expect.objectContaining({ id: 'old' })]);
    // One message, although opening the database and `readWords` both ask for the words: they
    // share one attempt.
    expect(messages()).toEqual(['[DatabaseManager] Failed to import words data:']);
    // The status is `ready` despite the failure, because the old dictionary still serves. Without
    // old words it would be `failed`, as in the retry test below.
    expect(wordsState.getState().status).toBe('ready');
    await expect(ensureWordsData()).rejects.toThrow();
    expect(await readWords()).toEqual([expect.objectContaining({ id: 'old' })]);

    closeDatabase();
    start(await writeWordsAsset([FULL_WORD]));
    expect(await readWords()).toEqual([expect.objectContaining({ id: 'new' })]);
  });
});

test('a retry on demand is shared and waits for its turn among the writes', async () => {
  const asset = await writeWordsAsset([FULL_WORD]);
  let isBroken = true;
  // Stands in for a full disk until `isBroken` is cleared, then passes the copy on to the real
  // files.
  const writeAsset = jest.fn(async (name: string, source: string | number) => {
    if (isBroken) throw new Error('no space');
    await memory.writeAsset(name, source);
  });
  start(asset, { ...memory, writeAsset });
  const database = await getDatabase(); // It doesn't wait for the words.
  expect(wordsState.getState().status).toBe('preparing');
  await expect(ensureWordsData()).rejects.toThrow();
  // Opening the database has already begun an import, and the call above joins it. So the three
  // calls are the tries of a single attempt.
  expect(writeAsset).toHaveBeenCalledTimes(3);
  expect(wordsState.getState().status).toBe('failed');

  isBroken = false;
  // Holds the write queue for 20 ms with an open transaction that is then undone. An import that
  // didn't wait its turn could land in this transaction on the same connection and vanish with it.
  const undone = runSerialWrite(() =>
    database.transaction(async (execute) => {
      await execute("INSERT INTO learning_session_words VALUES ('a')");
      await new Promise((resolve) => setTimeout(resolve, 20));
      throw new Error('undone');
    }),
  );
  await Promise.all([
    expect(undone).rejects.toThrow('undone'),
    ensureWordsData(),
    ensureWordsData(),
  ]);
  // Two calls, one more copy: 3 + 1 = 4.
  expect(writeAsset).toHaveBeenCalledTimes(4);
  expect(wordsState.getState().status).toBe('ready');
  expect(await readWords()).toHaveLength(1);
});

test('a failed migration fails all who wait, and the next call opens again', async () => {
  const asset = await writeWordsAsset([FULL_WORD]);
  const old = await memory.open('quillory.db');
  await old.execute('CREATE TABLE words (id TEXT PRIMARY KEY)'); // lacks the columns to index
  await old.close();
  start(asset);
  // Both wait for the same opening, so its error reaches both. No connection is kept, and the call
  // after them tries afresh.
  const both = await Promise.allSettled([getDatabase(), getDatabase()]);
  expect(both.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  await expect(getDatabase()).rejects.toThrow(/^Database migration failed at version 1: /);

  await memory.delete('quillory.db');
  expect(await readWords()).toHaveLength(1);
});

test('a reset leaves an empty database with the dictionary of this build', async () => {
  start(await writeWordsAsset([FULL_WORD]));
  const before = await getDatabase();
  // A row to recognise the old database by; after the reset it must be gone.
  await before.execute("INSERT INTO learning_session_words VALUES ('a')");
  await resetDatabase();
  const after = await getDatabase();
  expect((await after.execute('SELECT * FROM learning_session_words')).rows).toEqual([]);
  await ensureWordsData();
  const info = await getDatabaseInfo();
  // The schema version is written out as 4, so a new migration has to change it here too.
  expect(info).toMatchObject({ version: 4, wordsDataVersion: WORDS_DATA_VERSION, wordCount: 1 });
  expect(info.tables).toEqual(expect.arrayContaining(['words', 'word_progress', 'sync_outbox']));
  expect(info.size).toMatch(/^\d+\.\d\d MB$/);
});

describe('a damaged database', () => {
  // Enough rows to fill many pages, so that one broken page costs less than a tenth of them.
  const FAVORITES = 2000;
  const read = async (sql: string) => (await (await getDatabase()).execute(sql)).rows;
  let onRestored: jest.Mock;
  const startApp = async () => {
    // A new mock at each start, so calls are counted from the latest start only.
    onRestored = jest.fn();
    const wordsAsset = await writeWordsAsset([FULL_WORD]);
    setDatabaseHost({ databases: memory, keyValue, wordsAsset, onRestored });
  };
  const stopApp = async () => {
    closeDatabase();
    // `closeDatabase` gives no promise, so one turn of the event loop lets the close go through
    // before the file is touched.
    await new Promise(setImmediate);
  };

  beforeEach(async () => {
    await startApp();
    await ensureWordsData();
    const { execute } = await getDatabase();
    await execute("INSERT INTO sync_metadata VALUES ('anna', 'favorites', 5, 5)");
    await execute(
      `INSERT INTO sync_outbox (user_id, op_type, payload, created_at)
       VALUES ('anna', 'word_learned', '{}', 1)`,
    );
    // Counts from 1 to 2000. Id and word stand side by side in a stored row, so `damage` can look
    // for a text such as `fav-1000-word`.
    await execute(
      `INSERT INTO favorite_words
       WITH RECURSIVE n (i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < ${FAVORITES})
       SELECT 'fav-' || i || '-', 'word' || i, 'anna', i, NULL FROM n`,
    );
    await stopApp();
  });

  /** Overwrites the page of the file on which the text stands last. */
  function damage(text: string): void {
    const bytes = memory.read('quillory.db');
    const at = Buffer.from(bytes.buffer, 0, bytes.length).lastIndexOf(text);
    // Rounds down to the start of the page: a text at 10000 gives the bytes 8192 to 12287. Nothing
    // is written back, so this relies on `read` giving the file's own bytes.
    bytes.fill(1, at - (at % 4096), at - (at % 4096) + 4096);
  }

  test('is replaced by a new one with all that was readable, while the application runs', async () => {
    damage(`fav-${FAVORITES / 2}-word`);
    await startApp();
    // The first page is intact, so opening works and only this read meets the broken page. The
    // caller still gets the error, while the manager notes the damage and closes the connection;
    // the next read starts the repair.
    await expect(read('SELECT * FROM favorite_words')).rejects.toThrow('malformed');

    const kept = await read('SELECT word_id FROM favorite_words');
    expect(kept.length).toBeGreaterThan(FAVORITES * 0.9);
    expect(kept.length).toBeLessThan(FAVORITES);
    expect(await read('SELECT op_type FROM sync_outbox')).toEqual([{ op_type: 'word_learned' }]);
    expect(await readWords()).toHaveLength(1);
    expect(await read('SELECT * FROM sync_metadata')).toEqual([]); // everything is pulled again
    expect(onRestored).toHaveBeenCalledTimes(1);
    expect(memory.read('quillory.db').length).toBeGreaterThan(0); // the damaged one is kept

    await stopApp();
    await startApp();
    // The restored file is now the one in use, so this start has nothing to repair.
    expect(await read('SELECT * FROM favorite_words')).toHaveLength(kept.length);
    expect(onRestored).not.toHaveBeenCalled();
  });

  test('that is none any more makes room for a new one, also after a kill on the way', async () => {
    // This text stands in the file's header, so the first page is lost and opening itself fails.
    damage('SQLite format 3');
    await startApp();
    // The first `set` of a repair is the one that makes the new file count. Its failure leaves the
    // damaged file in use, so the next start repairs from the beginning.
    const set = jest.spyOn(keyValue, 'set').mockRejectedValueOnce(new Error('killed'));
    await expect(getDatabase()).rejects.toThrow('killed');
    expect(set).toHaveBeenCalledTimes(1);
    await startApp();
    expect(await readWords()).toHaveLength(1);
    expect(await read('SELECT * FROM favorite_words')).toEqual([]);
    expect(onRestored).toHaveBeenCalledTimes(1);
  });

  test('can be reset', async () => {
    damage('SQLite format 3');
    await startApp();
    // Nothing is open yet, so the reset deletes the files without reading them. It isn't a repair,
    // hence no `onRestored`.
    await resetDatabase();
    expect(await readWords()).toHaveLength(1);
    expect(onRestored).not.toHaveBeenCalled();
  });
});

test('writes run one after another, also after a failed one', async () => {
  const steps: string[] = [];
  const task = (name: string, waitMs: number) => () =>
    new Promise<string>((resolve, reject) => {
      steps.push(`${name} begins`);
      setTimeout(() => {
        steps.push(`${name} ends`);
        if (name === 'a') reject(new Error(name));
        else resolve(name);
      }, waitMs);
    });
  // The waits get shorter, so tasks that overlapped would end in another order.
  const results = await Promise.allSettled([
    runSerialWrite(task('a', 20)),
    runSerialWrite(task('b', 5)),
    runSerialWrite(task('c', 0)),
  ]);
  expect(steps).toEqual(['a begins', 'a ends', 'b begins', 'b ends', 'c begins', 'c ends']);
  expect(results.map(({ status }) => status)).toEqual(['rejected', 'fulfilled', 'fulfilled']);
});
