import { useQuery } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';
import type { ExamType, ExamTypeStats } from '@/api/exams';
import { createLog } from '@/log';

import { apiQuery, getErrorMessage } from './apiQuery';
import { useRefreshOnFocus } from './useRefreshOnFocus';
import { withUnconfirmed } from './withUnconfirmed';

export interface ExamList {
  types: readonly ExamType[];
  /** By the ids of the types; none for an exam that wasn't taken yet. */
  stats: Readonly<Partial<Record<string, ExamTypeStats>>>;
}

const log = createLog('Exam');

async function load(): Promise<ExamList> {
  try {
    const { types = [], stats = {} } = await apiQuery(() => apiClient.getExamTypes());
    return { types, stats };
  } catch (error) {
    log.error('加载考试类型失败:', getErrorMessage(error));
    throw error;
  }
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
