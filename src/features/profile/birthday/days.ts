import { twoDigits } from '@/twoDigits';

/** A day of the calendar; the month counts from 1. */
export interface Day {
  year: number;
  month: number;
  day: number;
}

const isLeapYear = (year: number) => year % 4 === 0 && (year % 100 !== 0 || year % 400 === 0);

export function getDaysInMonth(year: number, month: number): number {
  if (month === 2) return isLeapYear(year) ? 29 : 28;
  return [4, 6, 9, 11].includes(month) ? 30 : 31;
}

/** In the device's own time zone, as both directions must be. */
export const toDay = (date: Date): Day => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
});

/** Local midnight of the day, or of the month's last day where it has no such day. */
export const toDate = ({ year, month, day }: Day): Date =>
  new Date(year, month - 1, Math.min(day, getDaysInMonth(year, month)));

/** Year-month-day, as the server keeps it. */
export const formatDay = ({ year, month, day }: Day): string =>
  [String(year).padStart(4, '0'), twoDigits(month), twoDigits(day)].join('-');

/** Null for anything but year-month-day. */
export function parseDay(text: string): Day | null {
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(text) ?? [];
  return day ? { year: Number(year), month: Number(month), day: Number(day) } : null;
}
