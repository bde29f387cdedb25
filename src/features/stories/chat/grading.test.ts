/*
 * Checks the grade, the stars and the summary on answer lists made by two small helpers, with
 * shares that lie exactly on 90, 75 and 60 percent and others between the limits.
 */
import type { StoryAnswer } from '@/api/stories';

import { calculateGrade, countStars, summarizeAnswers } from './grading';

/**
 * The score decides the kind: with one the answer is a conversation and counts among the talks,
 * without one it is a choice.
 */
const answer = (correct: boolean, score?: number): StoryAnswer => ({
  ...{ scriptIndex: 0, questionType: score === undefined ? 'choice' : 'conversation', correct },
  ...(score !== undefined && { score }),
});
const answers = (right: number, total: number) =>
  Array.from({ length: total }, (_, i) => answer(i < right));

// Two of three is 66.67 percent, which is rounded to 67 for the grade.
test.each([
  [9, 10, 'S', 90, 3],
  [3, 4, 'A', 75, 2],
  [2, 3, 'B', 67, 2],
  [3, 5, 'B', 60, 2],
  [1, 2, 'C', 50, 1],
  [1, 3, 'D', 33, 1],
  [0, 1, 'D', 0, 1],
])('%i right answers of %i', (right, total, grade, percentage, stars) => {
  expect(calculateGrade(answers(right, total))).toEqual({ grade, percentage });
  expect(countStars(answers(right, total))).toBe(stars);
});

test('a run without answers is in the middle', () => {
  expect(calculateGrade([])).toEqual({ grade: 'C', percentage: 50 });
  expect(summarizeAnswers([])).toMatchObject({ average: 0, talks: { correct: 0, total: 0 } });
});

test('the average is that of the conversations', () => {
  // Only the two scored answers enter the average: (7 + 8) / 2 = 7.5.
  expect(summarizeAnswers([answer(true, 7), answer(false, 8), answer(true)])).toEqual({
    all: { correct: 2, total: 3 },
    talks: { correct: 1, total: 2 },
    average: 7.5,
  });
});
