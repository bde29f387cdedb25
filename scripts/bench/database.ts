/*
 * Measures the dictionary import, searches, selections and learning records of the application's
 * database code in Node. A native SQLite with the same schema does comparable work, and its times
 * serve as references. The host must be set and the words imported first, because the native
 * schema is copied from the application's open database. The time of a native first import is also
 * returned by itself, for the comparison with the browser.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { config } from '@/config';
import { ensureWordsData, getDatabase, setDatabaseHost } from '@/database/databaseManager';
import { selectWordsForLearning } from '@/database/learningSession';
import { generateLevelsForTag } from '@/database/levels';
import { buildRootIndex } from '@/database/rootIndex';
import { recordLearningEvent } from '@/database/statistics';
import { searchAllWords } from '@/database/wordLists';
import { copyWordsAsset, importWords } from '@/database/wordsImport';
import type { UserId } from '@/ids';
import { createMemoryDatabases } from '@/platform/sqlite/memoryDatabases';

import { createMemoryKeyValue } from '../../test/fakes/memoryKeyValue';
import { type NativeDatabase, openNativeDatabase } from './nativeSqlite';
import { type Figure, median, time } from './report';

const WORDS_ASSET = path.resolve('assets/words.db');
const LARGEST_LIBRARY = 'COCA';
const PREFIX = 'con';

/** The native engine with the application's own schema and statements. */
async function openReference(file: string): Promise<NativeDatabase> {
  const native = openNativeDatabase(file);
  native.pragma('journal_mode=wal');
  // Reads the schema as the application has created it. Automatic indexes have no SQL and come
  // with their tables, and SQLite's internal tables can't be created by hand. The descending order
  // puts tables before their indexes.
  const { rows } = await (
    await getDatabase()
  ).execute<{ sql: string }>(
    `SELECT sql FROM sqlite_master WHERE sql IS NOT NULL AND name NOT LIKE 'sqlite_%' ORDER BY type DESC`,
  );
  for (const { sql } of rows) native.exec(sql);
  return native;
}

/** The first import into a new file, as on a new device. */
async function measureFirstImport(): Promise<number> {
  const folder = mkdtempSync(path.join(tmpdir(), 'quillory-bench-'));
  const times: number[] = [];
  for (let run = 0; run < 5; run++) {
    // Each run gets a new file, and its schema is set up outside the measured time.
    const native = await openReference(path.join(folder, `${run}.db`));
    times.push(await time(() => importNatively(native), 1));
    native.close();
  }
  rmSync(folder, { recursive: true, force: true });
  return median(times);
}

/** What the import does, in plain statements. */
function importNatively(native: NativeDatabase): void {
  // The cipher has to be chosen before ATTACH, which opens the encrypted file with it.
  native.exec("PRAGMA cipher='sqlcipher'; PRAGMA legacy=4");
  native.prepare('ATTACH DATABASE ? AS words_source KEY ?').run(WORDS_ASSET, config.wordsKey);
  native.exec('BEGIN');
  const columnsOf = (schema: string, table: string) =>
    (
      native.prepare(`SELECT name FROM pragma_table_info('${table}', '${schema}')`).all() as {
        name: string;
      }[]
    ).map(({ name }) => name);
  const tables = ['words', 'word_tags', 'library_info'];
  // Emptying the tables first lets the import be repeated on the same database. The words go last,
  // after the rows that may refer to them. The list is copied because reverse() would also turn
  // round the order of the inserts below.
  for (const table of [...tables].reverse()) native.exec(`DELETE FROM main.${table}`);
  for (const table of tables) {
    const source = new Set(columnsOf('words_source', table));
    // Only columns known to both sides are copied: with a, b, c here and a, c, d in the source,
    // that is "a, c". The same list names the target and the selection, so the values can't change
    // places.
    const shared = columnsOf('main', table)
      .filter((name) => source.has(name))
      .join(', ');
    native.exec(
      `INSERT INTO main.${table} (${shared}) SELECT ${shared} FROM words_source.${table}`,
    );
  }
  native.exec('COMMIT');
  // Comes after COMMIT, since SQLite won't detach a database that an open transaction is using.
  native.exec('DETACH DATABASE words_source');
}

