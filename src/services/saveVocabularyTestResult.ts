import type { VocabTestRecord } from '@/database/records';
import * as storage from '@/database/vocabularyTestResults';
import type { UserId } from '@/ids';
import { createLog } from '@/log';

import { tellServer } from './tellServer';

const log = createLog('VocabularyTestSyncer');

export function saveVocabularyTestResult(
  userId: UserId,
  result: storage.CATResult,
): Promise<VocabTestRecord> {
  return storage.saveVocabularyTestResult(
    userId,
    result,
    ({ userId: _, syncStatus, syncedAt, ...test }) =>
      tellServer({ log }, userId, 'vocab_test_push', test),
  );
}
