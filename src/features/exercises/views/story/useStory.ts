/*
 * Keeps the place in a story and the answers given so far, and derives the rest from these two on
 * each render. The view calls choose for a question, which makes canGoOn true, and then goOn,
 * which moves one element ahead or, at the end, reports pass or fail.
 */
import { useState } from 'react';

import { feedbackCorrect, feedbackWrong } from '@/quiz';

import type { StoryElement, StoryExerciseElement, StoryItem } from '../../bank/exerciseOnlyTypes';

/** True and false are options like all others. */
const JUDGEMENTS = ['True', 'False'];

export function getChoices(element: StoryExerciseElement): {
  options: readonly string[];
  answer: string;
} {
  if (element.exerciseType === 'true_false')
    return { options: JUDGEMENTS, answer: element.answer ? 'True' : 'False' };
  const { options, answer } = element;
  // The answer is returned in the option's own spelling, since callers compare with ===. With
  // options Cat and Dog and the answer cat, it becomes Cat.
  const isAnswer = (option: string) => option.toLowerCase() === answer.toLowerCase();
  return { options, answer: options.find(isAnswer) ?? answer };
}

const isExercise = (element: StoryElement): element is StoryExerciseElement =>
  element.elementType === 'exercise';

/** A story that goes on bit by bit; a question holds it until it is answered. */
export function useStory({ storyElements }: StoryItem, onAnswer: (isCorrect: boolean) => void) {
  const [current, setCurrent] = useState(0);
  /** By the places of their questions. */
  const [answers, setAnswers] = useState<Readonly<Record<number, string>>>({});
  const exerciseCount = storyElements.filter(isExercise).length;
  const rightCount = storyElements.filter(
    (element, at) => isExercise(element) && answers[at] === getChoices(element).answer,
  ).length;
  // There must be at least one element; goOn never moves past the last.
  const element = storyElements[current]!;
  const isLast = current === storyElements.length - 1;
  return {
    shown: storyElements.slice(0, current + 1),
    progress: (current + 1) / storyElements.length,
    answers,
    exerciseCount,
    rightCount,
    isLast,
    canGoOn: !isExercise(element) || answers[current] !== undefined,
    choose(at: number, option: string, isRight: boolean) {
      // The first answer stays, and a second press gives no feedback either.
      if (answers[at] !== undefined) return;
      if (isRight) feedbackCorrect();
      else feedbackWrong();
      setAnswers({ ...answers, [at]: option });
    },
    goOn() {
      // Half of the questions, rounded up, must be right: 2 of 3, or 2 of 4. A story without
      // questions passes, as 0 >= 0.
      if (isLast) onAnswer(rightCount >= Math.ceil(exerciseCount / 2));
      else setCurrent(current + 1);
    },
  };
}
