/*
 * Turns the stored fields of a record into what is shown or exported: segments from JSON,
 * durations, dates and language names. Nothing here is kept between calls.
 */
import { formatRecordingTime } from '@/components/voice/RecordingTime';
import type { InterpretationRecord } from '@/database/interpretationRecords';
import type { Translate } from '@/i18n';
import { safeJsonParse } from '@/safeJsonParse';
import type { SubtitleSegment } from '@/services/interpretationRecordService';
import { twoDigits } from '@/twoDigits';

/**
 * One array shared by every caller that gets it, so it must not be changed.
 */
const NOTHING_SAID: SubtitleSegment[] = [];

export const readSegments = ({ transcript }: InterpretationRecord): SubtitleSegment[] =>
  safeJsonParse(transcript, NOTHING_SAID);

/** 75500 is "01:15"; hours are counted as minutes. */
export const formatDuration = (ms: number): string => formatRecordingTime(Math.floor(ms / 1000));

/** In the device's own time. */
function splitTime(createdAt: string) {
  const date = new Date(createdAt);
  // Months count from 0: March is 2, becomes 3, and is written "03".
  const day = [date.getMonth() + 1, date.getDate()].map(twoDigits);
  return {
    year: date.getFullYear(),
    day,
    time: [date.getHours(), date.getMinutes()].map(twoDigits),
  };
}

/** "03/07 09:05" */
export function formatDate(createdAt: string): string {
  const { day, time } = splitTime(createdAt);
  return `${day.join('/')} ${time.join(':')}`;
}

/** "2025-03-07 09:05" */
export function formatFullDate(createdAt: string): string {
  const { year, day, time } = splitTime(createdAt);
  return `${[year, ...day].join('-')} ${time.join(':')}`;
}

/**
 * Other codes give undefined despite the type, so look them up with a fallback.
 */
export const getLanguageNames = (t: Translate): Readonly<Record<string, string>> => ({
  zh: t('interpretation.langZh'),
  en: t('interpretation.langEn'),
  zhen: t('interpretation.langZhEn'),
});
