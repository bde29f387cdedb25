/** Invalidating a key covers all that begin with it. */
export const grammarKeys = {
  all: ['grammar'],
  categories: () => ['grammar', 'categories'],
  categoryPoints: (categoryCode: string) => ['grammar', 'categoryPoints', categoryCode],
  explanation: (pointCode: string) => ['grammar', 'explanation', pointCode],
  practice: (pointCode: string) => ['grammar', 'practice', pointCode],
  lesson: (pointCode: string) => ['grammar', 'lesson', pointCode],
} as const;
