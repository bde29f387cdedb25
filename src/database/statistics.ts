/*
 * Turns learning activity into events and day counters, and reads both back as statistics. An
 * event passes through `writeLearningEvent`, which derives its local day and its id and hands it
 * on together with the counter it raises; `recordLearningEvent` only adds a write transaction
 * around that. Queries take any instant of a day and turn it into a local date before they reach
 * the tables. Day rows leave through `toCounts`, which strips them to the counts and the date. The
 * words of a day are the one thing that may come from the server, when no local event names any.
 */
import { apiClient, type DailyCounts } from '@/api';
import { unwrapReply } from '@/api/unwrapReply';
import type { UserId, WordId } from '@/ids';
import { DAY_MS, getLocalDateString, parseLocalDate } from '@/localDate';
import { createLog } from '@/log';
import type { Execute } from '@/platform/sqlite/types';
import { generateShortId } from '@/shortId';

import * as days from './dailyStats';
import * as events from './learningEvents';
import { runWriteTransaction } from './query';
import type { LocalWord } from './records';
import { calculateStreakDays } from './streak';
import { getTotalLearnedCount, getTotalMasteredCount } from './wordProgress';

export { getLastSyncTime, markDailyStatsSynced } from './dailyStats';
export { insertDailyStatsFromServer as upsertDailyStatsFromServer } from './dailyStats';
export {
  getPendingEventsCount,
  getUnsyncedEvents,
  insertEventsFromServer as upsertEventsFromServer,
  markEventsFailed,
  markEventsSynced,
} from './learningEvents';

const log = createLog('StatsService');

/**
 * The record must name every event type, so a new one doesn't compile until it has a counter.
 * Phoneme practice has no event type: its counter is missing here and is raised directly.
 */
const COUNTERS: Record<events.LearningEventType, days.DayCounter> = {
  word_learned: 'learned_count',
  word_mastered: 'mastered_count',
  word_reviewed: 'reviewed_count',
  grammar_practiced: 'grammar_practiced_count',
  grammar_mastered: 'grammar_mastered_count',
};

/**
 * What a day without a row counts as. The date is left out because it must be added for each use,
 * in a new object, so that this shared one stays as it is.
 */
const NO_COUNTS: Omit<DailyCounts, 'date'> = {
  learnedCount: 0,
  masteredCount: 0,
  reviewedCount: 0,
  grammarPracticedCount: 0,
  grammarMasteredCount: 0,
  phonemePracticedCount: 0,
};

/** A day is named by any instant of it. */
type Instant = number | Date;

export interface OverviewStats {
  totalLearned: number;
  totalMastered: number;
  totalDays: number;
  streakDays: number;
}

/** True when the event was new: each kind counts once for an entity, for all time. */
export function recordLearningEvent(
  userId: UserId,
  eventType: events.LearningEventType,
  entityId: string | null,
  entityType: events.LearningEntityType = 'word',
  eventTime = Date.now(),
): Promise<boolean> {
  // The default for `eventTime` is taken when the function is called, before the transaction
  // begins, so an event that has to wait keeps the time at which it was reported.
  return runWriteTransaction((execute) =>
    writeLearningEvent(execute, userId, eventType, entityId, entityType, eventTime),
  );
}

/** The same inside a write transaction. */
export function writeLearningEvent(
  execute: Execute,
  userId: UserId,
  eventType: events.LearningEventType,
  entityId: string | null,
  entityType: events.LearningEntityType = 'word',
  eventTime = Date.now(),
): Promise<boolean> {
  // The day follows from the time of the event and not from the present, so an event handed in
  // later still counts for the day on which it happened.
  const eventDate = getLocalDateString(eventTime);
  // Holds the day but not the time: the same event reported twice on one day gives the same key,
  // while on a later day it gives another. The id alone therefore can't make an event count once
  // for all time. An event without an entity has 'none' in that place.
  const key = [userId, eventType, entityType, entityId ?? 'none', eventDate].join('_');
  const event = {
    id: generateShortId(key, 0),
    userId,
    eventType,
    entityType,
    entityId,
    quantity: 1,
    eventDate,
    eventTime,
  };
  // Event and counter go through the same `execute`, so they are kept or rolled back together with
  // the rest of the caller's transaction.
  return events.recordEventWithDailyStats(execute, event, COUNTERS[eventType]);
}

