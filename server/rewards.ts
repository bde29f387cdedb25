/*
 * Books what learners earn and decides which achievements they have reached. Each learner has two
 * slots in the store: the running state with XP, action counts and unlocks, and the XP by day.
 * `grant` changes both: it adds the gain, puts the goals one after the other before a judge, pays
 * for new unlocks and returns an event that sums it up. `reward` does this for the caller and
 * hangs the event on the reply. Levels and progress are never stored; they are worked out from XP
 * and totals at every reading.
 */
import type { Achievement, AchievementEvent } from '@/api/achievement';
import type { UserLevel } from '@/api/engagement';
import type { UserId } from '@/ids';
import { getLocalDateString, parseLocalDate } from '@/localDate';

import { ACHIEVEMENT_GOALS, type AchievementGoal } from './content/achievements';
import { LEVELS, XP_OF_ACTION } from './content/levels';
import type { ServerContext } from './context';
import type { Call } from './http/route';
import { type Period, periodOf } from './periods';
import { push } from './push';
import { slot } from './store';
import { getTotals, type LearnerTotals, listDays } from './totals';

type Action = keyof typeof XP_OF_ACTION;

/**
 * Holds the achievement as it was when won, so one from a past period can still be listed when
 * today's goals no longer produce its id.
 */
interface Unlock {
  achievement: Achievement;
  unlockedAt: string;
  isRead: boolean;
}

/**
 * `xp` is the running total, rewards for achievements included. `unlocked` is keyed by the id that
 * `toAchievement` builds, so a goal with a period gets one entry for each period in which it is
 * won.
 */
export const rewards = slot('rewards', () => ({
  xp: 0,
  actions: {} as Partial<Record<Action, number>>,
  unlocked: {} as Record<string, Unlock>,
}));

/**
 * Keyed by local date. A day gets its entry with the first XP gained on it, so readers must expect
 * gaps.
 */
const xpOfDays = slot('xpOfDays', (): Record<string, number> => ({}));

/** All XP of a learner, or what was earned from the day `since` until today. */
export function getXp(server: ServerContext, userId: UserId, since = ''): number {
  if (!since) return server.store.ofUser(userId, rewards).xp;
  const earned = server.store.ofUser(userId, xpOfDays);
  return listDays(server, since).reduce((sum, day) => sum + (earned[day] ?? 0), 0);
}

/**
 * Counts the steps reached, which relies on LEVELS rising by XP. With steps at 0, 100 and 250, 120
 * XP reaches two: level 2, 20 XP into it, and 150 as the width of the level, not what is still
 * missing.
 */
export function getLevel(xp: number): UserLevel {
  const level = LEVELS.filter((step) => step.xp <= xp).length;
  const current = LEVELS[level - 1] ?? LEVELS[0];
  const next = LEVELS[level];
  return {
    level,
    title: current.title,
    titleEn: current.titleEn,
    xp,
    xpInCurrentLevel: xp - current.xp,
    xpForNextLevel: next ? next.xp - current.xp : 0,
    isMaxLevel: !next,
  };
}

/** Tells how goals stand for this learner now; each period is summed up once for all of them. */
function createJudge(server: ServerContext, userId: UserId) {
  const { store } = server;
  // Keyed by the first day of a period, with undefined for all time. Totals stay as first read, so
  // a judge serves one pass over the goals and must not be kept for later.
  const summed = new Map<string | undefined, LearnerTotals>();
  const totalsSince = (day?: string): LearnerTotals => {
    const totals = summed.get(day) ?? getTotals(server, userId, day);
    summed.set(day, totals);
    return totals;
  };
  return (goal: AchievementGoal): Achievement => {
    const { metric, period: kind } = goal;
    // Read anew for each goal, because `grant` raises the XP between two calls of the same judge.
    const { xp, actions } = store.ofUser(userId, rewards);
    const period = kind && periodOf(kind, server.now());
    const current =
      metric === 'level'
        ? getLevel(xp).level
        : metric in XP_OF_ACTION
          ? (actions[metric as Action] ?? 0)
          : totalsSince(period?.from)[metric as keyof LearnerTotals];
    return toAchievement(goal, current, period);
  };
}

/**
 * The period's first day becomes part of the id, which lets the same goal be won again in the next
 * period. Percent is rounded and capped: 3 of 8 gives 38, 12 of 8 gives 100. Since 199 of 200 also
 * rounds to 100, `unlocked` compares the raw numbers.
 */
