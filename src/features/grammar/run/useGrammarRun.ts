import { useEffect, useLayoutEffect, useState } from 'react';
import { useStore } from 'zustand';

import type { GrammarQuestion } from '@/api/grammar';
import { preloadQuizSounds } from '@/quiz';

import { createGrammarRun, isJudgedAtOnce } from './createGrammarRun';
import type { GrammarLessonResult } from './result';

/** Runs the questions that the server sends; others may come at any time. */
export function useGrammarRun(
  questions: readonly GrammarQuestion[] | undefined,
  onFinish: (result: GrammarLessonResult) => void,
) {
  const [run] = useState(createGrammarRun);
  const state = useStore(run.store);
  useEffect(preloadQuizSounds, []);
  // Before anything is painted, so that a lesson known already shows at once.
  useLayoutEffect(() => {
    if (questions) run.offerQuestions(questions);
  }, [questions, run]);

  const { allQuestions, currentQuestionIdx } = state;
  const currentQuestion = allQuestions[currentQuestionIdx];
  return {
    ...state,
    currentQuestion,
    currentStep: currentQuestionIdx + 1,
    totalSteps: allQuestions.length,
    needsManualSubmit: currentQuestion !== undefined && !isJudgedAtOnce(currentQuestion),
    restart: run.restart,
    handleTouch: run.touch,
    handleSelectOption: run.selectAnswer,
    handleSubmit: run.submit,
    handleCloseSmartTip: run.closeSmartTip,
    handleNext() {
      const result = run.goNext();
      if (result) onFinish(result);
    },
  };
}

export type GrammarRunView = ReturnType<typeof useGrammarRun>;
