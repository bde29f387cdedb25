import { REPEAT_XP } from '@/database/levelProgress';
import type { LevelResult } from '@/navigation/records';

/** What a level earns; the levels themselves are those of the database. */
export {
  generateLevelsForTag,
  getCurrentLevelIndex,
  getKnownWordIds,
  getLevelByIndex,
  getLevelCountForTag,
  getLevelsForTag,
  getTotalStarsForTag,
  getUserLevelProgress,
  getUserLevelProgressForTag,
  getWordsByIds,
  saveUserLevelProgress,
} from '@/database';

/** A boss with fewer keeps the level after it locked. */
export const BOSS_STARS = 2;

const COMBO_BONUSES = [
  { from: 8, xp: 15 },
  { from: 5, xp: 10 },
  { from: 3, xp: 5 },
] as const;

export function calcStars(correct: number, total: number): number {
  if (total === 0) return 0;
  const share = correct / total;
  if (share >= 0.9) return 3;
  return share >= 0.7 ? 2 : 1;
}

/** `isFirstClear`: the level had no star before this run. */
export function calcXP(result: LevelResult, isFirstClear: boolean): number {
  if (!isFirstClear) return REPEAT_XP;
  const { learnedCount, stage2Correct, stage3Correct, comboMax } = result;
  if (learnedCount === 0) return 0;
  const bonus = COMBO_BONUSES.find(({ from }) => comboMax >= from)?.xp ?? 0;
  return 3 * learnedCount + stage2Correct + 2 * stage3Correct + bonus;
}

export const calcBossXP = (result: LevelResult, isFirstClear: boolean): number =>
  2 * calcXP(result, isFirstClear);
