// Makes the encrypted database that the application imports its dictionary from.
import type { Execute } from '@/platform/sqlite/types';
import { createMemoryDatabases } from '@/platform/sqlite/memoryDatabases';
import type { TableRow } from './table';

const INTEGERS = ['level', 'bnc_coca_level', 'is_headword', 'synced_at'];
const ROWS_PER_STATEMENT = 200;

/** The bytes of a SQLCipher 4 file with the tables words, word_tags and library_info. */
export async function createWordsAsset(
  rows: readonly TableRow[],
  key: string,
): Promise<Uint8Array> {
  const databases = await createMemoryDatabases();
  const connection = await databases.open('builder.db');
  await connection.execute("ATTACH DATABASE 'words.db' AS asset KEY ?", [key]);
  await connection.transaction((execute) => fillTables(execute, rows));
  await connection.execute('DETACH DATABASE asset');
  await connection.close();
  return databases.read('words.db');
}

async function fillTables(execute: Execute, rows: readonly TableRow[]): Promise<void> {
  const columns = Object.keys(rows[0]!);
  const types = columns.map((name) => `${name} ${INTEGERS.includes(name) ? 'INTEGER' : 'TEXT'}`);
  await execute(`CREATE TABLE asset.words (${types.join(', ')})`);
  await execute('CREATE TABLE asset.word_tags (word_id TEXT, tag TEXT)');
  await execute('CREATE TABLE asset.library_info (tag TEXT, word_count INTEGER)');
  for (let start = 0; start < rows.length; start += ROWS_PER_STATEMENT) {
    const part = rows.slice(start, start + ROWS_PER_STATEMENT);
    const values = `(${columns.map(() => '?').join(', ')})`;
    await execute(
      `INSERT INTO asset.words VALUES ${part.map(() => values).join(', ')}`,
      part.flatMap((row) => columns.map((column) => row[column] || null)),
    );
  }
  await execute(
    `INSERT INTO asset.word_tags
     SELECT words.id, tag.value FROM asset.words, json_each(words.tags) AS tag`,
  );
  await execute(
    `INSERT INTO asset.library_info
     SELECT tag, COUNT(*) FROM asset.word_tags GROUP BY tag ORDER BY tag`,
  );
}
