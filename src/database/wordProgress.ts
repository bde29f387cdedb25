import type { ServerWordProgress } from '@/api';
import type { UserId, WordId } from '@/ids';
import type { SqlValue } from '@/platform/sqlite/types';
import { generateShortId } from '@/shortId';

import {
  type Alongside,
  placeholders,
  readCount,
  readFirst,
  readLastSyncTime,
  readRows,
  runWriteEach,
  runWriteTransaction,
} from './query';
import type { LocalProgress, WordStatus } from './records';
import { type ProgressRow, rowToLocalProgress } from './rowMappers';
import { isSent, storePulled } from './storePulled';
import { getWordCountByTags } from './wordLists';

export interface ProgressChanges {
  status?: WordStatus;
  learnedAt?: number | null;
  masteredAt?: number | null;
  isSkipped?: 0 | 1;
}

export interface LibraryStats {
  total: number;
  learned: number;
  /** With the skipped ones. */
  mastered: number;
  skipped: number;
}

/** How many rows one upload may take. */
const UNSYNCED_LIMIT = 100;

export async function getWordProgress(
  userId: UserId,
  wordId: WordId,
): Promise<LocalProgress | null> {
  return (await getWordProgressBatch(userId, [wordId])).get(wordId) ?? null;
}

/** Words without progress are missing from the map. */
export async function getWordProgressBatch(
  userId: UserId,
  wordIds: readonly WordId[],
): Promise<Map<WordId, LocalProgress>> {
  if (wordIds.length === 0) return new Map();
  const rows = await readRows<ProgressRow>(
    `SELECT * FROM word_progress WHERE user_id = ? AND word_id IN (${placeholders(wordIds)})`,
    [userId, ...wordIds],
  );
  return new Map(rows.map((row) => [row.word_id, rowToLocalProgress(row)]));
}

/** Changes the given fields only; the first change of a word makes its row. */
export async function updateWordProgress(
  userId: UserId,
  wordId: WordId,
  changes: ProgressChanges,
  alongside: Alongside | null,
): Promise<void> {
  await writeProgress(userId, [wordId], changes, alongside);
}

const IS_MASTERED = "status = 'mastered'";
/** A word that was only called known may still be learned. */
const IS_LEARNED = "status = 'learned' OR status = 'mastered' AND is_skipped = 0";

/** False, and nothing is written alongside, when the word is learned or mastered already. */
export function markWordAsLearned(
  userId: UserId,
  wordId: WordId,
  alongside: Alongside | null,
): Promise<boolean> {
  const changes: ProgressChanges = {
    status: 'learned',
    learnedAt: Date.now(),
    masteredAt: null,
    isSkipped: 0,
  };
  return writeProgress(userId, [wordId], changes, alongside, IS_LEARNED);
}

/** False, and nothing is written alongside, when the word is mastered already. */
export function markWordAsMastered(
  userId: UserId,
  wordId: WordId,
  alongside: Alongside | null,
): Promise<boolean> {
  const changes: ProgressChanges = { status: 'mastered', masteredAt: Date.now() };
  return writeProgress(userId, [wordId], changes, alongside, IS_MASTERED);
}

/** Marks words as known without learning them. */
export async function markWordsAsSkipped(
  userId: UserId,
  wordIds: readonly WordId[],
  alongside: Alongside | null,
): Promise<void> {
  const changes: ProgressChanges = { status: 'mastered', masteredAt: Date.now(), isSkipped: 1 };
  await writeProgress(userId, wordIds, changes, alongside);
}

/** Leaves words as they are whose row fulfils `isDone`; false when there are no others. */
function writeProgress(
  userId: UserId,
  wordIds: readonly WordId[],
  changes: ProgressChanges,
  alongside: Alongside | null,
  isDone = 'FALSE',
): Promise<boolean> {
  const now = Date.now();
  const values: Record<string, SqlValue | undefined> = {
    status: changes.status,
    learned_at: changes.learnedAt,
    mastered_at: changes.masteredAt,
    is_skipped: changes.isSkipped,
    updated_at: now,
  };
  const columns = Object.keys(values).filter((column) => values[column] !== undefined);
  // Among thousands of words two may have the same hash: the times keep their ids apart.
  const rows = wordIds.map((wordId, i) => [
    generateShortId(`${userId}_${wordId}`, now + i),
    wordId,
  ]);
  return runWriteTransaction(async (execute) => {
    const { rowsAffected } = await execute(
      `INSERT INTO word_progress (id, word_id, user_id, ${columns.join(', ')})
       SELECT value ->> 0, value ->> 1, ?, ${placeholders(columns)} FROM json_each(?) WHERE TRUE
       ON CONFLICT (word_id, user_id) DO UPDATE
       SET ${columns.map((column) => `${column} = excluded.${column}`).join(', ')}
       WHERE NOT (${isDone})`,
      [userId, ...columns.map((column) => values[column] ?? null), JSON.stringify(rows)],
    );
    if (rowsAffected === 0) return false;
    await alongside?.(execute);
    return true;
  });
}

