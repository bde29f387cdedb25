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
  runWrite,
  runWriteEach,
} from './query';
import type { LocalProgress, WordStatus } from './records';
import { type ProgressRow, rowToLocalProgress } from './rowMappers';
import { isUnsent } from './unsentChanges';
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
  alongside?: Alongside,
): Promise<void> {
  const now = Date.now();
  const values: Record<string, SqlValue | undefined> = {
    status: changes.status,
    learned_at: changes.learnedAt,
    mastered_at: changes.masteredAt,
    is_skipped: changes.isSkipped,
    updated_at: now,
  };
  const columns = Object.keys(values).filter((column) => values[column] !== undefined);
  await runWrite(
    `INSERT INTO word_progress (id, word_id, user_id, ${columns.join(', ')})
     VALUES (?, ?, ?, ${placeholders(columns)})
     ON CONFLICT (word_id, user_id) DO UPDATE
     SET ${columns.map((column) => `${column} = excluded.${column}`).join(', ')}`,
    [
      generateShortId(`${userId}_${wordId}`, now),
      wordId,
      userId,
      ...columns.map((column) => values[column] ?? null),
    ],
    alongside,
  );
}

/** False when the word is learned or mastered already. */
export async function markWordAsLearned(userId: UserId, wordId: WordId): Promise<boolean> {
  const status = (await getWordProgress(userId, wordId))?.status;
  if (status === 'learned' || status === 'mastered') return false;
  await updateWordProgress(userId, wordId, { status: 'learned', learnedAt: Date.now() });
  return true;
}

/** False when the word is mastered already. */
export async function markWordAsMastered(userId: UserId, wordId: WordId): Promise<boolean> {
  if ((await getWordProgress(userId, wordId))?.status === 'mastered') return false;
  await updateWordProgress(userId, wordId, { status: 'mastered', masteredAt: Date.now() });
  return true;
}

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
 * Takes over the server's rows, but for words changed here since; gives how many were taken. The times alone can't
 * tell: the server stamps a step when it hears of it, which may be after the next step was taken here.
 */
export function upsertWordProgressFromServer(
  userId: UserId,
  items: readonly ServerWordProgress[],
): Promise<number> {
  const now = Date.now();
  return runWriteEach(
    `INSERT INTO word_progress
         (id, word_id, user_id, status, learned_at, mastered_at, synced_at, updated_at, is_skipped)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)
       ON CONFLICT (word_id, user_id) DO UPDATE SET status = excluded.status,
         learned_at = excluded.learned_at, mastered_at = excluded.mastered_at,
         synced_at = excluded.synced_at, updated_at = excluded.updated_at,
         is_skipped = excluded.is_skipped
       WHERE excluded.updated_at >= word_progress.updated_at
         AND (excluded.status = 'mastered' OR NOT ${isUnsent('word')})`,
    items.map((item) => [
      item.id,
      item.wordId,
      userId,
      item.status,
      item.learnedAt,
      item.masteredAt,
      now,
      item.updatedAt,
      item.isSkipped ? 1 : 0,
    ]),
  );
}