function toAchievement(
  goal: AchievementGoal,
  current: number,
  period: Period | undefined,
): Achievement {
  const { metric, target, period: kind, ...shown } = goal;
  return {
    ...shown,
    id: period ? `${goal.id}-${period.from}` : goal.id,
    unlocked: current >= target,
    unlockedAt: null,
    progress: { current, target, percent: Math.min(100, Math.round((current / target) * 100)) },
    seasonCode: kind === 'season' && period ? period.from.slice(0, 7) : null,
    isLimited: kind !== undefined,
    availableUntil: period ? parseLocalDate(period.until).toISOString() : null,
  };
}

/** Every achievement, those of past seasons only when they were won. */
export function listAchievements(server: ServerContext, userId: UserId): Achievement[] {
  const { unlocked } = server.store.ofUser(userId, rewards);
  // Reads the unlocks of every account, for rarity: 5 holders among 200 accounts make 2.5 percent.
  const holders = server.accounts.all().map(({ id }) => server.store.ofUser(id, rewards).unlocked);
  const today = ACHIEVEMENT_GOALS.map(createJudge(server, userId));
  const past = Object.values(unlocked)
    .map(({ achievement }) => achievement)
    .filter(({ id }) => !today.some((achievement) => achievement.id === id));
  return [...today, ...past].map((achievement) => {
    // The stored unlock decides here, not the judge. A goal just reached shows as locked until the
    // next `grant` records it, and one that was won stays won even if its count falls.
    const won = unlocked[achievement.id];
    const count = holders.filter((held) => held[achievement.id]).length;
    return {
      ...achievement,
      ...(achievement.isHidden && !won ? SECRET : {}),
      unlocked: won !== undefined,
      unlockedAt: won?.unlockedAt ?? null,
      progress: won ? null : achievement.progress,
      rarityPercent: (count / holders.length) * 100,
    };
  });
}

const SECRET = {
  name: { 'zh-CN': '神秘成就', en: 'Secret achievement' },
  description: { 'zh-CN': '达成后揭晓', en: 'Revealed once you have it' },
  icon: 'help',
};

/**
 * Both may be given and add up: `action` is counted and brings its XP from the table, `xp` comes
 * on top without a count.
 */
interface Gained {
  action?: Action;
  xp?: number;
}

/**
 * Adds XP, unlocks what the learner has reached by now, and lets the news ride on the reply. Call it after
 * every change that an achievement counts.
 */
export function reward(call: Call, gained: Gained = {}): AchievementEvent {
  const event = grant(call.server, call.userId, gained);
  if (event.xpGained > 0 || event.newAchievements.length > 0) call.extras.achievementEvent = event;
  return event;
}

/** The same for somebody who isn't the one who asks: the news wait, or reach a device that is connected. */
export function grant(server: ServerContext, userId: UserId, gained: Gained): AchievementEvent {
  const state = server.store.ofUser(userId, rewards);
  // Taken before anything is added, so the gain and the level-up below also cover XP that came
  // from achievements.
  const before = state.xp;
  if (gained.action) {
    state.actions[gained.action] = (state.actions[gained.action] ?? 0) + 1;
    state.xp += XP_OF_ACTION[gained.action];
  }
  state.xp += gained.xp ?? 0;
  const newAchievements: Achievement[] = [];
  // In order: the XP of one may lift the learner to the level that the next one asks for.
  const judge = createJudge(server, userId);
  for (const goal of ACHIEVEMENT_GOALS) {
    const achievement = judge(goal);
    // An id already recorded is passed over, so however often this runs, an achievement pays its
    // XP once.
    if (!achievement.unlocked || state.unlocked[achievement.id]) continue;
    const unlockedAt = new Date(server.now()).toISOString();
    const won = { ...achievement, unlockedAt, progress: null };
    state.unlocked[won.id] = { achievement: won, unlockedAt, isRead: false };
    state.xp += won.xpReward;
    newAchievements.push(won);
    push(server, userId, { channel: 'achievement', type: 'unlocked', payload: won });
  }
  const level = getLevel(state.xp).level;
  const levelUp = level > getLevel(before).level;
  const xpGained = state.xp - before;
  if (xpGained > 0) {
    const earned = server.store.ofUser(userId, xpOfDays);
    const today = getLocalDateString(server.now());
    // The whole gain goes to today. With 90 XP before, 10 for an action and 50 for an unlock, the
    // day grows by 60, as the total does.
    earned[today] = (earned[today] ?? 0) + xpGained;
  }
  return {
    xpGained,
    levelUp,
    newLevel: levelUp ? level : null,
    totalXp: state.xp,
    newAchievements,
    statsSnapshot: { ...getTotals(server, userId) },
  };
}