/** Words that the user has learned, whatever became of them since. */
export const getTotalLearnedCount = (userId: UserId): Promise<number> =>
  readCount(
    'SELECT COUNT(*) AS count FROM word_progress WHERE user_id = ? AND learned_at IS NOT NULL',
    [userId],
  );

/** Without the skipped ones. */
export const getTotalMasteredCount = (userId: UserId): Promise<number> =>
  readCount(
    `SELECT COUNT(*) AS count FROM word_progress
     WHERE user_id = ? AND status = 'mastered' AND is_skipped = 0`,
    [userId],
  );

export async function getLibraryStats(userId: UserId, tag: string): Promise<LibraryStats> {
  const total = await readCount('SELECT word_count AS count FROM library_info WHERE tag = ?', [
    tag,
  ]);
  return { total, ...(await countProgress(userId, [tag])) };
}

/** Several libraries together, each word counted once. */
export async function getLibraryStatsByTags(
  userId: UserId,
  tags: readonly string[],
): Promise<LibraryStats> {
  if (tags.length === 0) return { total: 0, learned: 0, mastered: 0, skipped: 0 };
  return { total: await getWordCountByTags(tags), ...(await countProgress(userId, tags)) };
}

async function countProgress(
  userId: UserId,
  tags: readonly string[],
): Promise<Omit<LibraryStats, 'total'>> {
  const counts = await readFirst<Omit<LibraryStats, 'total'>>(
    `SELECT COUNT(*) FILTER (WHERE status = 'learned') AS learned,
       COUNT(*) FILTER (WHERE status = 'mastered') AS mastered,
       COUNT(*) FILTER (WHERE status = 'mastered' AND is_skipped = 1) AS skipped
     FROM word_progress p
     WHERE user_id = ? AND EXISTS
       (SELECT 1 FROM word_tags t WHERE t.word_id = p.word_id AND t.tag IN (${placeholders(tags)}))`,
    [userId, ...tags],
  );
  return counts!;
}

/** The longest waiting first. */
export async function getUnsyncedProgress(userId: UserId): Promise<LocalProgress[]> {
  const rows = await readRows<ProgressRow>(
    `SELECT * FROM word_progress
     WHERE user_id = ? AND (synced_at IS NULL OR synced_at < updated_at)
     ORDER BY updated_at LIMIT ${UNSYNCED_LIMIT}`,
    [userId],
  );
  return rows.map(rowToLocalProgress);
}

/** Takes the rows as they were sent: one that has changed since still waits. */
export async function markProgressSynced(
  sent: readonly Pick<LocalProgress, 'id' | 'updatedAt'>[],
): Promise<void> {
  const now = Date.now();
  await runWriteEach(
    'UPDATE word_progress SET synced_at = ? WHERE id = ? AND updated_at = ?',
    sent.map(({ id, updatedAt }) => [now, id, updatedAt]),
  );
}

export const getWordProgressLastSyncTime = (userId: UserId) =>
  readLastSyncTime('word_progress', userId);

/**
 * Takes over the server's rows, but for words of which it hasn't heard all; gives how many were taken. A mastered word
 * is taken all the same, unless it was only called known there and has been learned here since. Times don't tell which row is newer: they come from the clocks of several devices.
 */
export function upsertWordProgressFromServer(
  userId: UserId,
  items: readonly ServerWordProgress[],
): Promise<number> {
  const syncedAt = Date.now();
  return storePulled(
    'word_progress',
    userId,
    items.map((item) => ({
      id: item.id,
      word_id: item.wordId,
      status: item.status,
      learned_at: item.learnedAt,
      mastered_at: item.masteredAt,
      synced_at: syncedAt,
      updated_at: item.updatedAt,
      is_skipped: item.isSkipped ? 1 : 0,
    })),
    {
      condition: `${isSent('progress', 'word_id')} OR status = 'mastered'
        AND (is_skipped = 0 OR ${isSent('progress', 'word_id', "'word_learned'")})`,
      onConflict: `(word_id, user_id) DO UPDATE SET status = excluded.status,
        learned_at = excluded.learned_at, mastered_at = excluded.mastered_at,
        synced_at = excluded.synced_at, updated_at = excluded.updated_at,
        is_skipped = excluded.is_skipped`,
    },
  );
}
