import { DAY_MS, getLocalDateString, getTodayStartTimestamp, parseUTCTimestamp } from '@/localDate';
import type { Language, Translate } from '@/i18n';
import { twoDigits } from '@/twoDigits';

export { parseUTCTimestamp };

type Localized = string | Partial<Record<Language, string>> | null | undefined;

/** The language's own text, else the English one. */
export function getLocalizedText(value: Localized, language: Language): string {
  if (!value || typeof value === 'string') return value || '';
  return value[language] || value.en || '';
}

export type ScoreLevel = 'excellent' | 'good' | 'fine' | 'needsWork' | 'keepTrying';

/** The band of a score from 0 to 10. */
export function getScoreLevelKey(score: number): ScoreLevel {
  if (score >= 9) return 'excellent';
  if (score >= 7) return 'good';
  if (score >= 5) return 'fine';
  return score >= 3 ? 'needsWork' : 'keepTrying';
}

const WEEKDAYS = [
  'conversationList.time.weekdays.sunday',
  'conversationList.time.weekdays.monday',
  'conversationList.time.weekdays.tuesday',
  'conversationList.time.weekdays.wednesday',
  'conversationList.time.weekdays.thursday',
  'conversationList.time.weekdays.friday',
  'conversationList.time.weekdays.saturday',
] as const;

type DateBucket = 'today' | 'yesterday' | 'thisWeek' | 'thisYear' | 'older';

/** Days change at midnight in China; the digits of a label are the device's own clock. */
function getDateBucket(instant: Date): DateBucket {
  const today = getTodayStartTimestamp();
  const time = instant.getTime();
  if (time >= today) return 'today';
  if (time >= today - DAY_MS) return 'yesterday';
  if (time >= today - 6 * DAY_MS) return 'thisWeek';
  // The week comes first, so that late December keeps its weekdays in early January.
  const year = getLocalDateString().slice(0, 4);
  return getLocalDateString(time).slice(0, 4) >= year ? 'thisYear' : 'older';
}

const formatTimeHHMM = (instant: Date) =>
  `${twoDigits(instant.getHours())}:${twoDigits(instant.getMinutes())}`;
const formatMonthDay = (instant: Date) =>
  `${twoDigits(instant.getMonth() + 1)}/${twoDigits(instant.getDate())}`;

/** What stands between two messages of a chat. */
export function formatMessageTime(instant: Date, t: Translate): string {
  const time = formatTimeHHMM(instant);
  switch (getDateBucket(instant)) {
    case 'today':
      return time;
    case 'yesterday':
      return `${t('conversationList.time.yesterday')} ${time}`;
    case 'thisWeek':
      return `${t(WEEKDAYS[instant.getDay()]!)} ${time}`;
    case 'thisYear':
      return `${formatMonthDay(instant)} ${time}`;
    case 'older':
      return `${instant.getFullYear()}/${formatMonthDay(instant)} ${time}`;
  }
}

/** When a conversation was last added to, for a row of a list. */
export function formatListTime(text: string | null | undefined, t: Translate): string {
  if (!text) return '';
  const instant = parseUTCTimestamp(text);
  switch (getDateBucket(instant)) {
    case 'today':
      return formatTimeHHMM(instant);
    case 'yesterday':
      return `${t('conversationList.time.yesterday')} ${formatTimeHHMM(instant)}`;
    case 'thisWeek':
      return t(WEEKDAYS[instant.getDay()]!);
    default:
      return formatMonthDay(instant);
  }
}

/** The age of a post or comment. */
export function formatRelativeTime(text: string, t: Translate): string {
  const seconds = (Date.now() - parseUTCTimestamp(text).getTime()) / 1000;
  if (seconds < 60) return t('community.justNow');
  if (seconds < 3600) return Math.floor(seconds / 60) + t('community.minutesAgo');
  if (seconds < 86400) return Math.floor(seconds / 3600) + t('community.hoursAgo');
  return Math.floor(seconds / 86400) + t('community.daysAgo');
}

/** Whole seconds, begun ones included: 3". */
export const formatVoiceDuration = (durationMs: number) => `${Math.ceil(durationMs / 1000)}"`;
