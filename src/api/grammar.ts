/*
 * Fetches grammar progress, explanations, exercises and lessons, and sends the learner's results
 * back. The usual path leads from the categories to the points of one category, then to a point's
 * explanation, practice or lesson, and ends with a submitted score. The point's id links these
 * steps: the explanation and the lesson both bring one along for the submission. Both submissions
 * run in the background, while the fetching methods leave failures to the normal handling. No
 * state is held here, so the caller keeps the id and counts the answers.
 */
import { ENDPOINTS } from './endpoints';
import { type ApiResponse, type Http, IN_BACKGROUND } from './http';
import { pathOf } from './paths';

/**
 * Progress only: the category's title and description are not part of it and have to be found by
 * `code`.
 */
export interface GrammarCategoryProgress {
  code: string;
  learnedCount: number;
}

/**
 * Carries a `code` but no id, whereas results are submitted under the id from the explanation or
 * the lesson.
 */
export interface GrammarPointProgress {
  code: string;
  status: 'not_started' | 'learning' | 'practiced' | 'mastered';
  /** 0 to 100. */
  practiceScore?: number | null;
  /** 1 to 5. */
  starRating?: number | null;
}

export interface GrammarExplanationReply {
  /** Results are submitted under it. */
  id: string;
  /**
   * May be missing or null even when the request succeeds, so the reply can hold an id and nothing
   * to show.
   */
  explanation?: GrammarExplanation | null;
  audioUrl?: string | null;
}

/** Plain text, or told part by part. */
export type GrammarExplanation = string | { sections: GrammarSections };

/**
 * Only the definition is certain to be there; each other section has to be tested before it is
 * drawn.
 */
export interface GrammarSections {
  definition: string;
  structure?: string;
  usages?: GrammarUsage[];
  /**
   * Three shapes can be mixed in one list. Test for a string first, then for `en`; what remains
   * has `sentence` and `translation`. Only the `en` shape can carry a highlight.
   */
  examples?: (GrammarExample | string | { sentence: string; translation: string })[];
  commonErrors?: GrammarCommonError[];
  tips?: string[];
}

export interface GrammarUsage {
  title: string;
  description?: string;
  exampleEn: string;
  exampleCn: string;
}

export interface GrammarExample {
  en: string;
  cn: string;
  /** The stretch of `en` that shows the grammar point. */
  highlight?: string;
}

export interface GrammarCommonError {
  wrong: string;
  correct: string;
  explanation?: string;
}

export interface GrammarPracticeQuestion {
  type: 'choice' | 'fill_blank';
  question: string;
  options: string[];
  /**
   * The right answer as text and not as a place in `options`, so it is compared with the chosen
   * option's string.
   */
  answer: string;
  explanation: string;
}

export interface GrammarLesson {
  explanation?: GrammarExplanation | null;
  questions: GrammarQuestion[];
  /**
   * The id to pass to `submitGrammarLesson`.
   */
  point: { id: string };
}

export interface SmartTip {
  rule: string;
  wrong: string;
  correct: string;
  examples: string[];
}

/** One lesson question; which of the optional fields it has depends on its type. */
export interface GrammarQuestion {
  /**
   * The type does not tie its fields to the question kind: the compiler accepts a 'table_fill'
   * without `tableData`. Code that draws a question must therefore check the fields it needs.
   */
  type:
    | 'choice'
    | 'fill_blank'
    | 'error_correction'
    | 'error_judgment'
    | 'dual_blank'
    | 'table_fill'
    | 'sentence_reorder'
    | 'word_assembly';
  /** "understanding" when missing. */
  cognitiveLevel?: 'recognition' | 'understanding' | 'production';
  question: string;
  options?: string[];
  answer?: string;
  explanation: string;
  smartTip?: SmartTip | null;

  errorPart?: string;
  correctVersion?: string;

  /** A blank is a run of three or more underscores. */
  sentence1?: string;
  sentence2?: string;
  /**
   * Belongs to the second sentence, so a question with two blanks is right only when both answers
   * are compared.
   */
  answer2?: string;

  tableData?: {
    headers: string[];
    rows: string[][];
    /**
     * Each blank has its own answer and options, so a table with three blanks asks for three
     * separate choices.
     */
    blanks: { row: number; col: number; answer: string; options: string[] }[];
  };

  words?: string[];
  /**
   * Kept apart from `words`, so a display that offers both has to merge and mix them itself.
   */
  distractors?: string[];
  chineseTranslation?: string;
  structureHint?: string;
  acceptableAnswers?: string[];
}

/**
 * The numbers are sent as given. Nothing here derives the score from the counts, so the caller
 * must keep them in step, as with 8 correct of 10 and a score of 80.
 */
export interface GrammarScore {
  /** 0 to 100. */
  score: number;
  totalCount: number;
  correctCount: number;
}

/** Grammar: progress, explanations, practice and lessons. */
export const grammarMethods = (http: Http) => ({
  getGrammarCategories: () =>
    http.get<ApiResponse<GrammarCategoryProgress[]>>(ENDPOINTS.GRAMMAR_CATEGORIES),
  getGrammarCategoryPoints: (categoryId: string) =>
    http.get<ApiResponse<{ points: GrammarPointProgress[] }>>(
      pathOf(ENDPOINTS.GRAMMAR_CATEGORIES, categoryId, 'points'),
    ),
  getGrammarExplanation: (pointId: string) =>
    http.get<ApiResponse<GrammarExplanationReply>>(
      pathOf(ENDPOINTS.GRAMMAR_POINTS, pointId, 'explanation'),
    ),
  // The default of 10 applies only when `count` is left out or undefined; a 0 is sent as 0.
  getGrammarPractice: (pointId: string, count = 10) =>
    http.post<ApiResponse<GrammarPracticeQuestion[]>>(
      pathOf(ENDPOINTS.GRAMMAR_POINTS, pointId, 'practice'),
      { count },
    ),
  // The result's fields are spread beside `pointId`, giving one flat body such as { pointId,
  // score, totalCount, correctCount }. Any extra field on the object passed in is sent as well.
  submitGrammarPractice: (pointId: string | number, result: GrammarScore) =>
    http.post<unknown>(ENDPOINTS.GRAMMAR_SUBMIT, { pointId, ...result }, IN_BACKGROUND),
  // A POST without a body: the point is named by the path alone, and unlike `getGrammarPractice`
  // it offers no say in the number of questions.
  getGrammarLesson: (pointId: string) =>
    http.post<ApiResponse<GrammarLesson>>(pathOf(ENDPOINTS.GRAMMAR_POINTS, pointId, 'lesson')),
  // The star rating is required here and comes from the caller; it is not worked out from the
  // score.
  submitGrammarLesson: (pointId: string | number, result: GrammarScore & { starRating: number }) =>
    http.post<unknown>(ENDPOINTS.GRAMMAR_LESSON_SUBMIT, { pointId, ...result }, IN_BACKGROUND),
});
