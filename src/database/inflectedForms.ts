import type { Execute } from '@/platform/sqlite/types';

import { getDatabase } from './databaseManager';
import type { WordRow } from './rowMappers';

/** The word that has this text among its inflections ("running" belongs to "run"); the most frequent one of several. */
export async function getWordRowByInflection(text: string): Promise<WordRow | null> {
  const connection = await getDatabase();
  return connection.transaction(async (execute) => {
    await prepareForms(execute);
    const { rows } = await execute<WordRow>(
      'SELECT w.* FROM temp.word_forms f JOIN words w ON w.id = f.word_id WHERE f.form = lower(?)',
      [text],
    );
    return rows[0] ?? null;
  });
}

/** Kept by the connection, outside the file, and made when the first inflected form is looked up. */
async function prepareForms(execute: Execute): Promise<void> {
  const { rows } = await execute(
    "SELECT 1 FROM temp.sqlite_master WHERE type = 'table' AND name = 'word_forms'",
  );
  if (rows.length > 0) return;
  await execute(
    'CREATE TEMP TABLE word_forms (form TEXT PRIMARY KEY, word_id TEXT NOT NULL) WITHOUT ROWID',
  );
  await execute(
    `INSERT OR IGNORE INTO temp.word_forms
     SELECT lower(json_extract(i.value, '$.inflection')), w.id
     FROM words w, json_each(CASE WHEN json_valid(w.inflections) THEN w.inflections ELSE '[]' END) i
     WHERE json_extract(i.value, '$.inflection') IS NOT NULL
     ORDER BY w.bnc_coca_level IS NULL, w.bnc_coca_level`,
  );
}
