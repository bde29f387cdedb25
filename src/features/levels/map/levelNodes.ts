import type { UserLevelProgress, WordLevel } from '@/database';

import type { WordId } from '@/ids';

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

/** The indexes of the levels in which nothing is left to learn. */
export type KnownLevels = ReadonlySet<number>;

export const findKnownLevels = (
  levels: readonly WordLevel[],
  knownWordIds: ReadonlySet<WordId>,
): KnownLevels =>
  new Set(
    levels
      .filter(({ wordIds }) => wordIds.length > 0 && wordIds.every((id) => knownWordIds.has(id)))
      .map(({ levelIndex }) => levelIndex),
  );

/** Playing a boss teaches its words: once it was played, only its stars count. */
function isBeaten({ levelIndex }: WordLevel, progress: ProgressByLevel, known: KnownLevels) {
  const stars = progress.get(levelIndex)?.stars ?? 0;
  return stars > 0 ? stars >= BOSS_STARS : known.has(levelIndex);
}

export function toLevelNodes(
  levels: readonly WordLevel[],
  progress: ProgressByLevel,
  currentLevelIndex: number,
  known: KnownLevels,
): LevelNode[] {
  return levels.map((level, at) => {
    const own = progress.get(level.levelIndex) ?? null;
    const before = levels[at - 1];
    const isBehindBoss = !!before?.isBoss && !isBeaten(before, progress, known);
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
  known: KnownLevels,
): number {
  const before = levels[currentLevelIndex - 1];
  return before?.isBoss && !isBeaten(before, progress, known)
    ? before.levelIndex
    : currentLevelIndex;
}

/** Levels whose words are all known count as passed, also those played elsewhere or without a star. */
export function getReachedLevelIndex(
  currentLevelIndex: number,
  progress: readonly UserLevelProgress[],
  known: KnownLevels,
): number {
  const skipped = progress.filter(
    ({ flashCorrect, flashTotal, challengeTotal }) =>
      flashTotal > 0 && flashCorrect === 0 && challengeTotal === 0,
  );
  return Math.max(
    currentLevelIndex,
    ...[...known, ...skipped.map(({ levelIndex }) => levelIndex)].map((index) => index + 1),
  );
}
