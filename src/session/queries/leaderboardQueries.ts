import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';
import type { LeaderboardPeriod, LeaderboardType } from '@/api/engagement';
import { createLog } from '@/log';

import { apiQuery } from './apiQuery';
import { useRefreshOnFocus } from './useRefreshOnFocus';

export type LeaderboardScope = 'all' | 'following';

const log = createLog('Leaderboard');

async function logged<Data>(load: Promise<Data>): Promise<Data> {
  try {
    return await load;
  } catch (error) {
    log.error('加载排行榜失败:', error);
    throw error;
  }
}

/** The best by one measure, and the learner's own place among everybody: both anew on each visit. */
export function useLeaderboardQueries(
  type: LeaderboardType,
  period: LeaderboardPeriod,
  scope: LeaderboardScope,
) {
  const list = useQuery({
    queryKey: ['leaderboard', 'list', type, period, scope],
    queryFn: () =>
      logged(
        apiQuery(() =>
          apiClient.getLeaderboard(type, period, scope === 'following' ? scope : undefined),
        ),
      ),
    staleTime: 0,
  });
  const own = useQuery({
    queryKey: ['leaderboard', 'rank', type, period],
    queryFn: () => logged(apiQuery(() => apiClient.getMyRank(type, period))),
    staleTime: 0,
    // Only keeps the place of the next one: `isPlaceholderData` tells.
    placeholderData: keepPreviousData,
  });
  const reload = () => Promise.all([list.refetch(), own.refetch()]);
  useRefreshOnFocus(reload);
  return { list, own, reload };
}
