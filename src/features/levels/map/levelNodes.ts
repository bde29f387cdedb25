import type { UserLevelProgress, WordLevel } from '@/database';

import { BOSS_STARS } from '../levelRules';

export interface LevelNode {
  level: WordLevel;
  progress: UserLevelProgress | null;
  status: 'completed' | 'current' | 'locked';
}

export interface Chapter {
  chapterIndex: number;
  nodes: LevelNode[];
}

export type ProgressByLevel = ReadonlyMap<number, UserLevelProgress>;

const isBeaten = (boss: WordLevel, progress: ProgressByLevel) =>
  (progress.get(boss.levelIndex)?.stars ?? 0) >= BOSS_STARS;

export function toLevelNodes(
  levels: readonly WordLevel[],
  progress: ProgressByLevel,
  currentLevelIndex: number,
): LevelNode[] {
  return levels.map((level, at) => {
    const own = progress.get(level.levelIndex) ?? null;
    const before = levels[at - 1];
    const isBehindBoss = !!before?.isBoss && !isBeaten(before, progress);
    const status =
      isBehindBoss || (!own?.stars && level.levelIndex > currentLevelIndex)
        ? 'locked'
        : own?.stars
          ? 'completed'
          : 'current';
    return { level, progress: own, status };
  });
}

export function toChapters(nodes: readonly LevelNode[]): Chapter[] {
  const chapters = new Map<number, Chapter>();
  for (const node of nodes) {
    const { chapterIndex } = node.level;
    const chapter = chapters.get(chapterIndex) ?? { chapterIndex, nodes: [] };
    chapter.nodes.push(node);
    chapters.set(chapterIndex, chapter);
  }
  return [...chapters.values()];
}

/** The level to play next: the current one, or the boss before it that still has to be beaten. */
export function getNextLevelIndex(
  levels: readonly WordLevel[],
  progress: ProgressByLevel,
  currentLevelIndex: number,
): number {
  const before = levels[currentLevelIndex - 1];
  return before?.isBoss && !isBeaten(before, progress) ? before.levelIndex : currentLevelIndex;
}

/** A level of which every word was known already earns no star, but the learner is past it. */
export function getReachedLevelIndex(
  currentLevelIndex: number,
  progress: readonly UserLevelProgress[],
): number {
  const known = progress.filter(
    ({ flashCorrect, flashTotal, challengeTotal }) =>
      flashTotal > 0 && flashCorrect === 0 && challengeTotal === 0,
  );
  return Math.max(currentLevelIndex, ...known.map(({ levelIndex }) => levelIndex + 1));
}
