/*
 * Saves a vocabulary test result and, through the callback given to the storage function, queues
 * the record for the server without its user id and sync fields.
 */
import type { VocabTestRecord } from '@/database/records';
import * as storage from '@/database/vocabularyTestResults';
import type { UserId } from '@/ids';
import { insertOutboxEntry } from '@/sync';

export function saveVocabularyTestResult(
  userId: UserId,
  result: storage.CATResult,
): Promise<VocabTestRecord> {
  return storage.saveVocabularyTestResult(
    userId,
    result,
    ({ userId: _, syncStatus, syncedAt, ...test }) =>
      (execute) =>
        insertOutboxEntry(execute, userId, 'vocab_test_push', test),
  );
}
