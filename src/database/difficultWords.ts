/*
 * Keeps each user's list of words answered wrongly, with counts that decide when a word leaves it.
 * Answers and removals run as write transactions that can take a caller's own statements
 * `alongside`, so both belong to one change. An answer sets `synced_at` to NULL, which makes the
 * row wait for upload; marking it as sent or taking the server's row gives it a time again. Rows
 * from the server come in through `storePulled`, either as a merge that respects local answers or
 * as an import that overwrites them.
 */
import type { ServerDifficultWord } from '@/api';
import type { UserId, WordId } from '@/ids';
import type { Execute } from '@/platform/sqlite/types';

import {
  type Alongside,
  readCount,
  readFirst,
  readLastSyncTime,
  readRows,
  runWrite,
  runWriteTransaction,
  runWriteEach,
} from './query';
import type { DifficultWord, DifficultWordDetail } from './records';
import {
  type DifficultWordDetailRow,
  type DifficultWordRow,
  rowToDifficultWord,
  rowToDifficultWordDetail,
} from './rowMappers';
import { isSent, storePulled } from './storePulled';

/** Right answers in a row that take a word off the list. */
const CORRECT_TO_LEAVE = 3;

/** The same on every device, so that no word can stand twice. */
const difficultId = (wordId: WordId, userId: UserId) => `diff_${wordId}_${userId}`;

/**
 * Puts the word on the list or counts one more mistake. A new word starts with 1 wrong and 0
 * right; one with 2 wrong and 2 right goes to 3 and 0. `created_at` keeps its first value.
 */
export async function recordWrongAnswer(
  wordId: WordId,
  userId: UserId,
  alongside: Alongside | null,
): Promise<DifficultWord> {
  // Taken before the transaction starts, so waiting for other writes doesn't shift the time of the
  // answer.
  const now = Date.now();
  return runWriteTransaction(async (execute) => {
    const { rows } = await execute<DifficultWordRow>(
      `INSERT INTO difficult_words
         (id, word_id, user_id, wrong_count, correct_count, last_wrong_at, created_at, synced_at)
       VALUES (?, ?, ?, 1, 0, ?, ?, NULL)
       ON CONFLICT (word_id, user_id) DO UPDATE SET wrong_count = wrong_count + 1,
         correct_count = 0, last_wrong_at = excluded.last_wrong_at, synced_at = NULL
       RETURNING *`,
      [difficultId(wordId, userId), wordId, userId, now, now],
    );
    await alongside?.(execute);
    return rowToDifficultWord(rows[0]!);
  });
}

/** The third right answer since the last wrong one takes the word off the list. */
export async function recordCorrectAnswer(
  wordId: WordId,
  userId: UserId,
  alongside: Alongside | null,
): Promise<{ removed: boolean; correctCount: number }> {
  // Starting at 0, right answers bring the count to 1, 2 and 3, and the third deletes the row. A
  // wrong answer in between sets it back to 0.
  return runWriteTransaction(async (execute) => {
    const { rows } = await execute<{ id: string; correct_count: number }>(
      `UPDATE difficult_words SET correct_count = correct_count + 1, synced_at = NULL
       WHERE word_id = ? AND user_id = ? RETURNING id, correct_count`,
      [wordId, userId],
    );
    // Runs even if the word isn't on the list, since the caller's statements belong to the answer
    // and not to the row.
    await alongside?.(execute);
    const row = rows[0];
    if (!row) return { removed: false, correctCount: 0 };
    // The count is the one after the update. `>=` also covers a row that came from the server with
    // a higher count.
    const removed = row.correct_count >= CORRECT_TO_LEAVE;
    if (removed) await execute('DELETE FROM difficult_words WHERE id = ?', [row.id]);
    return { removed, correctCount: row.correct_count };
  });
}

/** The last answered wrongly first. */
export function getDifficultWords(userId: UserId): Promise<DifficultWordDetail[]> {
  // In SQLite a negative LIMIT means no limit, so -1 gives the whole list.
  return getDifficultWordsPaged(userId, -1, 0);
}

/**
 * The join leaves out listed words that the dictionary table doesn't have, while
 * `getDifficultCount` counts them, so the two can differ.
 */
export async function getDifficultWordsPaged(
  userId: UserId,
  limit: number,
  offset: number,
  sort: 'time' | 'alpha' = 'time',
): Promise<DifficultWordDetail[]> {
  // The order becomes part of the statement, but it is picked from two fixed texts; `sort` itself
  // never gets in.
  const rows = await readRows<DifficultWordDetailRow>(
    `SELECT w.*, d.wrong_count, d.correct_count, d.last_wrong_at
     FROM difficult_words d JOIN words w ON w.id = d.word_id
     WHERE d.user_id = ? ORDER BY ${sort === 'alpha' ? 'w.word COLLATE NOCASE' : 'd.last_wrong_at DESC'}
     LIMIT ? OFFSET ?`,
    [userId, limit, offset],
  );
  return rows.map(rowToDifficultWordDetail);
}

export function removeDifficultWord(
  wordId: WordId,
  userId: UserId,
  alongside: Alongside | null,
): Promise<void> {
  return removeDifficultWords([wordId], userId, alongside);
}

