import { outliving } from '@/platform/outliving/outliving';

import { ENDPOINTS } from './endpoints';
import { type ApiResponse, type Http, IN_BACKGROUND } from './http';
import { buildQuery, pathOf } from './paths';
import type { ContentLevel } from './reading';

export interface ClassicsBook {
  id: string;
  /** Names the book in requests, progress and screen parameters. */
  slug: string;
  title: string;
  titleZh?: string | null;
  author: string;
  authorZh?: string | null;
  publishedYear?: number | null;
  level: ContentLevel;
  cefr?: string | null;
  coverUrl?: string | null;
  description?: string | null;
  wordCount: number;
  chapterCount: number;
  estMinutes: number;
  /** Only in the reply for one book. */
  chapters?: ClassicsChapterSummary[];
}

export interface ClassicsChapterSummary {
  chapterNumber: number;
  /** May be only a number. */
  title: string;
  titleZh?: string | null;
  wordCount: number;
  estMinutes: number;
}

export interface ClassicsChapter {
  chapterNumber: number;
  title: string;
  titleZh?: string | null;
  bookTitle: string;
  bookTitleZh?: string | null;
  prevChapter?: number | null;
  nextChapter?: number | null;
  paragraphs: ClassicsParagraph[];
}

export interface ClassicsParagraph {
  /** The paragraph's own number, by which positions are saved; not its place in the list. */
  index: number;
  text: string;
  translationZh?: string | null;
  englishSentences?: string[] | null;
  /** At the same places as the sentences; may be shorter. */
  sentenceTranslations?: string[] | null;
}

export interface BookProgress {
  slug: string;
  /** "completed" once the book is finished. */
  status: string;
  /** 0 to 1. */
  progressPercent: number;
  lastChapter: number;
  lastParaIndex: number;
  readSeconds: number;
  /** By chapter number. */
  chapters: Partial<Record<number, ChapterProgress>>;
}

export interface ChapterProgress {
  completed: boolean;
  lastParaIndex: number;
  maxParaIndex: number;
  lastSentenceIndex: number;
}

export interface RecentReading extends Pick<
  BookProgress,
  'slug' | 'lastChapter' | 'progressPercent'
> {
  title: string;
  titleZh?: string | null;
  coverUrl?: string | null;
  lastChapterTitle?: string | null;
  lastChapterTitleZh?: string | null;
}

export interface BookProgressReport {
  chapterNumber: number;
  paraIndex: number;
  sentenceIndex: number;
  /** Whole seconds since the last report, at most 3600. */
  addedSeconds: number;
  chapterCompleted?: boolean;
}

/** The library of classics; a book is named by its slug. */
export const classicsMethods = (http: Http) => ({
  getClassicsBooks: ({
    level,
    cursor,
    limit,
  }: { level?: string; cursor?: string | null; limit?: number } = {}) =>
    http.get<ApiResponse<{ books: ClassicsBook[]; nextCursor?: string | null }>>(
      ENDPOINTS.CLASSICS_BOOKS + buildQuery({ level, cursor, limit }),
    ),
  getClassicsDailyBooks: (limit?: number) =>
    http.get<ApiResponse<{ books: ClassicsBook[] }>>(
      ENDPOINTS.CLASSICS_BOOKS_DAILY + buildQuery({ limit }),
    ),
  getClassicsBook: (slug: string) =>
    http.get<ApiResponse<ClassicsBook>>(pathOf(ENDPOINTS.CLASSICS_BOOKS, slug)),
  getClassicsChapter: (slug: string, chapterNumber: number) =>
    http.get<ApiResponse<ClassicsChapter>>(
      pathOf(ENDPOINTS.CLASSICS_BOOKS, slug, 'chapters', chapterNumber),
    ),

  getClassicsAllProgress: () =>
    http.get<ApiResponse<{ progress: BookProgress[] }>>(ENDPOINTS.CLASSICS_PROGRESS_ALL),
  getClassicsRecentReadings: (limit = 10) =>
    http.get<ApiResponse<{ books: RecentReading[] }>>(
      ENDPOINTS.CLASSICS_PROGRESS_RECENT + buildQuery({ limit }),
    ),
  /** Null for a book that was never opened. */
  getClassicsBookProgress: (slug: string) =>
    http.get<ApiResponse<BookProgress | null>>(
      pathOf(ENDPOINTS.CLASSICS_BOOKS, slug, 'progress'),
      IN_BACKGROUND,
    ),
  updateClassicsBookProgress: (slug: string, progress: BookProgressReport) =>
    http.put<ApiResponse<BookProgress>>(
      pathOf(ENDPOINTS.CLASSICS_BOOKS, slug, 'progress'),
      progress,
      { ...IN_BACKGROUND, ...outliving },
    ),
});
