/*
 * Passes the daily tasks, the claim of one task and the claim of the daily bonus on to the tasks
 * module and wraps what it gives in ok.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { ok } from '../http/reply';
import { route, type Route } from '../http/route';
import { claimBonus, claimTask, getTasks } from '../tasks';

export const taskRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.TASKS_DAILY, ({ server, userId }) => ok(getTasks(server, userId))),
  route('POST', `${ENDPOINTS.TASKS_CLAIM}/:taskId/claim`, (call) =>
    ok(claimTask(call, call.params.taskId)),
  ),
  route('POST', ENDPOINTS.TASKS_DAILY_BONUS, (call) => ok(claimBonus(call))),
];