/**
 * An `eventTime` that is left out is passed on as undefined, which makes the default of
 * `recordLearningEvent` apply.
 */
const recordWord =
  (eventType: events.LearningEventType) => (userId: UserId, wordId: WordId, eventTime?: number) =>
    recordLearningEvent(userId, eventType, wordId, 'word', eventTime);

/**
 * The entity type is part of the event's key, so a point code that happens to equal a word id
 * doesn't collide with that word.
 */
const recordGrammar =
  (eventType: events.LearningEventType) =>
  (userId: UserId, pointCode: string, eventTime?: number) =>
    recordLearningEvent(userId, eventType, pointCode, 'grammar', eventTime);

export const recordWordLearned = recordWord('word_learned');
export const recordWordMastered = recordWord('word_mastered');
export const recordWordReviewed = recordWord('word_reviewed');
export const recordGrammarPracticed = recordGrammar('grammar_practiced');
export const recordGrammarMastered = recordGrammar('grammar_mastered');

/**
 * Raises the counter without an event. No entity is passed on, so a repeated practice can't be
 * told from a first one.
 */
export function recordPhonemePractice(userId: UserId): Promise<void> {
  return days.incrementDailyStatsOnly(userId, getLocalDateString(), 'phoneme_practiced_count');
}

/** The same inside a write transaction. */
export const writePhonemePractice = (execute: Execute, userId: UserId): Promise<void> =>
  days.incrementDailyStats(execute, userId, getLocalDateString(), 'phoneme_practiced_count');

export async function getTodayStats(userId: UserId): Promise<DailyCounts & { userId: UserId }> {
  // Taken once for both the query and the empty result, so that the answer is about one day even
  // if midnight passes in between.
  const date = getLocalDateString();
  const today = await days.getDailyStats(userId, date);
  return { userId, ...(today ? toCounts(today) : { ...NO_COUNTS, date }) };
}

/** Both days included; days on which nothing happened are left out. */
export async function getDailyStatsRange(
  userId: UserId,
  firstDay: Instant,
  lastDay: Instant,
): Promise<DailyCounts[]> {
  // The time of day is dropped here: two instants within the same day ask for just that day.
  const [first, last] = [getLocalDateString(firstDay), getLocalDateString(lastDay)];
  return (await days.getDailyStatsRange(userId, first, last)).map(toCounts);
}

export async function getDailyStatsForDates(
  userId: UserId,
  dates: readonly string[],
): Promise<DailyCounts[]> {
  return (await days.getDailyStatsForDates(userId, dates)).map(toCounts);
}

export async function getOverviewStats(userId: UserId): Promise<OverviewStats> {
  const [totalLearned, totalMastered, totalDays, activeDates] = await Promise.all([
    getTotalLearnedCount(userId),
    getTotalMasteredCount(userId),
    days.getTotalDays(userId),
    days.getActiveDates(userId),
  ]);
  // The streak needs the dates with the latest first and without duplicates. Today, yesterday and
  // the day three days ago give 2, since the third date isn't the expected one; no dates at all
  // give 0.
  return { totalLearned, totalMastered, totalDays, streakDays: calculateStreakDays(activeDates) };
}

export const getLearnedWordsOnDate = (userId: UserId, day: Instant) =>
  getEventsForDate(userId, day, 'word_learned');

export const getMasteredWordsOnDate = (userId: UserId, day: Instant) =>
  getEventsForDate(userId, day, 'word_mastered');

