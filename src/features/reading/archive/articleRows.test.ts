/*
 * Checks the order of the archive's rows by comparing their keys, which name both the kind of row
 * and its article or month. The clock is fixed before each test, because which article is featured
 * depends on the current day.
 */
import type { ReadingArticle, ReadingProgress } from '@/api/reading';

import { addProgress, getRowKey, listRows } from './articleRows';

/**
 * The id doubles as the title; tests vary only the dates.
 */
const article = (id: string, publishDate: string | null, createdAt = ''): ReadingArticle => ({
  ...{ id, publishDate, createdAt, title: id, level: 'beginner', category: 'food', wordCount: 80 },
});
const done = (articleId: string): ReadingProgress => ({ articleId, status: 'completed' });

const ARTICLES = [
  article('a', '2026-03-01'),
  article('b', '2026-03-01'),
  article('c', '2026-02-28'),
  // One hour before midnight in London, the next morning in China.
  article('d', null, '2026-01-31T23:00:00'),
];

// At this moment it is still 28 February in UTC, so "a" counts as today's and "c" doesn't only if
// the day is taken from the Chinese calendar.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-01T01:00:00+08:00') }));

// Each case holds its name, the progress, whether a filter is on, and the expected keys.
it.each<[string, ReadingProgress[], boolean, string[]]>([
  [
    'puts today’s article first, and each day into its month of the Chinese calendar',
    [],
    false,
    ['featured-a', 'header-2026-3', 'article-b', 'header-2026-2', 'article-c', 'article-d'],
  ],
  [
    'takes the next one when the first is finished',
    [done('a')],
    false,
    ['featured-b', 'header-2026-3', 'article-a', 'header-2026-2', 'article-c', 'article-d'],
  ],
  [
    'leaves today’s article in its month while something is looked for',
    [],
    true,
    ['header-2026-3', 'article-a', 'article-b', 'header-2026-2', 'article-c', 'article-d'],
  ],
])('%s', (_, progress, isFiltered, keys) => {
  expect(listRows(addProgress(ARTICLES, progress), isFiltered).map(getRowKey)).toEqual(keys);
});

// "a" is the only March article here, so taking it out leaves no March section.
it('has no heading for a month whose only article is today’s', () => {
  const rows = listRows(addProgress([ARTICLES[0]!, ARTICLES[2]!], []), false);
  expect(rows.map(getRowKey)).toEqual(['featured-a', 'header-2026-2', 'article-c']);
});
