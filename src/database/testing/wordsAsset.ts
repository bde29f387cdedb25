/*
 * Builds an encrypted database file with dictionary words for tests. The tables are filled in a
 * database attached under the given key, all in memory, and its bytes are then written to a
 * temporary folder that lasts as long as the process.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { config } from '@/config';
import { createMemoryDatabases } from '@/platform/sqlite/memoryDatabases';
import type { SqlValue } from '@/platform/sqlite/types';

const folder = mkdtempSync(join(tmpdir(), 'words-'));
// An exit handler can't wait for anything asynchronous, hence the synchronous removal.
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

/** Writes an encrypted words asset whose words have the given columns; gives its path. */
export async function writeWordsAsset(
  name: string,
  words: readonly Record<string, SqlValue>[],
  {
    tags = [],
    key = config.wordsKey,
  }: { tags?: [wordId: string, tag: string][]; key?: string } = {},
): Promise<string> {
  const databases = await createMemoryDatabases();
  const connection = await databases.open('builder.db');
  // The key belongs to the attached database alone; `builder.db` only serves as the connection to
  // attach it to.
  await connection.execute('ATTACH DATABASE ? AS target KEY ?', ['target.db', key]);
  // The first word decides the columns, so there must be at least one word, and the others need
  // the same columns. Their order within a word doesn't matter, as values are looked up by name.
  const columns = Object.keys(words[0]!);
  await connection.execute(`CREATE TABLE target.words (${columns.join(', ')})`);
  await connection.execute('CREATE TABLE target.word_tags (word_id, tag)');
  await connection.execute('CREATE TABLE target.library_info (tag, word_count)');
  for (const word of words) {
    await connection.execute(
      `INSERT INTO target.words VALUES (${columns.map(() => '?').join(', ')})`,
      columns.map((column) => word[column]!),
    );
  }
  for (const [wordId, tag] of tags) {
    await connection.execute('INSERT INTO target.word_tags VALUES (?, ?)', [wordId, tag]);
  }
  await connection.execute(
    'INSERT INTO target.library_info SELECT tag, COUNT(*) FROM target.word_tags GROUP BY tag',
  );
  // Detached first, so that nothing holds the database open when its bytes are read.
  await connection.execute('DETACH DATABASE target');
  const path = join(folder, name);
  writeFileSync(path, databases.read('target.db'));
  await connection.close();
  return path;
}
