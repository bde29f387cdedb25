import { createStore } from 'zustand/vanilla';

import { apiClient } from '@/api';
import { getWrongQuestions, saveExerciseRecord } from '@/database/exerciseHistory';
import { feedbackCorrect, feedbackWrong, type SubmitRef } from '@/quiz';

import { type ExerciseQuestion, getRandomQuestion } from '../bank';
import { findView } from '../views/viewTable';

export const MISTAKE_REVIEW = 'mistake_review';
const MISTAKES_ASKED = 30;

/** What a session says in place of a question, or of an explanation; the same in every language. */
export const MESSAGES = {
  noMistakes: '暂无错题记录',
  mistakesFailed: '加载错题失败',
  allReviewed: '所有错题已复习完毕',
  noQuestions: '暂无该题型的题目',
  noExplanation: '暂无解释',
  explanationFailed: '解释加载失败，请稍后重试',
} as const;

export interface SessionState {
  /** "feedback" while the answer to the question is shown. */
  phase: 'loading' | 'answering' | 'feedback';
  question: ExerciseQuestion | null;
  /** Counts the questions asked: the same one can come twice, and starts afresh. */
  serving: number;
  isCorrect: boolean | null;
  /** Stands in place of any question. */
  error: string | null;
  explanation: string | null;
  isExplaining: boolean;
  /** The shown view has something to judge. */
  canSubmit: boolean;
}

/** Asks exercises of one kind, or what was answered wrongly in any, for as long as the learner stays. */
export function createExerciseSession(exerciseType: string) {
  const isReview = exerciseType === MISTAKE_REVIEW;
  const submitRef: SubmitRef = { current: null };
  const servedIds: string[] = [];
  let mistakes: readonly ExerciseQuestion[] = [];
  let nextMistake = 0;
  const store = createStore<SessionState>()(() => ({
    phase: 'loading',
    question: null,
    serving: 0,
    isCorrect: null,
    error: null,
    explanation: null,
    isExplaining: false,
    canSubmit: false,
  }));
  const { getState: get, setState: set } = store;

  const say = (error: string) => set({ phase: 'answering', question: null, error });

  function ask(question: ExerciseQuestion) {
    submitRef.current = null; // the next view brings its own
    set({
      phase: 'answering',
      question,
      serving: get().serving + 1,
      isCorrect: null,
      error: null,
      explanation: null,
      isExplaining: false,
      canSubmit: false,
    });
  }

  function askOfKind() {
    const question = getRandomQuestion(exerciseType, servedIds);
    if (!question) return say(MESSAGES.noQuestions);
    servedIds.push(question.id);
    ask(question);
  }

  async function askMistake() {
    if (mistakes.length === 0) {
      set({ phase: 'loading', error: null });
      try {
        const stored = (await getWrongQuestions(MISTAKES_ASKED)) as ExerciseQuestion[];
        mistakes = stored.filter(({ type }) => findView(type));
      } catch {
        return say(MESSAGES.mistakesFailed);
      }
      if (mistakes.length === 0) return say(MESSAGES.noMistakes);
    }
    const question = mistakes[nextMistake];
    if (!question) return say(MESSAGES.allReviewed);
    nextMistake += 1;
    ask(question);
  }

  const serve = () => (isReview ? void askMistake() : askOfKind());

  return {
    store,
    submitRef,
    /** For the first question. */
    start() {
      if (get().serving === 0 && !get().error) serve();
    },
    /** From an answered question or from a message; a second tap does nothing. */
    goNext() {
      const { phase, error } = get();
      if (phase === 'feedback' || (phase === 'answering' && error)) serve();
    },
    /** Only the first answer to a question counts. */
    answer(isCorrect: boolean) {
      const { phase, question } = get();
      if (phase !== 'answering' || !question) return;
      if (isCorrect) feedbackCorrect();
      else feedbackWrong();
      set({ phase: 'feedback', isCorrect });
      // A review changes nothing: a mistake is made good in its own kind.
      if (!isReview) saveExerciseRecord(exerciseType, question, isCorrect).catch(() => {});
    },
    onSubmitReady(canSubmit: boolean) {
      if (canSubmit !== get().canSubmit) set({ canSubmit });
    },
    async explain() {
      const { question, isCorrect, isExplaining, serving } = get();
      if (!question || isExplaining) return;
      set({ isExplaining: true, explanation: null });
      const explanation = await apiClient
        .explainExercise({ question, isCorrect: isCorrect ?? false })
        .then(
          ({ data }) => data?.explanation || MESSAGES.noExplanation,
          () => MESSAGES.explanationFailed,
        );
      if (serving === get().serving) set({ isExplaining: false, explanation });
    },
  };
}
