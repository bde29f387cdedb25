import { createStore } from 'zustand/vanilla';

import type { WordId } from '@/ids';

import { feedbackCelebration, feedbackCorrect, feedbackWrong } from './feedback';
import type { SubmitRef } from './viewProps';

const LAST_ANSWER_MS = 800;

/** What a question must have to be asked in a run. */
export interface Countable {
  wordId: WordId;
}

/** The outcome of a finished run. */
export interface SessionResult {
  correctCount: number;
  totalCount: number;
  /** The longest row of right answers. */
  comboMax: number;
  /** Each word once, in the order of its first wrong answer. */
  wrongWordIds: WordId[];
}

export interface RunOptions {
  /** How long an answer is shown before the run goes on by itself. */
  feedbackDelayMs: number;
  /** False lets the learner step back and forth instead. */
  autoAdvance: boolean;
}

export interface RunState {
  currentIndex: number;
  /** "feedback" while the answer to the shown question is shown. */
  phase: 'answering' | 'feedback';
  isCorrect: boolean;
  combo: number;
  comboMax: number;
  correctCount: number;
  wrongWordIds: WordId[];
  /** The shown view has something to judge. */
  canSubmit: boolean;
  /** Set once, when the run has ended. */
  result: SessionResult | null;
}

/** Asks a list of questions one after another and counts the answers. */
export function createQuestionRun<Question extends Countable>(
  questions: readonly Question[],
  { feedbackDelayMs, autoAdvance }: RunOptions,
) {
  const answers = new Map<number, boolean>();
  const submitRef: SubmitRef = { current: null };
  let timer: ReturnType<typeof setTimeout> | undefined;
  const store = createStore<RunState>()(() => ({
    currentIndex: 0,
    phase: 'answering',
    isCorrect: false,
    combo: 0,
    comboMax: 0,
    correctCount: 0,
    wrongWordIds: [],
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
      wrongWordIds:
        isCorrect || counts.wrongWordIds.includes(question.wordId)
          ? counts.wrongWordIds
          : [...counts.wrongWordIds, question.wordId],
    });
    if (autoAdvance) timer = setTimeout(goNext, feedbackDelayMs);
    else if (currentIndex === questions.length - 1 && answers.size === questions.length)
      timer = setTimeout(complete, LAST_ANSWER_MS);
  }

  function complete() {
    const { correctCount, comboMax, wrongWordIds, result } = get();
    if (result) return;
    feedbackCelebration();
    set({ result: { correctCount, totalCount: questions.length, comboMax, wrongWordIds } });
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
