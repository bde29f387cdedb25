import type { DailyCounts, ServerDailyStats } from '@/api';
import type { UserId } from '@/ids';
import { getLocalDateString } from '@/localDate';
import type { Execute } from '@/platform/sqlite/types';

import { getDatabase } from './databaseManager';
import {
  placeholders,
  readCount,
  readFirst,
  readLastSyncTime,
  readRows,
  runWriteTransaction,
  runWriteEach,
} from './query';
import { storePulled } from './storePulled';

/** What a learner did on one local day. */
export interface DailyStats extends DailyCounts {
  id: string;
  userId: UserId;
  updatedAt: number;
  /** The `updatedAt` of the state that was last sent. */
  syncedAt: number | null;
}

const DAY_COUNTERS = [
  'learned_count',
  'mastered_count',
  'reviewed_count',
  'grammar_practiced_count',
  'grammar_mastered_count',
  'phoneme_practiced_count',
] as const;

export type DayCounter = (typeof DAY_COUNTERS)[number];

type DailyStatsRow = { [counter in DayCounter]: number | null } & {
  id: string;
  user_id: UserId;
  date: string;
  updated_at: number;
  synced_at: number | null;
};

/** Something happened on the day, and it isn't one that a clock running ahead has made up. */
const IS_ACTIVE = `(${DAY_COUNTERS.map((counter) => `${counter} > 0`).join(' OR ')}) AND date <= ?`;

const dayId = (userId: UserId, date: string) => `${userId}_${date}`;

/** Adds one to a counter of the day. Only for use inside a write task. */
export async function incrementDailyStats(
  execute: Execute,
  userId: UserId,
  date: string,
  counter: DayCounter,
): Promise<void> {
  // The name becomes part of the statement.
  if (!DAY_COUNTERS.includes(counter)) throw new Error(`No day counter: ${counter}`);
  // A row waits for upload while its time is above the one that was sent. So the time must grow with every
  // change, also within one millisecond and on a device whose clock is behind the server's.
  await execute(
    `INSERT INTO daily_stats (id, user_id, date, ${counter}, updated_at) VALUES (?, ?, ?, 1, ?)
     ON CONFLICT DO UPDATE SET ${counter} = COALESCE(${counter}, 0) + 1,
       updated_at = MAX(excluded.updated_at, updated_at + 1)`,
    [dayId(userId, date), userId, date, Date.now()],
  );
}

/** Counts something that has no event of its own. */
export function incrementDailyStatsOnly(
  userId: UserId,
  date: string,
  counter: DayCounter,
): Promise<void> {
  return runWriteTransaction((execute) => incrementDailyStats(execute, userId, date, counter));
}

export async function getDailyStats(userId: UserId, date: string): Promise<DailyStats | null> {
  const row = await readFirst<DailyStatsRow>('SELECT * FROM daily_stats WHERE id = ?', [
    dayId(userId, date),
  ]);
  return row && toStatsRow(row);
}

/** Both days included; days without a row are left out. */
export async function getDailyStatsRange(
  userId: UserId,
  firstDate: string,
  lastDate: string,
): Promise<DailyStats[]> {
  const rows = await readRows<DailyStatsRow>(
    'SELECT * FROM daily_stats WHERE user_id = ? AND date BETWEEN ? AND ? ORDER BY date',
    [userId, firstDate, lastDate],
  );
  return rows.map(toStatsRow);
}

export async function getDailyStatsForDates(
  userId: UserId,
  dates: readonly string[],
): Promise<DailyStats[]> {
  if (dates.length === 0) return [];
  return readDays((await getDatabase()).execute, userId, dates);
}

/** The same, also inside a transaction. */
export async function readDays(
  execute: Execute,
  userId: UserId,
  dates: readonly string[],
): Promise<DailyStats[]> {
  const { rows } = await execute<DailyStatsRow>(
    `SELECT * FROM daily_stats WHERE user_id = ? AND date IN (${placeholders(dates)})`,
    [userId, ...dates],
  );
  return rows.map(toStatsRow);
}

/** The days on which the user did anything, the latest first. */
export async function getActiveDates(userId: UserId): Promise<string[]> {
  const rows = await readRows<{ date: string }>(
    `SELECT date FROM daily_stats WHERE user_id = ? AND ${IS_ACTIVE} ORDER BY date DESC`,
    [userId, getLocalDateString()],
  );
  return rows.map(({ date }) => date);
}

export function getTotalDays(userId: UserId): Promise<number> {
  return readCount(`SELECT COUNT(*) AS count FROM daily_stats WHERE user_id = ? AND ${IS_ACTIVE}`, [
    userId,
    getLocalDateString(),
  ]);
}

export const getLastSyncTime = (userId: UserId) => readLastSyncTime('daily_stats', userId);

export async function getUnsyncedDailyStats(userId: UserId, limit = 50): Promise<DailyStats[]> {
  const rows = await readRows<DailyStatsRow>(
    `SELECT * FROM daily_stats WHERE user_id = ? AND (synced_at IS NULL OR synced_at < updated_at)
     ORDER BY date LIMIT ?`,
    [userId, limit],
  );
  return rows.map(toStatsRow);
}

/** Takes the rows as they were sent: one that has changed since still waits. */
export async function markDailyStatsSynced(
  sent: readonly Pick<DailyStats, 'id' | 'updatedAt'>[],
): Promise<void> {
  await runWriteEach(
    'UPDATE daily_stats SET synced_at = updated_at WHERE id = ? AND updated_at = ?',
    sent.map(({ id, updatedAt }) => [id, updatedAt]),
  );
}

/** Adds the days that are missing here: a day that has a row keeps it. Gives the number added. */
export function insertDailyStatsFromServer(
  userId: UserId,
  days: readonly ServerDailyStats[],
): Promise<number> {
  return storePulled(
    'daily_stats',
    userId,
    days.map((day) => ({
      id: dayId(userId, day.date),
      date: day.date,
      learned_count: day.learnedCount,
      mastered_count: day.masteredCount,
      reviewed_count: day.reviewedCount,
      grammar_practiced_count: day.grammarPracticedCount ?? 0,
      grammar_mastered_count: day.grammarMasteredCount ?? 0,
      phoneme_practiced_count: day.phonemePracticedCount ?? 0,
      updated_at: day.updatedAt,
      synced_at: day.updatedAt,
    })),
  );
}

function toStatsRow(row: DailyStatsRow): DailyStats {
  return {
    id: row.id,
    userId: row.user_id,
    date: row.date,
    learnedCount: row.learned_count ?? 0,
    masteredCount: row.mastered_count ?? 0,
    reviewedCount: row.reviewed_count ?? 0,
    grammarPracticedCount: row.grammar_practiced_count ?? 0,
    grammarMasteredCount: row.grammar_mastered_count ?? 0,
    phonemePracticedCount: row.phoneme_practiced_count ?? 0,
    updatedAt: row.updated_at,
    syncedAt: row.synced_at,
  };
}
