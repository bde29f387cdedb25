import * as storage from '@/database/difficultWords';
import type { UserId, WordId } from '@/ids';
import { insertOutboxEntry } from '@/sync';

/** `isNew`: this answer made the word a difficult one. */
export async function recordWrongAnswer(
  userId: UserId,
  wordId: WordId,
): Promise<{ isNew: boolean }> {
  const { wrongCount } = await storage.recordWrongAnswer(wordId, userId, (execute) =>
    insertOutboxEntry(execute, userId, 'difficult_wrong', { wordId }),
  );
  return { isNew: wrongCount === 1 };
}

/** `removed`: this answer took the word off the difficult list. */
export async function recordCorrectAnswer(
  userId: UserId,
  wordId: WordId,
): Promise<{ removed: boolean }> {
  // Told even when the word isn't difficult here: it may be on another device.
  const { removed } = await storage.recordCorrectAnswer(wordId, userId, (execute) =>
    insertOutboxEntry(execute, userId, 'difficult_correct', { wordId }),
  );
  return { removed };
}

export const removeDifficultWord = (userId: UserId, wordId: WordId): Promise<void> =>
  removeDifficultWords(userId, [wordId]);

export function removeDifficultWords(userId: UserId, wordIds: readonly WordId[]): Promise<void> {
  return storage.removeDifficultWords(wordIds, userId, async (execute) => {
    for (const wordId of wordIds)
      await insertOutboxEntry(execute, userId, 'difficult_remove', { wordId });
  });
}

export function clearAllDifficultWords(userId: UserId): Promise<void> {
  return storage.clearAllDifficultWords(userId, (execute) =>
    insertOutboxEntry(execute, userId, 'difficult_clear', {}),
  );
}
