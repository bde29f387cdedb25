/*
 * Decides whose lists are shown, which tabs they have and which one is active, then loads the
 * pages for that pair. The rows get the reload function too.
 */
import { useState } from 'react';

import type { UserId } from '@/ids';
import { createLog } from '@/log';
import { useCurrentUser } from '@/session';
import { type FollowTab, useFollowPages } from '@/session/queries/peopleQueries';

import { usePersonRows } from '../usePersonRows';

const log = createLog('FollowList');
const TABS = ['following', 'followers'] as const;
const OWN_TABS = [...TABS, 'mutual'] as const;

/** Whom somebody follows, and by whom they are followed; the learner's own lists without a `userId`. */
export function useFollowList(userId?: UserId, initialTab: FollowTab = 'following') {
  const myId = useCurrentUser()?.id ?? ('' as UserId);
  const isOwnList = !userId || userId === myId;
  const tabs: readonly FollowTab[] = isOwnList ? OWN_TABS : TABS;
  // The initialTab counts at the first render only.
  const [chosenTab, switchTab] = useState(initialTab);
  // A tab that is not offered falls back: mutual asked for on another person's lists becomes
  // following.
  const activeTab = tabs.includes(chosenTab) ? chosenTab : 'following';
  // Set only by a pull to refresh, so loading for other reasons doesn't show its spinner.
  const [refreshing, setRefreshing] = useState(false);
  const pages = useFollowPages(userId || myId, activeTab);
  const getRow = usePersonRows(log, pages.reload);

  async function refresh() {
    setRefreshing(true);
    await pages.reload();
    setRefreshing(false);
  }

  return {
    tabs,
    activeTab,
    switchTab,
    pages,
    refreshing,
    onRefresh: () => void refresh(),
    getRow,
  };
}