export function removeDifficultWords(
  wordIds: readonly WordId[],
  userId: UserId,
  alongside: Alongside | null,
): Promise<void> {
  // With an empty list nothing is deleted, but `alongside` still runs.
  return runWriteTransaction(async (execute) => {
    await deleteDifficultWords(execute, wordIds, userId);
    await alongside?.(execute);
  });
}

/** Gives those that were on the list. Only for use inside a write transaction. */
export async function deleteDifficultWords(
  execute: Execute,
  wordIds: readonly WordId[],
  userId: UserId,
): Promise<WordId[]> {
  // The ids travel as one JSON text, so a long list can't run into SQLite's limit on bound
  // parameters. RETURNING names only rows that were really deleted; ids that weren't listed don't
  // appear.
  const { rows } = await execute<{ word_id: WordId }>(
    `DELETE FROM difficult_words
     WHERE user_id = ? AND word_id IN (SELECT value FROM json_each(?)) RETURNING word_id`,
    [userId, JSON.stringify(wordIds)],
  );
  return rows.map(({ word_id }) => word_id);
}

export async function clearAllDifficultWords(
  userId: UserId,
  alongside: Alongside | null,
): Promise<void> {
  await runWrite('DELETE FROM difficult_words WHERE user_id = ?', [userId], alongside);
}

export function getDifficultCount(userId: UserId): Promise<number> {
  return readCount('SELECT COUNT(*) AS count FROM difficult_words WHERE user_id = ?', [userId]);
}

export async function isInDifficultList(wordId: WordId, userId: UserId): Promise<boolean> {
  const sql = 'SELECT 1 FROM difficult_words WHERE word_id = ? AND user_id = ?';
  return (await readFirst(sql, [wordId, userId])) !== null;
}

/**
 * Finds new and changed rows. A word taken off the list has no row left, so its removal can't be
 * reported from here.
 */
export async function getUnsyncedDifficultWords(userId: UserId): Promise<DifficultWord[]> {
  const rows = await readRows<DifficultWordRow>(
    'SELECT * FROM difficult_words WHERE user_id = ? AND synced_at IS NULL',
    [userId],
  );
  return rows.map(rowToDifficultWord);
}

/** Takes the words as they were sent: one that was answered since still waits. */
export async function markDifficultWordsSynced(
  sent: readonly Pick<DifficultWord, 'id' | 'wrongCount' | 'correctCount'>[],
): Promise<void> {
  const now = Date.now();
  // Every answer raises or resets a count, so the pair shows whether the row is still as sent. If
  // 2 wrong and 1 right were sent and a right answer follows, the row holds 2 and 2, nothing
  // matches, and it goes on waiting.
  await runWriteEach(
    `UPDATE difficult_words SET synced_at = ?
       WHERE id = ? AND wrong_count = ? AND correct_count = ?`,
    sent.map(({ id, wrongCount, correctCount }) => [now, id, wrongCount, correctCount]),
  );
}

export const getDifficultLastSyncTime = (userId: UserId) =>
  readLastSyncTime('difficult_words', userId);

/**
 * Takes over the server's counts, but for words answered here and not yet marked as synced, or taken off the list
 * without the server knowing; removes none.
 */
export function upsertDifficultFromServer(
  userId: UserId,
  items: readonly ServerDifficultWord[],
): Promise<number> {
  // The WHERE looks at the row already here: with `synced_at` NULL it holds an answer still to be
  // sent, and the server's counts are passed over.
  return storePulled('difficult_words', userId, toRows(userId, items), {
    condition: isSent('difficult', 'word_id'),
    onConflict: `(word_id, user_id) DO UPDATE SET ${TAKE_COUNTS}
      WHERE difficult_words.synced_at IS NOT NULL`,
  });
}

/** Unlike a merge, it also replaces words answered here. */
export async function importDifficultWords(
  items: readonly ServerDifficultWord[],
  userId: UserId,
): Promise<void> {
  // No condition here, so answers not yet sent are overwritten too, and the rows then count as
  // synced.
  await storePulled('difficult_words', userId, toRows(userId, items), {
    onConflict: `(word_id, user_id) DO UPDATE SET ${TAKE_COUNTS}, created_at = excluded.created_at`,
  });
}

/**
 * Shared by merge and import; `excluded` is the row that came from the server. It stands below its
 * users, which is fine because they read it only when called.
 */
const TAKE_COUNTS = `wrong_count = excluded.wrong_count, correct_count = excluded.correct_count,
  last_wrong_at = excluded.last_wrong_at, synced_at = excluded.synced_at`;

/**
 * The id is built here from word and user, so it matches that of a row made by a local answer. One
 * `synced_at` serves the whole batch and keeps the rows from being uploaded again.
 */
function toRows(userId: UserId, items: readonly ServerDifficultWord[]) {
  const syncedAt = Date.now();
  return items.map((item) => ({
    id: difficultId(item.wordId, userId),
    word_id: item.wordId,
    wrong_count: item.wrongCount,
    correct_count: item.correctCount,
    last_wrong_at: item.lastWrongAt,
    created_at: item.createdAt,
    synced_at: syncedAt,
  }));
}
