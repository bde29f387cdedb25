import { useState } from 'react';

import { createDoubleTapGuard } from '@/components/createDoubleTapGuard';
import type { LocalWord } from '@/database';
import { createLog } from '@/log';
import { useUserStore } from '@/session';

import { useWordPages } from '../list/useWordPages';
import { getFavoriteCount, getFavoriteWordsPaged } from '../service/wordService';

const log = createLog('FavoriteWords');

export function useFavoriteWords() {
  const userId = useUserStore((state) => state.userId);
  const removeFavorite = useUserStore((state) => state.removeFavorite);
  const pages = useWordPages(userId, getFavoriteCount, getFavoriteWordsPaged);
  const [selectedWord, setSelectedWord] = useState<LocalWord | null>(null);
  const [{ noteChange, isSecondTap }] = useState(createDoubleTapGuard);

  function refresh() {
    noteChange();
    pages.refresh();
  }

  async function remove(word: LocalWord) {
    // The next word has moved up to where this one was.
    if (isSecondTap()) return;
    noteChange();
    try {
      await removeFavorite(word.id);
    } catch (error) {
      log.error('取消收藏失败:', error);
      return;
    }
    refresh();
  }

  return { pages, selectedWord, setSelectedWord, remove, refresh };
}
