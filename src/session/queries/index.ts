export { apiQuery, getErrorMessage } from './apiQuery';
export { useClaimDailyBonus, useClaimTask, useDailyTasks } from './dailyTaskQueries';
export {
  useGrammarCategories,
  useGrammarCategoryPoints,
  useGrammarExplanation,
  useGrammarLesson,
} from './grammarQueries';
export { invalidateGrammarCache } from './invalidateGrammarCache';
export { dailyTaskKeys, grammarKeys, readingKeys } from './queryKeys';
export {
  useArticleList,
  useArticleMonths,
  useDailyReading,
  useIntensiveArticle,
  useReadingProgress,
  useSubmitReadingQuiz,
  useUpdateReadingStep,
} from './readingQueries';
export { useRefreshOnFocus } from './useRefreshOnFocus';
