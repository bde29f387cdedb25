import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  feedbackCelebration,
  feedbackCorrect,
  feedbackEnterQuiz,
  feedbackWrong,
  preloadQuizSounds,
  type QuizQuestion,
} from '@/quiz';
import type { WordWithProgress } from '@/database';
import { createLog } from '@/log';
import { generateMeaningChoice, generateWordPuzzle } from '@/services/quiz';

const log = createLog('Learn');

/** How long a right answer is shown before the quiz goes on. */
const ADVANCE_MS = 1000;

export interface MiniQuizState {
  word: WordWithProgress;
  questions: readonly QuizQuestion[];
  index: number;
  /** "complete" once every question has been answered rightly. */
  phase: 'answering' | 'feedback' | 'complete';
  isCorrect: boolean;
  /** Counts the tries, for each is drawn afresh. */
  attempt: number;
}

/** Two questions about one word; both have to be answered rightly, however many tries it takes. */
export function useMiniQuiz(onPassed: (word: WordWithProgress) => void) {
  const [quiz, setQuiz] = useState<MiniQuizState | null>(null);
  const isPreparing = useRef(false);

  const goOn = useEffectEvent(() => {
    if (!quiz) return;
    if (quiz.index < quiz.questions.length - 1) {
      setQuiz(askAgain({ ...quiz, index: quiz.index + 1 }));
      return;
    }
    setQuiz({ ...quiz, phase: 'complete' });
    feedbackCelebration();
    onPassed(quiz.word);
  });
  // Leaving the quiz or the screen ends the wait, so nothing is recorded that wasn't finished.
  const isGoingOn = quiz?.phase === 'feedback' && quiz.isCorrect;
  useEffect(() => {
    if (!isGoingOn) return;
    const timer = setTimeout(goOn, ADVANCE_MS);
    return () => clearTimeout(timer);
  }, [isGoingOn]);

  return {
    quiz,
    async handleEnterPractice(word: WordWithProgress) {
      if (isPreparing.current) return;
      isPreparing.current = true;
      feedbackEnterQuiz();
      preloadQuizSounds();
      try {
        const questions = [await generateMeaningChoice(word), generateWordPuzzle(word)];
        setQuiz({ word, questions, index: 0, phase: 'answering', isCorrect: false, attempt: 0 });
      } catch (error) {
        log.error('生成练习题失败:', error);
      }
      isPreparing.current = false;
    },
    handlePracticeAnswer(isCorrect: boolean) {
      if (quiz?.phase !== 'answering') return;
      if (isCorrect) feedbackCorrect();
      else feedbackWrong();
      // The puzzle stays open and can be tried again by itself.
      if (!isCorrect && quiz.questions[quiz.index]?.type === 'word_puzzle') return;
      setQuiz({ ...quiz, phase: 'feedback', isCorrect });
    },
    handlePracticeRetry: () => setQuiz(quiz && askAgain(quiz)),
    /** Back to the cards, with or without an end. */
    handleCancelPractice: () => setQuiz(null),
  };
}

const askAgain = (quiz: MiniQuizState): MiniQuizState => ({
  ...quiz,
  phase: 'answering',
  isCorrect: false,
  attempt: quiz.attempt + 1,
});
