/*
 * Keeps one row per user, tag and level in user_level_progress. A finished run goes through a
 * single upsert that merges it with what earlier runs left, so callers pass the plain result of
 * the run and don't read the old row first. Reads either turn rows into objects through
 * rowToProgress or let SQLite reduce them to one number. The weak words are JSON text in the
 * table: written with JSON.stringify, read back with parseWordIds.
 */
import type { UserId, WordId } from '@/ids';
import { getTodayStartTimestamp } from '@/localDate';

import { parseWordIds } from './levels';
import { type Alongside, readCount, readFirst, readRows, runWrite } from './query';

/** What repeating a level earns when it brings no further star. */
export const REPEAT_XP = 5;

/** A user's record of one level. */
export interface UserLevelProgress {
  /**
   * Built from user, tag and level when saving, so a caller doesn't supply it.
   */
  id: string;
  userId: UserId;
  tag: string;
  levelIndex: number;
  /** The best of all runs, like `comboMax` and `score`. */
  stars: number;
  /** The counts and the weak words are those of the latest run. */
  flashCorrect: number;
  flashTotal: number;
  challengeCorrect: number;
  challengeTotal: number;
  comboMax: number;
  score: number;
  /** Of all runs together. */
  xpEarned: number;
  weakWordIds: WordId[];
  /** The first time. */
  completedAt: number | null;
  updatedAt: number;
}

/**
 * The columns as the queries with SELECT * return them, so the names must match the table.
 * weak_word_ids is still JSON text here.
 */
interface ProgressRow {
  id: string;
  user_id: UserId;
  tag: string;
  level_index: number;
  stars: number;
  flash_correct: number;
  flash_total: number;
  challenge_correct: number;
  challenge_total: number;
  combo_max: number;
  score: number;
  xp_earned: number;
  weak_word_ids: string;
  completed_at: number | null;
  updated_at: number;
}

export async function getUserLevelProgressForTag(
  userId: UserId,
  tag: string,
): Promise<UserLevelProgress[]> {
  const rows = await readRows<ProgressRow>(
    'SELECT * FROM user_level_progress WHERE user_id = ? AND tag = ? ORDER BY level_index',
    [userId, tag],
  );
  return rows.map(rowToProgress);
}

export async function getUserLevelProgress(
  userId: UserId,
  tag: string,
  levelIndex: number,
): Promise<UserLevelProgress | null> {
  const row = await readFirst<ProgressRow>(
    'SELECT * FROM user_level_progress WHERE user_id = ? AND tag = ? AND level_index = ?',
    [userId, tag, levelIndex],
  );
  // A level without a row is handed on as it is, so null means that no run was saved yet.
  return row && rowToProgress(row);
}

/** Every word that the user has learned or mastered, wherever that was. */
export async function getKnownWordIds(userId: UserId): Promise<Set<WordId>> {
  const rows = await readRows<{ word_id: WordId }>(
    "SELECT word_id FROM word_progress WHERE user_id = ? AND status IN ('learned', 'mastered')",
    [userId],
  );
  return new Set(rows.map((row) => row.word_id));
}

/** The level after the highest one that has a star. */
export function getCurrentLevelIndex(userId: UserId, tag: string): Promise<number> {
  // Gaps don't matter: stars at levels 0 and 3 and none at level 7 give 3 + 1 = 4. With no starred
  // level MAX is NULL, and so is NULL + 1, which readCount gives as 0. The number of levels isn't
  // consulted, so after the last level the result points one past the end.
  return readCount(
    `SELECT MAX(level_index) + 1 AS count FROM user_level_progress
     WHERE user_id = ? AND tag = ? AND stars > 0`,
    [userId, tag],
  );
}

export function getTotalStarsForTag(userId: UserId, tag: string): Promise<number> {
  // Each level counts once with its best run, because saving keeps the higher star count: 3 stars,
  // then 1 on a repeat, still add 3. Without rows SUM is NULL, not 0.
  return readCount(
    'SELECT SUM(stars) AS count FROM user_level_progress WHERE user_id = ? AND tag = ?',
    [userId, tag],
  );
}

/** Levels of all libraries completed for the first time today. */
export function getTodayCompletedLevels(userId: UserId): Promise<number> {
  // Saving keeps the first completed_at, so repeating an old level today doesn't count. A level
  // that was never completed has NULL there, which fails the comparison.
  return readCount(
    'SELECT COUNT(*) AS count FROM user_level_progress WHERE user_id = ? AND completed_at >= ?',
    [userId, getTodayStartTimestamp()],
  );
}

/** Takes the result of a run; bests, XP and the first completion carry over from earlier runs. */
export async function saveUserLevelProgress(
  progress: Omit<UserLevelProgress, 'id'>,
  alongside: Alongside | null = null,
): Promise<void> {
  // These three are the conflict key of the upsert, which needs a unique constraint on exactly
  // these columns. The id is made of the same three, so it stays the same from run to run.
  const { userId, tag, levelIndex } = progress;
  // In the update, a bare column is the stored value and excluded is the new run. All right-hand
  // sides see the row as it was before, so the XP line compares with the old stars although stars
  // is set first. A first run earns its XP in full. With 2 stars and 20 XP stored, a run with 1
  // star adds 5, whatever it brings, and one with 3 stars and 30 XP then makes 55. Equal stars
  // count as a repeat.
  await runWrite(
    `INSERT INTO user_level_progress (id, user_id, tag, level_index, stars, flash_correct, flash_total,
       challenge_correct, challenge_total, combo_max, score, xp_earned, weak_word_ids, completed_at, updated_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)
     ON CONFLICT (user_id, tag, level_index) DO UPDATE SET
       stars = MAX(stars, excluded.stars),
       flash_correct = excluded.flash_correct,
       flash_total = excluded.flash_total,
       challenge_correct = excluded.challenge_correct,
       challenge_total = excluded.challenge_total,
       combo_max = MAX(combo_max, excluded.combo_max),
       score = MAX(score, excluded.score),
       xp_earned = xp_earned + IIF(excluded.stars > stars, excluded.xp_earned, ${REPEAT_XP}),
       weak_word_ids = excluded.weak_word_ids,
       completed_at = COALESCE(completed_at, excluded.completed_at),
       updated_at = excluded.updated_at`,
    [
      `ulp_${userId}_${tag}_${levelIndex}`,
      userId,
      tag,
      levelIndex,
      progress.stars,
      progress.flashCorrect,
      progress.flashTotal,
      progress.challengeCorrect,
      progress.challengeTotal,
      progress.comboMax,
      progress.score,
      progress.xpEarned,
      JSON.stringify(progress.weakWordIds),
      progress.completedAt,
      progress.updatedAt,
    ],
    alongside,
  );
}

/**
 * Needed because the columns have other names than the fields. Weak words that can't be parsed
 * fall back to an empty list.
 */
function rowToProgress(row: ProgressRow): UserLevelProgress {
  return {
    id: row.id,
    userId: row.user_id,
    tag: row.tag,
    levelIndex: row.level_index,
    stars: row.stars,
    flashCorrect: row.flash_correct,
    flashTotal: row.flash_total,
    challengeCorrect: row.challenge_correct,
    challengeTotal: row.challenge_total,
    comboMax: row.combo_max,
    score: row.score,
    xpEarned: row.xp_earned,
    weakWordIds: parseWordIds(row.weak_word_ids),
    completedAt: row.completed_at,
    updatedAt: row.updated_at,
  };
}
