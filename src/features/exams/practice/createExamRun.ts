import { createStore } from 'zustand/vanilla';

import type { ExamPaper, ExamQuestion } from '@/api/exams';
import type { Tick } from '@/quiz';

export interface ExamRunState {
  currentIndex: number;
  /** The place of the chosen option, by question id. */
  answers: Readonly<Record<string, number>>;
  /** Of the current question; it can't be changed any more. */
  selectedOption: number | null;
  /** Whole seconds. The exam's time is only advice: the clock runs on past it. */
  timeElapsed: number;
}

export interface ExamResult {
  /** 0 to 100. */
  score: number;
  correctCount: number;
  totalQuestions: number;
  /** Seconds up to the last answer. */
  duration: number;
  /** Seconds until the clock stopped. */
  timeElapsed: number;
  answers: Readonly<Record<string, number>>;
}

const ANSWER_SHOWN_MS = 800;

export const isRight = ({ id, answer }: ExamQuestion, answers: ExamRunState['answers']): boolean =>
  answers[id] === answer;

/** One way through a paper: question after question, until the last is answered or the run is closed. */
export function createExamRun(
  { questions }: Pick<ExamPaper, 'questions'>,
  everySecond: Tick,
  onEnd: (result: ExamResult) => void,
) {
  const startedAt = Date.now();
  const readClock = () => Math.max(0, Math.floor((Date.now() - startedAt) / 1000));
  let timer: ReturnType<typeof setTimeout> | undefined;
  let duration = 0;
  const store = createStore<ExamRunState>()(() => ({
    currentIndex: 0,
    answers: {},
    selectedOption: null,
    timeElapsed: 0,
  }));
  const { getState: get, setState: set } = store;
  const stopClock = everySecond(() => set({ timeElapsed: readClock() }));

  function close() {
    clearTimeout(timer);
    stopClock();
  }

  function goOn() {
    const { currentIndex, answers } = get();
    if (currentIndex + 1 < questions.length)
      return set({ currentIndex: currentIndex + 1, selectedOption: null });
    close();
    const totalQuestions = questions.length;
    const correctCount = questions.filter((question) => isRight(question, answers)).length;
    const score = Math.round((correctCount / totalQuestions) * 100);
    const timeElapsed = readClock();
    onEnd({ score, correctCount, totalQuestions, duration, timeElapsed, answers });
  }

  return {
    store,
    questions,
    /** The first answer to a question stands. */
    answer(option: number) {
      const { currentIndex, selectedOption, answers } = get();
      if (selectedOption !== null) return;
      duration = readClock();
      const { id } = questions[currentIndex]!;
      set({ selectedOption: option, answers: { ...answers, [id]: option } });
      timer = setTimeout(goOn, ANSWER_SHOWN_MS);
    },
    /** Nothing of it counts. */
    close,
  };
}

export type ExamRun = ReturnType<typeof createExamRun>;
