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
  runWriteTransaction,
} from './query';
import type { VocabTestRecord } from './records';
import { rowToVocabTestRecord, type VocabTestRow } from './rowMappers';
import { findVocabularyLevel } from './vocabularyLevels';

/** More than a learner looks at; a pull from the server prunes down to it. */
const MAX_RESULTS = 500;

const INSERT_RESULT = `vocabulary_test_results (id, user_id, estimated_vocabulary, total_questions,
  correct_count, duration, level, level_description, confidence_lower, confidence_upper, event_time,
  sync_status, synced_at) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`;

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
  levelDescription: string;
  /** Milliseconds. */
  testDuration: number;
  responseHistory: {
    /** From 1. */
    questionIndex: number;
    bncLevel: number;
    isCorrect: boolean;
    thetaAfter: number;
  }[];
}

export async function getVocabularyTestResult(userId: UserId): Promise<VocabTestRecord | null> {
  const row = await readFirst<VocabTestRow>(
    'SELECT * FROM vocabulary_test_results WHERE user_id = ? ORDER BY event_time DESC LIMIT 1',
    [userId],
  );
  return row && rowToVocabTestRecord(row);
}

export async function saveVocabularyTestResult(
  userId: UserId,
  result: CATResult,
  alongside: ((record: VocabTestRecord) => Alongside) | null,
): Promise<VocabTestRecord> {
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
  await runWrite(
    `INSERT INTO ${INSERT_RESULT}`,
    [...toValues(userId, record), 'pending', null],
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
  const now = Date.now();
  return runWriteTransaction(async (execute) => {
    let inserted = 0;
    for (const test of tests) {
      // Also passes over an item that lacks a value.
      const { rowsAffected } = await execute(`INSERT OR IGNORE INTO ${INSERT_RESULT}`, [
        ...toValues(userId, test),
        'synced',
        now,
      ]);
      inserted += rowsAffected;
    }
    await execute(
      `DELETE FROM vocabulary_test_results WHERE id IN (
         SELECT id FROM vocabulary_test_results WHERE user_id = ?
         ORDER BY event_time DESC LIMIT -1 OFFSET ?)`,
      [userId, MAX_RESULTS],
    );
    return inserted;
  });
}

function toValues(userId: UserId, test: SyncedVocabularyTest) {
  return [
    test.id,
    userId,
    test.estimatedVocabulary,
    test.totalQuestions,
    test.correctCount,
    test.duration,
    test.level,
    test.levelDescription,
    test.confidenceLower,
    test.confidenceUpper,
    test.eventTime,
  ].map((value) => value ?? null);
}
