/*
 * Turns the articles from the server into the flat rows the archive list draws. addProgress joins
 * each article with its progress, then listRows picks out the featured one, groups the rest by
 * month and flattens the groups into headings followed by articles. The functions build new arrays
 * and leave their input as it is.
 */
import type { ReadingArticle, ReadingProgress } from '@/api/reading';
import { getLocalDateString, parseUTCTimestamp } from '@/localDate';

export interface ListedArticle extends ReadingArticle {
  /**
   * Null when there is no progress for the article, which counts as unfinished.
   */
  progress: ReadingProgress | null;
}

export interface MonthSection {
  /** Year and month, "2026-3". */
  title: string;
  year: number;
  /** 1 to 12. */
  month: number;
  data: ListedArticle[];
}

export type ReadingListRow =
  | { type: 'featured'; article: ListedArticle }
  | { type: 'header'; section: MonthSection }
  | { type: 'article'; article: ListedArticle };

/**
 * The kind is part of the key, so an article gets a different one when it moves from "featured-a"
 * to "article-a".
 */
export function getRowKey(row: ReadingListRow): string {
  return row.type === 'header'
    ? `header-${row.section.year}-${row.section.month}`
    : `${row.type}-${row.article.id}`;
}

/** The day an article came out, year-month-day. */
export const getArticleDay = ({ publishDate, createdAt }: ReadingArticle): string =>
  publishDate || getLocalDateString(parseUTCTimestamp(createdAt));

/**
 * A missing or empty day is never today.
 */
export const isToday = (day: string | null | undefined): boolean =>
  !!day && day === getLocalDateString();

export const addProgress = (
  articles: readonly ReadingArticle[],
  progress: readonly ReadingProgress[],
): ListedArticle[] =>
  articles.map((article) => ({
    ...article,
    progress: progress.find(({ articleId }) => articleId === article.id) ?? null,
  }));

/** Months and articles keep the order in which the server names them. */
export function groupByMonth(items: readonly ListedArticle[]): MonthSection[] {
  // A Map returns its entries in the order they were first set. Should a month turn up again after
  // another one, its articles join the section already there.
  const sections = new Map<string, MonthSection>();
  for (const item of items) {
    // "2026-03-01" becomes 2026 and 3, which gives the title "2026-3" without padding.
    const [year = 0, month = 0] = getArticleDay(item).split('-').map(Number);
    const title = `${year}-${month}`;
    const section = sections.get(title) ?? { title, year, month, data: [] };
    section.data.push(item);
    sections.set(title, section);
  }
  return [...sections.values()];
}

/** Today's article that isn't finished stands above all others, unless the learner looks for something. */
export function listRows(items: readonly ListedArticle[], isFiltered: boolean): ReadingListRow[] {
  // Looks at publishDate alone, so an article dated only by createdAt is never featured. The first
  // match wins.
  const featured = isFiltered
    ? undefined
    : items.find(
        ({ publishDate, progress }) => isToday(publishDate) && progress?.status !== 'completed',
      );
  // Compares by identity, so only the featured article drops out. Grouping after that keeps a
  // month from getting a heading with nothing under it.
  const sections = groupByMonth(items.filter((item) => item !== featured));
  return [
    ...(featured ? [{ type: 'featured' as const, article: featured }] : []),
    ...sections.flatMap((section): ReadingListRow[] => [
      { type: 'header', section },
      ...section.data.map((article) => ({ type: 'article' as const, article })),
    ]),
  ];
}
