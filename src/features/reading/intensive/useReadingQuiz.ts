/*
 * Holds the learner's way through the questions: the place, the choice not yet checked, and the
 * checked results. The result shown is looked up by question id rather than stored apart, so going
 * back finds it again. Moving on from the last question submits the answers, and the caller hears
 * of it only on success.
 */
import { useState } from 'react';

import type { QuizAnswer, ReadingQuizQuestion } from '@/api/reading';
import { feedbackCelebration, feedbackCorrect, feedbackWrong } from '@/quiz';
import { useSubmitReadingQuiz } from '@/session/queries/readingQueries';

interface ReadingQuizResult extends QuizAnswer {
  isCorrect: boolean;
}

/** The questions on an article. What was answered stays answered, however one goes back and forth. */
export function useReadingQuiz(
  articleId: string,
  quizQuestions: readonly ReadingQuizQuestion[],
  onFinished: () => void,
) {
  const [currentQuizIndex, setCurrentQuizIndex] = useState(0);
  const [results, setResults] = useState<readonly ReadingQuizResult[]>([]);
  // Concerns the current question alone, and only until it is checked; from then on the entry in
  // results wins.
  const [choice, setChoice] = useState<string | null>(null);
  const submission = useSubmitReadingQuiz();

  const currentQuestion = quizQuestions[currentQuizIndex];
  const result = results.find(({ questionId }) => questionId === currentQuestion?.id);
  const selectedAnswer = result?.answer ?? choice;

  function goTo(index: number) {
    // Without this the option picked for one question would show as picked at the next.
    setChoice(null);
    setCurrentQuizIndex(index);
  }

  function submit() {
    // Keeps a second press from sending the answers twice while the first is under way. After a
    // failure the learner stays at the last question and can submit again.
    if (submission.isPending) return;
    // isCorrect stays here; the server gets ids and answers.
    const answers = results.map(({ questionId, answer }) => ({ questionId, answer }));
    submission.mutate(
      { articleId, answers },
      {
        onSuccess() {
          feedbackCelebration();
          onFinished();
        },
      },
    );
  }

  return {
    currentQuizIndex,
    currentQuestion,
    selectedAnswer,
    isAnswerChecked: result !== undefined,
    isSubmitting: submission.isPending,
    /** The server's, in percent. */
    quizScore: submission.data?.score,
    selectAnswer(option: string) {
      if (!result) setChoice(option);
    },
    checkAnswer() {
      // The check on result keeps one entry per question, so a first verdict cannot be changed.
      if (result || choice === null || !currentQuestion) return;
      const { id: questionId, answer } = currentQuestion;
      const isCorrect = choice === answer;
      if (isCorrect) feedbackCorrect();
      else feedbackWrong();
      setResults([...results, { questionId, answer: choice, isCorrect }]);
    },
    nextQuestion() {
      // With three questions, indexes 0 and 1 move on and 2 submits.
      if (currentQuizIndex < quizQuestions.length - 1) goTo(currentQuizIndex + 1);
      else submit();
    },
    /** False at the first question. */
    previousQuestion(): boolean {
      if (currentQuizIndex === 0) return false;
      goTo(currentQuizIndex - 1);
      return true;
    },
  };
}
