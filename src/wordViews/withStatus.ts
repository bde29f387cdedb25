import type { WordStatus, WordWithProgress } from '@/database';
import type { UserId } from '@/ids';

/** The word as its card shows it after a change, before it is read from the database again; null: new again. */
export function withStatus<Word extends WordWithProgress>(
  word: Word,
  userId: UserId,
  status: WordStatus | null,
): Word {
  if (!status) return { ...word, progress: null };
  const now = Date.now();
  const isMastered = status === 'mastered';
  const progress: WordWithProgress['progress'] = {
    id: `${userId}_${word.id}`,
    wordId: word.id,
    userId,
    status,
    learnedAt: isMastered ? null : now,
    masteredAt: isMastered ? now : null,
    isSkipped: isMastered ? 1 : 0,
    syncedAt: null,
    updatedAt: now,
  };
  return { ...word, progress };
}
