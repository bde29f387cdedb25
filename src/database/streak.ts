import { DAY_MS, getLocalDateString, parseLocalDate } from '@/localDate';

/** How many days in a row were active, up to today or yesterday. Takes the active days, the latest first. */
export function calculateStreakDays(activeDates: readonly string[], now = Date.now()): number {
  const [newest] = activeDates;
  if (newest !== getLocalDateString(now) && newest !== getLocalDateString(now - DAY_MS)) return 0;
  const last = parseLocalDate(newest).getTime();
  const gap = activeDates.findIndex((date, i) => date !== getLocalDateString(last - i * DAY_MS));
  return gap === -1 ? activeDates.length : gap;
}
