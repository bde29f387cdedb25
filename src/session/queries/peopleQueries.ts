import {
  type InfiniteData,
  type QueryClient,
  useMutation,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { apiClient } from '@/api/apiClient';
import type { FollowListItem, FollowStatus } from '@/api/community';
import type { UserId } from '@/ids';
import { createLog } from '@/log';

import { apiQuery } from './apiQuery';
import { changeCached } from './changeCached';
import { type NumberedPage, useNumberedPages } from './useNumberedPages';
import { useRefreshOnFocus } from './useRefreshOnFocus';

export type FollowTab = 'following' | 'followers' | 'mutual';

/** Invalidating a key covers all that begin with it. */
export const peopleKeys = {
  all: ['people'],
  profile: (userId: UserId) => ['people', 'profile', userId],
  lists: () => ['people', 'list'],
  list: (userId: UserId, tab: FollowTab) => ['people', 'list', userId, tab],
  searches: () => ['people', 'search'],
  search: (keyword: string) => ['people', 'search', keyword],
} as const;

const profileLog = createLog('UserProfile');
const listLog = createLog('FollowList');
const searchLog = createLog('UserSearch');

/** What others may see of somebody; fetched anew at each visit. */
export function useUserPublicProfile(userId: UserId) {
  const query = useQuery({
    queryKey: peopleKeys.profile(userId),
    async queryFn() {
      try {
        return await apiQuery(() => apiClient.getUserPublicProfile(userId));
      } catch (error) {
        profileLog.warn('加载失败:', error);
        throw error;
      }
    },
    staleTime: 0,
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

const fetchFollows = (userId: UserId, tab: FollowTab, page: number) => {
  if (tab === 'mutual') return apiClient.getMutualList(page);
  return tab === 'followers'
    ? apiClient.getFollowerList(page, userId)
    : apiClient.getFollowingList(page, userId);
};

/** One of somebody's lists; each time one turns to it, it begins anew. */
export function useFollowPages(userId: UserId, tab: FollowTab) {
  const queryClient = useQueryClient();
  const queryKey = peopleKeys.list(userId, tab);
  const pages = useNumberedPages<FollowListItem>({
    queryKey,
    async fetchPage(page) {
      try {
        return await apiQuery(() => fetchFollows(userId, tab, page));
      } catch (error) {
        listLog.warn('加载失败:', error);
        throw error;
      }
    },
    idOf: (person) => person.userId,
  });
  const renew = useEffectEvent(() => {
    // Without any data the first load is on its way by itself.
    if (queryClient.getQueryData(queryKey)) void pages.reload();
  });
  useEffect(() => renew(), [userId, tab]);
  return pages;
}

/** Those whose name holds the text; the ones found before stay until the answer comes. */
export const useFoundUsers = (keyword: string) =>
  useQuery<FollowListItem[]>({
    queryKey: peopleKeys.search(keyword),
    async queryFn() {
      try {
        return (await apiQuery(() => apiClient.searchUsers(keyword))).items;
      } catch (error) {
        searchLog.warn('搜索失败:', error);
        throw error;
      }
    },
    staleTime: 0,
    placeholderData: (found) => (found?.length ? found : undefined),
  });

const AFTER_CHANGE: Record<FollowStatus, FollowStatus> = {
  following: 'none',
  mutual: 'followed_by',
  followed_by: 'mutual',
  none: 'following',
};

/** A status that this version doesn't know counts as none. */
const getStatusAfterChange = (status: FollowStatus): FollowStatus =>
  Object.hasOwn(AFTER_CHANGE, status) ? AFTER_CHANGE[status] : 'following';

export const isFollowed = (status: FollowStatus): boolean =>
  status === 'following' || status === 'mutual';

interface FollowChange {
  userId: UserId;
  /** Before the change. */
  status: FollowStatus;
}

/** In every list and search that shows the person. */
function showStatus(queryClient: QueryClient, userId: UserId, followStatus: FollowStatus): void {
  const change = (people: readonly FollowListItem[]) =>
    people.map((person) => (person.userId === userId ? { ...person, followStatus } : person));
  changeCached<readonly FollowListItem[]>(queryClient, peopleKeys.searches(), change);
  changeCached<InfiniteData<NumberedPage<FollowListItem>>>(
    queryClient,
    peopleKeys.lists(),
    (data) => ({
      ...data,
      pages: data.pages.map((page) => ({ ...page, items: change(page.items) })),
    }),
  );
}

/** Follows somebody, or no longer does. */
export function useChangeFollow() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ userId, status }: FollowChange) =>
      isFollowed(status) ? apiClient.unfollowUser(userId) : apiClient.followUser(userId),
    onSuccess: (_, { userId, status }) =>
      showStatus(queryClient, userId, getStatusAfterChange(status)),
  });
}
