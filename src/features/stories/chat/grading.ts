import type { StoryAnswer } from '@/api/stories';

const GRADES = [
  [90, 'S'],
  [75, 'A'],
  [60, 'B'],
  [40, 'C'],
  [0, 'D'],
] as const;

export type Grade = (typeof GRADES)[number][1];

const countCorrect = (answers: readonly StoryAnswer[]) =>
  answers.filter(({ correct }) => correct).length;

/** A run in which nothing was answered is neither good nor bad. */
export function calculateGrade(answers: readonly StoryAnswer[]): {
  grade: Grade;
  percentage: number;
} {
  if (answers.length === 0) return { grade: 'C', percentage: 50 };
  const percentage = Math.round((100 * countCorrect(answers)) / answers.length);
  return { grade: GRADES.find(([from]) => percentage >= from)![1], percentage };
}

/** Three stars from nine answers of ten, two from three of five. */
export function countStars(answers: readonly StoryAnswer[]): number {
  const share = countCorrect(answers) / answers.length;
  if (share >= 0.9) return 3;
  return share >= 0.6 ? 2 : 1;
}

/** The figures of the review; the average is that of the conversation answers, of 10. */
export function summarizeAnswers(answers: readonly StoryAnswer[]) {
  const talks = answers.filter(({ questionType }) => questionType === 'conversation');
  const sum = talks.reduce((total, { score = 0 }) => total + score, 0);
  return {
    all: { correct: countCorrect(answers), total: answers.length },
    talks: { correct: countCorrect(talks), total: talks.length },
    average: talks.length > 0 ? Math.round((10 * sum) / talks.length) / 10 : 0,
  };
}