/** The dictionary and the learner's records, each figure beside the native engine. */
export async function measureDatabase(): Promise<{ figures: Figure[]; nativeImportMs: number }> {
  const databases = await createMemoryDatabases();
  setDatabaseHost({ databases, keyValue: createMemoryKeyValue(), wordsAsset: WORDS_ASSET });
  await ensureWordsData();
  const connection = await getDatabase();
  const native = await openReference(':memory:'); // where Node keeps the application's too
  const reference = 'native SQLite';
  try {
    const nativeImportMs = await measureFirstImport();
    // Repeats the import into tables already filled, as the application's import below does, so
    // the two are comparable.
    const nativeReimportMs = await time(() => importNatively(native), 5);
    const importMs = await time(async () => {
      await copyWordsAsset(databases, WORDS_ASSET, () => {});
      await importWords(connection, databases);
    }, 5);

    const search = native.prepare(
      'SELECT * FROM words WHERE word >= ? COLLATE NOCASE AND word < ? COLLATE NOCASE ORDER BY word LIMIT 50',
    );
    const nativeSearchMs = await time(() => search.all(PREFIX, `${PREFIX}\uffff`), 50);
    const count = native.prepare('SELECT COUNT(*) FROM words WHERE meaning_cn LIKE ?');
    // A pattern that begins with % can't use an index, so every row is read.
    const nativeScanMs = await time(() => count.all('%学%'), 20);
    const scan = 'a native scan of all words';

    const user = 'bench' as UserId;
    const recordEvents = async (from: number, to: number) => {
      for (let at = from; at < to; at++)
        await recordLearningEvent(user, 'word_learned', `new-${at}`);
    };
    let next = 0;
    // The first argument is read before the addition: the calls cover 0 to 100, then 100 to 200.
    // No word is recorded twice, so each event is a new one.
    const recordHundred = () => recordEvents(next, (next += 100));
    const earlyMs = await time(recordHundred, 5);
    // The history must come between the two measurements. The figures awaited below are also taken
    // with it in place.
    await addHistory(user, 100_000);
    const lateMs = await time(recordHundred, 5);

    return {
      nativeImportMs,
      figures: [
        {
          name: 'import of the dictionary, Node',
          measuredMs: importMs,
          reference,
          referenceMs: nativeReimportMs,
          limit: 2,
        },
        {
          name: 'search by prefix, Node',
          measuredMs: await time(() => searchAllWords(PREFIX), 50),
          reference,
          referenceMs: nativeSearchMs,
        },
        {
          name: 'next 20 words of the largest library',
          measuredMs: await time(
            () => selectWordsForLearning({ userId: user, tags: [LARGEST_LIBRARY], totalCount: 20 }),
            5,
          ),
          reference: scan,
          referenceMs: nativeScanMs,
        },
        {
          name: 'level path of the largest library',
          measuredMs: await time(() => generateLevelsForTag(LARGEST_LIBRARY), 1),
          reference: scan,
          referenceMs: nativeScanMs,
        },
        {
          name: 'root index of the largest library',
          measuredMs: await time(() => buildRootIndex(LARGEST_LIBRARY), 1),
          reference: scan,
          referenceMs: nativeScanMs,
        },
        {
          name: '100 learned words after 100,000 others',
          measuredMs: lateMs,
          reference: 'the same at first',
          referenceMs: earlyMs,
          limit: 1.5,
        },
      ],
    };
  } finally {
    native.close();
  }
}

async function addHistory(user: UserId, count: number): Promise<void> {
  const { execute } = await getDatabase();
  // One statement makes all the rows, instead of 100,000 calls. Whole-number division puts about a
  // hundred events on a day: n = 250 falls two days after the first date.
  await execute(
    `WITH RECURSIVE numbers(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < ?)
     INSERT INTO learning_events (id, user_id, event_type, entity_type, entity_id, quantity, event_date,
       event_time, sync_status)
     SELECT 'history-' || n, ?, 'word_learned', 'word', 'history-' || n, 1,
       date('2024-01-01', '+' || (n / 100) || ' days'), n, 'synced' FROM numbers`,
    [count, user],
  );
}
