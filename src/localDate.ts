/**
 * Every local day is counted in China, whatever zone the device is set to. China keeps one offset all year,
 * so plain arithmetic is exact, and faster than asking the engine's calendar for each row.
 */
const OFFSET_MS = 8 * 60 * 60 * 1000;

export const DAY_MS = 24 * 60 * 60 * 1000;

const toShanghaiClock = (time: number | Date) => new Date(new Date(time).getTime() + OFFSET_MS);

/** "2024-01-02": the calendar day of the instant. */
export function getLocalDateString(time: number | Date = Date.now()): string {
  return toShanghaiClock(time).toISOString().slice(0, 10);
}

/** The first instant of a day such as "2024-01-02". */
export function parseLocalDate(day: string): Date {
  return new Date(`${day}T00:00:00+08:00`);
}

/** Reads a server time, which is UTC unless it names its zone. */
export function parseUTCTimestamp(text: string): Date {
  return new Date(/(Z|[+-]\d{2}:\d{2})$/.test(text) ? text : `${text}Z`);
}

/** "2024年1月2日", from an instant, a server time or a day. */
export function formatDateDisplay(value: number | Date | string): string {
  const time =
    typeof value !== 'string'
      ? value
      : value.includes('T')
        ? parseUTCTimestamp(value)
        : parseLocalDate(value);
  const clock = toShanghaiClock(time);
  if (Number.isNaN(clock.getTime())) return 'Invalid Date';
  return `${clock.getUTCFullYear()}年${clock.getUTCMonth() + 1}月${clock.getUTCDate()}日`;
}

export function getTodayStartTimestamp(): number {
  return parseLocalDate(getLocalDateString()).getTime();
}

export function isSameDayCN(first: number | Date, second: number | Date): boolean {
  return getLocalDateString(first) === getLocalDateString(second);
}
