/*
 * Works out a learner's daily and weekly tasks from the study records and pays their rewards.
 * Progress isn't stored here: getTasks counts it anew on each call, and just the ids of what was
 * claimed are kept. Both claims go through getTasks first and then through award, which marks and
 * pays. As ids contain the first day of their period, a new day or week starts unclaimed without
 * any reset.
 */
import type { DailyTaskItem, DailyTaskList, XpAwardResult } from '@/api/dailyGoals';
import type { UserId } from '@/ids';
import { getLocalDateString } from '@/localDate';

import { countChallenges } from './challenge/results';
import { DAILY_BONUS_XP, type Task, type TaskMetric, TASKS } from './content/tasks';
import type { ServerContext } from './context';
import type { Call } from './http/route';
import { periodOf } from './periods';
import { countReviewed, getPractices } from './practices';
import { reward } from './rewards';
import { slot } from './store';
import { getTotals, listDays } from './totals';

/** The ids of tasks and bonuses whose reward was taken. They name their day or week. */
const claimed = slot('claimedTasks', (): Record<string, true> => ({}));

/**
 * Each function counts from the day `since` until today, so the same metric can serve a daily and
 * a weekly task.
 */
const COUNTS: Record<TaskMetric, (server: ServerContext, userId: UserId, since: string) => number> =
  {
    // Passing `since` on makes getTotals add up the day records instead of giving the total of all
    // time.
    learned: (...learner) => getTotals(...learner).learned,
    studyDays: (...learner) => getTotals(...learner).studyDays,
    // Reviews are counted for one day at a time, so the days of the period are listed and added
    // up.
    reviewed: (server, userId, since) =>
      sum(listDays(server, since).map((day) => countReviewed(server, userId, day))),
    practices: (server, userId, since) =>
      sum(listDays(server, since).map((day) => getPractices(server, userId, day).length)),
    challenges: countChallenges,
  };

const sum = (counts: readonly number[]): number => counts.reduce((all, count) => all + count, 0);

export function getTasks(server: ServerContext, userId: UserId): DailyTaskList {
  const taken = server.store.ofUser(userId, claimed);
  const since = {
    daily: getLocalDateString(server.now()),
    weekly: periodOf('week', server.now()).from,
  };
  const judge =
    (period: 'daily' | 'weekly') =>
    (task: Task): DailyTaskItem => {
      const { metric, target, icon, nameZh, nameEn, xp } = task;
      // A task with the id "a" becomes "a-2024-03-10" on that day. Changing this form would make
      // rewards already taken claimable again.
      const id = `${task.id}-${since[period]}`;
      const currentValue = COUNTS[metric](server, userId, since[period]);
      return {
        id,
        nameZh,
        nameEn,
        icon,
        currentValue,
        targetValue: target,
        isCompleted: currentValue >= target,
        isClaimed: id in taken,
        xpReward: xp,
      };
    };
  // Kept in a variable because the bonus depends on these tasks; the weekly ones have no part in
  // it.
  const daily = TASKS.daily.map(judge('daily'));
  return {
    daily,
    weekly: TASKS.weekly.map(judge('weekly')),
    dailyBonus: {
      allCompleted: daily.every(({ isCompleted }) => isCompleted),
      isClaimed: bonusId(since.daily) in taken,
      xpReward: DAILY_BONUS_XP,
    },
  };
}

/**
 * Bonuses share the table of claimed ids with the tasks, and the prefix keeps them apart.
 */
const bonusId = (day: string): string => `bonus-${day}`;

const REFUSED: XpAwardResult = { success: false, xpGained: 0, levelUp: false, newLevel: null };

/** Once, and only for what is completed and still counts: yesterday's tasks are over. */
export function claimTask(call: Call, taskId: string): XpAwardResult {
  const { daily, weekly } = getTasks(call.server, call.userId);
  // Ids from an earlier period and unknown ids aren't found, and both end in REFUSED.
  const task = [...daily, ...weekly].find(({ id }) => id === taskId);
  return task?.isCompleted && !task.isClaimed ? award(call, taskId, task.xpReward) : REFUSED;
}

export function claimBonus(call: Call): XpAwardResult {
  const { dailyBonus } = getTasks(call.server, call.userId);
  if (!dailyBonus?.allCompleted || dailyBonus.isClaimed) return REFUSED;
  return award(call, bonusId(getLocalDateString(call.server.now())), dailyBonus.xpReward);
}

/**
 * Checks nothing itself, so callers must have made sure that the reward is due. Nothing is awaited
 * between their check and the mark set here, so two requests at once can't both be paid.
 */
function award(call: Call, id: string, xp: number): XpAwardResult {
  call.server.store.ofUser(call.userId, claimed)[id] = true;
  const { levelUp, newLevel } = reward(call, { xp });
  return { success: true, xpGained: xp, levelUp, newLevel };
}
