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
  return storage.saveVocabularyTestResult(userId, result, (record) =>
    tellServer({ log }, userId, 'vocab_test_push', {
      id: record.id,
      estimatedVocabulary: record.estimatedVocabulary,
      totalQuestions: record.totalQuestions,
      correctCount: record.correctCount,
      duration: record.duration,
      level: record.level,
      levelDescription: record.levelDescription,
      confidenceLower: record.confidenceLower,
      confidenceUpper: record.confidenceUpper,
      eventTime: record.eventTime,
    }),
  );
}
