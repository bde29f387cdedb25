import type { UserId } from '@/ids';
import { DAY_MS, getLocalDateString } from '@/localDate';

import type { Changed } from './changes';
import type { ServerContext } from './context';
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

export type DailyCounters = Record<(typeof COUNTERS)[number], number>;

export interface DailyStatsRecord extends DailyCounters, Changed {
  date: string;
  updatedAt: number;
}

export interface LearningEventRecord extends Changed {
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

export interface LearnerTotals {
  /** Words learned or mastered. */
  learned: number;
  mastered: number;
  studyDays: number;
  streakDays: number;
  phonemeRuns: number;
  grammarPoints: number;
  favorites: number;
  vocabularyTests: number;
}

/** The totals, or only those of the days from `since` on where a day counts. */
export function getTotals(server: ServerContext, userId: UserId, since = ''): LearnerTotals {
  const { store } = server;
  const words = Object.values(store.ofUser(userId, wordProgress));
  const days = Object.values(store.ofUser(userId, dailyStats)).filter(
    (day) => day.date >= since && COUNTERS.some((counter) => day[counter] > 0),
  );
  const sum = (counter: keyof DailyCounters): number =>
    days.reduce((total, day) => total + day[counter], 0);
  return {
    learned: since ? sum('learnedCount') : words.length,
    mastered: words.filter(({ status }) => status === 'mastered').length,
    studyDays: days.length,
    streakDays: countStreak(new Set(days.map(({ date }) => date)), server.now()),
    phonemeRuns: sum('phonemePracticedCount'),
    grammarPoints: sum('grammarPracticedCount'),
    favorites: Object.keys(store.ofUser(userId, favorites)).length,
    vocabularyTests: Object.keys(store.ofUser(userId, vocabularyTests)).length,
  };
}

/** Days in a row up to today; a day that is still empty doesn't break the row. */
function countStreak(days: ReadonlySet<string>, now: number): number {
  let time = days.has(getLocalDateString(now)) ? now : now - DAY_MS;
  let streak = 0;
  for (; days.has(getLocalDateString(time)); time -= DAY_MS) streak += 1;
  return streak;
}
