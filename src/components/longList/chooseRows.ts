/** The rows to draw, and the room that the others take. */
export interface DrawnRows {
  first: string | undefined;
  last: string | undefined;
  above: number;
  below: number;
}

interface View {
  /** How far it is scrolled. */
  offset: number;
  height: number;
}

/** Rows are drawn as far as this beyond the edges, so that they are there before one gets to them. */
const MARGIN = 900;

const getAverage = (heights: ReadonlyMap<string, number>): number =>
  [...heights.values()].reduce((sum, height) => sum + height, 0) / Math.max(1, heights.size);

/** Rows that were never drawn are taken to be as high as the others are on average. */
export function chooseRows(
  keys: readonly string[],
  heights: ReadonlyMap<string, number>,
  { offset, height }: View,
): DrawnRows {
  let average: number | undefined;
  const drawn: DrawnRows = { first: undefined, last: undefined, above: 0, below: 0 };
  let top = 0;
  for (const key of keys) {
    const own = heights.get(key) ?? (average ??= getAverage(heights) || height);
    if (top > offset + height + MARGIN && drawn.first) drawn.below += own;
    else if (top + own < offset - MARGIN && key !== keys.at(-1)) drawn.above += own;
    else {
      drawn.first ??= key;
      drawn.last = key;
    }
    top += own;
  }
  return drawn;
}
