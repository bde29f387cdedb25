/*
 * Runs the real migrations on an in-memory database and checks the schema that comes out. The
 * first part covers the ways a file gets there: from nothing, by repeating steps, and from an
 * older state with rows in it. The second part starts from the finished schema and checks rules
 * that the tables themselves enforce, such as cascades, uniqueness and numbering.
 */
import { createMemoryDatabases } from '@/platform/sqlite/memoryDatabases';
import type { Connection } from '@/platform/sqlite/types';

import { CURRENT_VERSION, getDatabaseVersion, MIGRATIONS, runMigrations } from './migrations';

let connection: Connection;
// A new set of databases each time, so the same file name doesn't bring back tables from the case
// before.
beforeEach(async () => {
  connection = await (await createMemoryDatabases()).open('test.db');
});

/**
 * The sql text changes when a column is added, so comparing these rows notices altered tables as
 * well as new ones.
 */
const readSchema = async () =>
  (await connection.execute('SELECT type, name, sql FROM sqlite_master ORDER BY rowid')).rows;
const columnsOf = async (table: string) =>
  (await connection.execute<{ name: string }>(`PRAGMA table_info(${table})`)).rows.map(
    ({ name }) => name,
  );

test('a new file gets every table, with the later columns last', async () => {
  expect(await runMigrations(connection)).toBe(true);
  expect(await getDatabaseVersion(connection)).toBe(CURRENT_VERSION);
  // ALTER TABLE appends its column at the end, so the order here is the order of the add calls in
  // the first step.
  expect((await columnsOf('words')).at(-1)).toBe('etymology_root');
  expect((await columnsOf('word_progress')).slice(-4)).toEqual([
    'encounter_count',
    'sentence_count',
    'best_sentence_score',
    'is_skipped',
  ]);
  expect((await columnsOf('sync_outbox')).at(-1)).toBe('user_id');
  // The version now equals the current one, so nothing is left to do.
  expect(await runMigrations(connection)).toBe(false);
});

test('every step can run again without changing anything', async () => {
  await runMigrations(connection);
  const before = await readSchema();
  // Calls the steps directly, because runMigrations would skip them all at the current version.
  for (const { up } of MIGRATIONS) await up(connection);
  expect(await readSchema()).toEqual(before);
});

test('an older file keeps its rows and loses only outbox entries without an owner', async () => {
  // Running a step by itself doesn't record a version. The file therefore still says 0, and
  // runMigrations begins again with step 1 on tables that already exist.
  await MIGRATIONS[0]!.up(connection);
  // Makes the table look older, so that step 1 has to add the column to a table with a row in it.
  // That row then gets the default 0.
  await connection.execute('ALTER TABLE word_progress DROP COLUMN is_skipped');
  await connection.execute(
    `INSERT INTO word_progress (id, word_id, user_id, status, updated_at) VALUES ('1', 'a', 'anna', 'learned', 1)`,
  );
  // Names no owner, so it ends up with the empty default for user_id, and step 3 deletes the
  // entries that have it.
  await connection.execute(
    "INSERT INTO sync_outbox (op_type, payload, created_at) VALUES ('favorite_add', '{}', 1)",
  );
  await runMigrations(connection);
  const { rows } = await connection.execute('SELECT word_id, is_skipped FROM word_progress');
  expect(rows).toEqual([{ word_id: 'a', is_skipped: 0 }]);
  expect((await connection.execute('SELECT * FROM sync_outbox')).rows).toEqual([]);
});

describe('the schema', () => {
  // Also turns on foreign keys for this connection, without which the cascades below would do
  // nothing.
  beforeEach(() => runMigrations(connection));

  // Each row holds a title, the statements for parent, child and removal, and the table that must
  // be empty afterwards.
  test.each([
    [
      'a conversation takes its messages along',
      "INSERT INTO sessions VALUES ('s', 'anna', '', '', '', '', '', 1, NULL, NULL, NULL, '', '')",
      "INSERT INTO messages (id, session_id, text, sender, timestamp) VALUES ('m', 's', '', 'ai', '')",
      'DELETE FROM sessions',
      'messages',
    ],
    [
      'a companion thread takes its messages along',
      `INSERT INTO companion_threads (id, user_id, character_id, agno_session_id, created_at, updated_at)
         VALUES ('t', 'anna', 'c', '', '', '')`,
      "INSERT INTO companion_messages (id, thread_id, text, sender, timestamp) VALUES ('m', 't', '', 'ai', '')",
      'DELETE FROM companion_threads',
      'companion_messages',
    ],
    [
      'a word takes its tags along',
      "INSERT INTO words (id, word, meaning_cn, synced_at) VALUES ('a', 'a', '一', 0)",
      "INSERT INTO word_tags VALUES ('a', '小学')",
      'DELETE FROM words',
      'word_tags',
    ],
  ])('%s', async (_, parent, child, remove, table) => {
    // The child goes in first without its parent. Its refusal proves that foreign keys are
    // enforced on this connection.
    await expect(connection.execute(child)).rejects.toThrow(/FOREIGN KEY/);
    await connection.execute(parent);
    await connection.execute(child);
    // Deletes from the parent table alone, so the child's row can only vanish through the cascade.
    await connection.execute(remove);
    expect((await connection.execute(`SELECT * FROM ${table}`)).rows).toEqual([]);
  });

  test('refuses a second event of a kind for an entity, and a second row of phoneme data', async () => {
    const event = (id: string, day: string) =>
      connection.execute(
        `INSERT INTO learning_events (id, user_id, event_type, entity_type, entity_id, event_date, event_time)
           VALUES (?, 'anna', 'word_learned', 'word', 'a', ?, 0)`,
        [id, day],
      );
    await event('1', '2024-01-01');
    // Both the id and the day differ from the first event, so neither the primary key nor the date
    // can be what clashes.
    await expect(event('2', '2024-01-02')).rejects.toThrow(/UNIQUE/);
    // No other row was inserted before, so it is the value 2 itself that the table refuses.
    await expect(
      connection.execute("INSERT INTO phoneme_data_cache VALUES (2, 1, '{}', 0)"),
    ).rejects.toThrow(/CHECK/);
  });

  test('never gives an exercise number out again', async () => {
    const insert = () =>
      connection.execute(
        "INSERT INTO exercise_history (exercise_type, question_json, answered_at) VALUES ('quiz', '{}', 0)",
      );
    // With a plain integer key, SQLite would start again at 1 once the table is empty. Getting 2
    // shows that used numbers are remembered.
    expect((await insert()).insertId).toBe(1);
    await connection.execute('DELETE FROM exercise_history');
    expect((await insert()).insertId).toBe(2);
  });
});
