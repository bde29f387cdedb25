import { DELICATE_WORDS } from '@/data/delicateWords';
import type { UserId } from '@/ids';
import type { SqlValue } from '@/platform/sqlite/types';

import { placeholders } from './query';

/** A piece of a clause with the values it binds. */
export interface Condition {
  sql: string;
  params: SqlValue[];
}

export function allOf(conditions: readonly Condition[]): Condition {
  return {
    sql: conditions.map(({ sql }) => `(${sql})`).join(' AND ') || 'TRUE',
    params: conditions.flatMap(({ params }) => params),
  };
}

/** Words that may turn up by chance before any learner. */
export const SUITS_EVERYBODY = `id NOT IN (${DELICATE_WORDS.map((id) => `'${id}'`).join()})`;

/**
 * Words `w` that begin with the prefix, whatever the case of its ASCII letters. A range, not a pattern:
 * the index serves it, and "%" and "_" mean themselves.
 */
export function startsWith(prefix: string): Condition {
  return {
    sql: 'w.word COLLATE NOCASE >= ? AND w.word COLLATE NOCASE < ?',
    params: [prefix, `${prefix}\u{10FFFF}`],
  };
}

/** Words `w` in at least one of the libraries. */
export function hasTag(tags: readonly string[]): Condition {
  return {
    sql: `EXISTS (SELECT 1 FROM word_tags t
      WHERE t.word_id = w.id AND t.tag IN (${placeholders(tags)}))`,
    params: [...tags],
  };
}

/** Words `w` that the user has not started. */
export function isNewTo(userId: UserId): Condition {
  return {
    sql: `NOT EXISTS (SELECT 1 FROM word_progress p
      WHERE p.word_id = w.id AND p.user_id = ? AND p.status <> 'new')`,
    params: [userId],
  };
}
