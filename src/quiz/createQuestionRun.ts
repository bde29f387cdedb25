import { createStore } from 'zustand/vanilla';

import { feedbackCelebration, feedbackCorrect, feedbackWrong } from './feedback';
import type { SubmitRef } from './viewProps';

const LAST_ANSWER_MS = 800;

/** The outcome of a finished run. */
export interface RunResult<Question> {
  correctCount: number;
  totalCount: number;
  /** The longest row of right answers. */
  comboMax: number;
  /** In the order of their answers; what an answer counts for is the host's affair. */
  wrongQuestions: readonly Question[];
}

export interface RunOptions {
  /** How long an answer is shown before the run goes on by itself. */
  feedbackDelayMs: number;
  /** False lets the learner step back and forth instead. */
  autoAdvance: boolean;
}

export interface RunState<Question> {
  currentIndex: number;
  /** "feedback" while the answer to the shown question is shown. */
  phase: 'answering' | 'feedback';
  isCorrect: boolean;
  combo: number;
  comboMax: number;
  correctCount: number;
  wrongQuestions: readonly Question[];
  /** The shown view has something to judge. */
  canSubmit: boolean;
  /** Set once, when the run has ended. */
  result: RunResult<Question> | null;
}

/** Asks a list of questions one after another and counts the answers. */
export function createQuestionRun<Question>(
  questions: readonly Question[],
  { feedbackDelayMs, autoAdvance }: RunOptions,
) {
  const answers = new Map<number, boolean>();
  const submitRef: SubmitRef = { current: null };
  let timer: ReturnType<typeof setTimeout> | undefined;
  const store = createStore<RunState<Question>>()(() => ({
    currentIndex: 0,
    phase: 'answering',
    isCorrect: false,
    combo: 0,
    comboMax: 0,
    correctCount: 0,
    wrongQuestions: [],
    canSubmit: false,
    result: null,
  }));
  const { getState: get, setState: set } = store;

  function onAnswer(isCorrect: boolean) {
    const { phase, currentIndex, ...counts } = get();
    const question = questions[currentIndex];
    if (phase !== 'answering' || !question) return;
    if (isCorrect) feedbackCorrect();
    else feedbackWrong();
    answers.set(currentIndex, isCorrect);
    const combo = isCorrect ? counts.combo + 1 : 0;
    set({
      phase: 'feedback',
      isCorrect,
      combo,
      comboMax: Math.max(counts.comboMax, combo),
      correctCount: counts.correctCount + (isCorrect ? 1 : 0),
      wrongQuestions: isCorrect ? counts.wrongQuestions : [...counts.wrongQuestions, question],
    });
    if (autoAdvance) timer = setTimeout(goNext, feedbackDelayMs);
    else if (currentIndex === questions.length - 1 && answers.size === questions.length)
      timer = setTimeout(complete, LAST_ANSWER_MS);
  }

  function complete() {
    const { correctCount, comboMax, wrongQuestions, result } = get();
    if (result) return;
    feedbackCelebration();
    set({ result: { correctCount, totalCount: questions.length, comboMax, wrongQuestions } });
  }

  function show(index: number) {
    submitRef.current = null; // the next view brings its own
    const answer = autoAdvance ? undefined : answers.get(index);
    set({
      currentIndex: index,
      phase: answer === undefined ? 'answering' : 'feedback',
      isCorrect: answer ?? false,
      canSubmit: false,
    });
  }

  function goNext() {
    if (autoAdvance) clearTimeout(timer);
    const next = get().currentIndex + 1;
    if (next < questions.length) show(next);
    else complete();
  }

  return {
    questions,
    store,
    submitRef,
    onAnswer,
    goNext,
    goPrev() {
      const { currentIndex } = get();
      if (currentIndex > 0) show(currentIndex - 1);
    },
    onSubmitReady(canSubmit: boolean) {
      if (canSubmit !== get().canSubmit) set({ canSubmit });
    },
    /** Ends what still waits; nobody looks at the run any more. */
    close: () => clearTimeout(timer),
  };
}
