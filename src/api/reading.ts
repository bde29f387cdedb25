import { ENDPOINTS } from './endpoints';
import type { ApiResponse, Http } from './http';
import { buildQuery, pathOf } from './paths';

export type ContentLevel = 'beginner' | 'intermediate' | 'advanced';

export interface ReadingArticle {
  id: string;
  title: string;
  titleZh?: string | null;
  level: ContentLevel;
  /** "science", "culture", "travel", "food", "health", "education" or "general". */
  category: string;
  wordCount: number;
  source?: string | null;
  imageUrl?: string | null;
  /** Year-month-day. */
  publishDate?: string | null;
  /** Read where `publishDate` is missing. */
  createdAt: string;
}

/** Two line feeds part the paragraphs, in both languages at the same places. */
export interface FullArticle extends ReadingArticle {
  content: string;
  contentZh?: string | null;
}

export interface ArticleFilters {
  level?: string;
  category?: string;
  /** Year-month. */
  yearMonth?: string;
  cursor?: string | null;
  limit?: number;
}

export interface ArticlePage {
  articles: ReadingArticle[];
  nextCursor?: string | null;
}

export interface ArticleMonth {
  /** Year-month. */
  month: string;
  count: number;
}

export interface ReadingProgress {
  articleId: string;
  /** Anything but "completed" counts as unfinished. */
  status: string;
  /** 0 reading, 1 quiz, 2 completion. */
  currentStep?: number;
  /** 0 to 100; missing until a quiz was graded. */
  quizScore?: number | null;
}

export interface IntensiveArticle {
  id: string;
  title: string;
  titleZh?: string | null;
  source?: string | null;
  publishDate?: string | null;
  level: ContentLevel;
  category: string;
  wordCount: number;
  paragraphs?: IntensiveParagraph[];
  quiz?: ReadingQuizQuestion[];
  audioUrl?: string | null;
  explanationAudioUrl?: string | null;
  /** Ordered by time, as is the next list. */
  audioTimestamps?: AudioTimestamp[];
  explanationMapping?: ExplanationTimestamp[];
  keyVocabulary?: KeyVocabularyItem[];
  /** The character that presents the article. */
  teacherId?: string | null;
}

export interface IntensiveParagraph {
  /** Names the paragraph; not its place in the list. */
  index: number;
  en: string;
  zh?: string | null;
}

export interface ReadingQuizQuestion {
  id: string;
  question: string;
  questionZh: string;
  options: string[];
  /** The text of the right option. */
  answer: string;
  explanation: string;
}

export interface AudioTimestamp {
  startMs: number;
  paragraphIndex: number;
  sentence: string;
}

export interface ExplanationTimestamp {
  startMs: number;
  paragraphIndex: number;
  englishSentence?: string;
}

export interface KeyVocabularyItem {
  word: string;
  phonetic: string;
  pos: string;
  meaningCn: string;
  audioUrl?: string | null;
}

export interface QuizAnswer {
  questionId: string;
  /** The text of the chosen option. */
  answer: string;
}

/** Daily articles and intensive reading. */
export const readingMethods = (http: Http) => ({
  getArticles: ({ level, category, yearMonth, cursor, limit }: ArticleFilters = {}) =>
    http.get<ApiResponse<ArticlePage>>(
      ENDPOINTS.READING_ARTICLES + buildQuery({ level, category, yearMonth, cursor, limit }),
    ),
  getArticleMonths: () =>
    http.get<ApiResponse<ArticleMonth[]>>(pathOf(ENDPOINTS.READING_ARTICLES, 'months')),
  getArticleDetail: (articleId: string) =>
    http.get<ApiResponse<FullArticle>>(pathOf(ENDPOINTS.READING_ARTICLES, articleId)),
  getDailyReading: () =>
    http.get<ApiResponse<{ article: ReadingArticle }[]>>(ENDPOINTS.READING_DAILY),

  getReadingProgress: () => http.get<ApiResponse<ReadingProgress[]>>(ENDPOINTS.READING_PROGRESS),
  /** `readTime` in seconds since the last report. */
  updateReadingProgress: (progress: {
    articleId: string;
    status?: 'reading' | 'completed';
    readTime?: number;
  }) =>
    http.post<unknown>(ENDPOINTS.READING_PROGRESS, progress, {
      metadata: { skipNetworkErrorToast: true },
    }),

  /** Null for an article that there is only to read, without sound and questions. */
  getIntensiveArticle: (articleId: string) =>
    http.get<ApiResponse<IntensiveArticle | null>>(
      pathOf(ENDPOINTS.READING_ARTICLES, articleId, 'intensive'),
    ),
  submitReadingQuiz: (articleId: string, answers: QuizAnswer[]) =>
    http.post<ApiResponse<{ score: number }>>(
      pathOf(ENDPOINTS.READING_ARTICLES, articleId, 'quiz'),
      { answers },
    ),
  updateReadingStep: (articleId: string, step: number, paragraph?: number) =>
    http.post<ApiResponse>(pathOf(ENDPOINTS.READING_ARTICLES, articleId, 'step'), {
      step,
      paragraph,
    }),
});
