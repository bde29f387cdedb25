import { apiClient } from '@/api';
import {
  getUnsyncedDailyStatsForPush,
  getUnsyncedEventsWithDailyStats,
  markDailyStatsSynced,
  markEventsSynced,
} from '@/database/statistics';
import type { UserId } from '@/ids';
import { createLog } from '@/log';

import type { MayGoOn } from './types';

const log = createLog('Sync:events');

const EVENT_BATCH = 50;

/** Sends new learning events with the counters of their days or, when there are none, changed counters alone. */
export async function pushLearning(userId: UserId, mayGoOn: MayGoOn = () => true): Promise<void> {
  try {
    while (mayGoOn() && (await pushNext(userId, mayGoOn)) === EVENT_BATCH); // more may be waiting
  } catch (error) {
    if (mayGoOn()) log.error('推送失败:', error);
  }
}

/** Gives the number of events that the server took. */
async function pushNext(userId: UserId, mayGoOn: MayGoOn): Promise<number> {
  const { events, dailyStats } = await getUnsyncedEventsWithDailyStats(userId, EVENT_BATCH);
  if (events.length > 0) {
    if (!mayGoOn()) return 0;
    const sent = events.map(({ userId: _, syncStatus, syncedAt, ...event }) => event);
    const { success } = await apiClient.pushLearningData({ events: sent, dailyStats });
    if (!success) return 0;
    await markEventsSynced(events.map(({ id }) => id));
    return events.length;
  }
  const days = await getUnsyncedDailyStatsForPush(userId);
  if (days.length === 0 || !mayGoOn()) return 0;
  const { success } = await apiClient.pushLearningData({
    events: [],
    dailyStats: days.map(({ updatedAt, ...day }) => day),
  });
  if (success) await markDailyStatsSynced(days);
  return 0;
}
