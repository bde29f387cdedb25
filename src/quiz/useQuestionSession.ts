import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'zustand';

import type { WordId } from '@/ids';

import { createQuestionRun, type RunOptions, type RunResult } from './createQuestionRun';

/** What a question must have for its answer to count for a word. */
interface AboutWord {
  wordId: WordId;
}

export interface SessionResult extends Omit<RunResult<unknown>, 'wrongQuestions'> {
  /** Each word once, in the order of its first wrong answer. */
  wrongWordIds: WordId[];
}

const wordsOf = (questions: readonly AboutWord[]) => [
  ...new Set(questions.map(({ wordId }) => wordId)),
];

interface SessionInput<Question extends AboutWord> extends Partial<RunOptions> {
  /** Another list that is not empty starts a new run: keep the list while the run lasts. */
  questions: readonly Question[];
  /** Called once for a list. */
  onComplete(result: SessionResult): void;
}

/** Runs a list of questions about words for a screen, which draws `currentQuestion` with a `QuestionRenderer`. */
export function useQuestionSession<Question extends AboutWord>({
  questions,
  onComplete,
  feedbackDelayMs = 1500,
  autoAdvance = true,
}: SessionInput<Question>) {
  const startRun = () => createQuestionRun(questions, { feedbackDelayMs, autoAdvance });
  const [run, setRun] = useState(startRun);
  if (questions.length > 0 && questions !== run.questions) setRun(startRun);
  useEffect(() => run.close, [run]);

  const { result, wrongQuestions, ...state } = useStore(run.store);
  const tellResult = useEffectEvent(onComplete);
  useEffect(() => {
    if (!result) return;
    const { wrongQuestions: wrong, ...counts } = result;
    tellResult({ ...counts, wrongWordIds: wordsOf(wrong) });
  }, [result]);

  const { currentIndex, phase } = state;
  const { submitRef, onAnswer, onSubmitReady, goNext, goPrev } = run;
  return {
    ...state,
    wrongWordIds: wordsOf(wrongQuestions),
    currentQuestion: questions[currentIndex],
    totalCount: questions.length,
    hasPrev: currentIndex > 0,
    canGoNext: phase === 'feedback' && currentIndex < questions.length - 1,
    ...{ submitRef, onAnswer, onSubmitReady, goNext, goPrev },
  };
}

export type QuestionSession = ReturnType<typeof useQuestionSession>;
