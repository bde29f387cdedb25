/*
 * Lists listening materials, fetches one with its sentences and quiz, and reads and stores the
 * learner's results. A caller picks a material from the list, loads its detail by id and reports a
 * score for one of two modes. Reading and storing progress share a path and differ only in the
 * HTTP method. The result type ties each mode to its own score, while stored progress is looser
 * and has to be checked when read.
 */
import { ENDPOINTS } from './endpoints';
import type { ApiResponse, Http } from './http';
import { buildQuery, pathOf } from './paths';

export interface ListeningMaterial {
  id: string;
  title: string;
  titleZh?: string | null;
  /** "beginner", "intermediate" or "advanced"; anything else is shown as it is. */
  level: string;
  /** Seconds. */
  duration: number;
}

/**
 * Extends the list entry, so a loaded detail can stand wherever a ListeningMaterial is expected.
 */
export interface ListeningMaterialDetail extends ListeningMaterial {
  sentences: ListeningSentence[];
  /**
   * May be missing, in which case there is nothing to ask in comprehension mode.
   */
  questions?: ListeningQuizQuestion[];
}

export interface ListeningSentence {
  en: string;
  zh: string;
}

export interface ListeningQuizQuestion {
  question: string;
  questionZh: string;
  options: string[];
  /** The place of the right option. */
  answer: number;
}

/** The learner's result in one material; the score, 0 to 100, is that of its mode. */
export interface ListeningProgress {
  materialId: string;
  /**
   * Tells which score to read; the other may be null or missing. A material practised in both
   * modes needs a record for each.
   */
  mode: 'dictation' | 'comprehension';
  dictationScore?: number | null;
  quizScore?: number | null;
}

/**
 * A union split by `mode`, so the compiler rejects a dictation result that has only a `quizScore`.
 * Keep the two cases apart when adding a mode.
 */
export type ListeningResult =
  | { materialId: string; mode: 'dictation'; dictationScore: number }
  | { materialId: string; mode: 'comprehension'; quizScore: number };

export const listeningMethods = (http: Http) => ({
  // The empty default lets the method be called without arguments; both filters are then
  // undefined.
  getListeningMaterials: ({ level, category }: { level?: string; category?: string } = {}) =>
    http.get<ApiResponse<ListeningMaterial[]>>(
      ENDPOINTS.LISTENING_MATERIALS + buildQuery({ level, category }),
    ),
  getListeningMaterialDetail: (materialId: string) =>
    http.get<ApiResponse<ListeningMaterialDetail>>(
      pathOf(ENDPOINTS.LISTENING_MATERIALS, materialId),
    ),
  getListeningProgress: () =>
    http.get<ApiResponse<ListeningProgress[]>>(ENDPOINTS.LISTENING_PROGRESS),
  // Takes one result per call, so finishing both modes means two requests. It does not run in the
  // background, so a failure gets the normal handling.
  updateListeningProgress: (progress: ListeningResult) =>
    http.post<unknown>(ENDPOINTS.LISTENING_PROGRESS, progress),
});
