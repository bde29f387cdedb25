import { useQuery } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';
import type { ExamType, ExamTypeStats } from '@/api/exams';

import { apiQuery } from './apiQuery';
import { useRefreshOnFocus } from './useRefreshOnFocus';
import { withUnconfirmed } from './withUnconfirmed';

export interface ExamList {
  types: readonly ExamType[];
  /** By the ids of the types; none for an exam that wasn't taken yet. */
  stats: Readonly<Partial<Record<string, ExamTypeStats>>>;
}

async function load(): Promise<ExamList> {
  const { types = [], stats = {} } = await apiQuery(() => apiClient.getExamTypes());
  return { types, stats };
}

/** The exams that can be practised for, with the learner's best scores. */
export function useExamList() {
  const query = useQuery({
    queryKey: ['exams'],
    ...withUnconfirmed(load, {
      exam_finished: ({ types, stats }, { examTypeId, score }) => {
        const bestScore = Math.max(score, stats[examTypeId]?.bestScore ?? 0);
        return { types, stats: { ...stats, [examTypeId]: { bestScore } } };
      },
    }),
  });
  useRefreshOnFocus(query.refetch);
  return query;
}
