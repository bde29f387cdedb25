import type { ContentLevel } from '@/api/reading';

export interface ArticleContent {
  id: string;
  title: string;
  titleZh: string;
  level: ContentLevel;
  category: 'science' | 'culture' | 'travel' | 'food' | 'health' | 'education' | 'general';
  /** English and its translation. */
  paragraphs: readonly (readonly [en: string, zh: string])[];
}
