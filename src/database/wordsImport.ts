import { safe } from '@/async';
import { config } from '@/config';
import { createLog } from '@/log';
import type { Connection, Databases, Execute } from '@/platform/sqlite/types';

import { DETAIL_COLUMNS } from './wordRows';
import { WORDS_DATA_VERSION } from './wordsVersion';

const log = createLog('DatabaseManager');

export const WORDS_FILE = 'words.db';
const COPY_TRIES = 3;
const COPY_RETRY_MS = 500;

/** What every words file has; a full one has the details too. */
const SHORT_COLUMNS = [
  'id',
  'word',
  'phonetic_us',
  'pos',
  'meaning_cn',
  'meaning_en',
  'level',
  'bnc_coca_level',
  'is_headword',
  'headword_id',
  'synced_at',
];

/** 0 when there is none. */
export async function getWordsVersion(connection: Connection): Promise<number> {
  const { rows } = await connection.execute<{ version: number }>(
    'SELECT version FROM words_version',
  );
  return rows[0]?.version ?? 0;
}

/** Replaces the dictionary by the copied words asset. After a failure the old one is still there, whole. */
export async function importWords(connection: Connection, databases: Databases): Promise<void> {
  try {
    await connection.execute('ATTACH DATABASE ? AS words_source KEY ?', [
      connection.pathOf(WORDS_FILE),
      config.wordsKey,
    ]);
    // The write-ahead log would take the whole dictionary before the database does.
    await connection.execute('PRAGMA main.journal_mode = truncate');
    await connection.transaction(replaceDictionary);
  } finally {
    await safe('restore the write-ahead log', () =>
      connection.execute('PRAGMA main.journal_mode = wal'),
    );
    await connection.execute('DETACH DATABASE words_source').catch(() => {}); // it may not be attached
    await databases
      .delete(WORDS_FILE)
      .catch((error: unknown) => log.error('Failed to delete temporary words.db:', error));
  }
}

/** Puts the words asset beside the database; in a browser most of the time goes into its download. */
export async function copyWordsAsset(
  databases: Databases,
  asset: number | string,
  onProgress: (share: number) => void,
): Promise<void> {
  let cause: unknown;
  for (let attempt = 1; attempt <= COPY_TRIES; attempt++) {
    try {
      return await databases.writeAsset(WORDS_FILE, asset, onProgress);
    } catch (error) {
      cause = error;
      await new Promise((resolve) => setTimeout(resolve, COPY_RETRY_MS));
    }
  }
  throw new Error(`Failed to move words database from assets after ${COPY_TRIES} attempts`, {
    cause,
  });
}

async function replaceDictionary(execute: Execute): Promise<void> {
  await execute('DROP TABLE IF EXISTS temp.word_forms'); // made from the old words
  for (const table of ['word_tags', 'words', 'library_info']) {
    await execute(`DELETE FROM main.${table}`);
  }
  const source = await execute<{ name: string }>('PRAGMA words_source.table_info(words)');
  const has = (column: string) => source.rows.some(({ name }) => name === column);
  const columns = [
    ...new Set([
      ...SHORT_COLUMNS,
      ...(has('meanings') ? DETAIL_COLUMNS : []),
      ...(has('etymology_root') ? ['etymology_root'] : []),
    ]),
  ].join(', ');
  await execute(`INSERT INTO main.words (${columns}) SELECT ${columns} FROM words_source.words`);
  await execute(
    'INSERT INTO main.word_tags (word_id, tag) SELECT word_id, tag FROM words_source.word_tags',
  );
  await execute(
    'INSERT INTO main.library_info (tag, word_count) SELECT tag, word_count FROM words_source.library_info',
  );
  await execute('DELETE FROM main.words_version');
  await execute('INSERT INTO main.words_version VALUES (?)', [WORDS_DATA_VERSION]);
}
