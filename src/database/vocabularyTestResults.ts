/*
 * Keeps the finished tests of each user in one table and tracks which of them the server has. A
 * local save enters as pending, is listed for sending and is then marked synced; a pulled result
 * enters as synced at once. Both go through the same mapping to columns. Only the pull limits how
 * many stay.
 */
import type { SyncedVocabularyTest } from '@/api';
import type { UserId } from '@/ids';
import { generateShortId } from '@/shortId';

import {
  type Alongside,
  placeholders,
  readFirst,
  readLastSyncTime,
  readRows,
  runWrite,
} from './query';
import type { VocabTestRecord } from './records';
import { rowToVocabTestRecord, type VocabTestRow } from './rowMappers';
import { storePulled } from './storePulled';
import { findVocabularyLevel } from './vocabularyLevels';

/** More than a learner looks at; a pull from the server prunes down to it. */
const MAX_RESULTS = 500;

/** The outcome of one adaptive test. */
export interface CATResult {
  estimatedVocabulary: number;
  theta: number;
  standardError: number;
  confidenceInterval: { lower: number; upper: number };
  totalQuestions: number;
  totalCorrect: number;
  /** 0 to 1. */
  accuracy: number;
  vocabularyLevel: string;
  /**
   * Not what gets stored: saving looks the description up again from the estimated vocabulary.
   */
  levelDescription: string;
  /** Milliseconds. */
  testDuration: number;
  /**
   * Stays out of the table, as do theta, the standard error and the accuracy.
   */
  responseHistory: {
    /** From 1. */
    questionIndex: number;
    bncLevel: number;
    isCorrect: boolean;
    thetaAfter: number;
  }[];
}

/** The latest one. One that a clock running ahead has dated after now gives way to any other. */
export async function getVocabularyTestResult(userId: UserId): Promise<VocabTestRecord | null> {
  // The comparison yields 0 or 1 in SQLite and sorts first. With now at 1,000,000, a result of
  // 1,000,000 gives 0 and precedes one of 2,000,000, which gives 1. Alone, the later one is still
  // found.
  const row = await readFirst<VocabTestRow>(
    `SELECT * FROM vocabulary_test_results WHERE user_id = ?
     ORDER BY event_time > ?, event_time DESC LIMIT 1`,
    [userId, Date.now()],
  );
  return row && rowToVocabTestRecord(row);
}

export async function saveVocabularyTestResult(
  userId: UserId,
  result: CATResult,
  alongside: ((record: VocabTestRecord) => Alongside) | null,
): Promise<VocabTestRecord> {
  // Read once, so that the id and the stored time rest on the same instant.
  const eventTime = Date.now();
  const record: VocabTestRecord = {
    id: generateShortId(`${userId}_vocab_test`, eventTime),
    userId,
    estimatedVocabulary: result.estimatedVocabulary,
    totalQuestions: result.totalQuestions,
    correctCount: result.totalCorrect,
    duration: Math.round(result.testDuration / 1000),
    level: result.vocabularyLevel,
    levelDescription: findVocabularyLevel(result.estimatedVocabulary).description,
    confidenceLower: result.confidenceInterval.lower,
    confidenceUpper: result.confidenceInterval.upper,
    eventTime,
    syncStatus: 'pending',
    syncedAt: null,
  };
  // The mapping knows neither the user nor the sync columns. The user is added here; sync_status
  // and synced_at aren't named in the insert and take the table's defaults, which must agree with
  // the "pending" and null of the record returned.
  const row = { ...toRow(record), user_id: userId };
  await runWrite(
    `INSERT INTO vocabulary_test_results (${Object.keys(row).join(', ')})
     VALUES (${placeholders(Object.keys(row))})`,
    Object.values(row),
    alongside?.(record),
  );
  return record;
}

export async function deleteVocabularyTestResult(userId: UserId): Promise<void> {
  await runWrite('DELETE FROM vocabulary_test_results WHERE user_id = ?', [userId]);
}

export async function getUnsyncedVocabularyTests(userId: UserId): Promise<VocabTestRecord[]> {
  const rows = await readRows<VocabTestRow>(
    `SELECT * FROM vocabulary_test_results WHERE user_id = ? AND sync_status = 'pending'
     ORDER BY event_time`,
    [userId],
  );
  return rows.map(rowToVocabTestRecord);
}

/** The ids are enough: a stored result never changes. */
export async function markVocabularyTestsSynced(ids: readonly string[]): Promise<void> {
  if (ids.length === 0) return;
  // The time fills the first placeholder, so it has to come before the ids.
  await runWrite(
    `UPDATE vocabulary_test_results SET sync_status = 'synced', synced_at = ?
     WHERE id IN (${placeholders(ids)})`,
    [Date.now(), ...ids],
  );
}

export const getVocabularyTestLastSyncTime = (userId: UserId) =>
  readLastSyncTime('vocabulary_test_results', userId);

/** Adds the results that are missing here, then prunes the oldest; gives the number added. */
export async function insertVocabularyTestsFromServer(
  userId: UserId,
  tests: readonly SyncedVocabularyTest[],
): Promise<number> {
  if (tests.length === 0) return 0;
  const synced = { sync_status: 'synced', synced_at: Date.now() };
  const rows = tests.map((test) => ({ ...toRow(test), ...synced }));
  // Counted before the pruning, so a result that is added and dropped in the same call is
  // included.
  const inserted = await storePulled('vocabulary_test_results', userId, rows);
  // SQLite allows OFFSET only after LIMIT, and -1 means no limit. With 505 rows the newest 500 are
  // skipped and the other five deleted.
  await runWrite(
    `DELETE FROM vocabulary_test_results WHERE id IN (
       SELECT id FROM vocabulary_test_results WHERE user_id = ?
       ORDER BY event_time DESC LIMIT -1 OFFSET ?)`,
    [userId, MAX_RESULTS],
  );
  return inserted;
}

const toRow = (test: SyncedVocabularyTest) => ({
  id: test.id,
  estimated_vocabulary: test.estimatedVocabulary,
  total_questions: test.totalQuestions,
  correct_count: test.correctCount,
  duration: test.duration,
  level: test.level,
  level_description: test.levelDescription,
  confidence_lower: test.confidenceLower,
  confidence_upper: test.confidenceUpper,
  event_time: test.eventTime,
});
