import * as storage from '@/database/favorites';
import type { UserId, WordId } from '@/ids';
import { insertOutboxEntry } from '@/sync';

export async function addFavorite(userId: UserId, wordId: WordId): Promise<void> {
  await storage.addFavorite(wordId, userId, (execute) =>
    insertOutboxEntry(execute, userId, 'favorite_add', { wordId }),
  );
}

export function removeFavorite(userId: UserId, wordId: WordId): Promise<void> {
  return storage.removeFavorite(wordId, userId, (execute) =>
    insertOutboxEntry(execute, userId, 'favorite_remove', { wordId }),
  );
}
