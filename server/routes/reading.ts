import { ENDPOINTS } from '@/api/endpoints';
import type { FullArticle, ReadingArticle, ReadingProgress } from '@/api/reading';
import { getLocalDateString, parseLocalDate } from '@/localDate';

import { ARTICLES, type ArticleContent } from '../content/articles';
import { notFound, ok } from '../http/reply';
import { route, type Call, type Route } from '../http/route';
import type { Motif } from '../pictures';
import { slot } from '../store';
import { scenePicture } from './pictures';

const MOTIFS: Record<ArticleContent['category'], Motif> = {
  science: 'planet',
  culture: 'lantern',
  travel: 'mountains',
  food: 'bowl',
  health: 'heart',
  education: 'books',
  general: 'waves',
};

const DAILY = 5;
const DAYS_BETWEEN = 4;
const PAGE = 20;
const DAY_MS = 86_400_000;

export const readingProgress = slot(
  'readingProgress',
  (): Record<string, ReadingProgress & { readSeconds: number }> => ({}),
);

/** Today's five articles, then one every few days back, so that there are always some months to look through. */
function toArticle(
  { server, origin }: Call,
  content: ArticleContent,
  index: number,
): ReadingArticle {
  const daysAgo = Math.max(0, index - DAILY + 1) * DAYS_BETWEEN;
  const publishDate = getLocalDateString(server.now() - daysAgo * DAY_MS);
  return {
    id: content.id,
    title: content.title,
    titleZh: content.titleZh,
    level: content.level,
    category: content.category,
    wordCount: content.paragraphs.reduce((sum, [en]) => sum + en.split(/\s+/).length, 0),
    source: 'Quillory Daily',
    imageUrl: scenePicture(origin, MOTIFS[content.category], (index * 53) % 360),
    publishDate,
    createdAt: parseLocalDate(publishDate).toISOString(),
  };
}

const listArticles = (call: Call): ReadingArticle[] =>
  ARTICLES.map((content, index) => toArticle(call, content, index));

export const readingRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.READING_DAILY, (call) =>
    ok(
      listArticles(call)
        .slice(0, DAILY)
        .map((article) => ({ article })),
    ),
  ),
  route('GET', ENDPOINTS.READING_ARTICLES, (call) => {
    const { query } = call;
    const matches = (name: string, value: string): boolean =>
      !query.get(name) || value.startsWith(query.get(name) ?? '');
    const found = listArticles(call).filter(
      ({ level, category, publishDate }) =>
        matches('level', level) &&
        matches('category', category) &&
        matches('yearMonth', publishDate ?? ''),
    );
    const start = Number(query.get('cursor') ?? 0);
    const end = start + Number(query.get('limit') ?? PAGE);
    return ok({
      articles: found.slice(start, end),
      nextCursor: end < found.length ? String(end) : null,
    });
  }),
  route('GET', `${ENDPOINTS.READING_ARTICLES}/months`, (call) => {
    const months = new Map<string, number>();
    for (const { publishDate } of listArticles(call)) {
      const month = publishDate?.slice(0, 7) ?? '';
      months.set(month, (months.get(month) ?? 0) + 1);
    }
    return ok([...months].map(([month, count]) => ({ month, count })));
  }),
  route('GET', `${ENDPOINTS.READING_ARTICLES}/:articleId`, (call) => {
    const index = ARTICLES.findIndex(({ id }) => id === call.params.articleId);
    const content = ARTICLES[index];
    if (!content) throw notFound('Article');
    const article: FullArticle = {
      ...toArticle(call, content, index),
      content: content.paragraphs.map(([en]) => en).join('\n\n'),
      contentZh: content.paragraphs.map(([, zh]) => zh).join('\n\n'),
    };
    return ok(article);
  }),
  route('GET', ENDPOINTS.READING_PROGRESS, ({ server, userId }) =>
    ok(Object.values(server.store.ofUser(userId, readingProgress))),
  ),
  route('POST', ENDPOINTS.READING_PROGRESS, ({ server, userId, body }) => {
    const articleId = body.text('articleId');
    const all = server.store.ofUser(userId, readingProgress);
    const progress = (all[articleId] ??= { articleId, status: 'reading', readSeconds: 0 });
    // Opening a finished article again doesn't undo it.
    if (body.has('status') && progress.status !== 'completed')
      progress.status = body.oneOf('status', ['reading', 'completed']);
    progress.readSeconds += body.optionalNumber('readTime') ?? 0;
    return ok();
  }),
];
