/*
 * Writes months and days for display in Chinese or English, and reads the year-month texts they
 * come from. Any language other than zh-CN gets the English form.
 */
import type { Language } from '@/i18n';

const MONTHS = [
  ...['January', 'February', 'March', 'April', 'May', 'June', 'July'],
  ...['August', 'September', 'October', 'November', 'December'],
] as const;

const isChinese = (language: Language) => language === 'zh-CN';
/**
 * Months count from 1, the array from 0: 3 gives "March" and then "Mar". A number outside 1 to 12
 * gives an empty text.
 */
const toShort = (month: number) => MONTHS[month - 1]?.slice(0, 3) ?? '';

/** "3月", "Mar". */
export const getMonthName = (month: number, language: Language): string =>
  isChinese(language) ? `${month}月` : toShort(month);

/** "2026年3月", "March 2026", or "Mar 2026" where there is little room. */
export function formatMonth(
  { year, month }: { year: number; month: number },
  language: Language,
  isShort = false,
): string {
  if (isChinese(language)) return `${year}年${month}月`;
  return `${isShort ? toShort(month) : MONTHS[month - 1]} ${year}`;
}

/** "3月5日", "Mar 5", from year-month-day. */
export function formatDay(day: string, language: Language): string {
  // The year is skipped, and Number drops the padding: "2026-03-05" gives 3 and 5.
  const [, month = 0, date = 0] = day.split('-').map(Number);
  return isChinese(language) ? `${month}月${date}日` : `${toShort(month)} ${date}`;
}

/** From year-month. */
export function parseMonth(text: string): { year: number; month: number } {
  // "2026-03" gives 2026 and 3.
  const [year = 0, month = 0] = text.split('-').map(Number);
  return { year, month };
}
