/*
 * Checks the day arithmetic at the edges of a day in China, eight hours ahead of UTC, where a
 * wrong offset or zone shows first.
 */
import {
  formatDateDisplay,
  getLocalDateString,
  getTodayStartTimestamp,
  isSameDayCN,
  parseLocalDate,
  parseUTCTimestamp,
} from './localDate';

const at = (text: string) => Date.parse(text);

// A fake clock would outlive its test; this undoes it even when an expectation fails halfway.
afterEach(() => jest.useRealTimers());

test('a day changes at 16:00 UTC, whatever the zone of the device', () => {
  expect(getLocalDateString(at('2024-01-01T15:59:59.999Z'))).toBe('2024-01-01');
  expect(getLocalDateString(at('2024-01-01T16:00:00Z'))).toBe('2024-01-02');
  expect(isSameDayCN(at('2024-01-01T15:59:00Z'), at('2024-01-01T16:01:00Z'))).toBe(false);
  // Two UTC dates but one local day: 00:01 and 23:59 on 2 January.
  expect(isSameDayCN(at('2024-01-01T16:01:00Z'), at('2024-01-02T15:59:00Z'))).toBe(true);
});

test('the start of today is the start of the local day', () => {
  expect(parseLocalDate('2024-03-10').toISOString()).toBe('2024-03-09T16:00:00.000Z');
  // The first and the last second of 10 March in China.
  for (const now of ['2024-03-09T16:00:00Z', '2024-03-10T15:59:59Z']) {
    jest.useFakeTimers({ now: at(now) });
    expect(getTodayStartTimestamp()).toBe(at('2024-03-09T16:00:00Z'));
    expect(getLocalDateString()).toBe('2024-03-10');
  }
});

test('a server time without a zone is UTC', () => {
  for (const text of ['2024-05-01T10:00:00', '2024-05-01T10:00:00Z', '2024-05-01T18:00:00+08:00']) {
    expect(parseUTCTimestamp(text).toISOString()).toBe('2024-05-01T10:00:00.000Z');
  }
});

test('a date is shown in Chinese', () => {
  expect(formatDateDisplay('2024-01-05')).toBe('2024年1月5日');
  // Without a zone it is UTC: 16:00 plus eight hours is midnight of the new year.
  expect(formatDateDisplay('2024-12-31T16:00:00')).toBe('2025年1月1日');
  expect(formatDateDisplay(at('2024-12-31T15:59:59Z'))).toBe('2024年12月31日');
  expect(formatDateDisplay('soon')).toBe('Invalid Date');
});
