/*
 * Works out what people have learned and ranks them by one such figure. Learners' figures come
 * from their recorded totals, while those of invented people are derived from their fixed profile,
 * so both can stand on one board. Ranking computes the figures anew for each user on each call and
 * keeps nothing.
 */
import type { LeaderboardEntry, LeaderboardPeriod, LeaderboardType } from '@/api/engagement';
import type { UserId } from '@/ids';

import type { ServerContext } from '../context';
import { periodOf } from '../periods';
import { getXp } from '../rewards';
import { getTotals, listDays } from '../totals';
import { findInvented } from './invented';

type Figures = Record<LeaderboardType, number>;

/** What counts among people; words also of the days from `since` until today alone. */
export function getFigures(server: ServerContext, userId: UserId, since = ''): Figures {
  const person = findInvented(server, userId);
  if (!person) {
    const { learned, mastered, streakDays } = getTotals(server, userId, since);
    return { learned, mastered, streak: streakDays, xp: getXp(server, userId) };
  }
  const { learned, mastered, streakDays, perWeek } = person;
  // Begun weeks count whole. With 8 days, 30 words a week and 240 learned, the share is 60 / 240,
  // so a quarter of the mastered words count too. Without a start the share is 1; streak and XP
  // are never cut.
  const weeks = since ? Math.ceil(listDays(server, since).length / 7) : Infinity;
  const share = learned > 0 ? Math.min(1, (weeks * perWeek) / learned) : 0;
  return {
    learned: Math.round(learned * share),
    mastered: Math.round(mastered * share),
    streak: streakDays,
    xp: learned + 5 * streakDays,
  };
}

/** The best first; equals share a place, and who has nothing yet has none. */
export function rank(
  server: ServerContext,
  type: LeaderboardType,
  period: LeaderboardPeriod,
  userIds: readonly UserId[],
): LeaderboardEntry[] {
  const since = period === 'all' ? '' : periodOf(period, server.now()).from;
  const entries = userIds
    .map((userId) => ({ userId, value: getFigures(server, userId, since)[type] }))
    .filter(({ value }) => value > 0)
    .sort((one, other) => other.value - one.value);
  // Remembers the first place at which a value appears: 5, 3, 3, 1 get the ranks 1, 2, 2, 4. This
  // needs the entries sorted already.
  const places = new Map<number, number>();
  return entries.map(({ userId, value }, index) => {
    if (!places.has(value)) places.set(value, index + 1);
    const nickname = server.accounts.byId(userId)?.nickname ?? '';
    return { userId, rank: places.get(value)!, nickname, value };
  });
}
