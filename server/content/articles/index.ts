import { ADVANCED_ARTICLES } from './advanced';
import { BEGINNER_ARTICLES } from './beginner';
import { INTERMEDIATE_ARTICLES } from './intermediate';
import type { ArticleContent } from './types';

export type { ArticleContent } from './types';

const byLevel = [BEGINNER_ARTICLES, INTERMEDIATE_ARTICLES, ADVANCED_ARTICLES];

/** The newest first, the levels mixed. */
export const ARTICLES: readonly ArticleContent[] = Array.from(
  { length: Math.max(...byLevel.map((articles) => articles.length)) },
  (_, index) => byLevel.flatMap((articles) => articles[index] ?? []),
).flat();
