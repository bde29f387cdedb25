/*
 * Copies the initial favorite into local state and toggles it through the store's add and remove
 * actions. The star flips first, the store is awaited next, and the host hears of the change only
 * after that.
 */
import { useState } from 'react';

import type { WordId } from '@/ids';
import { createLog } from '@/log';
import { useUserStore } from '@/session';

const log = createLog('WordCard');

interface FavoriteStarInputs {
  wordId: WordId;
  initialFavorited?: boolean;
  onFavoriteChange?(wordId: WordId, isFavorited: boolean): void;
}

/** The star of one word: it changes at once, and back when the change can't be stored. */
export function useFavoriteStar({
  wordId,
  initialFavorited = false,
  onFavoriteChange,
}: FavoriteStarInputs) {
  const addFavorite = useUserStore((state) => state.addFavorite);
  const removeFavorite = useUserStore((state) => state.removeFavorite);
  const [isFav, setIsFav] = useState(initialFavorited);
  const [isTogglingFavorite, setIsTogglingFavorite] = useState(false);

  async function handleToggleFavorite() {
    if (isTogglingFavorite) return;
    setIsFav(!isFav);
    setIsTogglingFavorite(true);
    try {
      await (isFav ? removeFavorite : addFavorite)(wordId);
      onFavoriteChange?.(wordId, !isFav);
    } catch (error) {
      log.error('收藏操作失败:', error);
      // `isFav` is still the value from the render that was tapped: an unset star captured false,
      // showed true while waiting, and goes back to false here.
      setIsFav(isFav);
    }
    setIsTogglingFavorite(false);
  }

  return { isFav, handleToggleFavorite };
}
