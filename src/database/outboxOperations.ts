import { apiClient, type SyncedVocabularyTest } from '@/api';
import type { XpAction } from '@/api/engagement';
import type { ExamSubmission } from '@/api/exams';
import type { GrammarScore } from '@/api/grammar';
import type { StoryAnswer } from '@/api/stories';
import type { WordId } from '@/ids';

interface OutboxOperation {
  /** Entries of different families may overtake each other. */
  family: string;
  /**
   * The field of the payload that says what the entry is about: later entries about the same wait for it. `null` is
   * for what concerns the whole family and settles everything before it. Without one, no entry waits for another.
   */
  subject?: string | null;
  /** The queries whose keys begin so are fetched again once the server has the entry. */
  queryKey?: readonly string[];
  /** Starts its request before it waits for anything, so that the request can be marked. */
  send(payload: object): Promise<unknown>;
}

type Word = { wordId: WordId };

interface GrammarReport<Score> {
  /** As the server gave it. */
  pointId: string | number;
  result: Score;
  /** For the lists that show the result before the server has it. */
  pointCode: string;
  isMastered: boolean;
}

export interface EpisodeReport {
  episodeId: string;
  /** 1 to 3. */
  stars: number;
  answers: StoryAnswer[];
}

/** All that is known of each kind of entry; a new kind needs a line here, and nothing elsewhere. */
export const OUTBOX_OPERATIONS = {
  favorite_add: {
    family: 'favorite',
    subject: 'wordId',
    send: ({ wordId }: Word) => apiClient.addFavorite(wordId),
  },
  favorite_remove: {
    family: 'favorite',
    subject: 'wordId',
    send: ({ wordId }: Word) => apiClient.removeFavorite(wordId),
  },
  difficult_wrong: {
    family: 'difficult',
    subject: 'wordId',
    send: ({ wordId }: Word) => apiClient.recordWrongAnswer(wordId),
  },
  difficult_correct: {
    family: 'difficult',
    subject: 'wordId',
    send: ({ wordId }: Word) => apiClient.recordCorrectAnswer(wordId),
  },
  difficult_remove: {
    family: 'difficult',
    subject: 'wordId',
    send: ({ wordId }: Word) => apiClient.removeDifficultWord(wordId),
  },
  difficult_clear: {
    family: 'difficult',
    subject: null,
    send: (_: Record<string, never>) => apiClient.clearAllDifficultWords(),
  },
  word_learned: {
    family: 'progress',
    subject: 'wordId',
    send: ({ wordId }: Word) => apiClient.markWordLearned(wordId),
  },
  word_mastered: {
    family: 'progress',
    subject: 'wordId',
    send: ({ wordId, isSkipped }: Word & { isSkipped: boolean }) =>
      apiClient.markWordMastered(wordId, isSkipped),
  },
  vocab_test_push: {
    family: 'vocabularyTest',
    subject: 'id',
    send: (test: SyncedVocabularyTest) => apiClient.pushVocabularyTests({ tests: [test] }),
  },
  grammar_lesson: {
    family: 'grammar',
    subject: 'pointId',
    queryKey: ['grammar'],
    send: ({ pointId, result }: GrammarReport<GrammarScore & { starRating: number }>) =>
      apiClient.submitGrammarLesson(pointId, result),
  },
  grammar_practice: {
    family: 'grammar',
    subject: 'pointId',
    queryKey: ['grammar'],
    send: ({ pointId, result }: GrammarReport<GrammarScore>) =>
      apiClient.submitGrammarPractice(pointId, result),
  },
  xp: {
    family: 'xp',
    send: ({ action }: { action: XpAction }) => apiClient.addXP(action),
  },
  episode_finished: {
    family: 'story',
    subject: 'episodeId',
    queryKey: ['stories'],
    send: async ({ episodeId, stars, answers }: EpisodeReport) => {
      const report = { episodeId, status: 'completed', stars, answers } as const;
      // A refusal comes without data, not as a failure.
      if ((await apiClient.updateStoryProgress(report)) === undefined)
        throw new Error('The server has no progress');
    },
  },
  exam_finished: {
    family: 'exam',
    queryKey: ['exams'],
    send: (result: ExamSubmission) => apiClient.submitExamResult(result),
  },
} as const satisfies Record<string, OutboxOperation>;

export type OutboxOpType = keyof typeof OUTBOX_OPERATIONS;

/** What each kind of entry tells the server. */
export type OutboxPayloads = {
  [Op in OutboxOpType]: Parameters<(typeof OUTBOX_OPERATIONS)[Op]['send']>[0];
};

export type OutboxFamily = (typeof OUTBOX_OPERATIONS)[OutboxOpType]['family'];

const ALL: Readonly<Record<string, OutboxOperation>> = OUTBOX_OPERATIONS;

/** Nothing for a kind that this version doesn't know, such as one that a newer version left behind. */
export const findOperation = (opType: string): OutboxOperation | undefined =>
  Object.hasOwn(ALL, opType) ? ALL[opType] : undefined;

/** The kinds of a family, as a list for SQL. */
export const listOperations = (family: string): string =>
  Object.keys(ALL)
    .filter((opType) => ALL[opType]!.family === family)
    .map((opType) => `'${opType}'`)
    .join(', ');

/** The field that says what the entries of a family are about. */
export const subjectOf = (family: OutboxFamily): string =>
  Object.values(ALL).find((known) => known.family === family && known.subject)!.subject!;
