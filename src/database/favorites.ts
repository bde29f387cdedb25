/*
 * Keeps the favourite words of each user and the state of their exchange with the server. A local
 * addition is written with synced_at NULL, which is what getUnsyncedFavorites looks for;
 * markFavoritesSynced then sets the time once the rows were sent. Rows that come from the server
 * go through storePulled with synced_at already filled, so they are not sent back. Both ways build
 * the id with favoriteId, which lets a local row and a pulled one meet under the same key.
 */
import type { ServerFavorite } from '@/api';
import type { UserId, WordId } from '@/ids';

import {
  type Alongside,
  placeholders,
  readCount,
  readLastSyncTime,
  readRows,
  runWrite,
  runWriteEach,
} from './query';
import type { FavoriteWord, LocalWord } from './records';
import { type FavoriteRow, rowToFavorite, rowToLocalWord, type WordRow } from './rowMappers';
import { isSent, storePulled } from './storePulled';

/** The same on every device, so that no favourite can stand twice. */
const favoriteId = (wordId: WordId, userId: UserId) => `fav_${wordId}_${userId}`;

/** Added again, a favourite moves to the top of the list. */
export async function addFavorite(
  wordId: WordId,
  userId: UserId,
  alongside: Alongside | null,
): Promise<FavoriteWord> {
  const id = favoriteId(wordId, userId);
  const createdAt = Date.now();
  // The id is the same as before, so OR REPLACE swaps the old row for a new one. A favourite added
  // at 1000 and synced, then added again at 2000, has created_at 2000 and synced_at NULL, and so
  // is due to be sent again.
  await runWrite(
    `INSERT OR REPLACE INTO favorite_words (id, word_id, user_id, created_at, synced_at)
     VALUES (?, ?, ?, ?, NULL)`,
    [id, wordId, userId, createdAt],
    alongside,
  );
  return { id, wordId, userId, createdAt, syncedAt: null };
}

export async function removeFavorite(
  wordId: WordId,
  userId: UserId,
  alongside: Alongside | null,
): Promise<void> {
  // The row is gone afterwards, so getUnsyncedFavorites cannot tell of a removal; whatever else
  // has to be written with it comes in through alongside.
  await runWrite(
    'DELETE FROM favorite_words WHERE word_id = ? AND user_id = ?',
    [wordId, userId],
    alongside,
  );
}

export async function isFavorited(wordId: WordId, userId: UserId): Promise<boolean> {
  return (await getFavoritedWordIds([wordId], userId)).has(wordId);
}

/** The latest first. */
export function getFavoriteWords(userId: UserId): Promise<LocalWord[]> {
  // SQLite takes a negative LIMIT as no limit.
  return getFavoriteWordsPaged(userId, -1, 0);
}

export async function getFavoriteWordsPaged(
  userId: UserId,
  limit: number,
  offset: number,
): Promise<LocalWord[]> {
  // The inner join leaves out favourites whose word is not in the words table.
  const rows = await readRows<WordRow>(
    `SELECT w.* FROM favorite_words f JOIN words w ON w.id = f.word_id
     WHERE f.user_id = ? ORDER BY f.created_at DESC LIMIT ? OFFSET ?`,
    [userId, limit, offset],
  );
  return rows.map(rowToLocalWord);
}

export function getFavoriteCount(userId: UserId): Promise<number> {
  // Counts the favourites themselves, without the join to words that the list makes.
  return readCount('SELECT COUNT(*) AS count FROM favorite_words WHERE user_id = ?', [userId]);
}

/** Those of the words that are favourites. */
export async function getFavoritedWordIds(
  wordIds: readonly WordId[],
  userId: UserId,
): Promise<Set<WordId>> {
  // With no words to look for the answer is known, so no query is run.
  if (wordIds.length === 0) return new Set();
  const rows = await readRows<{ word_id: WordId }>(
    `SELECT word_id FROM favorite_words
     WHERE user_id = ? AND word_id IN (${placeholders(wordIds)})`,
    [userId, ...wordIds],
  );
  return new Set(rows.map(({ word_id }) => word_id));
}

export async function getUnsyncedFavorites(userId: UserId): Promise<FavoriteWord[]> {
  const rows = await readRows<FavoriteRow>(
    'SELECT * FROM favorite_words WHERE user_id = ? AND synced_at IS NULL',
    [userId],
  );
  return rows.map(rowToFavorite);
}

/** Takes the favourites as they were sent: one that was added anew since still waits. */
export async function markFavoritesSynced(
  sent: readonly Pick<FavoriteWord, 'id' | 'createdAt'>[],
): Promise<void> {
  const now = Date.now();
  // A row sent with created_at 1000 and added again at 2000 matches no update here, so its
  // synced_at stays NULL until the newer state has been sent.
  await runWriteEach(
    'UPDATE favorite_words SET synced_at = ? WHERE id = ? AND created_at = ?',
    sent.map(({ id, createdAt }) => [now, id, createdAt]),
  );
}

export const getFavoritesLastSyncTime = (userId: UserId) =>
  readLastSyncTime('favorite_words', userId);

/** Adds those that are missing here, but for words whose last change here is still to be sent; gives their number. */
export function upsertFavoritesFromServer(
  userId: UserId,
  items: readonly ServerFavorite[],
): Promise<number> {
  const syncedAt = Date.now();
  // created_at is the server's time, so pulled favourites take their place in the list by when
  // they were added, not by when they arrived.
  return storePulled(
    'favorite_words',
    userId,
    items.map(({ wordId, createdAt }) => ({
      id: favoriteId(wordId, userId),
      word_id: wordId,
      created_at: createdAt,
      synced_at: syncedAt,
    })),
    { condition: isSent('favorite', 'word_id') },
  );
}

export async function importFavorites(
  items: readonly ServerFavorite[],
  userId: UserId,
): Promise<void> {
  // Same as the upsert, but drops the number of added rows.
  await upsertFavoritesFromServer(userId, items);
}
