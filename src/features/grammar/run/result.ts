export interface GrammarLessonResult {
  totalCount: number;
  correctCount: number;
  incorrectCount: number;
  /** 0 to 100. */
  score: number;
  /** 1 to 5. */
  starRating: number;
}

/** Practice gives no stars. */
export type GrammarPracticeResult = Omit<GrammarLessonResult, 'starRating'>;

/** From the exact share of right answers: 43 of 48 are 90 points, but four stars. */
export function calculateStarRating(ratio: number): number {
  if (ratio >= 0.9) return 5;
  if (ratio >= 0.8) return 4;
  if (ratio >= 0.6) return 3;
  return ratio >= 0.4 ? 2 : 1;
}

export function toResult(answers: readonly boolean[]): GrammarLessonResult {
  const totalCount = answers.length;
  const correctCount = answers.filter(Boolean).length;
  const ratio = totalCount === 0 ? 0 : correctCount / totalCount;
  return {
    totalCount,
    correctCount,
    incorrectCount: totalCount - correctCount,
    score: Math.round(ratio * 100),
    starRating: calculateStarRating(ratio),
  };
}
