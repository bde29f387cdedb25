import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { getLibraryColor } from '@/wordViews/libraries';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useUserStore } from '@/session';

import * as levelRules from '../levelRules';
import {
  findKnownLevels,
  getNextLevelIndex,
  getReachedLevelIndex,
  type LevelNode,
  toChapters,
  toLevelNodes,
} from './levelNodes';

const log = createLog('LevelMap');

/** A library's path and how far the learner has come on it. */
export function useLevelMap() {
  const navigation = useNavigation<AppNavigation>();
  const { params } = useRoute<RouteProp<AppScreens, 'LevelMap'>>();
  const userId = useUserStore((state) => state.userId);
  const chosenTag = useUserStore((state) => state.currentLibraryTag);
  const tag = params?.tag ?? chosenTag ?? '';
  const loader = useFocusLoader(() => loadMap(userId, tag), [userId, tag]);
  const openLevel = (levelIndex: number) => navigation.navigate('LevelLearn', { tag, levelIndex });
  return {
    loader,
    tag,
    libraryColor: getLibraryColor(tag),
    handleLevelPress(node: LevelNode) {
      if (node.status !== 'locked') openLevel(node.level.levelIndex);
    },
    handleContinue() {
      if (loader.data) openLevel(loader.data.nextLevelIndex);
    },
    handleChooseLibrary: () => navigation.navigate('LibrarySelect'),
  };
}

export type LevelMap = Awaited<ReturnType<typeof loadMap>>;

async function loadMap(userId: UserId, tag: string) {
  try {
    await levelRules.generateLevelsForTag(tag);
    const [levels, rows, starred, totalStars, knownWordIds] = await Promise.all([
      levelRules.getLevelsForTag(tag),
      levelRules.getUserLevelProgressForTag(userId, tag),
      levelRules.getCurrentLevelIndex(userId, tag),
      levelRules.getTotalStarsForTag(userId, tag),
      levelRules.getKnownWordIds(userId),
    ]);
    const progress = new Map(rows.map((row) => [row.levelIndex, row]));
    const known = findKnownLevels(levels, knownWordIds);
    const currentLevelIndex = getReachedLevelIndex(starred, rows, known);
    const levelNodes = toLevelNodes(levels, progress, currentLevelIndex, known);
    return {
      levels,
      levelNodes,
      chapters: toChapters(levelNodes),
      currentLevelIndex,
      nextLevelIndex: getNextLevelIndex(levels, progress, currentLevelIndex, known),
      totalStars,
      completedCount: rows.filter(({ stars }) => stars > 0).length,
    };
  } catch (error) {
    log.error('加载数据失败:', error);
    throw error;
  }
}
