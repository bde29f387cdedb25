import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useDataLoader } from '@/components/loaders/useDataLoader';
import { withStatus } from '@/wordViews/withStatus';
import {
  ensureWordDetails,
  getFavoritedWordIds,
  getFullWords,
  getUnlearnedWordIds,
  type LearnSortMode,
  refreshWordDetails,
  type WordStatus,
  type WordWithProgress,
} from '@/database';
import type { UserId, WordId } from '@/ids';
import { createLog } from '@/log';
import { getUserStoreState, useUserStore } from '@/session';

const log = createLog('Learn');

const BATCH_SIZE = 20;
/** The next words are fetched when only so many cards are left. */
const FEW_LEFT = 5;

/** The frequency band, in thousands of words, at which the learner's tested vocabulary ends. */
async function getTargetLevel(): Promise<number | undefined> {
  await getUserStoreState()?.initialize();
  const size = getUserStoreState()?.vocabularyTest?.estimatedVocabulary;
  return size ? Math.round(size / 1000) || undefined : undefined;
}

/** A library's words that are new to the learner, fetched as the cards go by. */
export function useNewWords(tag: string, sortMode: LearnSortMode, currentIndex: number) {
  const userId = useUserStore((state) => state.userId);
  const [words, setWords] = useState<readonly WordWithProgress[]>([]);
  const [favoritedIds, setFavoritedIds] = useState<ReadonlySet<WordId>>(new Set());
  const nextOffset = useRef(0);
  const isLoadingBatch = useRef(false);

  async function loadBatch(ids: readonly WordId[]) {
    const batch = ids.slice(nextOffset.current, nextOffset.current + BATCH_SIZE);
    if (batch.length === 0 || isLoadingBatch.current) return;
    isLoadingBatch.current = true;
    try {
      const { loaded, favorites } = await loadCards(userId, batch);
      nextOffset.current += BATCH_SIZE;
      setFavoritedIds((known) => new Set([...known, ...favorites]));
      setWords((before) => [...before, ...loaded]);
      // So that the next batch is there at once when it's needed.
      void ensureWordDetails(ids.slice(nextOffset.current, nextOffset.current + BATCH_SIZE));
    } catch (error) {
      isLoadingBatch.current = false;
      log.error('加载详情失败:', error);
      throw error;
    }
    isLoadingBatch.current = false;
  }

  const loader = useDataLoader(async () => {
    const level = await getTargetLevel();
    const ids = await getUnlearnedWordIds(userId, [tag], sortMode, level);
    await loadBatch(ids);
    return ids;
  }, [userId, tag, sortMode]);

  // Once a visit, also when the learner looks at something else in between.
  const { data: unlearnedIds, reload } = loader;
  useEffect(() => void reload(), [reload]);

  const loadMore = useEffectEvent((ids: readonly WordId[]) => {
    // Tried again when the next card comes.
    loadBatch(ids).catch(() => {});
  });
  const needsMore = currentIndex >= words.length - FEW_LEFT;
  useEffect(() => {
    if (unlearnedIds && needsMore) loadMore(unlearnedIds);
  }, [unlearnedIds, needsMore, currentIndex]);

  return {
    loader,
    words,
    favoritedIds,
    handleFavoriteChange: (wordId: WordId, isFavorited: boolean) =>
      setFavoritedIds((known) => {
        const next = new Set(known);
        if (isFavorited) next.add(wordId);
        else next.delete(wordId);
        return next;
      }),
    /** Shows on its card what has become of a word; null when it is new again. */
    showStatus: (wordId: WordId, status: WordStatus | null) =>
      setWords((before) =>
        before.map((word) => (word.id === wordId ? withStatus(word, userId, status) : word)),
      ),
  };
}

async function loadCards(userId: UserId, ids: readonly WordId[]) {
  await refreshWordDetails(ids);
  const [words, favorites] = await Promise.all([
    getFullWords(ids),
    getFavoritedWordIds(ids, userId),
  ]);
  return { loaded: words.map((word) => ({ ...word, progress: null })), favorites };
}
