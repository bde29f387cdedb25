import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';

import { apiQuery } from './apiQuery';
import { useRefreshOnFocus } from './useRefreshOnFocus';

/** Invalidating a key covers all that begin with it. */
export const dailyTaskKeys = {
  all: ['dailyTask'],
  tasks: () => ['dailyTask', 'tasks'],
} as const;

export function useDailyTasks() {
  const query = useQuery({
    queryKey: dailyTaskKeys.tasks(),
    queryFn: () => apiQuery(() => apiClient.getDailyTasks()),
    staleTime: 60_000,
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

export function useClaimTask() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (taskId: string) => apiQuery(() => apiClient.claimTaskReward(taskId)),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: dailyTaskKeys.tasks() }),
  });
}

export function useClaimDailyBonus() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: () => apiQuery(() => apiClient.claimDailyBonus()),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: dailyTaskKeys.tasks() }),
  });
}
