/*
 * Runs a challenge outside React: a zustand store holds what the view shows, and the timers live
 * in the closure. An answer updates the score and, after a pause, goOn shows the next question or
 * ends the run. The clock can end it at any moment too. Both ways lead through end, which stops
 * the timers before it reports the result.
 */
import { createStore } from 'zustand/vanilla';

import type { ChallengeSubmission, TodayChallenge } from '@/api/dailyGoals';
import type { Tick } from '@/quiz';

const ANSWER_SHOWN_MS = 1200;

const POINTS = 100;
const SPEED_BONUS = 50;
/** From then on there is no bonus for speed. */
const SLOW_MS = 10_000;
const COMBO_BONUS = 20;

/**
 * Two seconds and the third right answer in a row give 100 + 40 + 60 = 200.
 */
export const getPoints = (elapsedMs: number, combo: number): number =>
  POINTS + Math.round(Math.max(0, 1 - elapsedMs / SLOW_MS) * SPEED_BONUS) + combo * COMBO_BONUS;

export interface ChallengeRunState {
  currentIndex: number;
  isAnswered: boolean;
  score: number;
  /** Right answers in a row. */
  combo: number;
  maxCombo: number;
  correctCount: number;
  /** Rounded up. */
  secondsLeft: number;
}

/** One run against the clock. It ends once, by its last answer or its time, unless it is closed before. */
export function createChallengeRun(
  { date, questions, timeLimit }: TodayChallenge,
  everySecond: Tick,
  onEnd: (result: ChallengeSubmission) => void,
) {
  const startedAt = Date.now();
  // Restarted by goOn for each question, so the pause after an answer doesn't cost speed bonus.
  let askedAt = startedAt;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const store = createStore<ChallengeRunState>()(() => ({
    currentIndex: 0,
    isAnswered: false,
    score: 0,
    combo: 0,
    maxCombo: 0,
    correctCount: 0,
    secondsLeft: timeLimit,
  }));
  const { getState: get, setState: set } = store;

  const stopClock = everySecond(() => {
    // Derived from the start time, not counted down, so late or skipped ticks don't make the run
    // longer. After 59.5 of 60 seconds it gives 1.
    const secondsLeft = Math.ceil(timeLimit - (Date.now() - startedAt) / 1000);
    set({ secondsLeft: Math.max(0, secondsLeft) });
    if (secondsLeft <= 0) end();
  });

  function close() {
    // Without this, a pending goOn could still move on or end a run that is over.
    clearTimeout(timer);
    stopClock();
  }

  function end() {
    close();
    const { score, correctCount, maxCombo } = get();
    const seconds = Math.round((Date.now() - startedAt) / 1000);
    const duration = Math.min(seconds, timeLimit); // the phone may have slept past the end
    onEnd({ date, score, correctCount, totalQuestions: questions.length, maxCombo, duration });
  }

  function goOn() {
    const next = get().currentIndex + 1;
    // Checked before the index is stored, so currentIndex never points past the last question.
    if (next >= questions.length) return end();
    askedAt = Date.now();
    set({ currentIndex: next, isAnswered: false });
  }

  return {
    store,
    questions,
    answer(isCorrect: boolean) {
      const { isAnswered, score, maxCombo, correctCount, ...before } = get();
      // A second tap during the pause must not score again or start a second timer.
      if (isAnswered) return;
      // Counts this answer already, so even a single right one earns one combo bonus.
      const combo = isCorrect ? before.combo + 1 : 0;
      set({
        isAnswered: true,
        combo,
        maxCombo: Math.max(maxCombo, combo),
        correctCount: correctCount + (isCorrect ? 1 : 0),
        score: score + (isCorrect ? getPoints(Date.now() - askedAt, combo) : 0),
      });
      timer = setTimeout(goOn, ANSWER_SHOWN_MS);
    },
    /** Nothing of it counts. */
    close,
  };
}

export type ChallengeRun = ReturnType<typeof createChallengeRun>;
