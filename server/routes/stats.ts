/*
 * Takes in learning events, daily counters and vocabulary tests from a user's devices and hands
 * them out again page by page. Pushed events are stored first; then the counters of each day
 * concerned are raised from the stored events and the device's own numbers, and rewards are worked
 * out last. What is stored gets a changedAt from nextChangeTime. Pushing the same data again
 * leaves stored events, counters and tests as they were.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { nextChangeTime, pullPage } from '../changes';
import type { Fields } from '../http/fields';
import { ok } from '../http/reply';
import { route, type Call, type Route } from '../http/route';
import {
  COUNTERS,
  dailyStats,
  learningEvents,
  vocabularyTests,
  type DailyCounters,
} from '../learning';
import { reward } from '../rewards';
import { days, eventsByDay } from '../totals';

/**
 * Kinds that are not listed here are still stored as events but raise no counter.
 */
const COUNTER_OF_EVENT: Record<string, keyof DailyCounters | undefined> = {
  word_learned: 'learnedCount',
  word_mastered: 'masteredCount',
  word_reviewed: 'reviewedCount',
  grammar_practiced: 'grammarPracticedCount',
  grammar_mastered: 'grammarMasteredCount',
};

const eventsOf = ({ server, userId }: Call) => server.store.ofUser(userId, learningEvents);
const eventsOn = (call: Call, date: string) =>
  eventsByDay.of(call.server, call.userId).get(date) ?? [];

/** An event counts once per kind and entity, from whichever device it comes first. Gives its day. */
function takeEvent(call: Call, event: Fields): string {
  const eventType = event.text('eventType');
  const entityType = event.text('entityType');
  const entityId = event.optionalText('entityId');
  const eventDate = event.text('eventDate');
  // The date is not part of the key: a word learned on Monday and pushed again with Tuesday's date
  // stays one event, on Monday.
  const key = `${eventType}_${entityType}_${entityId}`;
  if (eventsOf(call)[key]) return eventDate;
  // Stored through eventsByDay because eventsOn reads the events of a date from there.
  eventsByDay.put(call.server, call.userId, key, {
    id: event.text('id'),
    eventType,
    entityType,
    entityId,
    quantity: event.optionalNumber('quantity') ?? 1,
    eventDate,
    eventTime: event.number('eventTime'),
    changedAt: nextChangeTime(call.server),
  });
  return eventDate;
}

/**
 * The counters of a day only grow: each is the highest of what the server had, what this device counted
 * and what the events of all devices add up to. So a repeated push changes nothing.
 */
function raiseDay(call: Call, date: string, counted: Fields | null): void {
  const { server, userId } = call;
  const known = server.store.ofUser(userId, dailyStats)[date];
  // With 3 known, 5 from the device and 4 events, this step gives 5 and the events below leave it
  // there; with 6 events it would end at 6.
  const counters = Object.fromEntries(
    COUNTERS.map((name) => [
      name,
      Math.max(known?.[name] ?? 0, counted?.optionalNumber(name) ?? 0),
    ]),
  ) as DailyCounters;
  const fromEvents: Partial<DailyCounters> = {};
  // Each event adds one, whatever its quantity.
  for (const { eventType } of eventsOn(call, date)) {
    const counter = COUNTER_OF_EVENT[eventType];
    if (counter) fromEvents[counter] = (fromEvents[counter] ?? 0) + 1;
  }
  for (const name of COUNTERS) counters[name] = Math.max(counters[name], fromEvents[name] ?? 0);
  // An unchanged day keeps its old changedAt. A day not yet known is stored even if all its
  // counters are zero.
  if (known && COUNTERS.every((name) => known[name] === counters[name])) return;
  days.put(server, userId, date, {
    date,
    ...counters,
    updatedAt: server.now(),
    changedAt: nextChangeTime(server),
  });
}

export const statsRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.STATS_PUSH, (call) => {
    // Must come before the days are raised, since raiseDay counts the stored events. The set keeps
    // each date once.
    const dates = new Set(call.body.list('events').map((event) => takeEvent(call, event)));
    for (const day of call.body.list('dailyStats')) {
      raiseDay(call, day.text('date'), day);
      // What remains in the set are days with events but no counters from the device; they are
      // raised from events alone.
      dates.delete(day.text('date'));
    }
    for (const date of dates) raiseDay(call, date, null);
    reward(call);
    return ok();
  }),
  route('GET', `${ENDPOINTS.STATS_EVENTS}/:date`, (call) =>
    ok({
      events: eventsOn(call, call.params.date).map(({ eventType, entityType, entityId }) => ({
        eventType,
        entityType,
        entityId,
      })),
    }),
  ),
  route('POST', ENDPOINTS.DAILY_STATS_SYNC, (call) =>
    pullPage(call, 'dailyStats', call.server.store.ofUser(call.userId, dailyStats)),
  ),
  route('POST', ENDPOINTS.TODAY_EVENTS_SYNC, (call) =>
    pullPage(call, 'events', eventsOn(call, call.body.text('date'))),
  ),
  route('POST', ENDPOINTS.VOCABULARY_TESTS_PUSH, (call) => {
    const tests = call.server.store.ofUser(call.userId, vocabularyTests);
    // The first push of an id wins. The right side is evaluated only for a new id, so a repeated
    // test takes no new change time.
    for (const test of call.body.list('tests'))
      tests[test.text('id')] ??= { ...test.raw, changedAt: nextChangeTime(call.server) };
    reward(call);
    return ok();
  }),
  route('POST', ENDPOINTS.VOCABULARY_TESTS_SYNC, (call) =>
    pullPage(call, 'tests', call.server.store.ofUser(call.userId, vocabularyTests)),
  ),
];
