import { DAY_MS, getLocalDateString, parseLocalDate } from '@/localDate';

import { ARTICLES, type ArticleContent } from '../content/articles';

/** Every fourth day brings an article that stays in the archive for three months; the others return sooner. */
const LASTING_EVERY = 4;
const lasting = ARTICLES.filter((_, index) => index % 2 === 0);
const returning = ARTICLES.filter((_, index) => index % 2 === 1);

export interface Published {
  article: ArticleContent;
  /** Year-month-day. */
  publishDate: string;
}

function getArticleOf(day: number): ArticleContent {
  const round = Math.floor(day / LASTING_EVERY);
  const place = day % LASTING_EVERY;
  return place === 0
    ? lasting[round % lasting.length]!
    : returning[(round * (LASTING_EVERY - 1) + place - 1) % returning.length]!;
}

/** One article a day for ever, each on the last day it came out, today's first. */
export function listPublished(now: number): Published[] {
  const today = parseLocalDate(getLocalDateString(now)).getTime();
  const published = new Map<string, Published>();
  for (let time = today; published.size < ARTICLES.length; time -= DAY_MS) {
    const article = getArticleOf(Math.ceil(time / DAY_MS));
    if (!published.has(article.id))
      published.set(article.id, { article, publishDate: getLocalDateString(time) });
  }
  return [...published.values()];
}
