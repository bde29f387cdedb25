/*
 * Keeps the learners' challenge results and derives ranks, statistics and awards from them. A
 * result is written twice, under its learner and under its day: statistics and awards read the
 * first, the ranking reads the second. Nothing derived is stored except which days were rewarded.
 */
import type { ChallengeRankEntry, ChallengeStats } from '@/api/dailyGoals';
import type { UserId } from '@/ids';
import { DAY_MS, getLocalDateString, parseLocalDate } from '@/localDate';

import type { ServerContext } from '../context';
import { slot } from '../store';

interface Result {
  score: number;
  at: number;
}

/** The first result of each day. */
const results = slot('challengeResults', (): Record<string, Result> => ({}));
/** The same by day, for the ranking. */
const boards = slot('challengeBoards', (): Record<string, Record<string, Result>> => ({}));
/**
 * The dates, for each learner, whose award was already taken.
 */
const rewarded = slot('rewardedChallenges', (): Record<string, true> => ({}));

/** False when the learner has played on that day. */
export function keepResult(
  server: ServerContext,
  userId: UserId,
  date: string,
  score: number,
): boolean {
  const own = server.store.ofUser(userId, results);
  // Checked before anything is written, so a second try on a day changes neither record.
  if (own[date]) return false;
  own[date] = { score, at: server.now() };
  (server.store.shared(boards)[date] ??= {})[userId] = own[date];
  return true;
}

/** True once for each result: then its award is due. */
export function takeReward(server: ServerContext, userId: UserId): boolean {
  const taken = server.store.ofUser(userId, rewarded);
  // Takes the earliest kept day still without an award, which needn't be today: two unrewarded
  // days need two calls.
  const date = Object.keys(server.store.ofUser(userId, results)).find((day) => !taken[day]);
  if (!date) return false;
  taken[date] = true;
  return true;
}

/** The best first; of equals whoever was there earlier. */
export function getRanking(server: ServerContext, date: string): ChallengeRankEntry[] {
  return Object.entries(server.store.shared(boards)[date] ?? {})
    .sort(([, one], [, other]) => other.score - one.score || one.at - other.at)
    .map(([userId, { score }]) => ({
      userId: userId as UserId,
      nickname: server.accounts.byId(userId)?.nickname ?? '',
      score,
    }));
}

export function getRank(server: ServerContext, userId: UserId, date: string): number | null {
  // Equal scores don't share a rank: 3000, 2000 and 2000 give 1, 2 and 3.
  const place = getRanking(server, date).findIndex((entry) => entry.userId === userId);
  return place < 0 ? null : place + 1;
}

export function getStats(server: ServerContext, userId: UserId): ChallengeStats {
  const own = server.store.ofUser(userId, results);
  const scores = Object.values(own).map(({ score }) => score);
  const today = parseLocalDate(getLocalDateString(server.now())).getTime();
  const isPlayed = (time: number) => getLocalDateString(time) in own;
  // Played on the 9th and 10th, a learner still has a streak of 2 on the 11th before playing; on
  // the 12th it is 0.
  let currentStreak = 0;
  // Today can still be played.
  for (let time = isPlayed(today) ? today : today - DAY_MS; isPlayed(time); time -= DAY_MS)
    currentStreak += 1;
  // Without results the 0 and the 1 in the two Math.max calls give zeros instead of -Infinity and
  // NaN.
  return {
    totalDays: scores.length,
    bestScore: Math.max(0, ...scores),
    avgScore: scores.reduce((sum, score) => sum + score, 0) / Math.max(1, scores.length),
    currentStreak,
  };
}

/**
 * Includes `since` itself. Comparing as text works because year, month and day stand in that
 * order.
 */
export const countChallenges = (server: ServerContext, userId: UserId, since: string): number =>
  Object.keys(server.store.ofUser(userId, results)).filter((date) => date >= since).length;
