import { getBossLevelWordIds, getFavoritedWordIds, type WordWithProgress } from '@/database';
import type { UserId, WordId } from '@/ids';
import type { AppScreens } from '@/navigation/screens';

import { getLevelByIndex, getWordsByIds } from '../levelRules';

export interface LevelWords {
  /** False when there is no such level. */
  exists: boolean;
  isBoss: boolean;
  words: readonly WordWithProgress[];
  favoritedIds: ReadonlySet<WordId>;
}

/** The words of a level, or those that were chosen elsewhere to be learned in the same way. */
export async function readLevel(
  userId: UserId,
  { tag, levelIndex, wordIds }: AppScreens['LevelLearn'],
): Promise<LevelWords> {
  const level = wordIds ? null : await getLevelByIndex(tag, levelIndex);
  const isBoss = level?.isBoss ?? false;
  const ids = wordIds ?? (isBoss ? await getBossLevelWordIds(tag, levelIndex) : level?.wordIds);
  const [words, favoritedIds] = await Promise.all([
    getWordsByIds(ids ?? [], userId),
    getFavoritedWordIds(ids ?? [], userId),
  ]);
  return { exists: !!ids, isBoss, words, favoritedIds };
}
