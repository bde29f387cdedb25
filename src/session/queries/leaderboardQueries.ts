/*
 * Fetches a leaderboard and the learner's own rank as two separate queries, both through `load`,
 * which sends them by way of `afterPush` and logs failures. The hook returns both queries and one
 * `reload` for the pair, which also runs on focus.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';
import type { LeaderboardPeriod, LeaderboardType } from '@/api/engagement';
import type { ApiResponse } from '@/api/http';
import { createLog } from '@/log';

import { afterPush } from '../afterPush';

import { apiQuery, getErrorMessage } from './apiQuery';
import { useRefreshOnFocus } from './useRefreshOnFocus';

export type LeaderboardScope = 'all' | 'following';

const log = createLog('Leaderboard');

async function load<Data>(ask: () => Promise<ApiResponse<Data>>): Promise<Data> {
  try {
    return await afterPush(() => apiQuery(ask));
  } catch (error) {
    log.error('加载排行榜失败:', getErrorMessage(error));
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
    // The scope 'all' is sent as no scope at all.
    queryFn: () =>
      load(() => apiClient.getLeaderboard(type, period, scope === 'following' ? scope : undefined)),
    staleTime: 0,
  });
  // The key leaves out the scope: switching between all and following loads another list but keeps
  // this rank.
  const own = useQuery({
    queryKey: ['leaderboard', 'rank', type, period],
    queryFn: () => load(() => apiClient.getMyRank(type, period)),
    staleTime: 0,
    // Only keeps the place of the next one: `isPlaceholderData` tells.
    placeholderData: keepPreviousData,
  });
  // `refetch` resolves even when the request fails, so callers must look at the queries for
  // errors.
  const reload = () => Promise.all([list.refetch(), own.refetch()]);
  useRefreshOnFocus(reload);
  return { list, own, reload };
}
