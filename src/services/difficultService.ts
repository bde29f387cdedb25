import * as storage from '@/database/difficultWords';
import type { UserId, WordId } from '@/ids';
import { createLog } from '@/log';

import { tellServer } from './tellServer';

const log = createLog('DifficultService');

/** `isNew`: this answer made the word a difficult one. */
export async function recordWrongAnswer(
  userId: UserId,
  wordId: WordId,
): Promise<{ isNew: boolean }> {
  const { wrongCount } = await storage.recordWrongAnswer(
    wordId,
    userId,
    tellServer({ log }, userId, 'difficult_wrong', { wordId }),
  );
  return { isNew: wrongCount === 1 };
}

/** `removed`: this answer took the word off the difficult list. */
export async function recordCorrectAnswer(
  userId: UserId,
  wordId: WordId,
): Promise<{ removed: boolean }> {
  // Told even when the word isn't difficult here: it may be on another device.
  const { removed } = await storage.recordCorrectAnswer(
    wordId,
    userId,
    tellServer({ log }, userId, 'difficult_correct', { wordId }),
  );
  return { removed };
}

export function removeDifficultWord(userId: UserId, wordId: WordId): Promise<void> {
  return storage.removeDifficultWord(
    wordId,
    userId,
    tellServer({ log }, userId, 'difficult_remove', { wordId }),
  );
}

export function clearAllDifficultWords(userId: UserId): Promise<void> {
  return storage.clearAllDifficultWords(userId, tellServer({ log }, userId, 'difficult_clear', {}));
}
