/*
 * Checks which rows are drawn around a view 600 high, and how much room is left for the others.
 */
import { chooseRows } from './chooseRows';

const keys = Array.from({ length: 100 }, (_, i) => `row${i}`);
const heights = new Map(keys.map((key) => [key, 100]));

// With the margin of 900, offset 5000 covers 4100 to 6500. Row 40 ends at 4100 and row 65 begins
// at 6500; both touch the edge and are still drawn.
test.each([
  ['at the beginning', 0, { first: 'row0', last: 'row15', above: 0, below: 8400 }],
  ['in the middle', 5000, { first: 'row40', last: 'row65', above: 4000, below: 3400 }],
  ['at the end', 9400, { first: 'row84', last: 'row99', above: 8400, below: 0 }],
  ['beyond the end, after the list has become shorter', 99_999, { last: 'row99', above: 9900 }],
])('draws what is around the view: %s', (_, offset, expected) => {
  expect(chooseRows(keys, heights, { offset, height: 600 })).toMatchObject(expected);
});

test('takes rows that were never drawn to be as high as the others', () => {
  const known = new Map([
    ['row0', 100],
    ['row1', 300],
  ]);
  expect(chooseRows(keys, known, { offset: 0, height: 600 })).toMatchObject({
    last: 'row7',
    below: 92 * 200,
  });
});
