import { isInDifficultList } from '@/database/difficultWords';
import { getWordProgress, updateWordProgress } from '@/database/wordProgress';
import type { UserId, WordId } from '@/ids';
import { createLog } from '@/log';

import { removeDifficultWord } from './difficultService';
import { tellServer } from './tellServer';

const log = createLog('LearningService');

/** False when the word was learned or mastered already. */
export async function learnWord(userId: UserId, wordId: WordId): Promise<boolean> {
  const status = (await getWordProgress(userId, wordId))?.status;
  if (status === 'learned' || status === 'mastered') return false;
  await updateWordProgress(
    userId,
    wordId,
    { status: 'learned', learnedAt: Date.now() },
    tellServer({ log, failure: 'Outbox word_learned 失败:' }, userId, 'word_learned', { wordId }),
  );
  return true;
}

/** False when the word was mastered already. */
export async function masterWord(userId: UserId, wordId: WordId): Promise<boolean> {
  if ((await getWordProgress(userId, wordId))?.status === 'mastered') return false;
  await updateWordProgress(
    userId,
    wordId,
    { status: 'mastered', masteredAt: Date.now() },
    tellServer({ log, failure: 'Outbox word_mastered 失败:' }, userId, 'word_mastered', {
      wordId,
      isSkipped: false,
    }),
  );
  await autoRemoveFromDifficult(userId, wordId);
  return true;
}

/** Marks a word as known without learning it. */
export async function skipWord(userId: UserId, wordId: WordId): Promise<void> {
  await updateWordProgress(
    userId,
    wordId,
    { status: 'mastered', masteredAt: Date.now(), isSkipped: 1 },
    tellServer({ log, failure: 'Outbox word_mastered(skip) 失败:' }, userId, 'word_mastered', {
      wordId,
      isSkipped: true,
    }),
  );
  await autoRemoveFromDifficult(userId, wordId);
}

async function autoRemoveFromDifficult(userId: UserId, wordId: WordId): Promise<void> {
  try {
    if (await isInDifficultList(wordId, userId)) await removeDifficultWord(userId, wordId);
  } catch (error) {
    log.error('自动移除生词本失败:', error);
  }
}
