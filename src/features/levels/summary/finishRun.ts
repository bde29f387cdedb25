import type { XpAction } from '@/api/engagement';
import { getFullWords, type LocalWord } from '@/database';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import { earnXp } from '@/services/earnXp';

import {
  BOSS_STARS,
  calcBossXP,
  calcStars,
  calcXP,
  getLevelByIndex,
  getUserLevelProgress,
  saveUserLevelProgress,
} from '../levelRules';

const log = createLog('LevelSummary');

const PREVIEW_WORDS = 3;

/** What a run through a level has brought. */
export interface RunOutcome {
  stars: number;
  xp: number;
  isFirstClear: boolean;
  isBoss: boolean;
  /** The boss has to be beaten before the next level opens. */
  isNextLocked: boolean;
  /** There is no level after it. */
  isLast: boolean;
  weakWords: readonly LocalWord[];
  nextPreviewWords: readonly Pick<LocalWord, 'word' | 'meaningCn'>[];
  /** False when it could not be stored: then nothing has been earned yet. */
  isSaved: boolean;
}

/** Scores a run and stores it, without waiting for the server. Never fails, but tells in `isSaved` whether it may have to be tried again. */
export async function finishRun(
  userId: UserId,
  { tag, levelIndex, result, isBoss = false }: AppScreens['LevelSummary'],
): Promise<RunOutcome> {
  const { learnedCount, skippedCount, wrongWordIds } = result;
  const challengeCorrect = result.stage2Correct + result.stage3Correct;
  const challengeTotal = result.stage2Total + result.stage3Total;
  const stars = calcStars(challengeCorrect, challengeTotal);
  const outcome: RunOutcome = {
    stars,
    xp: 0,
    isFirstClear: false,
    isBoss,
    isNextLocked: false,
    isLast: false,
    weakWords: [],
    nextPreviewWords: [],
    isSaved: false,
  };
  try {
    const [before, level] = await Promise.all([
      getUserLevelProgress(userId, tag, levelIndex),
      getLevelByIndex(tag, levelIndex),
    ]);
    outcome.isFirstClear = !before?.stars;
    outcome.isBoss = level?.isBoss ?? isBoss;
    outcome.isNextLocked = outcome.isBoss && Math.max(stars, before?.stars ?? 0) < BOSS_STARS;
    outcome.xp = (outcome.isBoss ? calcBossXP : calcXP)(result, outcome.isFirstClear);
    outcome.weakWords = await getFullWords(wrongWordIds);
    const now = Date.now();
    const earned: XpAction[] = [outcome.isBoss ? 'boss_complete' : 'level_complete'];
    if (stars === 3) earned.push('perfect_level');
    await saveUserLevelProgress(
      {
        userId,
        tag,
        levelIndex,
        stars,
        flashCorrect: learnedCount,
        flashTotal: learnedCount + skippedCount,
        challengeCorrect,
        challengeTotal,
        comboMax: result.comboMax,
        score: 0,
        xpEarned: outcome.xp,
        weakWordIds: wrongWordIds,
        completedAt: now,
        updatedAt: now,
      },
      earnXp(userId, ...earned),
    );
    outcome.isSaved = true;
    Object.assign(outcome, await readNext(tag, levelIndex + 1));
  } catch (error) {
    log.error('处理结果失败:', error);
  }
  return outcome;
}

async function readNext(
  tag: string,
  levelIndex: number,
): Promise<Partial<Pick<RunOutcome, 'isLast' | 'nextPreviewWords'>>> {
  try {
    const next = await getLevelByIndex(tag, levelIndex);
    if (!next) return { isLast: true };
    return { nextPreviewWords: await getFullWords(next.wordIds.slice(0, PREVIEW_WORDS)) };
  } catch (error) {
    log.warn('加载下一关预览失败:', error);
    return {};
  }
}
