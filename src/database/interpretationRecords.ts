/*
 * Stores, lists and deletes the records of interpretation sessions, one row for each. The caller
 * supplies the whole record, id and createdAt included, as nothing is filled in here. Rows are
 * read in the column names of the table and pass through mapRow before they go out. Reads and
 * deletes name the user as well as the record, so an id alone does not reach the record of another
 * user.
 */
import type { UserId } from '@/ids';

import { readFirst, readRows, runWrite } from './query';

/** What was said in one session of live interpretation. */
export interface InterpretationRecord {
  id: string;
  userId: UserId;
  /** "zh" or "en". */
  sourceLanguage: string;
  targetLanguage: string;
  /** "s2t": read; "s2s": also heard. */
  mode: string;
  durationMs: number;
  /** JSON of the subtitles. */
  transcript: string;
  /** The recordings; null where there is none. */
  sourceAudioPath: string | null;
  translationAudioPath: string | null;
  /**
   * Sorted as text by getRecords, so newest first holds only while all values share one format
   * whose text order is the order of time.
   */
  createdAt: string;
}

interface RecordRow {
  id: string;
  user_id: UserId;
  source_language: string;
  target_language: string;
  mode: string;
  duration_ms: number;
  transcript: string;
  source_audio_path: string | null;
  translation_audio_path: string | null;
  created_at: string;
}

/**
 * An empty path becomes null just like a missing one, so callers have one case to test for. Number
 * makes sure the duration leaves as a number, even from a text such as "1500".
 */
const mapRow = (row: RecordRow): InterpretationRecord => ({
  id: row.id,
  userId: row.user_id,
  sourceLanguage: row.source_language,
  targetLanguage: row.target_language,
  mode: row.mode,
  durationMs: Number(row.duration_ms),
  transcript: row.transcript,
  sourceAudioPath: row.source_audio_path || null,
  translationAudioPath: row.translation_audio_path || null,
  createdAt: row.created_at,
});

/**
 * The ten values are bound by position and must keep the order of the column list.
 */
export const insertRecord = (record: InterpretationRecord) =>
  runWrite(
    `INSERT INTO interpretation_records (id, user_id, source_language, target_language, mode, duration_ms,
       transcript, source_audio_path, translation_audio_path, created_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    [
      record.id,
      record.userId,
      record.sourceLanguage,
      record.targetLanguage,
      record.mode,
      record.durationMs,
      record.transcript,
      record.sourceAudioPath,
      record.translationAudioPath,
      record.createdAt,
    ],
  );

/**
 * Deletes the row only, not the recordings its paths point to. When no row matches both id and
 * user, nothing is deleted.
 */
export const deleteRecord = (userId: UserId, id: string) =>
  runWrite('DELETE FROM interpretation_records WHERE id = ? AND user_id = ?', [id, userId]);

export const deleteAllRecords = (userId: UserId) =>
  runWrite('DELETE FROM interpretation_records WHERE user_id = ?', [userId]);

/** The newest first. */
export async function getRecords(
  userId: UserId,
  limit = 50,
  offset = 0,
): Promise<InterpretationRecord[]> {
  // Offset counts records, not pages: limit 50 with offset 50 gives the 51st to the 100th.
  const rows = await readRows<RecordRow>(
    `SELECT * FROM interpretation_records WHERE user_id = ?
     ORDER BY created_at DESC LIMIT ? OFFSET ?`,
    [userId, limit, offset],
  );
  return rows.map(mapRow);
}

export async function getRecordById(
  userId: UserId,
  id: string,
): Promise<InterpretationRecord | null> {
  const row = await readFirst<RecordRow>(
    'SELECT * FROM interpretation_records WHERE id = ? AND user_id = ?',
    [id, userId],
  );
  // An unknown id and one that belongs to another user look the same to the caller.
  return row && mapRow(row);
}
