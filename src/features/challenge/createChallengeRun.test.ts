/*
 * Checks the points formula and the life of a run under fake timers: that it ends once by its last
 * answer or by its time, and stays silent after close. Each test gets a fresh run and a fresh
 * onEnd mock.
 */
import type { TodayChallenge } from '@/api/dailyGoals';
import type { WordId } from '@/ids';

import { createChallengeRun, getPoints } from './createChallengeRun';

const question = {
  type: 'wordChoice',
  wordId: 'fig' as WordId,
  word: 'fig',
  meaningCn: '无花果',
  sentence: '',
  options: ['fig', 'pear'],
  correctIndex: 0,
};
/**
 * totalQuestions differs from the three questions on purpose of the check below, which expects 3:
 * the run counts the questions it was given.
 */
const challenge: TodayChallenge = {
  date: '2024-03-10',
  totalQuestions: 4,
  timeLimit: 60,
  questions: [question, question, question],
};

const everySecond = (tick: () => void) => {
  const timer = setInterval(tick, 1000);
  return () => clearInterval(timer);
};

let onEnd: jest.Mock;
let run: ReturnType<typeof createChallengeRun>;
beforeEach(() => {
  // Must come before the run is made, because the run reads the clock and starts its interval at
  // once.
  jest.useFakeTimers();
  onEnd = jest.fn();
  run = createChallengeRun(challenge, everySecond, onEnd);
});
afterEach(() => {
  run.close();
  jest.useRealTimers();
});

test.each([
  [500, 1, 168],
  [2000, 3, 200],
  [10_000, 2, 140],
  [60_000, 1, 120],
])('an answer after %i ms, right %i times in a row, earns %i points', (elapsed, combo, points) => {
  expect(getPoints(elapsed, combo)).toBe(points);
});

test('ends once, after its last answer, and counts that answer', () => {
  for (const isCorrect of [false, false, true]) {
    run.answer(isCorrect);
    run.answer(true); // a second tap
    jest.advanceTimersByTime(1200);
  }
  // The last answer comes at once and is the first right one: 100 + 50 + 20 = 170. Three pauses of
  // 1200 ms make 3.6 seconds, rounded to 4.
  const result = { score: 170, correctCount: 1, maxCombo: 1, totalQuestions: 3, duration: 4 };
  expect(onEnd.mock.calls).toEqual([[{ date: '2024-03-10', ...result }]]);
  jest.advanceTimersByTime(100_000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('ends with its time, also while an answer is shown, and after a long sleep', () => {
  jest.advanceTimersByTime(59_500);
  // The last tick came at 59 seconds, so one second is left.
  expect(run.store.getState().secondsLeft).toBe(1);
  run.answer(true);
  // Moves the clock by an hour without firing timers; the next tick finds the time long over, and
  // the duration stays at 60.
  jest.setSystemTime(Date.now() + 3_600_000); // no timer runs meanwhile
  jest.advanceTimersByTime(500);
  expect(onEnd.mock.calls).toEqual([[expect.objectContaining({ correctCount: 1, duration: 60 })]]);
});

test('reports nothing once it is left', () => {
  run.answer(true);
  run.close();
  jest.advanceTimersByTime(100_000);
  expect(onEnd).not.toHaveBeenCalled();
});
