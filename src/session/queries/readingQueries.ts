/*
 * Reads articles, months, progress and daily reading through the query cache, and sends quiz
 * answers and reading steps. Most of the reads are repeated when their screen regains focus; the
 * article list instead grows page by page. A submitted quiz makes everything under
 * `readingKeys.all` outdated, while a reading step leaves the cache alone.
 */
import { useInfiniteQuery, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';
import type { ArticleFilters, QuizAnswer } from '@/api/reading';
import { getLocalDateString } from '@/localDate';

import { apiQuery } from './apiQuery';
import { useRefreshOnFocus } from './useRefreshOnFocus';

/** Invalidating a key covers all that begin with it. */
export const readingKeys = {
  all: ['reading'],
  list: (filters: ArticleFilters) => ['reading', 'list', filters],
  months: () => ['reading', 'months'],
  /** Names a new query after midnight. */
  daily: () => ['reading', 'daily', getLocalDateString()],
  progress: () => ['reading', 'progress'],
  intensive: (articleId: string) => ['reading', 'intensive', articleId],
} as const;

/**
 * The cursor is kept out of the filters because it isn't part of the key: all pages of a list lie
 * in one entry.
 */
export const useArticleList = (filters: Omit<ArticleFilters, 'cursor'> = {}) =>
  useInfiniteQuery({
    queryKey: readingKeys.list(filters),
    queryFn: ({ pageParam: cursor }) =>
      apiQuery(() => apiClient.getArticles({ ...filters, cursor })),
    initialPageParam: null as string | null,
    // An empty or missing cursor becomes null, which ends the paging.
    getNextPageParam: ({ nextCursor }) => nextCursor || null,
  });

export function useArticleMonths() {
  const query = useQuery({
    queryKey: readingKeys.months(),
    queryFn: () => apiQuery(() => apiClient.getArticleMonths()),
    staleTime: 1_800_000,
  });
  // `refetch` pays no heed to `staleTime`: the half hour only spares a request when another
  // component mounts.
  useRefreshOnFocus(query.refetch);
  return query;
}

export function useReadingProgress() {
  const query = useQuery({
    queryKey: readingKeys.progress(),
    queryFn: () => apiQuery(() => apiClient.getReadingProgress()),
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

export function useDailyReading() {
  // The date is read at render, so a screen left open past midnight turns to the new day's query
  // when it next renders.
  const query = useQuery({
    queryKey: readingKeys.daily(),
    queryFn: () => apiQuery(() => apiClient.getDailyReading()),
    staleTime: 300_000,
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

export function useIntensiveArticle(articleId = '') {
  const isNamed = articleId !== '';
  const query = useQuery({
    queryKey: readingKeys.intensive(articleId),
    queryFn: () => apiQuery(() => apiClient.getIntensiveArticle(articleId)),
    staleTime: 600_000,
    enabled: isNamed,
  });
  // `refetch` would run even while the query is disabled, so the check for an id is repeated here.
  useRefreshOnFocus(() => isNamed && query.refetch());
  return query;
}

export function useSubmitReadingQuiz() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ articleId, answers }: { articleId: string; answers: QuizAnswer[] }) =>
      apiQuery(() => apiClient.submitReadingQuiz(articleId, answers)),
    // Returning the promise keeps the mutation pending until the queries in use have been fetched
    // again.
    onSuccess: () => queryClient.invalidateQueries({ queryKey: readingKeys.all }),
  });
}

export const useUpdateReadingStep = () =>
  useMutation({
    mutationFn: (change: { articleId: string; step: number; paragraph?: number }) =>
      apiQuery(() => apiClient.updateReadingStep(change.articleId, change.step, change.paragraph)),
  });
