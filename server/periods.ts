import { DAY_MS, getLocalDateString, parseLocalDate } from '@/localDate';

/** Its first day, and the one after its last. */
export interface Period {
  from: string;
  until: string;
}

/** The week (from Monday), month or season (a quarter) that it is now. */
export function periodOf(kind: 'week' | 'month' | 'season', now: number): Period {
  const today = getLocalDateString(now);
  if (kind === 'week') {
    const monday =
      parseLocalDate(today).getTime() - ((new Date(today).getUTCDay() + 6) % 7) * DAY_MS;
    return { from: getLocalDateString(monday), until: getLocalDateString(monday + 7 * DAY_MS) };
  }
  const [year = 0, month = 1] = today.split('-').map(Number);
  const length = kind === 'season' ? 3 : 1;
  const first = Math.floor((month - 1) / length) * length;
  const day = (index: number): string =>
    `${year + Math.floor(index / 12)}-${String((index % 12) + 1).padStart(2, '0')}-01`;
  return { from: day(first), until: day(first + length) };
}
