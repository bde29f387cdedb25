/*
 * Builds the cache keys for grammar, daily tasks, reading and classics. Each key runs from the
 * area through the kind to the arguments, so a shorter key is a prefix of the longer ones. Keys
 * are compared by value: equal arguments lead to the same cache entry.
 */
import type { ArticleFilters } from '@/api/reading';
import { getLocalDateString } from '@/localDate';

/** Invalidating a key covers all that begin with it. */

export const grammarKeys = {
  all: ['grammar'],
  categories: () => ['grammar', 'categories'],
  categoryPoints: (categoryCode: string) => ['grammar', 'categoryPoints', categoryCode],
  explanation: (pointCode: string) => ['grammar', 'explanation', pointCode],
  practice: (pointCode: string) => ['grammar', 'practice', pointCode],
  lesson: (pointCode: string) => ['grammar', 'lesson', pointCode],
} as const;

export const dailyTaskKeys = {
  all: ['dailyTask'],
  tasks: () => ['dailyTask', 'tasks'],
} as const;

export const readingKeys = {
  all: ['reading'],
  // The order of the properties in `filters` makes no difference to the entry.
  list: (filters: ArticleFilters) => ['reading', 'list', filters],
  months: () => ['reading', 'months'],
  /** Names a new query after midnight. */
  daily: () => ['reading', 'daily', getLocalDateString()],
  progress: () => ['reading', 'progress'],
  intensive: (articleId: string) => ['reading', 'intensive', articleId],
} as const;

export const classicsKeys = {
  all: ['classics'],
  // An empty level counts as none: `list()` and `list('')` both give ['classics', 'list', 'all',
  // 20].
  list: (level?: string, limit = 20) => ['classics', 'list', level || 'all', limit],
  daily: (date: string, count: number) => ['classics', 'daily', date, count],
  detail: (slug: string) => ['classics', 'detail', slug],
  chapter: (slug: string, number: number) => ['classics', 'chapter', slug, number],
  allProgress: () => ['classics', 'progress', 'all'],
  // Takes no limit, so lists of different lengths share one entry.
  recentReadings: () => ['classics', 'progress', 'recent'],
  bookProgress: (slug: string) => ['classics', 'progress', 'book', slug],
} as const;
