import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useUserStore } from '@/session';
import { shuffleArray } from '@/shuffleArray';

import { getLevelByIndex } from '../levelRules';
import { finishRun, type RunOutcome } from './finishRun';

/** Counts a finished run once, and leads on from it. */
export function useLevelSummary() {
  const navigation = useNavigation<AppNavigation>();
  const { params } = useRoute<RouteProp<AppScreens, 'LevelSummary'>>();
  const { tag, levelIndex, result } = params;
  const userId = useUserStore((state) => state.userId);
  /** Null while the run is being counted. */
  const [outcome, setOutcome] = useState<RunOutcome | null>(null);
  const counted = useRef<typeof result>(null);

  async function count() {
    setOutcome(null);
    setOutcome(await finishRun(userId, params));
  }
  // An effect may run twice, but what a run earns must not be stored twice.
  const countOnce = useEffectEvent(() => {
    if (counted.current === result) return;
    counted.current = result;
    void count();
  });
  useEffect(() => countOnce(), [result]);

  const openMap = () => navigation.popTo('LevelMap', { tag });
  return {
    outcome,
    result,
    levelIndex,
    handleRetry: () => void count(),
    handleGoHome: () => navigation.popToTop(),
    async handleNextLevel() {
      if (outcome?.isNextLocked) return openMap();
      const next = await getLevelByIndex(tag, levelIndex + 1).catch(() => null);
      if (next) navigation.replace('LevelLearn', { tag, levelIndex: levelIndex + 1 });
      else openMap();
    },
    handleChallenge() {
      const [word] = shuffleArray(outcome?.weakWords ?? []);
      if (word) navigation.navigate('SentenceChallenge', { wordId: word.id });
    },
  };
}
