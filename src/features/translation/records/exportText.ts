/*
 * Writes a record as plain text: a head with date, duration and direction, an empty line, then the
 * segments. The labels come from the caller, so nothing here depends on the app's language.
 */
import type { InterpretationRecord } from '@/database/interpretationRecords';
import { files } from '@/platform/files/files';
import { getExportFile, type SubtitleSegment } from '@/services/interpretationRecordService';

import { formatDuration, formatFullDate, readSegments } from './describeRecord';

export interface InterpretationExportLabels {
  header: string;
  duration: string;
  direction: string;
  /** By language code. */
  langNames: Readonly<Record<string, string>>;
}

const toLines = ({ startTime, sourceText, translatedText }: SubtitleSegment): string[] => {
  // Not even an empty line is left for such a segment.
  if (!sourceText && !translatedText) return [];
  // Compared with undefined because 0 is a real start and gives "[00:00] ". The time stands before
  // the source text; a translation without one has no time.
  const time = startTime === undefined ? '' : `[${formatDuration(startTime)}] `;
  return [
    ...(sourceText ? [time + sourceText] : []),
    ...(translatedText ? [`        ${translatedText}`] : []),
    '',
  ];
};

/** The whole record as a plain text. */
export function generateExportText(
  record: InterpretationRecord,
  { header, duration, direction, langNames }: InterpretationExportLabels,
): string {
  const { createdAt, durationMs, sourceLanguage, targetLanguage } = record;
  // A code without a label is written as it is.
  const nameOf = (code: string) => langNames[code] ?? code;
  return [
    `${header} ${formatFullDate(createdAt)}`,
    `${duration}: ${formatDuration(durationMs)}`,
    `${direction}: ${nameOf(sourceLanguage)} → ${nameOf(targetLanguage)}`,
    '',
    ...readSegments(record).flatMap(toLines),
  ].join('\n');
}

/** Gives the file. */
export function generateExportTextFile(
  record: InterpretationRecord,
  labels: InterpretationExportLabels,
): string {
  const uri = getExportFile(record);
  files.write(uri, generateExportText(record, labels));
  return uri;
}
