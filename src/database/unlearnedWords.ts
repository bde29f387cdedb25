import type { UserId, WordId } from '@/ids';

import { allOf, type Condition, hasTag, isNewTo } from './wordConditions';
import { readRows } from './query';

export type LearnSortMode = 'smart' | 'random' | 'alphabetical';

/** Words without a frequency band count as this one. */
const MIDDLE_BAND = 13;

/** The libraries' words that the user has not started, in the order in which to learn them. */
export async function getUnlearnedWordIds(
  userId: UserId,
  tags: readonly string[],
  sortMode: LearnSortMode = 'smart',
  targetLevel?: number | null,
  limit = 1000,
): Promise<WordId[]> {
  if (tags.length === 0) return [];
  const { sql, params } = allOf([hasTag(tags), isNewTo(userId)]);
  const order = buildOrder(sortMode, targetLevel);
  const rows = await readRows<{ id: WordId }>(
    `SELECT w.id FROM words w WHERE ${sql} ORDER BY ${order.sql} LIMIT ?`,
    [...params, ...order.params, limit],
  );
  return rows.map(({ id }) => id);
}

function buildOrder(sortMode: LearnSortMode, targetLevel?: number | null): Condition {
  if (sortMode === 'alphabetical') return { sql: 'w.word COLLATE NOCASE, w.word', params: [] };
  if (sortMode === 'random') return { sql: 'RANDOM()', params: [] };
  if (!targetLevel) return { sql: 'w.bnc_coca_level, w.word COLLATE NOCASE, w.word', params: [] };
  const band = `COALESCE(w.bnc_coca_level, ${MIDDLE_BAND})`;
  // From the learner's own band upwards, then the easier ones from there down.
  return {
    sql: `${band} < ?, ABS(${band} - ?), w.bnc_coca_level`,
    params: [targetLevel, targetLevel],
  };
}
