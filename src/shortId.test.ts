/*
 * Pins exact ids, among them an empty key and a time past the range.
 */
import { generateShortId } from './shortId';

test.each([
  ['abc', 0, '7aigaz_0'],
  ['abc', 36, '7aigaz_10'],
  ['abc', 10_000_036, '7aigaz_10'],
  ['', 0, `${(2166136261).toString(36)}_0`],
])('the id of %j at %d', (key, time, id) => {
  expect(generateShortId(key, time)).toBe(id);
});
