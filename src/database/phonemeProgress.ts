/*
 * Keeps a learner's running totals for each phoneme and exchanges them with the server. A practice
 * run is folded into the stored row inside one transaction, which also works out the mastery level
 * again and clears the sync stamp. Rows without a stamp are what the upload reads; afterwards they
 * are marked by id and updatedAt. Local saves and pulled rows go through the same conflict rule,
 * so a record with less practice cannot replace one with more.
 */
import type { SyncedPhonemeProgress } from '@/api';
import type { UserId } from '@/ids';

import {
  type Alongside,
  placeholders,
  readFirst,
  readRows,
  runWriteEach,
  runWriteTransaction,
} from './query';
import { storePulled } from './storePulled';

export type MasteryLevel = 'none' | 'beginner' | 'intermediate' | 'advanced' | 'mastered';

/** A learner's record of one phoneme. */
export interface PhonemeProgress extends SyncedPhonemeProgress {
  id: string;
  userId: UserId;
  masteryLevel: MasteryLevel;
}

/** The answers of a run's listening drills. */
export interface ListeningTally {
  correctCount: number;
  totalCount: number;
}

/**
 * The columns that the code reads back. The table's synced_at is missing here because only the SQL
 * looks at it.
 */
interface PhonemeProgressRow {
  id: string;
  user_id: UserId;
  phoneme_symbol: string;
  practice_count: number;
  total_word_count: number;
  avg_score: number;
  best_score: number;
  last_score: number;
  mastery_level: MasteryLevel;
  listen_correct_count: number;
  listen_total_count: number;
  last_practiced_at: number | null;
  updated_at: number;
}

type RunTotals = Pick<
  PhonemeProgress,
  | 'practiceCount'
  | 'totalWordCount'
  | 'avgScore'
  | 'bestScore'
  | 'lastScore'
  | 'listenCorrectCount'
  | 'listenTotalCount'
>;

/**
 * Stands in for the row of a phoneme not practised before. Its updatedAt of 0 lets the first save
 * take the plain clock time.
 */
const NO_PROGRESS: RunTotals & { updatedAt: number } = {
  practiceCount: 0,
  totalWordCount: 0,
  avgScore: 0,
  bestScore: 0,
  lastScore: 0,
  listenCorrectCount: 0,
  listenTotalCount: 0,
  updatedAt: 0,
};

/** Of two records of a phoneme the one with more practice holds, and of equals the newer one. */
const TAKE_MORE = `(user_id, phoneme_symbol) DO UPDATE SET practice_count = excluded.practice_count,
    total_word_count = excluded.total_word_count, avg_score = excluded.avg_score,
    best_score = excluded.best_score, last_score = excluded.last_score,
    mastery_level = excluded.mastery_level, listen_correct_count = excluded.listen_correct_count,
    listen_total_count = excluded.listen_total_count, last_practiced_at = excluded.last_practiced_at,
    updated_at = excluded.updated_at, synced_at = excluded.synced_at
  WHERE (excluded.practice_count, excluded.listen_total_count, excluded.updated_at)
    > (phoneme_progress.practice_count, phoneme_progress.listen_total_count, phoneme_progress.updated_at)`;

/**
 * Built from its parts, not random, so a row can be found without a search by user and symbol:
 * "u1" and "θ" give "pp_θ_u1".
 */
const progressId = (userId: UserId, phonemeSymbol: string) => `pp_${phonemeSymbol}_${userId}`;

/** By phoneme symbol. */
export async function getAllPhonemeProgress(userId: UserId): Promise<Map<string, PhonemeProgress>> {
  const rows = await readRows<PhonemeProgressRow>(
    'SELECT * FROM phoneme_progress WHERE user_id = ?',
    [userId],
  );
  return new Map(rows.map((row) => [row.phoneme_symbol, rowToPhonemeProgress(row)]));
}

export async function getPhonemeProgress(
  userId: UserId,
  phonemeSymbol: string,
): Promise<PhonemeProgress | null> {
  const row = await readFirst<PhonemeProgressRow>('SELECT * FROM phoneme_progress WHERE id = ?', [
    progressId(userId, phonemeSymbol),
  ]);
  return row && rowToPhonemeProgress(row);
}

/** Adds a practice run: one result for each spoken word, and the answers of the listening drills. */
export function savePhonemeSessionResult(
  userId: UserId,
  phonemeSymbol: string,
  results: readonly { accuracyScore: number }[],
  listening: ListeningTally = { correctCount: 0, totalCount: 0 },
  alongside: Alongside | null = null,
): Promise<void> {
  // Reading and writing share one transaction in the write queue. Two runs that end together are
  // added one after the other; with the read outside, the second could overwrite the first.
  return runWriteTransaction(async (execute) => {
    const { rows } = await execute<PhonemeProgressRow>(
      'SELECT * FROM phoneme_progress WHERE id = ?',
      [progressId(userId, phonemeSymbol)],
    );
    const old = rows[0] ? rowToPhonemeProgress(rows[0]) : NO_PROGRESS;
    // Always later than before: a row that changes during its upload must differ from what was sent.
    const now = Math.max(Date.now(), old.updatedAt + 1);
    const progress = {
      phonemeSymbol,
      ...addRun(old, results, listening),
      lastPracticedAt: now,
      updatedAt: now,
    };
    // The null stamp puts the row among those waiting for upload, even if it was synced before.
    // The user is added here because toRow leaves that column out.
    const row = { ...toRow(userId, progress, null), user_id: userId };
    // An existing row is replaced only if the new one ranks higher, first by runs, then by drills
    // heard, then by time. A spoken run raises the first, a listening run the second, and
    // updatedAt has grown in any case.
    await execute(
      `INSERT INTO phoneme_progress (${Object.keys(row).join(', ')})
       VALUES (${placeholders(Object.keys(row))}) ON CONFLICT ${TAKE_MORE}`,
      Object.values(row),
    );
    // Runs after the progress is written, so it can read the new row; if it throws, the progress
    // is rolled back as well.
    await alongside?.(execute);
  });
}

