// Makes the encrypted database that the application imports its dictionary from.
import { createMemoryDatabases } from '@/platform/sqlite/memoryDatabases';
import type { Execute, SqlValue } from '@/platform/sqlite/types';
import { ASSET_SCHEMA } from './assetSchema';
import { LIBRARIES } from './dictionaryWord';
import { placeSentences } from './placeSentences';
import type { WordWithSentences } from './readDictionary';

/**
 * SQLite limits the parameters of one statement. A row of entries binds 14 values, so a full
 * statement binds 2800.
 */
const ROWS_PER_STATEMENT = 200;

/** The bytes of a SQLCipher 4 file with the tables words, word_tags and library_info. */
export async function createWordsAsset(
  words: readonly WordWithSentences[],
  key: string,
): Promise<Uint8Array> {
  const databases = await createMemoryDatabases();
  const connection = await databases.open('builder.db');
  await connection.execute("ATTACH DATABASE 'words.db' AS asset KEY ?", [key]);
  // One transaction for the schema and all rows, so they are committed together rather than
  // statement by statement.
  await connection.transaction(async (execute) => {
    for (const statement of ASSET_SCHEMA) await execute(statement);
    const libraries = LIBRARIES.map((tag, i): SqlValue[] => {
      const count = words.filter((word) => word.libraries.includes(tag)).length;
      // The rowid is the library's index in LIBRARIES, the same number that toRow uses as its bit,
      // so reordering that list changes both.
      return [i, tag, count];
    });
    await insertRows(execute, 'library_info (rowid, tag, word_count)', libraries);
    await insertRows(execute, 'entries', words.map(toRow));
  });
  // The bytes are read only after the commit, once the asset is detached and the connection
  // closed.
  await connection.execute('DETACH DATABASE asset');
  await connection.close();
  return databases.read('words.db');
}

/** In the order of the columns of `entries`. */
function toRow(entry: WordWithSentences): SqlValue[] {
  // placeSentences hands on the very sentence objects of the entry. The Set below drops repeats by
  // identity and indexOf finds positions the same way, so copying a sentence on the way would
  // store it twice.
  const { etymology } = entry;
  const meanings = placeSentences(entry);
  // in the order of the meanings: where one sentence is shown, it is the first
  const sentences = [
    ...new Set([...meanings.flatMap(({ sentence }) => sentence ?? []), ...entry.sentences]),
  ];
  // Values that follow from others are stored as NULL: an id equal to the lower-case word, a
  // British sound equal to the American. Libraries become bits, so the first and third together
  // give 1 + 4 = 5. Missing parts of an etymology turn into null in JSON, which keeps the places
  // of the rest.
  return [
    entry.id === entry.word.toLowerCase() ? null : entry.id,
    entry.word,
    entry.phoneticUs,
    entry.phoneticUk === entry.phoneticUs ? null : entry.phoneticUk,
    entry.meaningCn,
    entry.level,
    entry.band,
    entry.head,
    entry.libraries.reduce((bits, tag) => bits | (1 << LIBRARIES.indexOf(tag)), 0),
    toJson(
      meanings.map(({ pos, cn, en, register, sentence }) =>
        dropNulls([pos, cn, en, register, sentence && sentences.indexOf(sentence)]),
      ),
    ),
    toJson(sentences.map(({ en, cn }) => [en, cn])),
    etymology &&
      toJson([
        etymology.prefix,
        etymology.prefixMeaning,
        etymology.root,
        etymology.rootMeaning,
        etymology.suffix,
        etymology.suffixMeaning,
        etymology.analysis,
      ]),
    toJson(entry.collocations.map(({ pattern, cn }) => [pattern, cn])),
    toJson([...new Set(entry.forms.map(({ text }) => text))]),
  ];
}

/**
 * An empty list is stored as NULL, not as "[]".
 */
const toJson = (list: unknown[]) => (list.length ? JSON.stringify(list) : null);

/** A missing member reads as NULL. */
function dropNulls(list: unknown[]): unknown[] {
  // Only nulls at the end go, since members are known by their place: [pos, cn, null, null, null]
  // shrinks to [pos, cn], but with a sentence index of 0 at the end all five stay.
  return list.slice(0, list.findLastIndex((value) => value !== null) + 1);
}

/**
 * Needs at least one row, and all rows as long as the first, whose length sets the placeholders.
 * 450 rows make statements of 200, 200 and 50.
 */
async function insertRows(execute: Execute, table: string, rows: SqlValue[][]): Promise<void> {
  const values = `(${rows[0]!.map(() => '?').join(', ')})`;
  for (let start = 0; start < rows.length; start += ROWS_PER_STATEMENT) {
    const part = rows.slice(start, start + ROWS_PER_STATEMENT);
    await execute(
      `INSERT INTO asset.${table} VALUES ${part.map(() => values).join(', ')}`,
      part.flat(),
    );
  }
}
