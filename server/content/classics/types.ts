import type { ContentLevel } from '@/api/reading';

import type { Cover } from '../../pictures';

/**
 * What `<slug>/book.ts` says of a book. Its chapters stand beside it as `1.txt`, `2.txt` …: the first line is
 * "# Title <tab> Chinese title", each other one "sentence <tab> translation", for about every third sentence with
 * "<tab> a teacher's remark in Chinese"; an empty line ends the paragraph.
 */
export interface BookFacts {
  title: string;
  titleZh: string;
  /** Whoever told the story first. */
  author: string;
  authorZh: string;
  /** Of the work that is retold; none when nobody knows. */
  publishedYear?: number;
  level: ContentLevel;
  cefr: string;
  /** In Chinese, without giving away the end. */
  description: string;
  /** Words of the text that no dictionary has: people, places, sounds. */
  names: readonly string[];
  cover: Cover;
}
