import type { SyncedEvent } from '@/api';
import type { UserId, WordId } from '@/ids';
import type { Execute } from '@/platform/sqlite/types';

import { type DailyStats, type DayCounter, incrementDailyStats, readDays } from './dailyStats';
import { getDatabase } from './databaseManager';
import { placeholders, readCount, readRows, runWrite, runWriteTransaction } from './query';
import type { LocalWord } from './records';
import { rowToLocalWord, type WordRow } from './rowMappers';
import { storePulled } from './storePulled';

export type LearningEventType =
  'word_learned' | 'word_mastered' | 'word_reviewed' | 'grammar_practiced' | 'grammar_mastered';

export type LearningEntityType = 'word' | 'grammar';

export interface LearningEvent {
  id: string;
  userId: UserId;
  eventType: LearningEventType;
  entityType: LearningEntityType;
  /** A word id or a grammar point code. */
  entityId: string | null;
  quantity: number;
  /** The local day. */
  eventDate: string;
  eventTime: number;
  syncStatus: 'pending' | 'synced' | 'failed';
  syncedAt: number | null;
}

export type NewLearningEvent = Omit<LearningEvent, 'syncStatus' | 'syncedAt'>;

interface EventRow {
  id: string;
  user_id: UserId;
  event_type: LearningEventType;
  entity_type: LearningEntityType;
  entity_id: string | null;
  quantity: number;
  event_date: string;
  event_time: number;
  sync_status: LearningEvent['syncStatus'];
  synced_at: number | null;
}

/**
 * False when the user has such an event of that entity already: there is at most one of a kind, whatever its day.
 * Only for use inside a write task.
 */
export async function insertLearningEvent(
  execute: Execute,
  event: NewLearningEvent,
): Promise<boolean> {
  const insert = async (id: string): Promise<boolean> => {
    const row = { ...toRow(event), id, user_id: event.userId };
    const { rowsAffected } = await execute(
      `INSERT INTO learning_events (${Object.keys(row).join(', ')})
       VALUES (${placeholders(Object.keys(row))}) ON CONFLICT DO NOTHING`,
      Object.values(row),
    );
    return rowsAffected > 0;
  };
  if (await insert(event.id)) return true;
  // Among thousands of words two may have the same short id.
  return event.entityId !== null && insert(`${event.id}_${event.entityId}`);
}

/** Stores a new event and counts it on its day, or does neither. Only for use inside a write transaction. */
export async function recordEventWithDailyStats(
  execute: Execute,
  event: NewLearningEvent,
  counter: DayCounter,
): Promise<boolean> {
  if (!(await insertLearningEvent(execute, event))) return false;
  await incrementDailyStats(execute, event.userId, event.eventDate, counter);
  return true;
}

/** Left to itself, SQLite would go through all events of the kind for those of one day. */
const BY_TIME = 'INDEXED BY idx_learning_events_time';

/** Both times included, the oldest event first. */
export async function getEventEntityIds(
  userId: UserId,
  eventType: LearningEventType,
  start: number,
  end: number,
): Promise<WordId[]> {
  const rows = await readRows<{ entity_id: WordId }>(
    `SELECT entity_id FROM learning_events ${BY_TIME}
     WHERE user_id = ? AND event_type = ? AND entity_type = 'word' AND event_time BETWEEN ? AND ?
       AND entity_id <> ''
     ORDER BY event_time`,
    [userId, eventType, start, end],
  );
  return rows.map((row) => row.entity_id);
}

/** The words of the same events, as far as the dictionary has them. */
export async function getEventsWithWords(
  userId: UserId,
  eventType: LearningEventType,
  start: number,
  end: number,
): Promise<LocalWord[]> {
  const rows = await readRows<WordRow>(
    `SELECT w.* FROM learning_events e ${BY_TIME} JOIN words w ON w.id = e.entity_id
     WHERE e.user_id = ? AND e.event_type = ? AND e.entity_type = 'word'
       AND e.event_time BETWEEN ? AND ?
     ORDER BY e.event_time`,
    [userId, eventType, start, end],
  );
  return rows.map(rowToLocalWord);
}

/** The words of events that only the server has, in no particular order. */
export async function getWordsByIds(wordIds: readonly string[]): Promise<LocalWord[]> {
  if (wordIds.length === 0) return [];
  const rows = await readRows<WordRow>(
    `SELECT * FROM words WHERE id IN (${placeholders(wordIds)})`,
    [...wordIds],
  );
  return rows.map(rowToLocalWord);
}

export function getPendingEventsCount(userId: UserId): Promise<number> {
  return readCount(
    "SELECT COUNT(*) AS count FROM learning_events WHERE user_id = ? AND sync_status = 'pending'",
    [userId],
  );
}

export async function getUnsyncedEvents(userId: UserId, limit = 100): Promise<LearningEvent[]> {
  return readPending((await getDatabase()).execute, userId, limit);
}

/** Pending events with the counters of their days, both from the same moment. */
export async function getUnsyncedEventsWithDailyStats(
  userId: UserId,
  limit = 50,
): Promise<{ events: LearningEvent[]; dailyStats: DailyStats[] }> {
  // Asked every few seconds and mostly in vain, which must cost no more than one query.
  if ((await getUnsyncedEvents(userId, 1)).length === 0) return { events: [], dailyStats: [] };
  return runWriteTransaction(async (execute) => {
    const events = await readPending(execute, userId, limit);
    const dates = [...new Set(events.map(({ eventDate }) => eventDate))];
    return { events, dailyStats: await readDays(execute, userId, dates) };
  });
}

async function readPending(
  execute: Execute,
  userId: UserId,
  limit: number,
): Promise<LearningEvent[]> {
  const { rows } = await execute<EventRow>(
    `SELECT * FROM learning_events WHERE user_id = ? AND sync_status = 'pending'
     ORDER BY event_time LIMIT ?`,
    [userId, limit],
  );
  return rows.map(toEventRow);
}

/** The ids are enough: a stored event never changes. */
export async function markEventsSynced(ids: readonly string[]): Promise<void> {
  if (ids.length === 0) return;
  await runWrite(
    `UPDATE learning_events SET sync_status = 'synced', synced_at = ?
     WHERE id IN (${placeholders(ids)})`,
    [Date.now(), ...ids],
  );
}

/** Such an event is not sent again. */
export async function markEventsFailed(ids: readonly string[]): Promise<void> {
  if (ids.length === 0) return;
  await runWrite(
    `UPDATE learning_events SET sync_status = 'failed' WHERE id IN (${placeholders(ids)})`,
    [...ids],
  );
}

/** Adds the events that are missing here; gives their number. */
export function insertEventsFromServer(
  userId: UserId,
  events: readonly SyncedEvent[],
): Promise<number> {
  const synced = { sync_status: 'synced', synced_at: Date.now() };
  return storePulled(
    'learning_events',
    userId,
    events.map((event) => ({ ...toRow(event), ...synced })),
  );
}

const toRow = (event: SyncedEvent | NewLearningEvent) => ({
  id: event.id,
  event_type: event.eventType,
  entity_type: event.entityType,
  entity_id: event.entityId,
  quantity: event.quantity,
  event_date: event.eventDate,
  event_time: event.eventTime,
});

function toEventRow(row: EventRow): LearningEvent {
  return {
    id: row.id,
    userId: row.user_id,
    eventType: row.event_type,
    entityType: row.entity_type,
    entityId: row.entity_id,
    quantity: row.quantity,
    eventDate: row.event_date,
    eventTime: row.event_time,
    syncStatus: row.sync_status,
    syncedAt: row.synced_at,
  };
}
