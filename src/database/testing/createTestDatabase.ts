/*
 * Gives tests a database in memory, filled with the dictionary words they name.
 * `createTestDatabase` installs a host backed by memory before it asks for the connection, then
 * leaves the filling to `addTestWords`, which can also be called later to add more. Words, their
 * tags and the library counts are written in one transaction, with defaults for whatever a test
 * leaves out.
 */
import type { WordId } from '@/ids';
import type { Connection } from '@/platform/sqlite/types';
import { createMemoryDatabases } from '@/platform/sqlite/memoryDatabases';

import { getDatabase, setDatabaseHost } from '../databaseManager';

/** A dictionary word for a test: its id is its text in lower case. */
export interface TestWord {
  word: string;
  meaningCn?: string;
  /**
   * Left out it becomes 'n.', while null is stored as null.
   */
  pos?: string | null;
  phoneticUs?: string | null;
  /**
   * Left out it becomes 1; null gives a word without a band.
   */
  band?: number | null;
  /**
   * Only false stores 0. The word's `headword_id` is its own id in either case.
   */
  isHeadword?: boolean;
  tags?: string[];
  root?: string | null;
  examples?: { en: string; cn: string }[];
  etymology?: object | null;
  /** Such as ["runs", "ran", "running"]. */
  inflections?: string[];
}

export const wordId = (word: string) => word.toLowerCase() as WordId;

/** Opens a new, migrated database with these words in it; the data functions then use it. */
export async function createTestDatabase(words: readonly TestWord[] = []): Promise<Connection> {
  // Must come before `getDatabase`, which would otherwise have no memory host to open the database
  // with.
  setDatabaseHost({
    databases: await createMemoryDatabases(),
    keyValue: createMemoryKeyValue(),
    wordsAsset: null,
  });
  const connection = await getDatabase();
  await addTestWords(connection, words);
  return connection;
}

export async function addTestWords(
  connection: Connection,
  words: readonly TestWord[],
): Promise<void> {
  await connection.transaction(async (execute) => {
    for (const word of words) {
      const id = wordId(word.word);
      await execute(
        `INSERT INTO words (id, word, phonetic_us, pos, meaning_cn, level, bnc_coca_level, is_headword,
           headword_id, examples, etymology, inflections, tags, synced_at, etymology_root)
         VALUES (?, ?, ?, ?, ?, 1, ?, ?, ?, ?, ?, ?, ?, 0, ?)`,
        [
          id,
          word.word,
          word.phoneticUs ?? null,
          word.pos === undefined ? 'n.' : word.pos,
          word.meaningCn ?? `${word.word}的意思`,
          word.band === undefined ? 1 : word.band,
          word.isHeadword === false ? 0 : 1,
          id,
          JSON.stringify(word.examples ?? []),
          word.etymology ? JSON.stringify(word.etymology) : null,
          JSON.stringify(
            (word.inflections ?? []).map((inflection, i) => ({ id: `${id}-${i}`, inflection })),
          ),
          JSON.stringify(word.tags ?? []),
          word.root ?? null,
        ],
      );
      // Tags are stored twice: as JSON in the word's row, and one by one here, where the library
      // counts are taken from.
      for (const tag of word.tags ?? []) {
        await execute('INSERT INTO word_tags (word_id, tag) VALUES (?, ?)', [id, tag]);
      }
    }
    // The counts are made anew from all tags in the table, so they also stay right when words are
    // added in several calls.
    await execute('DELETE FROM library_info');
    await execute(
      'INSERT INTO library_info (tag, word_count) SELECT tag, COUNT(*) FROM word_tags GROUP BY tag',
    );
  });
}

export function createMemoryKeyValue(values: Record<string, string> = {}) {
  const entries = new Map(Object.entries(values));
  return {
    entries,
    get: async (key: string) => entries.get(key) ?? null,
    // `void` discards the map that `set` returns, so the promise gives undefined.
    set: async (key: string, value: string) => void entries.set(key, value),
    remove: async (key: string) => void entries.delete(key),
  };
}
