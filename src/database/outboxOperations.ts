import { apiClient, type SyncedVocabularyTest } from '@/api';
import type { GrammarScore } from '@/api/grammar';
import type { WordId } from '@/ids';

/** What each kind of outbox entry tells the server. */
export interface OutboxPayloads {
  favorite_add: { wordId: WordId };
  favorite_remove: { wordId: WordId };
  difficult_wrong: { wordId: WordId };
  difficult_correct: { wordId: WordId };
  difficult_remove: { wordId: WordId };
  difficult_clear: Record<string, never>;
  word_learned: { wordId: WordId };
  word_mastered: { wordId: WordId; isSkipped: boolean };
  vocab_test_push: SyncedVocabularyTest;
  grammar_lesson: { pointId: string; result: GrammarScore & { starRating: number } };
  grammar_practice: { pointId: string; result: GrammarScore };
}

export type OutboxOpType = keyof OutboxPayloads;

export type OutboxFamily = 'favorite' | 'difficult' | 'progress' | 'vocabularyTest' | 'grammar';

interface OutboxOperation<Payload> {
  /** Entries of different families may overtake each other. */
  family: OutboxFamily;
  /**
   * The field of the payload that says what the entry is about: later entries about the same wait for it. `null` is
   * for what concerns the whole family and settles everything before it.
   */
  subject: (keyof Payload & string) | null;
  send(payload: Payload): Promise<unknown>;
}

/** All that is known of each kind of entry; a new kind needs a payload above and a line here. */
export const OUTBOX_OPERATIONS: { [Op in OutboxOpType]: OutboxOperation<OutboxPayloads[Op]> } = {
  favorite_add: {
    family: 'favorite',
    subject: 'wordId',
    send: ({ wordId }) => apiClient.addFavorite(wordId),
  },
  favorite_remove: {
    family: 'favorite',
    subject: 'wordId',
    send: ({ wordId }) => apiClient.removeFavorite(wordId),
  },
  difficult_wrong: {
    family: 'difficult',
    subject: 'wordId',
    send: ({ wordId }) => apiClient.recordWrongAnswer(wordId),
  },
  difficult_correct: {
    family: 'difficult',
    subject: 'wordId',
    send: ({ wordId }) => apiClient.recordCorrectAnswer(wordId),
  },
  difficult_remove: {
    family: 'difficult',
    subject: 'wordId',
    send: ({ wordId }) => apiClient.removeDifficultWord(wordId),
  },
  difficult_clear: {
    family: 'difficult',
    subject: null,
    send: () => apiClient.clearAllDifficultWords(),
  },
  word_learned: {
    family: 'progress',
    subject: 'wordId',
    send: ({ wordId }) => apiClient.markWordLearned(wordId),
  },
  word_mastered: {
    family: 'progress',
    subject: 'wordId',
    send: ({ wordId, isSkipped }) => apiClient.markWordMastered(wordId, isSkipped),
  },
  vocab_test_push: {
    family: 'vocabularyTest',
    subject: 'id',
    send: (test) => apiClient.pushVocabularyTests({ tests: [test] }),
  },
  grammar_lesson: {
    family: 'grammar',
    subject: 'pointId',
    send: ({ pointId, result }) => apiClient.submitGrammarLesson(pointId, result),
  },
  grammar_practice: {
    family: 'grammar',
    subject: 'pointId',
    send: ({ pointId, result }) => apiClient.submitGrammarPractice(pointId, result),
  },
};

/** Nothing for a kind that this version doesn't know, such as one that a newer version left behind. */
export function findOperation(opType: string): OutboxOperation<unknown> | undefined {
  if (!Object.hasOwn(OUTBOX_OPERATIONS, opType)) return undefined;
  return OUTBOX_OPERATIONS[opType as OutboxOpType] as OutboxOperation<unknown>;
}

/** The kinds of a family, as a list for SQL. */
export function listOperations(family: OutboxFamily): string {
  return Object.entries(OUTBOX_OPERATIONS)
    .filter(([, operation]) => operation.family === family)
    .map(([opType]) => `'${opType}'`)
    .join(', ');
}
