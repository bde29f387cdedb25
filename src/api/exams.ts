import { ENDPOINTS } from './endpoints';
import type { ApiResponse, Http, RequestMetadata } from './http';
import { buildQuery } from './paths';

export interface LearningPathData {
  phase: 'beginner' | 'elementary' | 'intermediate' | 'upper_intermediate' | 'advanced';
  level: number;
  /** 0 to 100. */
  phaseProgress: number;
  totalLearned: number;
  totalMastered: number;
  streakDays: number;
  estimatedVocabulary?: number;
  todayStats: { learned: number; reviewed: number };
  dailyGoals: { newWords: number; review: number };
  /** Seven days, Monday first. */
  weeklyActivity: number[];
  recommendations: PathRecommendation[];
}

export interface PathRecommendation {
  type: string;
  reason: string;
  reasonZh: string;
  /** A screen's name; the application may not know it. */
  targetRoute: string;
  meta?: { count?: number };
}

export interface ExamType {
  id: string;
  name: string;
  nameZh: string;
  description: string;
  descriptionZh: string;
  questionCount: number;
  /** Minutes. */
  timeLimit: number;
}

export interface ExamTypeStats {
  /** 0 to 100. */
  bestScore: number;
}

export interface ExamPaper {
  examType: Omit<ExamType, 'id' | 'questionCount' | 'timeLimit'> & { sections: unknown[] };
  totalQuestions: number;
  /** Minutes. */
  timeLimit: number;
  questions: ExamQuestion[];
}

export interface ExamQuestion {
  id: string;
  section: string;
  /** "vocabulary" asks for a word's meaning; any other has a sentence with a blank. */
  type: string;
  question: string;
  options: string[];
  /** The place of the right option. */
  answer: number;
}

export interface ExamSubmission {
  examTypeId: string;
  /** 0 to 100. */
  score: number;
  totalQuestions: number;
  correctCount: number;
  /** Whole seconds. */
  duration: number;
  /** The place of the chosen option, by question id. */
  answers: Record<string, number>;
}

/** The learning path and exam practice. */
export const examMethods = (http: Http) => ({
  getLearningPath: (metadata?: RequestMetadata) =>
    http.get<ApiResponse<LearningPathData>>(ENDPOINTS.LEARNING_PATH, { metadata }),
  /** The statistics stand under the id of their exam type. */
  getExamTypes: () =>
    http.get<ApiResponse<{ types?: ExamType[]; stats?: Partial<Record<string, ExamTypeStats>> }>>(
      ENDPOINTS.EXAM_TYPES,
    ),
  generateExam: (type: string) =>
    http.get<ApiResponse<ExamPaper>>(ENDPOINTS.EXAM_GENERATE + buildQuery({ type })),
  submitExamResult: (result: ExamSubmission) => http.post<unknown>(ENDPOINTS.EXAM_SUBMIT, result),
  getExamRecords: (type?: string) =>
    http.get<ApiResponse>(ENDPOINTS.EXAM_RECORDS + buildQuery({ type })),
});
