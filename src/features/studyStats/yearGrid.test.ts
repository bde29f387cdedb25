/*
 * Checks the layout of the year grid, its lookup of days and its levels of colour, without drawing
 * anything.
 */
import { buildYearGrid, getLevel, STEP } from './yearGrid';

/**
 * Each square begins with one M, so n squares split into n + 1 pieces, and an empty path counts as
 * 0.
 */
const countSquares = (paths: readonly string[]) => paths.map((path) => path.split('M').length - 1);

// A year that begins on each day of the week, leap years among them.
test.each([
  [2018, 0, 53],
  [2019, 1, 53],
  [2020, 2, 53],
  [2015, 3, 53],
  [2016, 4, 53],
  [2022, 5, 53],
  [2012, 6, 54],
])('%i begins in row %i and has %i weeks', (year, row, weeks) => {
  const { width, findDay, monthOffsets, paths } = buildYearGrid(year, []);
  expect(width).toBe(weeks * STEP);
  expect(findDay(1, row * STEP)).toBe(`${year}-01-01`);
  expect(findDay(1, 0)).toBe(`${year}-01-01`); // also from the squares before it
  // The top of the second column is the first Monday after the opening week: row 0 gives the 8th,
  // row 6 the 2nd.
  expect(findDay(STEP, 0)).toBe(`${year}-01-${String(8 - row).padStart(2, '0')}`);
  expect(monthOffsets).toHaveLength(12);
  // Squares outside the year are drawn too, at level 0.
  expect(countSquares(paths)).toEqual([weeks * 7, 0, 0, 0, 0]);
  const squares = Array.from({ length: weeks * 7 }, (_, slot) =>
    findDay(Math.floor(slot / 7) * STEP, (slot % 7) * STEP),
  );
  expect(squares.findLast(Boolean)).toBe(`${year}-12-31`);
});

test('colours a day by what was learned and mastered', () => {
  const day = (date: string, learnedCount: number, masteredCount: number) => ({
    date,
    learnedCount,
    masteredCount,
  });
  const days = [day('2024-02-29', 3, 2), day('2024-03-01', 8, 0), day('2024-03-02', 0, 0)];
  // 3 + 2 = 5 falls in level 3 and 8 in level 4; the day with zeros stays in level 0.
  expect(countSquares(buildYearGrid(2024, days).paths)).toEqual([53 * 7 - 2, 0, 0, 1, 1]);
  expect([0, 1, 2, 3, 4, 5, 7, 8].map(getLevel)).toEqual([0, 1, 1, 2, 2, 3, 3, 4]);
});
