import type { UserId } from '@/ids';

import { type Alongside, readRows, runWriteTransaction } from './query';
import { createRootId, getAllRoots } from './rootIndex';

/** How far a user has got with one root. */
export interface UserRootProgress {
  id: string;
  userId: UserId;
  rootId: string;
  /** Learned or mastered words. */
  learnedCount: number;
  totalCount: number;
  /** All words are learned. */
  isLit: boolean;
  updatedAt: number;
}

export type RootCounts = Pick<UserRootProgress, 'learnedCount' | 'isLit'>;

/** How far the user is with every root of a library, or of all words, by the root's id. Stores nothing. */
export async function countRootProgress(
  userId: UserId,
  tag?: string,
): Promise<Map<string, RootCounts>> {
  const rows = await readRows<{ id: string; learnedCount: number; totalCount: number }>(
    `SELECT r.id, r.word_count AS totalCount, COUNT(p.id) AS learnedCount
     FROM root_index r, json_each(r.word_ids) w
     LEFT JOIN word_progress p ON p.user_id = ? AND p.word_id = w.value
       AND p.status IN ('learned', 'mastered')
     WHERE r.tag IS ? GROUP BY r.id`,
    [userId, tag || null],
  );
  return new Map(
    rows.map(({ id, learnedCount, totalCount }) => [
      id,
      { learnedCount, isLit: learnedCount >= totalCount },
    ]),
  );
}

export async function getUserRootProgressList(userId: UserId): Promise<UserRootProgress[]> {
  const rows = await readRows<Omit<UserRootProgress, 'isLit'> & { isLit: 0 | 1 }>(
    `SELECT id, user_id AS userId, root_id AS rootId, learned_count AS learnedCount,
       total_count AS totalCount, is_lit AS isLit, updated_at AS updatedAt
     FROM user_root_progress WHERE user_id = ?`,
    [userId],
  );
  return rows.map((row) => ({ ...row, isLit: row.isLit === 1 }));
}

/**
 * Counts the root's learned words anew; `onLit` is written along when that lights the root for the first time. The
 * result has no id: the stored one isn't read back.
 */
export function updateUserRootProgress(
  userId: UserId,
  rootId: string,
  onLit: Alongside | null = null,
): Promise<UserRootProgress | null> {
  return runWriteTransaction(async (execute) => {
    const { rows } = await execute<{ totalCount: number; learnedCount: number; wasLit: 0 | 1 }>(
      `SELECT word_count AS totalCount,
         EXISTS (SELECT 1 FROM user_root_progress
           WHERE user_id = ? AND root_id = root_index.id AND is_lit = 1) AS wasLit,
         (SELECT COUNT(*) FROM word_progress WHERE user_id = ? AND status IN ('learned', 'mastered')
            AND word_id IN (SELECT value FROM json_each(word_ids))) AS learnedCount
       FROM root_index WHERE id = ?`,
      [userId, userId, rootId],
    );
    if (!rows[0]) return null;
    const { wasLit, ...counts } = rows[0];
    const isLit = counts.learnedCount >= counts.totalCount;
    const updatedAt = Date.now();
    await execute(
      `INSERT INTO user_root_progress
         (id, user_id, root_id, learned_count, total_count, is_lit, updated_at)
       VALUES (?, ?, ?, ?, ?, ?, ?)
       ON CONFLICT (user_id, root_id) DO UPDATE SET learned_count = excluded.learned_count,
         total_count = excluded.total_count, is_lit = excluded.is_lit, updated_at = excluded.updated_at`,
      [
        createRootId(),
        userId,
        rootId,
        counts.learnedCount,
        counts.totalCount,
        isLit ? 1 : 0,
        updatedAt,
      ],
    );
    if (isLit && !wasLit) await onLit?.(execute);
    return { id: '', userId, rootId, ...counts, isLit, updatedAt };
  });
}

/** Every root of the whole dictionary. */
export async function updateAllRootProgress(userId: UserId): Promise<void> {
  for (const { id } of await getAllRoots()) await updateUserRootProgress(userId, id);
}
