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

/** Sends new learning events with the counters of their days or, when there are none, changed counters alone. */
export async function pushLearning(userId: UserId, mayGoOn: MayGoOn = () => true): Promise<void> {
  try {
    const { events, dailyStats } = await getUnsyncedEventsWithDailyStats(userId);
    if (events.length > 0) {
      if (!mayGoOn()) return;
      const sent = events.map(({ userId: _, syncStatus, syncedAt, ...event }) => event);
      const { success } = await apiClient.pushLearningData({ events: sent, dailyStats });
      if (success) await markEventsSynced(events.map(({ id }) => id));
      return;
    }
    const days = await getUnsyncedDailyStatsForPush(userId);
    if (days.length === 0 || !mayGoOn()) return;
    const { success } = await apiClient.pushLearningData({
      events: [],
      dailyStats: days.map(({ updatedAt, ...day }) => day),
    });
    if (success) await markDailyStatsSynced(days);
  } catch (error) {
    if (mayGoOn()) log.error('推送失败:', error);
  }
}
