/*
 * Checks the labels for times, scores, durations and localized texts against a faked system clock.
 * Day boundaries are fixed instants in China's zone, while the expected digits are worked out from
 * the device's zone, so the tests pass in whatever zone they run.
 */
import { i18n } from '@/i18n';

import {
  formatListTime,
  formatMessageTime,
  formatRelativeTime,
  formatVoiceDuration,
  getLocalizedText,
  getScoreLevelKey,
} from './labels';

const { t } = i18n;
// setSystemTime works only with fake timers; they also hold Date.now still, which the exact limits
// of the relative times need.
beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

/** Labels show the device's clock: the same instant, spelled in whatever zone the test runs in. */
const clock = (instant: string) => {
  const time = new Date(instant);
  const digits = (value: number) => String(value).padStart(2, '0');
  return {
    time: `${digits(time.getHours())}:${digits(time.getMinutes())}`,
    day: `${digits(time.getMonth() + 1)}/${digits(time.getDate())}`,
    weekday: '日一二三四五六'[time.getDay()],
    year: time.getFullYear(),
  };
};

test('days change at midnight in China, and the week goes before the year', () => {
  // Today thus began at midnight on 2 January in China. The week reaches six days back, to
  // midnight on 27 December, which still gets its weekday; a minute earlier is an older year.
  jest.setSystemTime(new Date('2026-01-02T12:00:00+08:00'));
  const cases: [instant: string, message: string, list: string][] = [
    ['2026-01-03T09:00:00+08:00', '{time}', '{time}'],
    ['2026-01-02T00:00:00+08:00', '{time}', '{time}'],
    ['2026-01-01T23:59:59.999+08:00', '昨天 {time}', '昨天 {time}'],
    ['2025-12-30T10:05:00+08:00', '星期{weekday} {time}', '星期{weekday}'],
    ['2025-12-27T00:00:00+08:00', '星期{weekday} {time}', '星期{weekday}'],
    ['2025-12-26T23:59:00+08:00', '{year}/{day} {time}', '{day}'],
  ];
  for (const [instant, message, list] of cases) {
    // Typed loosely because fill looks the values up by the names it finds in the braces.
    const values: Record<string, unknown> = clock(instant);
    const fill = (text: string) => text.replace(/{(\w+)}/g, (_, name: string) => `${values[name]}`);
    expect(formatMessageTime(new Date(instant), t)).toBe(fill(message));
    // Cutting off the Z leaves a text without a zone, which has to be read as UTC.
    expect(formatListTime(new Date(instant).toISOString().slice(0, -1), t)).toBe(fill(list));
  }
  // From May, a day in March is outside the week but in the same year, so the label has a date
  // without the year.
  jest.setSystemTime(new Date('2026-05-02T12:00:00+08:00'));
  const march = clock('2026-03-07T14:05:00+08:00');
  expect(formatMessageTime(new Date('2026-03-07T14:05:00+08:00'), t)).toBe(
    `${march.day} ${march.time}`,
  );
  expect(formatListTime('', t)).toBe('');
});

// Both sides of each limit, 59 and 60 or 3599 and 3600. A time in the future, as from a clock that
// runs behind, counts as just now.
test.each([
  [-5, '刚刚'],
  [59, '刚刚'],
  [60, '1分钟前'],
  [3599, '59分钟前'],
  [3600, '1小时前'],
  [86400, '1天前'],
])('%i seconds ago are "%s"', (seconds, text) => {
  expect(formatRelativeTime(new Date(Date.now() - seconds * 1000).toISOString(), t)).toBe(text);
});

test('scores have bands, begun seconds count whole, missing texts fall back to English', () => {
  // Limits belong to the upper band: 9 is excellent, 8.9 is good. NaN fails each comparison and so
  // ends in the lowest band.
  expect([10, 9, 8.9, 7, 5, 3, 2.99, NaN].map(getScoreLevelKey)).toEqual([
    ...['excellent', 'excellent', 'good', 'good', 'fine', 'needsWork', 'keepTrying', 'keepTrying'],
  ]);
  expect([0, 1, 1000, 1001].map(formatVoiceDuration)).toEqual(['0"', '1"', '1"', '2"']);
  // An empty text gives way to the English one, but without an English text the result is empty,
  // not the Chinese one.
  expect([
    getLocalizedText({ 'zh-CN': '', en: 'Hello' }, 'zh-CN'),
    getLocalizedText({ 'zh-CN': '你好' }, 'en'),
    getLocalizedText('Hi', 'en'),
    getLocalizedText(null, 'en'),
  ]).toEqual(['Hello', '', 'Hi', '']);
});
