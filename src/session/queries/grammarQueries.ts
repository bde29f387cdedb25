/*
 * Reads grammar categories, the points of a category, and the explanation and lesson of a point.
 * The list of points also gives `withUnconfirmed` a way to merge lesson and practice results into
 * what was loaded. Queries that need a code stay disabled while it is empty.
 */
import { useQuery } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';
import type { GrammarPointProgress } from '@/api/grammar';
import type { OutboxPayloads } from '@/sync';

import { apiQuery } from './apiQuery';
import { grammarKeys } from './grammarKeys';
import { useRefreshOnFocus } from './useRefreshOnFocus';
import { withUnconfirmed } from './withUnconfirmed';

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

/** As the server will: a weaker run takes nothing away. */
const addResult = (
  points: GrammarPointProgress[],
  { pointCode, isMastered, result }: OutboxPayloads['grammar_lesson' | 'grammar_practice'],
): GrammarPointProgress[] =>
  points.map((point) => {
    if (point.code !== pointCode) return point;
    // Not every kind of result carries stars; one without them counts as 0.
    const stars = 'starRating' in result ? result.starRating : 0;
    // Each value can only rise. A mastered point with score 80 and 2 stars keeps all three after
    // an unmastered run with score 60 and no stars. Zero stars are stored as null.
    return {
      ...point,
      status: isMastered || point.status === 'mastered' ? 'mastered' : 'practiced',
      practiceScore: Math.max(point.practiceScore ?? 0, result.score),
      starRating: Math.max(point.starRating ?? 0, stars) || null,
    };
  });

/**
 * The default lets a screen call the hook before it knows its category.
 */
export const useGrammarCategoryPoints = (categoryCode = '') =>
  useQuery({
    queryKey: grammarKeys.categoryPoints(categoryCode),
    ...withUnconfirmed(
      async () => (await apiQuery(() => apiClient.getGrammarCategoryPoints(categoryCode))).points,
      { grammar_lesson: addResult, grammar_practice: addResult },
    ),
    enabled: categoryCode !== '',
  });

export const useGrammarExplanation = (pointCode: string) =>
  useQuery({
    queryKey: grammarKeys.explanation(pointCode),
    // Reused without asking again for ten minutes; once no screen uses it, it is dropped after
    // thirty.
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
