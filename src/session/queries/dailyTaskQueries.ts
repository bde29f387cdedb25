/*
 * Loads the task list and claims its rewards. Both claims end in `takeOver`, which either marks
 * the one cached list or has it fetched again, so screens using `useDailyTasks` follow without any
 * state of their own.
 */
import { type QueryClient, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';
import type { DailyTaskList, XpAwardResult } from '@/api/dailyGoals';

import { afterPush } from '../afterPush';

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
    // Passed on as a function, so the request starts only when `afterPush` calls it.
    queryFn: () => afterPush(() => apiQuery(() => apiClient.getDailyTasks())),
    staleTime: 0,
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

/** What was claimed shows so at once; after a refusal the server says what holds. */
async function takeOver(
  queryClient: QueryClient,
  { success }: XpAwardResult,
  mark: (tasks: DailyTaskList) => DailyTaskList,
): Promise<void> {
  const queryKey = dailyTaskKeys.tasks();
  // A refusal is an answer with `success` false; a request that throws doesn't get here. Returning
  // the promise keeps the mutation pending until the refetch has ended.
  if (!success) return queryClient.invalidateQueries({ queryKey });
  // A load that began before the claim would undo the mark.
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData<DailyTaskList>(queryKey, (tasks) => tasks && mark(tasks));
}

export function useClaimTask() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (taskId: string) => apiQuery(() => apiClient.claimTaskReward(taskId)),
    onSuccess: (award, taskId) => {
      // The id alone doesn't tell which list the task is in, so both are searched.
      const mark = (tasks: DailyTaskList['daily']) =>
        tasks.map((task) => (task.id === taskId ? { ...task, isClaimed: true } : task));
      return takeOver(queryClient, award, ({ daily, weekly, dailyBonus }) => ({
        daily: mark(daily),
        weekly: mark(weekly),
        dailyBonus,
      }));
    },
  });
}

/**
 * Without a bonus in the cached list, `dailyBonus` stays as empty as it was.
 */
export function useClaimDailyBonus() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: () => apiQuery(() => apiClient.claimDailyBonus()),
    onSuccess: (award) =>
      takeOver(queryClient, award, (tasks) => ({
        ...tasks,
        dailyBonus: tasks.dailyBonus && { ...tasks.dailyBonus, isClaimed: true },
      })),
  });
}