function addRun(
  old: RunTotals,
  results: readonly { accuracyScore: number }[],
  listening: ListeningTally,
): RunTotals & { masteryLevel: MasteryLevel } {
  const totals = {
    practiceCount: old.practiceCount,
    totalWordCount: old.totalWordCount + results.length,
    avgScore: old.avgScore,
    bestScore: old.bestScore,
    lastScore: old.lastScore,
    listenCorrectCount: old.listenCorrectCount + listening.correctCount,
    listenTotalCount: old.listenTotalCount + listening.totalCount,
  };
  // A run of listening only changes no score and does not count as practice. Without this check
  // the average would be 0 / 0, and NaN would spoil the totals for good.
  if (results.length > 0) {
    const sum = results.reduce((scores, { accuracyScore }) => scores + accuracyScore, 0);
    const average = sum / results.length;
    totals.practiceCount += 1;
    // Every run weighs the same, however many words it had. One run at 90 followed by words at 60
    // and 80 gives (90 * 1 + 70) / 2 = 80.
    totals.avgScore = (old.avgScore * old.practiceCount + average) / totals.practiceCount;
    // The best score is that of a whole run, not of a single word: 80, 90 and 100 in one run make
    // 90.
    totals.bestScore = Math.max(old.bestScore, average);
    totals.lastScore = average;
  }
  return { ...totals, masteryLevel: calculateMasteryLevel(totals) };
}

/** The levels above "none" ask for the same score, but for more and more runs. */
function calculateMasteryLevel(totals: RunTotals): MasteryLevel {
  const { practiceCount, avgScore, listenCorrectCount, listenTotalCount } = totals;
  // Once there are drills, speaking counts for 70 percent and listening for 30. An average of 92
  // with half of the drills right gives 64.4 + 15 = 79.4. Without drills the spoken average stands
  // alone, which also avoids a division by zero.
  const score =
    listenTotalCount > 0
      ? avgScore * 0.7 + (listenCorrectCount / listenTotalCount) * 100 * 0.3
      : avgScore;
  // This level alone asks for 90; five runs at 85 stay "advanced".
  if (practiceCount >= 5 && score >= 90) return 'mastered';
  // Comes before the run counts, so a learner with many runs drops back to "none" when the score
  // falls below 80.
  if (score < 80) return 'none';
  if (practiceCount >= 3) return 'advanced';
  // One run is what remains for "beginner". With no run the average is 0, and listening alone
  // brings at most 30 points, too few to get here.
  return practiceCount === 2 ? 'intermediate' : 'beginner';
}

export async function getUnsyncedPhonemeProgress(userId: UserId): Promise<PhonemeProgress[]> {
  const rows = await readRows<PhonemeProgressRow>(
    'SELECT * FROM phoneme_progress WHERE user_id = ? AND synced_at IS NULL',
    [userId],
  );
  return rows.map(rowToPhonemeProgress);
}

/** Takes the rows as they were sent: one that has changed since still waits. */
export async function markPhonemeProgressSynced(
  sent: readonly Pick<PhonemeProgress, 'id' | 'updatedAt'>[],
): Promise<void> {
  // The stamp is the row's own updatedAt, not the time of the upload, just as for pulled rows. A
  // row saved again in the meantime has a later updatedAt and is not matched.
  await runWriteEach(
    'UPDATE phoneme_progress SET synced_at = updated_at WHERE id = ? AND updated_at = ?',
    sent.map(({ id, updatedAt }) => [id, updatedAt]),
  );
}

/** Takes over rows with more practice than here, or with as much and newer; gives how many were taken. */
export function upsertPhonemeProgressFromServer(
  userId: UserId,
  items: readonly SyncedPhonemeProgress[],
): Promise<number> {
  // Stamped with the server's own time, so a row that is taken counts as synced and is not
  // uploaded again.
  const rows = items.map((item) => toRow(userId, item, item.updatedAt));
  return storePulled('phoneme_progress', userId, rows, { onConflict: TAKE_MORE });
}

/**
 * Both writers use this shape. The keys are the column names, and the insert of a local run builds
 * its column list from them, so a key without a column would break the statement.
 */
const toRow = (userId: UserId, progress: SyncedPhonemeProgress, syncedAt: number | null) => ({
  id: progressId(userId, progress.phonemeSymbol),
  phoneme_symbol: progress.phonemeSymbol,
  practice_count: progress.practiceCount,
  total_word_count: progress.totalWordCount,
  avg_score: progress.avgScore,
  best_score: progress.bestScore,
  last_score: progress.lastScore,
  mastery_level: progress.masteryLevel,
  listen_correct_count: progress.listenCorrectCount,
  listen_total_count: progress.listenTotalCount,
  last_practiced_at: progress.lastPracticedAt,
  updated_at: progress.updatedAt,
  synced_at: syncedAt,
});

function rowToPhonemeProgress(row: PhonemeProgressRow): PhonemeProgress {
  return {
    id: row.id,
    userId: row.user_id,
    phonemeSymbol: row.phoneme_symbol,
    practiceCount: row.practice_count,
    totalWordCount: row.total_word_count,
    avgScore: row.avg_score,
    bestScore: row.best_score,
    lastScore: row.last_score,
    masteryLevel: row.mastery_level,
    listenCorrectCount: row.listen_correct_count,
    listenTotalCount: row.listen_total_count,
    lastPracticedAt: row.last_practiced_at,
    updatedAt: row.updated_at,
  };
}