/** The ids of the day's words: of one kind of event, or the learned ones and then the mastered ones. */
export async function getEventsForDate(
  userId: UserId,
  day: Instant,
  eventType?: events.LearningEventType,
): Promise<WordId[]> {
  // The two lists are joined without removing duplicates, so a word with both kinds of event on
  // that day can appear twice.
  const types = eventType ? [eventType] : (['word_learned', 'word_mastered'] as const);
  // The results keep the order of `types`, whichever query ends first, so the learned words stay
  // in front.
  const ids = await Promise.all(
    types.map((type) => events.getEventEntityIds(userId, type, ...getDateRange(day))),
  );
  return ids.flat();
}

/** The words of a day, from the server when this device has none; fails when that can't be asked. */
export async function getLearningWordsByDate(
  userId: UserId,
  day: Instant,
  eventType: events.LearningEventType,
): Promise<LocalWord[]> {
  const words = await events.getEventsWithWords(userId, eventType, ...getDateRange(day));
  // One local word is enough to keep the server out of it: its answer is never merged with a
  // partial local one. A day that is empty here is asked for again at each call.
  return words.length > 0
    ? words
    : events.getWordsByIds(await fetchWordIds(getLocalDateString(day), eventType));
}

async function fetchWordIds(date: string, eventType: events.LearningEventType): Promise<string[]> {
  try {
    // Within this block `events` is the list from the reply and hides the imported module of that
    // name.
    const { events } = unwrapReply(await apiClient.fetchEventsForDate(date));
    // The reply may hold events of other kinds and about grammar. The empty array makes `flatMap`
    // drop an event whose id is null or empty.
    return events
      .filter((event) => event.eventType === eventType && event.entityType === 'word')
      .flatMap(({ entityId }) => entityId || []);
  } catch (error) {
    // Thrown again after logging, because an empty list would look to the caller like a day
    // without words.
    log.error('从服务端获取历史事件失败:', error instanceof Error ? error.message : error);
    throw error;
  }
}

/** What one push of learning events carries. */
export async function getUnsyncedEventsWithDailyStats(
  userId: UserId,
  limit?: number,
): Promise<{ events: events.LearningEvent[]; dailyStats: DailyCounts[] }> {
  const unsynced = await events.getUnsyncedEventsWithDailyStats(userId, limit);
  return { events: unsynced.events, dailyStats: unsynced.dailyStats.map(toCounts) };
}

/** Days to push by themselves. `markDailyStatsSynced` wants their `updatedAt`, the server doesn't. */
export async function getUnsyncedDailyStatsForPush(
  userId: UserId,
  limit?: number,
): Promise<(DailyCounts & Pick<days.DailyStats, 'id' | 'updatedAt'>)[]> {
  const unsynced = await days.getUnsyncedDailyStats(userId, limit);
  // `toCounts` drops both the id and `updatedAt`, so they are taken from the row itself.
  return unsynced.map((day) => ({ id: day.id, updatedAt: day.updatedAt, ...toCounts(day) }));
}

/** The first and the last millisecond of the local day. */
function getDateRange(day: Instant): [start: number, end: number] {
  // The detour through the date string removes the time of day, so each instant of a day gives the
  // same start.
  const start = parseLocalDate(getLocalDateString(day)).getTime();
  return [start, start + DAY_MS - 1];
}

/**
 * Copies field by field because the rows passed in may carry more than their type says here, such
 * as an id, and a spread would let that through to the callers and the server.
 */
function toCounts(day: DailyCounts): DailyCounts {
  return {
    date: day.date,
    learnedCount: day.learnedCount,
    masteredCount: day.masteredCount,
    reviewedCount: day.reviewedCount,
    grammarPracticedCount: day.grammarPracticedCount,
    grammarMasteredCount: day.grammarMasteredCount,
    phonemePracticedCount: day.phonemePracticedCount,
  };
}
