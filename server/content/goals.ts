/** What a learner should do each day: a level of new words, and one review. */
export const DAILY_GOALS = { newWords: 10, review: 10 } as const;
