/*
 * Sums up what a learner has done. Three Running totals cover words, days and events; each has an
 * empty start value and a step that adds a record or takes it away, depending on the sign of `by`.
 * getTotals reads them for the whole time, or adds up single day records when a first day is
 * given. The streak is found by walking back from today.
 */
import type { UserId } from '@/ids';
import { DAY_MS, getLocalDateString } from '@/localDate';

import type { ServerContext } from './context';
import {
  COUNTERS,
  type DailyCounters,
  dailyStats,
  favorites,
  learningEvents,
  type LearningEventRecord,
  vocabularyTests,
  wordProgress,
} from './learning';
import { Running } from './running';

/** What a learner has done so far. */
export interface LearnerTotals {
  /** As on the device, words that were only called known count in neither. */
  learned: number;
  mastered: number;
  reviewed: number;
  studyDays: number;
  streakDays: number;
  phonemeRuns: number;
  grammarPoints: number;
  favorites: number;
  vocabularyTests: number;
}

/**
 * A step with -1 has to undo exactly what the step with 1 did. A word that was learned and then
 * mastered counts in both figures but no longer in toReview; one that was skipped and never
 * learned counts nowhere.
 */
export const words = new Running(
  wordProgress,
  () => ({ learned: 0, mastered: 0, toReview: 0 }),
  (total, { status, learnedAt, isSkipped }, by) => {
    if (learnedAt !== null) total.learned += by;
    if (status === 'learned') total.toReview += by;
    else if (!isSkipped) total.mastered += by;
  },
);

type DaySums = DailyCounters & { studyDays: number };

/**
 * A function, not a constant, because addDay changes the object it is given.
 */
const noDays = (): DaySums => ({
  learnedCount: 0,
  masteredCount: 0,
  reviewedCount: 0,
  grammarPracticedCount: 0,
  grammarMasteredCount: 0,
  phonemePracticedCount: 0,
  studyDays: 0,
});

const isActive = (day: DailyCounters | undefined): day is DailyCounters =>
  day !== undefined && COUNTERS.some((counter) => day[counter] > 0);

/**
 * Taking away a day with 5 learned words lowers learnedCount by 5 and studyDays by 1. A day with
 * nothing but zeros changes nothing.
 */
function addDay(sums: DaySums, day: DailyCounters, by: 1 | -1): void {
  for (const counter of COUNTERS) sums[counter] += by * day[counter];
  if (isActive(day)) sums.studyDays += by;
}

export const days = new Running(dailyStats, noDays, addDay);

/** The events of each day. */
export const eventsByDay = new Running(
  learningEvents,
  () => new Map<string, LearningEventRecord[]>(),
  (all, event, by) => {
    // An event is found by identity, so the one taken away must be the same object that was added.
    // A day without events left keeps its empty list.
    const known = all.get(event.eventDate) ?? [];
    if (by > 0) known.push(event);
    else known.splice(known.indexOf(event), 1);
    all.set(event.eventDate, known);
  },
);

/** The totals, or only what was done from the day `since` until today where a day counts. */
export function getTotals(server: ServerContext, userId: UserId, since = ''): LearnerTotals {
  const { store } = server;
  const known = words.of(server, userId);
  // Just the learned, mastered and day figures follow `since`; the streak, favorites and
  // vocabulary tests cover the whole time.
  const sums = since ? sumDays(server, userId, since) : days.of(server, userId);
  return {
    learned: since ? sums.learnedCount : known.learned,
    mastered: since ? sums.masteredCount : known.mastered,
    reviewed: sums.reviewedCount,
    studyDays: sums.studyDays,
    streakDays: countStreak(server, userId),
    phonemeRuns: sums.phonemePracticedCount,
    grammarPoints: sums.grammarPracticedCount,
    favorites: Object.keys(store.ofUser(userId, favorites)).length,
    vocabularyTests: Object.keys(store.ofUser(userId, vocabularyTests)).length,
  };
}

/** The days from `since` until today, oldest first. */
export function listDays(server: ServerContext, since: string): string[] {
  const list: string[] = [];
  // Dates in the form 2024-03-10 sort as text in the order of time. The loop ends when a date
  // falls below `since`, so it needs a real date; one after today gives an empty list.
  for (let time = server.now(); getLocalDateString(time) >= since; time -= DAY_MS)
    list.unshift(getLocalDateString(time));
  return list;
}

function sumDays(server: ServerContext, userId: UserId, since: string): DaySums {
  const table = server.store.ofUser(userId, dailyStats);
  const sums = noDays();
  for (const date of listDays(server, since)) {
    const day = table[date];
    if (day) addDay(sums, day, 1);
  }
  return sums;
}

/** Days in a row up to today; a day that is still empty doesn't break the row. */
function countStreak(server: ServerContext, userId: UserId): number {
  const table = server.store.ofUser(userId, dailyStats);
  const isStudied = (time: number) => isActive(table[getLocalDateString(time)]);
  // With today still empty the count starts at yesterday: two studied days before an empty today
  // give 2. If yesterday is empty too, the result is 0.
  let time = isStudied(server.now()) ? server.now() : server.now() - DAY_MS;
  let streak = 0;
  for (; isStudied(time); time -= DAY_MS) streak += 1;
  return streak;
}
