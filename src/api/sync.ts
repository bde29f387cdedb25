import type { WordId } from '@/ids';

import { ENDPOINTS } from './endpoints';
import { type ApiResponse, type Http, IN_BACKGROUND } from './http';
import { pathOf } from './paths';

/** One page of a pull. All times are milliseconds since the epoch. */
export interface SyncPullPage {
  /** The server time of the previous complete pull; missing on the first. */
  afterServerTime?: number;
  /** The previous page's `nextCursor`; missing on the first page. */
  cursor?: string;
  limit: number;
}

/** A page's list stands under the name of its kind. */
export type SyncPullReply<Kind extends string, Item> = ApiResponse<
  { nextCursor?: string | null; serverTime: number } & Partial<Record<Kind, Item[]>>
>;

export interface ServerFavorite {
  wordId: WordId;
  createdAt: number;
}

export interface ServerDifficultWord {
  wordId: WordId;
  wrongCount: number;
  correctCount: number;
  lastWrongAt: number;
  createdAt: number;
}

export type WordStatus = 'new' | 'learning' | 'learned' | 'mastered';

export interface ServerWordProgress {
  id: string;
  wordId: WordId;
  status: WordStatus;
  learnedAt: number | null;
  masteredAt: number | null;
  updatedAt: number;
  isSkipped?: boolean;
}

export interface SyncedPhonemeProgress {
  phonemeSymbol: string;
  /** Runs with spoken words. */
  practiceCount: number;
  totalWordCount: number;
  /** The mean of the runs' averages, like the best and the last of them from 0 to 100. */
  avgScore: number;
  bestScore: number;
  lastScore: number;
  masteryLevel: string;
  listenCorrectCount: number;
  listenTotalCount: number;
  lastPracticedAt: number | null;
  updatedAt: number;
}

/** What was learned on one local day. */
export interface DailyCounts {
  /** Year-month-day. */
  date: string;
  learnedCount: number;
  masteredCount: number;
  reviewedCount: number;
  grammarPracticedCount: number;
  grammarMasteredCount: number;
  phonemePracticedCount: number;
}

export type ServerDailyStats = Pick<
  DailyCounts,
  'date' | 'learnedCount' | 'masteredCount' | 'reviewedCount'
> &
  Partial<DailyCounts> & { updatedAt: number };

export interface SyncedEvent {
  id: string;
  eventType: string;
  entityType: string;
  entityId: string | null;
  quantity: number;
  /** Year-month-day. */
  eventDate: string;
  eventTime: number;
}

export interface LearningPushBody {
  events: SyncedEvent[];
  /** With the row's `id` when only counters are sent. */
  dailyStats: (DailyCounts & { id?: string })[];
}

export interface SyncedVocabularyTest {
  id: string;
  estimatedVocabulary: number;
  totalQuestions: number;
  correctCount: number;
  /** Seconds. */
  duration: number;
  level: string;
  levelDescription: string;
  confidenceLower: number;
  confidenceUpper: number;
  eventTime: number;
}

/** Exchanges that keep the local database and the server alike. */
export const syncMethods = (http: Http) => {
  const pull =
    <Kind extends string, Item>(path: string) =>
    (page: SyncPullPage) =>
      http.post<SyncPullReply<Kind, Item>>(path, page, IN_BACKGROUND);

  return {
    pullFavorites: pull<'favorites', ServerFavorite>(ENDPOINTS.FAVORITES_SYNC),
    pullDifficultWords: pull<'words', ServerDifficultWord>(ENDPOINTS.DIFFICULT_SYNC),
    pullWordProgress: pull<'progress', ServerWordProgress>(ENDPOINTS.WORD_PROGRESS_SYNC),
    pullDailyStats: pull<'dailyStats', ServerDailyStats>(ENDPOINTS.DAILY_STATS_SYNC),
    pullTodayEvents: (page: SyncPullPage & { date: string }) =>
      http.post<SyncPullReply<'events', SyncedEvent>>(
        ENDPOINTS.TODAY_EVENTS_SYNC,
        page,
        IN_BACKGROUND,
      ),
    pullVocabularyTests: pull<'tests', SyncedVocabularyTest>(ENDPOINTS.VOCABULARY_TESTS_SYNC),
    pullPhonemeProgress: pull<'progress', SyncedPhonemeProgress>(ENDPOINTS.PHONEME_PROGRESS_SYNC),
    pullSyncData: (request: object) => http.post<ApiResponse>(ENDPOINTS.STATS_SYNC, request),

    pushLearningData: (body: LearningPushBody) =>
      http.post<ApiResponse>(ENDPOINTS.STATS_PUSH, body, IN_BACKGROUND),
    pushVocabularyTests: (body: { tests: SyncedVocabularyTest[] }) =>
      http.post<unknown>(ENDPOINTS.VOCABULARY_TESTS_PUSH, body, IN_BACKGROUND),
    pushPhonemeProgress: (body: { progress: SyncedPhonemeProgress[] }) =>
      http.post<ApiResponse>(ENDPOINTS.PHONEME_PROGRESS_PUSH, body, IN_BACKGROUND),
    fetchEventsForDate: (date: string) =>
      http.get<
        ApiResponse<{ events: Pick<SyncedEvent, 'eventType' | 'entityType' | 'entityId'>[] }>
      >(pathOf(ENDPOINTS.STATS_EVENTS, date)),
  };
};
