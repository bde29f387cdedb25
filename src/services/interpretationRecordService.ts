import {
  deleteAllRecords,
  deleteRecord,
  getRecordById,
  getRecords,
  insertRecord,
  type InterpretationRecord,
} from '@/database/interpretationRecords';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';

const log = createLog('InterpretationRecordService');

const MOST_RECORDS = 10_000;

/** One thing said, and its translation. */
export interface SubtitleSegment {
  id: string;
  sourceText: string;
  translatedText: string;
  /** The translation is complete. */
  isFinal: boolean;
  /** In milliseconds from the beginning; from the server, like the next two. */
  startTime?: number;
  endTime?: number;
  speakerChanged?: boolean;
}

export type InterpretationMode = 's2t' | 's2s';

export interface InterpretationRecordInput {
  userId: UserId;
  sourceLanguage: string;
  targetLanguage: string;
  mode: InterpretationMode;
  durationMs: number;
  segments: readonly SubtitleSegment[];
  /** The finished recordings, which move to the record. */
  sourceAudioCacheUri?: string | null;
  translationAudioCacheUri?: string | null;
  /** When the session was, if it isn't over just now. */
  endedAt?: number;
}

export function createRecordId(): string {
  const random = Math.random().toString(36).slice(2, 8).padEnd(6, '0');
  return `ir_${Date.now()}_${random}`;
}

const getRecordsDir = () => files.uriOf('documents', 'interpretation_records');

/** Null when the recording is missing or can't be moved: the words count more. */
function moveToStorage(uri: string | null | undefined, id: string, kind: 'source' | 'translation') {
  const target = `${getRecordsDir()}/${id}_${kind}.wav`;
  try {
    if (uri && files.exists(uri)) files.move(uri, target);
    return files.exists(target) ? target : null; // an earlier attempt may have moved it
  } catch (error) {
    log.error('Move file failed:', error);
    return null;
  }
}

/** Gives the record's id. When it fails the recordings are gone. */
export async function saveInterpretationRecord(
  {
    segments,
    sourceAudioCacheUri,
    translationAudioCacheUri,
    endedAt = Date.now(),
    ...input
  }: InterpretationRecordInput,
  id = createRecordId(),
): Promise<string> {
  const record: InterpretationRecord = {
    ...input,
    id,
    transcript: JSON.stringify(segments),
    sourceAudioPath: moveToStorage(sourceAudioCacheUri, id, 'source'),
    translationAudioPath: moveToStorage(translationAudioCacheUri, id, 'translation'),
    createdAt: new Date(endedAt).toISOString(),
  };
  try {
    await insertRecord(record);
  } catch (error) {
    deleteRecordFiles(record);
    throw error;
  }
  return id;
}

/** Of several exports within a day or so only the last one stays. */
export const getExportFile = ({ id }: InterpretationRecord) =>
  `${getRecordsDir()}/interpretation_${id.slice(0, 8)}.txt`;

function deleteRecordFiles(record: InterpretationRecord) {
  const { sourceAudioPath, translationAudioPath } = record;
  for (const uri of [sourceAudioPath, translationAudioPath, getExportFile(record)])
    try {
      if (uri) files.delete(uri);
    } catch (error) {
      log.error('Delete files failed:', error);
    }
}

export async function removeInterpretationRecord(userId: UserId, id: string): Promise<void> {
  const record = await getRecordById(userId, id);
  if (!record) return;
  deleteRecordFiles(record);
  await deleteRecord(userId, id);
}

/** Gives how many there were. */
export async function removeAllInterpretationRecords(userId: UserId): Promise<number> {
  const records = await getRecords(userId, MOST_RECORDS);
  records.forEach(deleteRecordFiles);
  await deleteAllRecords(userId);
  return records.length;
}
