import type { GrammarCategoryProgress, GrammarPointProgress } from '@/api/grammar';
import { GRAMMAR_LEVELS } from '@/data/grammarCatalogue';

export interface Progress {
  learned: number;
  total: number;
}

export const toPercent = ({ learned, total }: Progress): number =>
  total === 0 ? 0 : Math.round((learned / total) * 100);

/** By unit. What the catalogue lacks does no harm: nobody asks for it. */
export const toProgressMap = (units: readonly GrammarCategoryProgress[]) =>
  new Map(units.map(({ code, learnedCount }) => [code, learnedCount]));

export const toLevelProgress = (progressMap: ReadonlyMap<string, number>) =>
  new Map(
    GRAMMAR_LEVELS.map(({ level, units }): [number, Progress] => [
      level,
      {
        learned: sum(units.map(({ code }) => progressMap.get(code) ?? 0)),
        total: sum(units.map(({ points }) => points.length)),
      },
    ]),
  );

export const sum = (numbers: readonly number[]) => numbers.reduce((a, b) => a + b, 0);

/** Whoever hasn't finished a lesson on a point meets its explanation first. */
export const isFirstTime = (progress: GrammarPointProgress | undefined): boolean =>
  !progress?.status || progress.status === 'not_started' || progress.status === 'learning';
