import { useInfiniteQuery, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';
import type { BookProgressReport } from '@/api/classics';
import { getLocalDateString } from '@/localDate';

import { apiQuery } from './apiQuery';
import { useRefreshOnFocus } from './useRefreshOnFocus';

/** Invalidating a key covers all that begin with it. */
export const classicsKeys = {
  all: ['classics'],
  list: (level?: string, limit = 20) => ['classics', 'list', level || 'all', limit],
  daily: (date: string, count: number) => ['classics', 'daily', date, count],
  detail: (slug: string) => ['classics', 'detail', slug],
  chapter: (slug: string, number: number) => ['classics', 'chapter', slug, number],
  allProgress: () => ['classics', 'progress', 'all'],
  recentReadings: () => ['classics', 'progress', 'recent'],
  bookProgress: (slug: string) => ['classics', 'progress', 'book', slug],
} as const;

export function useClassicsBooks(level?: string, limit = 20) {
  const query = useInfiniteQuery({
    queryKey: classicsKeys.list(level, limit),
    queryFn: ({ pageParam: cursor }) =>
      apiQuery(() => apiClient.getClassicsBooks({ level: level || undefined, cursor, limit })),
    initialPageParam: null as string | null,
    getNextPageParam: ({ nextCursor }) => nextCursor || null,
    staleTime: 600_000,
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

export const useDailyClassics = (count = 12) =>
  useQuery({
    queryKey: classicsKeys.daily(getLocalDateString(), count),
    queryFn: () => apiQuery(() => apiClient.getClassicsDailyBooks(count)),
    staleTime: 3_600_000,
  });

export const useClassicsBook = (slug = '') =>
  useQuery({
    queryKey: classicsKeys.detail(slug),
    queryFn: () => apiQuery(() => apiClient.getClassicsBook(slug)),
    staleTime: 1_800_000,
    enabled: slug !== '',
  });

export const useClassicsChapter = (slug = '', number = 0) =>
  useQuery({
    queryKey: classicsKeys.chapter(slug, number),
    queryFn: () => apiQuery(() => apiClient.getClassicsChapter(slug, number)),
    staleTime: 3_600_000,
    enabled: slug !== '' && number !== 0,
  });

export function useAllBookProgress() {
  const query = useQuery({
    queryKey: classicsKeys.allProgress(),
    queryFn: () => apiQuery(() => apiClient.getClassicsAllProgress()),
    staleTime: 300_000,
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

/** All callers share one result, whatever their limit. */
export function useRecentReadings(limit = 10) {
  const query = useQuery({
    queryKey: classicsKeys.recentReadings(),
    queryFn: () => apiQuery(() => apiClient.getClassicsRecentReadings(limit)),
    staleTime: 300_000,
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

/** Null for a book that was never opened. */
export const useBookProgress = (slug = '') =>
  useQuery({
    queryKey: classicsKeys.bookProgress(slug),
    queryFn: () => apiQuery(() => apiClient.getClassicsBookProgress(slug)),
    staleTime: 120_000,
    enabled: slug !== '',
  });

const ASK_AGAIN_MS = 5000;

/**
 * Asks the server each time a book is opened: what is known may be older than what another phone has sent since.
 * Undefined until it has answered; while it can't be reached, what was known before, and it is asked again.
 */
export function useCurrentBookProgress(slug = '') {
  const { data, isFetchedAfterMount } = useQuery({
    queryKey: classicsKeys.bookProgress(slug),
    queryFn: () => apiQuery(() => apiClient.getClassicsBookProgress(slug)),
    refetchOnMount: 'always',
    refetchInterval: ({ state }) => state.status === 'error' && ASK_AGAIN_MS,
    enabled: slug !== '',
  });
  return isFetchedAfterMount ? data : undefined;
}

/** Without a connection a save waits for it, also when its screen has closed; those of a book go in their order. */
export function useUpdateBookProgress(slug = '') {
  const queryClient = useQueryClient();
  return useMutation({
    networkMode: 'online',
    scope: { id: `classics ${slug}` },
    mutationFn: (progress: BookProgressReport) =>
      apiQuery(() => apiClient.updateClassicsBookProgress(slug, progress)),
    onSuccess: (progress) => {
      if (!slug) return;
      queryClient.setQueryData(classicsKeys.bookProgress(slug), progress);
      // The next save needn't wait for these.
      void queryClient.invalidateQueries({ queryKey: classicsKeys.recentReadings() });
      void queryClient.invalidateQueries({ queryKey: classicsKeys.allProgress() });
    },
  });
}
