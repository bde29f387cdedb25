/*
 * Loads the roots of a library together with the learner's progress, and keeps the search query
 * and the filter. A new query, user or tag causes a fresh load, whereas the filter is applied in
 * memory during render. Before any load the word index has to be built, which findIndex takes care
 * of, along with choosing the library or the whole dictionary.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import {
  buildRootIndex,
  countRootProgress,
  getAllRoots,
  type RootCounts,
  type RootEntry,
  searchRoots,
} from '@/database';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useUserStore } from '@/session';

const log = createLog('RootMap');

export type RootFilter = 'all' | 'lit' | 'unlit';

/** A library's roots, searched and filtered, with what the learner knows of each. */
export function useRootMap() {
  const navigation = useNavigation<AppNavigation>();
  const tag = useRoute<RouteProp<AppScreens, 'RootMap'>>().params?.tag;
  const userId = useUserStore((state) => state.userId);
  const [searchQuery, setSearchQuery] = useState('');
  const [filterMode, setFilterMode] = useState<RootFilter>('all');
  const loader = useFocusLoader(
    () => loadRoots(userId, searchQuery, tag),
    [userId, searchQuery, tag],
  );
  const { data } = loader;
  // A root without a progress entry counts as unlit.
  const isLit = ({ id }: RootEntry) => data?.progressMap.get(id)?.isLit ?? false;
  // For 'unlit' the right side is false, so roots whose isLit is false stay. Before the first load
  // the result is undefined rather than an empty list, and the screen's waiting view depends on
  // that difference.
  const roots = data?.roots.filter(
    (root) => filterMode === 'all' || isLit(root) === (filterMode === 'lit'),
  );
  return {
    loader: { ...loader, data: roots },
    progressMap: data?.progressMap ?? NO_PROGRESS,
    searchQuery,
    setSearchQuery,
    filterMode,
    setFilterMode,
    totalRoots: data?.roots.length ?? 0,
    litCount: data?.litCount ?? 0,
    handleRootPress: ({ id }: RootEntry) => navigation.navigate('RootDetail', { rootId: id }),
  };
}

export type RootProgressMap = ReadonlyMap<string, RootCounts>;
/**
 * One shared map, so that renders without data get the same object.
 */
const NO_PROGRESS: RootProgressMap = new Map();

async function loadRoots(userId: UserId, searchQuery: string, tag?: string) {
  try {
    // Must finish before the queries below, since they read the index it builds and need the tag
    // it settles on.
    const index = await findIndex(tag);
    const [roots, progressMap] = await Promise.all([
      searchQuery ? searchRoots(searchQuery, index) : getAllRoots(index),
      countRootProgress(userId, index),
    ]);
    const litCount = [...progressMap.values()].filter(({ isLit }) => isLit).length;
    return { roots, progressMap, litCount };
  } catch (error) {
    log.error('加载失败:', error);
    throw error;
  }
}

/** A library of short words may have no roots at all; its learners see those of the whole dictionary. */
async function findIndex(tag?: string): Promise<string | undefined> {
  await buildRootIndex(tag);
  // Without a tag the build above already covered the whole dictionary. With one, a single root is
  // enough to keep the library; otherwise the full index is built, and undefined makes the later
  // queries run without a tag.
  if (!tag || (await getAllRoots(tag, 1)).length > 0) return tag;
  await buildRootIndex();
  return undefined;
}
