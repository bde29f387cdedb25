import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { getErrorMessage } from '@/api';
import type { WordStatus, WordWithProgress } from '@/database';
import type { WordId } from '@/ids';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import { useUserStore } from '@/session';
import { toast } from '@/stores/toastStore';

import { useMiniQuiz } from './useMiniQuiz';
import { useNewWords } from './useNewWords';

const log = createLog('Learn');

/** One visit to a library's new words: cards, a short quiz about each, and what the learner has made of them. */
export function useLearn() {
  const navigation = useNavigation();
  const { tag, sortMode = 'smart' } = useRoute<RouteProp<AppScreens, 'Learn'>>().params;
  const learnWord = useUserStore((state) => state.learnWord);
  const skipWord = useUserStore((state) => state.skipWord);
  const [currentIndex, setCurrentIndex] = useState(0);
  const { showStatus, ...cards } = useNewWords(tag, sortMode, currentIndex);
  /** Learned or skipped during this visit. */
  const processedIds = useRef(new Set<WordId>());
  const { quiz, ...quizActions } = useMiniQuiz((word) => {
    if (processedIds.current.has(word.id)) return;
    void record(word, 'learned', () => learnWord(word.id));
  });

  /** The card shows the new status at once, and the old one again when it couldn't be stored. */
  async function record(
    { id, progress }: WordWithProgress,
    status: WordStatus,
    store: () => Promise<unknown>,
  ) {
    const wasProcessed = processedIds.current.has(id);
    processedIds.current.add(id);
    showStatus(id, status);
    try {
      await store();
    } catch (error) {
      log.error(status === 'learned' ? '标记学习失败:' : '标记跳过失败:', error);
      if (!wasProcessed) processedIds.current.delete(id);
      showStatus(id, progress?.status ?? null);
      toast.error(getErrorMessage(error));
    }
  }

  return {
    ...cards,
    tag,
    currentIndex,
    setCurrentIndex,
    quiz,
    ...quizActions,
    handleSkipWord: (word: WordWithProgress) =>
      void record(word, 'mastered', () => skipWord(word.id)),
    handleGoBack: () => navigation.goBack(),
  };
}
