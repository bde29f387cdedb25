import type { Theme } from '@/theme';

import type { Chapter, LevelNode } from './levelNodes';

export const LEVELS_PER_ROW = 5;
export const CHAPTER_HEIGHT = 56;
export const ROW_HEIGHT = 108;
/** Of a chapter. */
export const LAST_ROW_HEIGHT = 92;
/** The diameter of a level. */
export const NODE = 56;
/** Between two levels, at least. */
const GAP = 6;
/** Rows above the learner's own that are in view too. */
const ROWS_BEFORE = 2;

interface Placed {
  key: string;
  top: number;
}

interface ChapterRow extends Placed {
  chapterIndex: number;
}

export interface LevelRow extends Placed {
  nodes: readonly LevelNode[];
  /** The path winds: every other row leads back to the left. */
  isReversed: boolean;
  /** The path goes on in the row below. */
  leadsDown: boolean;
}

export type PathRow = ChapterRow | LevelRow;

/** The usual one, or less where five levels would touch each other. */
export function getMapMargin({ screen, spacing }: Theme): number {
  const spare = (screen.width - LEVELS_PER_ROW * (NODE + GAP)) / 2;
  return Math.max(spacing.sm, Math.min(spacing.lg, spare));
}

export const getCellWidth = (theme: Theme): number =>
  (theme.screen.width - 2 * getMapMargin(theme)) / LEVELS_PER_ROW;

/** The path sways: how far a level hangs below the first of its row. */
export const getDip = (place: number): number => DIPS[place]!;
const DIPS = [0, 9, 13, 9, 0];

const getHeight = (row: PathRow) => {
  if (!('nodes' in row)) return CHAPTER_HEIGHT;
  return row.leadsDown ? ROW_HEIGHT : LAST_ROW_HEIGHT;
};

/** One heading for each chapter, followed by its levels. */
export function toRows(chapters: readonly Chapter[]): PathRow[] {
  const rows: PathRow[] = [];
  let top = 0;
  for (const { chapterIndex, nodes } of chapters) {
    rows.push({ key: `chapter ${chapterIndex}`, top, chapterIndex });
    top += CHAPTER_HEIGHT;
    for (let start = 0; start < nodes.length; start += LEVELS_PER_ROW) {
      const inRow = nodes.slice(start, start + LEVELS_PER_ROW);
      const isReversed = (start / LEVELS_PER_ROW) % 2 === 1;
      const leadsDown = start + LEVELS_PER_ROW < nodes.length;
      rows.push({ key: inRow[0]!.level.id, top, nodes: inRow, isReversed, leadsDown });
      top += getHeight(rows.at(-1)!);
    }
  }
  return rows;
}

export const getRowLayout = (rows: ArrayLike<PathRow>, index: number) => ({
  index,
  offset: rows[index]?.top ?? 0,
  length: rows[index] ? getHeight(rows[index]) : 0,
});

/** The row to begin with, so that the level stands a little below the upper edge. */
export function findRow(rows: readonly PathRow[], levelIndex: number): number {
  const own = rows.findIndex(
    (row) => 'nodes' in row && row.nodes.some(({ level }) => level.levelIndex === levelIndex),
  );
  return Math.max(0, own - ROWS_BEFORE);
}
