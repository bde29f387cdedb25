/*
 * Loads a root, its words and the learner's progress each time the screen gains focus, and derives
 * the counts and the learning action from them. Coming back from a lesson therefore refreshes the
 * page, and comparing that load with the one before reveals whether the root has just lit up.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { getRootById, getRootWords, type RootWord, updateUserRootProgress } from '@/database';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { earnXp } from '@/services/earnXp';
import { useUserStore } from '@/session';

const log = createLog('RootDetail');

/** As many new words as one run takes. */
const MOST_WORDS = 10;

export const isKnown = ({ status }: RootWord) => status === 'learned' || status === 'mastered';

/** One root, counted anew whenever it comes into view. */
export function useRootDetail() {
  const navigation = useNavigation<AppNavigation>();
  const { rootId } = useRoute<RouteProp<AppScreens, 'RootDetail'>>().params;
  const userId = useUserStore((state) => state.userId);
  /** The root has begun to shine while this screen was open. */
  const [justLit, setJustLit] = useState(false);
  // Undefined until a load has succeeded, which keeps "not known yet" apart from "not lit".
  const wasLitHere = useRef<boolean>(undefined);

  const loader = useFocusLoader(async () => {
    try {
      const root = await getRootById(String(rootId));
      if (!root) return null;
      const words = await getRootWords(root.id, userId);
      // This writes as well as reads: each load updates the stored progress and passes on the
      // outcome of earnXp for 'root_lit'.
      const progress = await updateUserRootProgress(userId, root.id, earnXp(userId, 'root_lit'));
      const isLit = progress?.isLit ?? false;
      // The strict comparison with false skips the first load. A root seen at 3/4 and then at 4/4
      // goes from false to true and celebrates; one already lit on arrival goes from undefined to
      // true and does not.
      if (isLit && wasLitHere.current === false) setJustLit(true);
      wasLitHere.current = isLit;
      return { root, words, isLit };
    } catch (error) {
      log.error('加载失败:', error);
      // Thrown again so that the loader learns of the failure too.
      throw error;
    }
  }, [userId, rootId]);

  const { root, words = [] } = loader.data ?? {};
  const unlearned = words.filter(({ status }) => status === 'new');
  return {
    loader,
    learnedCount: words.filter(isKnown).length,
    unlearnedCount: unlearned.length,
    justLit,
    handleLearnUnlearned() {
      if (!root || unlearned.length === 0) return;
      // With 12 new words the first 10 are taken; the other two stay 'new' and are offered on the
      // next visit.
      const wordIds = unlearned.slice(0, MOST_WORDS).map(({ id }) => id);
      navigation.navigate('LevelLearn', { tag: `root:${root.root}`, levelIndex: 0, wordIds });
    },
  };
}
