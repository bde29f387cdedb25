/** One line of the report: what was measured beside what it is compared with, in the same run. */
export interface Figure {
  name: string;
  measuredMs: number;
  reference: string;
  referenceMs: number;
  /** The highest ratio that counts as good; none where the figure only informs. */
  limit?: number;
}

export const median = (values: readonly number[]): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** The median time of a few runs. */
export async function time(work: () => unknown, runs = 5): Promise<number> {
  const times: number[] = [];
  for (let run = 0; run < runs; run++) {
    const start = performance.now();
    await work();
    times.push(performance.now() - start);
  }
  return median(times);
}

const milliseconds = (ms: number) => `${ms < 10 ? ms.toFixed(1) : Math.round(ms)} ms`;

/** Whether every figure keeps its limit. */
export const isGood = (figures: readonly Figure[]): boolean =>
  figures.every(
    ({ measuredMs, referenceMs, limit = Infinity }) => measuredMs <= limit * referenceMs,
  );

export function print(figures: readonly Figure[]): void {
  for (const { name, measuredMs, reference, referenceMs, limit } of figures) {
    const ratio = measuredMs / referenceMs;
    const verdict =
      limit === undefined ? '' : ratio <= limit ? `ok, up to ${limit}` : `OVER ${limit}`;
    console.log(
      `${name.padEnd(46)} ${ratio.toFixed(2).padStart(7)} × ${reference} ` +
        `(${milliseconds(measuredMs)} : ${milliseconds(referenceMs)}) ${verdict}`,
    );
  }
}
