/*
 * Finds the words a user can review, as a number or as a list. The condition is built in one
 * place, toReview, and placed into the SQL of all three queries, so the count and the lists agree
 * on which words qualify. The lists differ in their order, and one also requires an entry among
 * the difficult words.
 */
import type { UserId, WordId } from '@/ids';
import type { SqlValue } from '@/platform/sqlite/types';

import { readCount, readRows } from './query';

export interface ReviewCandidate {
  id: WordId;
  word: string;
  meaningCn: string;
}

/** Words learned and not yet mastered, of one library or of all. */
export function getReviewWordCount(userId: UserId, tag?: string | null): Promise<number> {
  const { sql, params } = toReview(userId, tag);
  return readCount(`SELECT COUNT(*) AS count FROM word_progress p WHERE ${sql}`, params);
}

export { getReviewWordCount as getPracticeWordCount };

/** The longest learned first. */
export function getReviewCandidates(
  userId: UserId,
  limit = 1000,
  tag?: string | null,
): Promise<ReviewCandidate[]> {
  const { sql, params } = toReview(userId, tag);
  return readRows<ReviewCandidate>(
    `SELECT w.id, w.word, COALESCE(w.meaning_cn, '') AS meaningCn
     FROM word_progress p JOIN words w ON w.id = p.word_id
     WHERE ${sql} ORDER BY p.learned_at LIMIT ?`,
    [...params, limit],
  );
}

/** Those on the list of difficult words, the longest not answered wrongly first. */
export function getDifficultReviewCandidates(
  userId: UserId,
  limit = 1000,
  tag?: string | null,
): Promise<ReviewCandidate[]> {
  const { sql, params } = toReview(userId, tag);
  // The join drops words without an entry in the list. It matches the user as well, or another
  // learner's mistakes would bring in words and repeat rows.
  return readRows<ReviewCandidate>(
    `SELECT w.id, w.word, COALESCE(w.meaning_cn, '') AS meaningCn
     FROM word_progress p JOIN words w ON w.id = p.word_id
       JOIN difficult_words d ON d.word_id = p.word_id AND d.user_id = p.user_id
     WHERE ${sql} ORDER BY d.last_wrong_at LIMIT ?`,
    [...params, limit],
  );
}

/**
 * The text relies on word_progress being called p in the surrounding query. Its parameters come
 * first, so a caller adds its limit after them.
 */
function toReview(userId: UserId, tag?: string | null): { sql: string; params: SqlValue[] } {
  const sql = "p.user_id = ? AND p.status = 'learned' AND p.is_skipped = 0";
  // Null, undefined and an empty tag all mean every library.
  if (!tag) return { sql, params: [userId] };
  return {
    sql: `${sql} AND EXISTS (SELECT 1 FROM word_tags t WHERE t.word_id = p.word_id AND t.tag = ?)`,
    params: [userId, tag],
  };
}
