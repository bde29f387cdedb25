/*
 * Hands out the daily challenge, takes in results and shows how learners rank. A submitted result
 * must first pass a check of its date and score, then `keepResult` decides whether it counts. XP
 * isn't part of the answer here: the device reports `daily_challenge_done` to the XP route for
 * that.
 */
import { ENDPOINTS } from '@/api/endpoints';
import { DAY_MS, getLocalDateString } from '@/localDate';

import { getChallenge, QUESTION_COUNT } from '../challenge/questions';
import { getRank, getRanking, getStats, keepResult } from '../challenge/results';
import { ok, Refusal, unsuccessful } from '../http/reply';
import { route, type Call, type Route } from '../http/route';

const SHOWN = 10;

/** Points for each right answer: 100, up to 50 for speed, and 20 more for every one in a row. */
const mostPoints = (correct: number): number => correct * 150 + 10 * correct * (correct + 1);

/**
 * The device reckons its own score, so this checks that the number of right answers could have
 * brought it. Three allow at most 3 * 150 + 10 * 3 * 4 = 570 points; anything above throws before
 * a result is stored.
 */
function readResult({ server, body }: Call): { date: string; score: number } {
  const date = body.text('date');
  const [score, correct] = [body.number('score'), body.number('correctCount')];
  // A run may begin before midnight, and in a lobby that has been open since.
  const days = [server.now(), server.now() - DAY_MS].map(getLocalDateString);
  const isPossible =
    days.includes(date) && correct <= QUESTION_COUNT && score >= 0 && score <= mostPoints(correct);
  if (!isPossible) throw new Refusal(400, 'INVALID_REQUEST', 'No result of a challenge of today');
  return { date, score };
}

export const challengeRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.DAILY_CHALLENGE_TODAY, ({ server }) =>
    ok(getChallenge(getLocalDateString(server.now()))),
  ),
  route('GET', ENDPOINTS.DAILY_CHALLENGE_MY_STATS, ({ server, userId }) =>
    ok(getStats(server, userId)),
  ),
  route('GET', ENDPOINTS.DAILY_CHALLENGE_LEADERBOARD, ({ server, userId, query }) => {
    // The list and the learner's rank use the same day. The rank is asked for separately, because
    // the list is cut to ten.
    const date = query.get('date') ?? getLocalDateString(server.now());
    return ok({
      leaderboard: getRanking(server, date).slice(0, SHOWN),
      myRank: getRank(server, userId, date),
    });
  }),
  route('POST', ENDPOINTS.DAILY_CHALLENGE_SUBMIT, (call) => {
    const { server, userId } = call;
    const { date, score } = readResult(call);
    // A second result for a day leaves the first in place and gets an unsuccessful reply instead
    // of a rank.
    if (!keepResult(server, userId, date, score))
      return unsuccessful('Only the first result of a day counts', 'ALREADY_PLAYED');
    return ok({ rank: getRank(server, userId, date) });
  }),
];
