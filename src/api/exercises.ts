import { ENDPOINTS } from './endpoints';
import type { ApiResponse, Http } from './http';

/** The next line of an adventure; it has no method and goes through `apiClient.api`. */
export const ADVENTURE_RESPOND = '/api/exercise/adventure/respond';

export interface AdventureRequest {
  scenarioTitle: string;
  character: string;
  objectives: string[];
  conversationHistory: { role: 'user' | 'assistant'; content: string }[];
}

export interface AdventureReply {
  response: string;
  /** The places of the objectives reached. */
  completedObjectives?: number[];
}

export const exerciseMethods = (http: Http) => ({
  generateExercise: (request: object) => http.post<unknown>(ENDPOINTS.EXERCISE_GENERATE, request),
  /** `question` is the whole exercise item. */
  explainExercise: (request: { question: object; isCorrect: boolean }) =>
    http.post<ApiResponse<{ explanation: string }>>(ENDPOINTS.EXERCISE_EXPLAIN, request),
});
