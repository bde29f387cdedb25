import type { VocabTestRecord } from '@/database/records';
import type { CATResult } from '@/database/vocabularyTestResults';
import type { UserId, WordId } from '@/ids';

/** Learning actions that change the local rows at once and reach the server when it can be reached. */
export interface LearningServices {
  /** False when the word was learned or mastered already. */
  learnWord(userId: UserId, wordId: WordId): Promise<boolean>;
  /** False when the word was mastered already. */
  masterWord(userId: UserId, wordId: WordId): Promise<boolean>;
  skipWord(userId: UserId, wordId: WordId): Promise<void>;
  addFavorite(userId: UserId, wordId: WordId): Promise<void>;
  removeFavorite(userId: UserId, wordId: WordId): Promise<void>;
  /** Whether this answer made the word a difficult one. */
  recordWrongAnswer(userId: UserId, wordId: WordId): Promise<{ isNew: boolean }>;
  /** Whether this answer took the word off the difficult list. */
  recordCorrectAnswer(userId: UserId, wordId: WordId): Promise<{ removed: boolean }>;
  saveVocabularyTestResult(userId: UserId, result: CATResult): Promise<VocabTestRecord>;
}
