import { useQuery } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';

import { apiQuery } from './apiQuery';
import { grammarKeys } from './grammarKeys';
import { useRefreshOnFocus } from './useRefreshOnFocus';

/** Explanations and lessons are made by the server and cost time: kept for half an hour. */
const MADE_BY_SERVER = { staleTime: 600_000, gcTime: 1_800_000 };

export function useGrammarCategories() {
  const query = useQuery({
    queryKey: grammarKeys.categories(),
    queryFn: () => apiQuery(() => apiClient.getGrammarCategories()),
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

export const useGrammarCategoryPoints = (categoryCode = '') =>
  useQuery({
    queryKey: grammarKeys.categoryPoints(categoryCode),
    queryFn: async () =>
      (await apiQuery(() => apiClient.getGrammarCategoryPoints(categoryCode))).points,
    enabled: categoryCode !== '',
  });

export const useGrammarExplanation = (pointCode: string) =>
  useQuery({
    queryKey: grammarKeys.explanation(pointCode),
    queryFn: () => apiQuery(() => apiClient.getGrammarExplanation(pointCode)),
    ...MADE_BY_SERVER,
    enabled: pointCode !== '',
  });

export const useGrammarLesson = (pointCode: string) =>
  useQuery({
    queryKey: grammarKeys.lesson(pointCode),
    queryFn: () => apiQuery(() => apiClient.getGrammarLesson(pointCode)),
    ...MADE_BY_SERVER,
    enabled: pointCode !== '',
  });
