/*
 * Builds the small words asset and reads it back through SQL, once with a wrong key and once with
 * the right one. The helper puts the file among in-memory databases and attaches it as "source",
 * which the queries then name. The checks are mostly lower bounds, so the word list can grow
 * without breaking them.
 */
import { createMemoryDatabases } from '@/platform/sqlite/memoryDatabases';
import { createTestWordsAsset } from './createTestWordsAsset';

async function attach(path: string, key: string) {
  const databases = await createMemoryDatabases();
  await databases.writeAsset('words.db', path);
  const connection = await databases.open('app.db');
  await connection.execute("ATTACH DATABASE 'words.db' AS source KEY ?", [key]);
  return connection;
}

test('the test asset is a small dictionary of every band and library, closed to a wrong key', async () => {
  const path = await createTestWordsAsset('right key');
  await expect(attach(path, 'wrong key')).rejects.toThrow('not a database');

  const { execute } = await attach(path, 'right key');
  // Gives the columns of the first row in order. SQLite answers a comparison with 1 or 0, so an
  // expected 1 means that the condition holds.
  const count = async (sql: string) =>
    Object.values((await execute<Record<string, number>>(sql)).rows[0]!);
  expect(
    await count(
      `SELECT COUNT(*) > 500, COUNT(DISTINCT bnc_coca_level), SUM(examples <> '[]') > 20,
         SUM(inflections LIKE '%"running"%') FROM source.words`,
    ),
  ).toEqual([1, 25, 1, 1]);
  // 15 is the number of LIBRARIES, each of which has its row.
  expect(await count('SELECT COUNT(*), MIN(word_count) > 20 FROM source.library_info')).toEqual([
    15, 1,
  ]);
  expect(
    await count(
      `SELECT COUNT(*) >= 10 FROM (SELECT 1 FROM source.words WHERE etymology_root IS NOT NULL
         GROUP BY etymology_root HAVING COUNT(*) >= 3)`,
    ),
  ).toEqual([1]);
});
