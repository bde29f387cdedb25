/*
 * Keeps the state of a timed match in a store and changes it by taps and by time. take passes a
 * tap to matchPairs, turns the outcome into points and starts the next round after a pause, or
 * ends the match after the last one. Time is checked only when readSecondsLeft is called, so
 * somebody must call it regularly for the match to end. Two timers may be waiting at any moment,
 * and close has to be called when the match is given up.
 */
import { createStore } from 'zustand/vanilla';

import { type Matching, type MatchingStep, matchPairs, UNMATCHED } from '@/quiz';

import type { TimedMatchItem } from '../../bank/exerciseOnlyTypes';

export const TOTAL_S = 90;
const PASS_MARK = 30;
const MATCH_POINTS = 10;
const MISS_POINTS = 5;
const BETWEEN_ROUNDS_MS = 500;
const MISS_SHOWN_MS = 600;

export interface TimedMatchState {
  round: number;
  /** Of the current round. */
  matching: Matching;
  /** Never below 0. */
  score: number;
  isFinished: boolean;
}

/** Rounds of pairs against one clock, which runs through all of them. */
export function createTimedMatch(rounds: TimedMatchItem['rounds']) {
  const startedAt = Date.now();
  let missTimer: ReturnType<typeof setTimeout> | undefined;
  let roundTimer: ReturnType<typeof setTimeout> | undefined;
  const store = createStore<TimedMatchState>()(() => ({
    round: 0,
    matching: UNMATCHED,
    score: 0,
    isFinished: false,
  }));
  const { getState: get, setState: set } = store;

  // The optional access gives undefined for a round that doesn't exist, which equals no length, so
  // such a round is not done.
  const isRoundDone = () => get().matching.matched.length === rounds[get().round]?.pairs.length;

  function finish() {
    // Time can run out during a pause; without this the waiting timer would still move a finished
    // match to its next round.
    clearTimeout(roundTimer);
    set({ isFinished: true });
  }

  function endRound() {
    const { round } = get();
    if (round === rounds.length - 1) return finish();
    roundTimer = setTimeout(() => {
      // The end of a miss from the old round must not touch the matching of the new one.
      clearTimeout(missTimer);
      set({ round: round + 1, matching: UNMATCHED });
    }, BETWEEN_ROUNDS_MS);
  }

  return {
    store,
    take(step: MatchingStep) {
      const { matching, score, isFinished } = get();
      if (isFinished || step === 'endFlash') return;
      // Taking a choice back is decided here for the left side; any other tap is left to
      // matchPairs. The pairs already matched are kept.
      const isChosenAgain = step.side === 'left' && step.id === matching.chosen;
      const next = isChosenAgain
        ? { ...UNMATCHED, matched: matching.matched }
        : matchPairs(matching, step);
      // The same object back means that the step changed nothing, so there is nothing to score or
      // store.
      if (next === matching) return;
      if (next.wrong) {
        // A new miss gets its full time on show, not what is left of the one before.
        clearTimeout(missTimer);
        missTimer = setTimeout(
          () => set({ matching: matchPairs(get().matching, 'endFlash') }),
          MISS_SHOWN_MS,
        );
        // 10 becomes 5, and 0 stays 0.
        return set({ matching: next, score: Math.max(0, score - MISS_POINTS) });
      }
      // A tap that merely chooses also gives a new matching; a longer list of matched pairs tells
      // a match from it.
      const isMatch = next.matched.length > matching.matched.length;
      set({ matching: next, score: isMatch ? score + MATCH_POINTS : score });
      if (isMatch && isRoundDone()) endRound();
    },
    /** From the start's time, as phones hold timers back while the application isn't in view. */
    readSecondsLeft() {
      // Rounded to the nearest second: after 89.4 s 1 is left, from 89.5 s on 0. Once the time is
      // over, the difference is negative and held at 0.
      const left = Math.max(0, TOTAL_S - Math.round((Date.now() - startedAt) / 1000));
      if (left === 0) finish();
      return left;
    },
    hasPassed: () => get().score >= PASS_MARK,
    // round is the index of the current round and so equals the number of rounds before it. In the
    // pause after the first one this gives 0 + 1, after the second of two 1 + 1.
    countRoundsDone: () => get().round + (isRoundDone() ? 1 : 0),
    /** Ends what still waits; nobody looks at it any more. */
    close() {
      clearTimeout(missTimer);
      clearTimeout(roundTimer);
    },
  };
}

export type TimedMatch = ReturnType<typeof createTimedMatch>;
