import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'zustand';

import {
  type Countable,
  createQuestionRun,
  type RunOptions,
  type SessionResult,
} from './createQuestionRun';

interface SessionInput<Question extends Countable> extends Partial<RunOptions> {
  /** Another list that is not empty starts a new run: keep the list while the run lasts. */
  questions: readonly Question[];
  /** Called once for a list. */
  onComplete(result: SessionResult): void;
}

/** Runs a list of questions for a screen, which draws `currentQuestion` with a `QuestionRenderer`. */
export function useQuestionSession<Question extends Countable>({
  questions,
  onComplete,
  feedbackDelayMs = 1500,
  autoAdvance = true,
}: SessionInput<Question>) {
  const startRun = () => createQuestionRun(questions, { feedbackDelayMs, autoAdvance });
  const [run, setRun] = useState(startRun);
  if (questions.length > 0 && questions !== run.questions) setRun(startRun);
  useEffect(() => run.close, [run]);

  const { result, ...state } = useStore(run.store);
  const tellResult = useEffectEvent(onComplete);
  useEffect(() => {
    if (result) tellResult(result);
  }, [result]);

  const { currentIndex, phase } = state;
  const { submitRef, onAnswer, onSubmitReady, goNext, goPrev } = run;
  return {
    ...state,
    currentQuestion: questions[currentIndex],
    totalCount: questions.length,
    hasPrev: currentIndex > 0,
    canGoNext: phase === 'feedback' && currentIndex < questions.length - 1,
    ...{ submitRef, onAnswer, onSubmitReady, goNext, goPrev },
  };
}

export type QuestionSession = ReturnType<typeof useQuestionSession>;
