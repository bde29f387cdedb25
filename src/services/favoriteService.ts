import * as storage from '@/database/favorites';
import type { UserId, WordId } from '@/ids';
import { createLog } from '@/log';

import { tellServer } from './tellServer';

const log = createLog('FavoriteService');

export async function addFavorite(userId: UserId, wordId: WordId): Promise<void> {
  await storage.addFavorite(
    wordId,
    userId,
    tellServer({ log }, userId, 'favorite_add', { wordId }),
  );
}

export function removeFavorite(userId: UserId, wordId: WordId): Promise<void> {
  return storage.removeFavorite(
    wordId,
    userId,
    tellServer({ log }, userId, 'favorite_remove', { wordId }),
  );
}
