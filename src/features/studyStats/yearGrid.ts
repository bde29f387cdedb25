import type { DailyCounts } from '@/api';
import { DAY_MS, getLocalDateString, parseLocalDate } from '@/localDate';

/** From one square to the next. */
export const STEP = 16;
export const SQUARE = 12;
const CORNER = 3;
const ROWS = 7;

/** The highest count of each level but the last. */
const LEVEL_ENDS = [0, 2, 4, 7];
export const LEVEL_COUNT = LEVEL_ENDS.length + 1;

export function getLevel(count: number): number {
  const level = LEVEL_ENDS.findIndex((end) => count <= end);
  return level < 0 ? LEVEL_ENDS.length : level;
}

type YearCounts = Pick<DailyCounts, 'date' | 'learnedCount' | 'masteredCount'>;

export interface YearGrid {
  width: number;
  /** For each level the outline of all its squares: a year is five pictures, not 370. */
  paths: readonly string[];
  monthOffsets: readonly number[];
  /** The day whose square lies there, if any. */
  findDay(x: number, y: number): string | null;
}

/** A year of weeks from left to right, each from Monday down to Sunday. Days are counted in China. */
export function buildYearGrid(year: number, counts: readonly YearCounts[]): YearGrid {
  const first = parseLocalDate(`${year}-01-01`).getTime();
  const dayCount = Math.round((parseLocalDate(`${year + 1}-01-01`).getTime() - first) / DAY_MS);
  const dayAt = (index: number) => getLocalDateString(first + index * DAY_MS);
  const offset = (new Date(`${year}-01-01`).getUTCDay() + 6) % ROWS;
  const columns = Math.ceil((offset + dayCount) / ROWS);
  const byDate = new Map(
    counts.map(({ date, learnedCount = 0, masteredCount = 0 }) => [
      date,
      learnedCount + masteredCount,
    ]),
  );

  const paths = Array.from({ length: LEVEL_COUNT }, () => '');
  const monthOffsets: number[] = [];
  for (let slot = 0; slot < columns * ROWS; slot++) {
    const index = slot - offset;
    const day = index >= 0 && index < dayCount ? dayAt(index) : null;
    if (day?.endsWith('-01')) monthOffsets.push(Math.floor(index / ROWS) * STEP);
    const level = getLevel((day && byDate.get(day)) || 0);
    paths[level] += drawSquare(Math.floor(slot / ROWS) * STEP, (slot % ROWS) * STEP);
  }
  return {
    width: columns * STEP,
    paths,
    monthOffsets,
    findDay(x, y) {
      const [column, row] = [Math.floor(x / STEP), Math.floor(y / STEP)];
      if (column < 0 || column >= columns || row < 0 || row >= ROWS) return null;
      const index = column * ROWS + row - offset;
      // The squares above the first of January stand for it.
      return index < dayCount ? dayAt(Math.max(0, index)) : null;
    },
  };
}

function drawSquare(x: number, y: number): string {
  const side = SQUARE - 2 * CORNER;
  const arc = (dx: number, dy: number) => `a${CORNER} ${CORNER} 0 0 1 ${dx} ${dy}`;
  const corners = [
    `h${side}${arc(CORNER, CORNER)}`,
    `v${side}${arc(-CORNER, CORNER)}`,
    `h${-side}${arc(-CORNER, -CORNER)}`,
    `v${-side}${arc(CORNER, -CORNER)}`,
  ];
  return `M${x + CORNER} ${y}${corners.join('')}z`;
}
