/*
 * Defines the records kept of each learner and a storage slot for each kind. Callers hand a slot
 * and a user id to the store and get that learner's table, a plain object from key to record. Each
 * slot is given a function that builds a new empty table.
 */
import type { Changed } from './changes';
import { slot } from './store';

/** What the server knows of one learner. Every record is kept under the key that makes it unique. */

export interface FavoriteRecord extends Changed {
  wordId: string;
  createdAt: number;
}

export interface DifficultRecord extends Changed {
  wordId: string;
  wrongCount: number;
  /** Since the last wrong answer. */
  correctCount: number;
  lastWrongAt: number;
  createdAt: number;
}

export interface WordProgressRecord extends Changed {
  id: string;
  wordId: string;
  status: 'learned' | 'mastered';
  learnedAt: number | null;
  masteredAt: number | null;
  /**
   * True for a word that was called known without being learned; learning it later sets this to
   * false and the status to learned.
   */
  isSkipped: boolean;
  updatedAt: number;
}

export const COUNTERS = [
  'learnedCount',
  'masteredCount',
  'reviewedCount',
  'grammarPracticedCount',
  'grammarMasteredCount',
  'phonemePracticedCount',
] as const;

/**
 * Derived from COUNTERS, so a name added there becomes a required field of every daily record.
 */
export type DailyCounters = Record<(typeof COUNTERS)[number], number>;

export interface DailyStatsRecord extends DailyCounters, Changed {
  /**
   * A local date such as 2023-11-15, by which the learning path looks the day up.
   */
  date: string;
  updatedAt: number;
}

export interface LearningEventRecord extends Changed {
  /**
   * Comes with the event from the device, so a repeated push meets the same record.
   */
  id: string;
  eventType: string;
  entityType: string;
  entityId: string | null;
  quantity: number;
  eventDate: string;
  eventTime: number;
}

/** Records that the application sends and gets back as they were. */
export type KeptRecord = Changed & Readonly<Record<string, unknown>>;

type Table<T> = Record<string, T>;

export const favorites = slot('favorites', (): Table<FavoriteRecord> => ({}));
export const difficultWords = slot('difficultWords', (): Table<DifficultRecord> => ({}));
export const wordProgress = slot('wordProgress', (): Table<WordProgressRecord> => ({}));
export const dailyStats = slot('dailyStats', (): Table<DailyStatsRecord> => ({}));
export const learningEvents = slot('learningEvents', (): Table<LearningEventRecord> => ({}));
export const vocabularyTests = slot('vocabularyTests', (): Table<KeptRecord> => ({}));
export const phonemeProgress = slot('phonemeProgress', (): Table<KeptRecord> => ({}));
