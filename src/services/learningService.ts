import { deleteDifficultWords } from '@/database/difficultWords';
import type { Alongside } from '@/database/query';
import { writeLearningEvent } from '@/database/statistics';
import { markWordAsLearned, markWordAsMastered, markWordsAsSkipped } from '@/database/wordProgress';
import type { UserId, WordId } from '@/ids';
import { insertOutboxEntry } from '@/sync';

/** True when the word counts: the user had never learned it before. */
export async function learnWord(userId: UserId, wordId: WordId): Promise<boolean> {
  let counts = false;
  await markWordAsLearned(userId, wordId, async (execute) => {
    await insertOutboxEntry(execute, userId, 'word_learned', { wordId });
    counts = await writeLearningEvent(execute, userId, 'word_learned', wordId);
  });
  return counts;
}

/** True when the word counts: the user had never mastered it before. */
export async function masterWord(userId: UserId, wordId: WordId): Promise<boolean> {
  let counts = false;
  await markWordAsMastered(userId, wordId, async (execute) => {
    await insertOutboxEntry(execute, userId, 'word_mastered', { wordId, isSkipped: false });
    await endDifficulty(userId, [wordId])(execute);
    counts = await writeLearningEvent(execute, userId, 'word_mastered', wordId);
  });
  return counts;
}

export const skipWord = (userId: UserId, wordId: WordId): Promise<void> =>
  skipWords(userId, [wordId]);

/** Marks words as known without learning them. */
export function skipWords(userId: UserId, wordIds: readonly WordId[]): Promise<void> {
  return markWordsAsSkipped(userId, wordIds, async (execute) => {
    for (const wordId of wordIds)
      await insertOutboxEntry(execute, userId, 'word_mastered', { wordId, isSkipped: true });
    await endDifficulty(userId, wordIds)(execute);
  });
}

const endDifficulty =
  (userId: UserId, wordIds: readonly WordId[]): Alongside =>
  async (execute) => {
    for (const wordId of await deleteDifficultWords(execute, wordIds, userId))
      await insertOutboxEntry(execute, userId, 'difficult_remove', { wordId });
  };
