/*
 * Plays matches directly on the store, without drawing anything. start wraps a match of two rounds
 * with four pairs each, and play turns a short string of pairs into taps and returns the score
 * after each. Time is faked, Date included, since the match works both with timers and with the
 * time of its start; the fake clock must therefore be in place before start is called.
 */
import { createTimedMatch } from './createTimedMatch';

jest.mock('@/audio', () => ({}));
jest.mock('@/platform/audio/filePlayer', () => ({}));

/**
 * One letter makes one pair, so 'abcd' gives four with the ids a to d.
 */
const toRound = (ids: string) => ({
  pairs: [...ids].map((id) => ({ id, english: id, chinese: id })),
});
const ROUNDS = [toRound('abcd'), toRound('efgh')];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function start() {
  const match = createTimedMatch(ROUNDS);
  const { getState: get } = match.store;
  return {
    ...match,
    get,
    /** "aa" matches, "ab" misses. */
    play: (steps: string) =>
      steps.split(' ').map(([english, chinese]) => {
        match.take({ side: 'left', id: english! });
        match.take({ side: 'right', id: chinese! });
        // Waits until a miss is no longer shown, so that the next pair begins without a choice
        // left over.
        if (get().matching.wrong) jest.advanceTimersByTime(600);
        return get().score;
      }),
  };
}

test('gives ten points for a match and takes five for a miss, but never below none', () => {
  const { play, hasPassed } = start();
  expect(play('ab')).toEqual([0]);
  // 10 for aa, then two misses take it to 5 and 0, and two matches bring it to 20. With dd it
  // reaches 30, the mark for passing.
  expect(play('aa bc bd bb cc')).toEqual([10, 5, 0, 10, 20]);
  expect(hasPassed()).toBe(false);
  expect(play('dd')).toEqual([30]);
  expect(hasPassed()).toBe(true);
});

test('a second tap takes a choice back, and a miss takes it back after a moment', () => {
  const { take, get } = start();
  take({ side: 'right', id: 'a' });
  expect(get().matching.wrong).toBeNull();
  take({ side: 'left', id: 'a' });
  take({ side: 'left', id: 'a' });
  expect(get().matching.chosen).toBeNull();
  take({ side: 'left', id: 'a' });
  take({ side: 'right', id: 'b' });
  expect(get().matching.wrong).toEqual({ left: 'a', right: 'b' });
  jest.advanceTimersByTime(600);
  expect(get().matching).toMatchObject({ chosen: null, wrong: null });
});

test('ends after the last round, without a pause', () => {
  const { play, get, countRoundsDone } = start();
  play('aa bb cc dd');
  // The round is complete but its number stays for the length of the pause; after the last round
  // isFinished is set at once.
  expect(get()).toMatchObject({ round: 0, isFinished: false });
  jest.advanceTimersByTime(500);
  expect(get().round).toBe(1);
  play('ee ff gg hh');
  expect(get()).toMatchObject({ isFinished: true, score: 80 });
  expect(countRoundsDone()).toBe(2);
});

test('the clock goes on while the application sleeps, and in the pause between two rounds', () => {
  const { play, get, take, readSecondsLeft, countRoundsDone } = start();
  // 89.4 s have passed, which rounds to 89 and leaves 1. The round is then finished and its pause
  // begins.
  jest.advanceTimersByTime(89_800 - 400);
  expect(readSecondsLeft()).toBe(1);
  play('aa bb cc dd');
  jest.setSystemTime(Date.now() + 60_000); // no timer runs
  expect(readSecondsLeft()).toBe(0);
  jest.advanceTimersByTime(500);
  // Running out of time cancelled the change of round, so the number is still 0, yet the finished
  // round counts.
  expect(get()).toMatchObject({ round: 0, isFinished: true });
  expect(countRoundsDone()).toBe(1);
  take({ side: 'left', id: 'a' });
  expect(get().matching.chosen).toBeNull();
});
