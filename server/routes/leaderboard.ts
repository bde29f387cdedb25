/*
 * Ranks learners by a chosen measure and period, either among everybody or among those the caller
 * follows. The second route finds the caller's own place.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { LeaderboardPeriod, LeaderboardType } from '@/api/engagement';
import type { UserId } from '@/ids';

import { rank } from '../community/rankings';
import { listFollowing } from '../follows';
import { Fields } from '../http/fields';
import { ok } from '../http/reply';
import { route, type Call, type Route } from '../http/route';

const TYPES: readonly LeaderboardType[] = ['learned', 'mastered', 'streak', 'xp'];
const PERIODS: readonly LeaderboardPeriod[] = ['week', 'month', 'all'];
const SHOWN = 50;

function rankAmong({ server, query }: Call, userIds: readonly UserId[]) {
  // Wrapping the query in `Fields` lets it be checked like a body, against the lists of types and
  // periods above.
  const wanted = new Fields(Object.fromEntries(query));
  return rank(server, wanted.oneOf('type', TYPES), wanted.oneOf('period', PERIODS), userIds);
}

const everybody = ({ server }: Call): UserId[] => server.accounts.all().map(({ id }) => id);

export const leaderboardRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.LEADERBOARD, (call) => {
    const { server, userId, query } = call;
    const isAmongFollowed = query.get('scope') === 'following';
    // The caller is added because the ids are of people followed, and nobody can follow
    // themselves.
    const userIds = isAmongFollowed ? [userId, ...listFollowing(server, userId)] : everybody(call);
    return ok(rankAmong(call, userIds).slice(0, SHOWN));
  }),
  route('GET', ENDPOINTS.LEADERBOARD_RANK, (call) => {
    // Searches the full ranking, not the 50 shown, so rank 73 is found as well. It ignores
    // `scope`, and a caller who isn't ranked gets null.
    const own = rankAmong(call, everybody(call)).find(({ userId }) => userId === call.userId);
    return ok({ rank: own?.rank ?? null });
  }),
];
