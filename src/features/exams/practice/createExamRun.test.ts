/*
 * Checks a run under fake timers: how it scores, that the first answer stands, how it keeps time,
 * and that closing it silences it. Each test starts a run with begin, and the hooks around it
 * supply a new onEnd and close the run.
 */
import { createExamRun, type ExamResult } from './createExamRun';

/**
 * Built on setInterval so that the fake timers drive the clock; the returned function is what
 * close calls to stop it.
 */
const everySecond = (tick: () => void) => {
  const timer = setInterval(tick, 1000);
  return () => clearInterval(timer);
};
const ask = (id: string) => ({
  id,
  section: 'Usage',
  type: 'usage',
  question: 'Is it ___?',
  options: ['wrong', 'right'],
  answer: 1,
});
const RIGHT = 1;
const WRONG = 0;

let onEnd: jest.Mock<void, [ExamResult]>;
let run: ReturnType<typeof createExamRun>;
const begin = (count: number) => {
  const questions = Array.from({ length: count }, (_, index) => ask(`q${index}`));
  run = createExamRun({ questions }, everySecond, onEnd);
};
/**
 * Waits out the 800 ms for which an answer is shown, so the run has moved on or ended by the time
 * this returns.
 */
const answer = (option: number) => {
  run.answer(option);
  jest.advanceTimersByTime(800);
};
beforeEach(() => {
  jest.useFakeTimers();
  onEnd = jest.fn();
});
// This also closes runs that have already ended, so close must bear a second call.
afterEach(() => {
  run.close();
  jest.useRealTimers();
});

test.each([
  [20, 17, 85],
  [20, 11, 55],
  [3, 2, 67],
  [2, 2, 100],
])('of %i answers %i are right: %i%%', (total, correctCount, score) => {
  begin(total);
  // The wrong answers come first: with 17 right of 20, places 1 to 3 are wrong and 4 to 20 right.
  for (let place = 1; place <= total; place += 1)
    answer(place > total - correctCount ? RIGHT : WRONG); // the last one counts too
  expect(onEnd.mock.calls).toEqual([[expect.objectContaining({ score, correctCount })]]);
});

test('keeps the first answer, and goes on past a long sleep', () => {
  begin(2);
  run.answer(RIGHT);
  run.answer(WRONG);
  jest.advanceTimersByTime(800);
  expect(run.store.getState()).toMatchObject({ currentIndex: 1, selectedOption: null });
  // The clock stands at 0.8 s, jumps to 1865.7 s, and the tick 200 ms later reads 1865.9, shown as
  // 1865. The second answer falls at that moment, and the run ends 0.8 s later at 1866.7, hence
  // 1866.
  jest.setSystemTime(Date.now() + 1_864_900); // no timer runs meanwhile
  jest.advanceTimersByTime(200);
  expect(run.store.getState()).toMatchObject({ currentIndex: 1, timeElapsed: 1865 });
  answer(WRONG);
  const answers = { q0: RIGHT, q1: WRONG };
  expect(onEnd).toHaveBeenCalledWith(
    expect.objectContaining({ answers, duration: 1865, timeElapsed: 1866 }),
  );
});

test('reports nothing once it is left', () => {
  begin(1);
  run.answer(RIGHT);
  run.close();
  jest.advanceTimersByTime(10_000);
  expect(onEnd).not.toHaveBeenCalled();
});
