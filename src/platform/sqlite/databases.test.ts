/*
 * Checks the in-memory databases through their connections: the shape of results, the queueing of
 * transactions, their rollback, and the attaching of an encrypted file. Each test of a connection
 * starts with new databases and an empty table.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { createMemoryDatabases } from './memoryDatabases';
import type { Connection } from './types';

describe('a connection', () => {
  let db: Connection;
  const count = async () =>
    (await db.execute<{ n: number }>('SELECT COUNT(*) n FROM t')).rows[0]!.n;

  beforeEach(async () => {
    db = await (await createMemoryDatabases()).open('test.db');
    await db.execute('CREATE TABLE t (id INTEGER PRIMARY KEY, name TEXT UNIQUE)');
  });

  it('gives rows by column, the rows changed and the new id', async () => {
    // Two rows are added by one statement, and `insertId` is that of the last.
    expect(await db.execute("INSERT INTO t (name) VALUES ('a'), (?)", ['墨'])).toMatchObject({
      rowsAffected: 2,
      insertId: 2,
    });
    expect((await db.execute('SELECT * FROM t ORDER BY id')).rows).toEqual([
      { id: 1, name: 'a' },
      { id: 2, name: '墨' },
    ]);
    await expect(db.execute('SELECT 1; SELECT 2')).rejects.toThrow('one statement at a time');
  });

  it('keeps transactions and other calls out of a running transaction', async () => {
    const seen: number[] = [];
    const add = (name: string) =>
      db.transaction(async (execute) => {
        const before = (await execute<{ n: number }>('SELECT COUNT(*) n FROM t')).rows[0]!.n;
        // Without a queue, the other calls would run between this transaction's count and its
        // insert.
        await new Promise(setImmediate); // room for others to slip in
        await execute('INSERT INTO t (name) VALUES (?)', [name]);
        seen.push(before);
      });
    await Promise.all([add('a'), db.execute("INSERT INTO t (name) VALUES ('b')"), add('c')]);
    // The first transaction sees no rows. The second sees 2, from the first and from the plain
    // insert, which had to wait its turn between them.
    expect(seen).toEqual([0, 2]);
  });

  it('takes a failed transaction back whole, and goes on', async () => {
    const failed = db.transaction(async (execute) => {
      await execute("INSERT INTO t (name) VALUES ('a')");
      await execute("INSERT INTO t (name) VALUES ('a')");
    });
    // Called while the transaction is still under way: if it ran inside, the rollback would take
    // "b" away too and the count would be 0.
    const next = db.execute("INSERT INTO t (name) VALUES ('b')");
    await expect(failed).rejects.toThrow('UNIQUE');
    await next;
    expect(await count()).toBe(1);
  });
});

it('attaches an encrypted file that was put beside the databases, only with its key', async () => {
  const folder = mkdtempSync(`${tmpdir()}/words-`);
  try {
    const source = await createMemoryDatabases();
    const author = await source.open('author.db');
    // Attaching a name that doesn't exist yet creates the file, encrypted with this key.
    await author.execute("ATTACH DATABASE 'words.db' AS target KEY 'secret'");
    await author.execute("CREATE TABLE target.words AS SELECT 'ink' AS word");
    await author.execute('DETACH DATABASE target');
    // `writeAsset` is given a path, so the bytes go through a real file.
    writeFileSync(`${folder}/words.db`, source.read('words.db'));

    // A second set of databases, which gets the words only from that file.
    const databases = await createMemoryDatabases();
    await databases.writeAsset('words.db', `${folder}/words.db`);
    const db = await databases.open('app.db');
    const attach = (key: string) =>
      db.execute('ATTACH DATABASE ? AS source KEY ?', [db.pathOf('words.db'), key]);
    await expect(attach('wrong')).rejects.toThrow('not a database');
    // The same name `source` is used again, so the failed attempt must not have left it taken.
    await attach('secret');
    expect((await db.execute('SELECT word FROM source.words')).rows).toEqual([{ word: 'ink' }]);
  } finally {
    rmSync(folder, { recursive: true });
  }
});
