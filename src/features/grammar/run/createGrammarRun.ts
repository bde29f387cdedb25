import { createStore } from 'zustand/vanilla';

import type { GrammarQuestion, SmartTip } from '@/api/grammar';
import { feedbackCelebration, feedbackCorrect, feedbackWrong } from '@/quiz';

import { checkAnswer } from './checkAnswer';
import { type GrammarLessonResult, toResult } from './result';

type Questions = readonly GrammarQuestion[];

export interface RunState {
  /** From recognising over understanding to producing. */
  allQuestions: Questions;
  /** Counts the starts; a view serves one question of one of them. */
  attempt: number;
  currentQuestionIdx: number;
  /** What the view of the current question has told last. */
  selectedAnswer: string | null;
  isAnswered: boolean;
  isCorrect: boolean;
  /** Stays while its sheet leaves. */
  currentSmartTip: SmartTip | null;
  showSmartTip: boolean;
  /** Set when the last question is done. */
  result: GrammarLessonResult | null;
}

const START: Omit<RunState, 'allQuestions' | 'attempt'> = {
  currentQuestionIdx: 0,
  selectedAnswer: null,
  isAnswered: false,
  isCorrect: false,
  currentSmartTip: null,
  showSmartTip: false,
  result: null,
};

const LEVELS = { recognition: 0, understanding: 1, production: 2 };
const levelOf = ({ cognitiveLevel = 'understanding' }: GrammarQuestion) =>
  LEVELS[cognitiveLevel] ?? LEVELS.understanding;

/** These are answered with the last tap; the others wait for the submit button. */
export const isJudgedAtOnce = ({ type }: GrammarQuestion): boolean =>
  type === 'error_judgment' || type === 'sentence_reorder';

/** Asks a list of grammar questions and counts the right answers. */
export function createGrammarRun() {
  /** The newest list from the server, which makes another one at each request. */
  let latest: Questions = [];
  let isTouched = false;
  let answers: boolean[] = [];
  const rulesShown = new Set<string>();
  const store = createStore<RunState>()(() => ({ ...START, allQuestions: latest, attempt: 0 }));
  const { getState: get, setState: set } = store;
  const getQuestion = () => get().allQuestions[get().currentQuestionIdx];

  function restart() {
    isTouched = false;
    answers = [];
    rulesShown.clear();
    set({
      ...START,
      allQuestions: [...latest].sort((a, b) => levelOf(a) - levelOf(b)),
      attempt: get().attempt + 1,
    });
  }

  function judge(question: GrammarQuestion, answer: string) {
    const isCorrect = checkAnswer(question, answer);
    if (isCorrect) feedbackCorrect();
    else feedbackWrong();
    answers.push(isCorrect);
    set({ isAnswered: true, isCorrect });
    const tip = question.smartTip;
    if (isCorrect || !tip || rulesShown.has(tip.rule)) return;
    rulesShown.add(tip.rule);
    set({ currentSmartTip: tip, showSmartTip: true });
  }

  return {
    store,
    /** Begins anew with the newest questions. */
    restart,
    /** A run that has begun keeps its questions; the new ones wait for the next. */
    offerQuestions(questions: Questions) {
      if (questions === latest) return;
      latest = questions;
      if (!isTouched) restart();
    },
    /** The learner has begun to answer, though there is no whole answer yet. */
    touch: () => {
      isTouched = true;
    },
    selectAnswer(answer: string) {
      const question = getQuestion();
      if (!question || get().isAnswered) return;
      isTouched = true;
      set({ selectedAnswer: answer });
      if (isJudgedAtOnce(question)) judge(question, answer);
    },
    submit() {
      const question = getQuestion();
      const { selectedAnswer, isAnswered } = get();
      if (question && selectedAnswer && !isAnswered) judge(question, selectedAnswer);
    },
    /** Gives the result when that was the last question. Only an answered question lets go on. */
    goNext(): GrammarLessonResult | null {
      const { currentQuestionIdx, allQuestions, isAnswered, result } = get();
      if (!isAnswered || result) return null;
      if (currentQuestionIdx < allQuestions.length - 1) {
        set({ ...START, currentQuestionIdx: currentQuestionIdx + 1 });
        return null;
      }
      feedbackCelebration();
      set({ result: toResult(answers) });
      return get().result;
    },
    closeSmartTip: () => set({ showSmartTip: false }),
  };
}
