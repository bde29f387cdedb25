import { formatTimeLabel } from './formatTimeLabel';

// The digits are the device's own, so each time is written in its zone.
const now = new Date(2026, 2, 8, 12, 0).getTime();
const at = (...time: [number, number, number, number, number]) => new Date(...time).toISOString();

test.each([
  [at(2026, 2, 8, 9, 5), '09:05'],
  [at(2026, 2, 8, 9, 5).replace('Z', ''), '09:05'],
  [at(2026, 1, 27, 9, 5), '2/27 09:05'],
])('%s is labelled %s', (createdAt, label) => {
  expect(formatTimeLabel(createdAt, now)).toBe(label);
});
