import { ENDPOINTS } from './endpoints';
import type { ApiResponse, Http } from './http';
import { buildQuery, pathOf } from './paths';

export interface CompanionMessage {
  messageId: string;
  content: string;
  translation?: string | null;
  tips?: string | null;
  timestamp: string;
}

export interface CompanionThread {
  thread: { id: string; agnoSessionId: string };
  welcomeMessage?: CompanionMessage | null;
}

export interface AssistantMessage {
  id: string;
  role: 'user' | 'assistant';
  content: string;
  metadata: AssistantMetadata | null;
  createdAt: string;
}

/** The learner's messages may carry the quick action they came from, the server's what to do next. */
export interface AssistantMetadata {
  quickAction?: string;
  actions?: AssistantAction[];
  [field: string]: unknown;
}

export interface AssistantReply {
  userMessageId: string;
  messageId: string;
  reply: string;
  /** A server may also leave it out: then it comes with the next list of messages. */
  metadata?: AssistantMetadata | null;
}

export interface AssistantAction {
  type: 'navigate' | 'quick_action';
  label: string;
  /** A screen's name. */
  route?: string;
  actionType?: string;
}

/** Only counted and kept; nobody looks inside. */
export type AssistantPush = Record<string, unknown>;

export interface DiaryEntry {
  id: string;
  /** Year-month-day. */
  eventDate: string;
  topic: string;
  topicZh?: string | null;
  userText: string;
  aiCorrection?: string | null;
  aiSuggestion?: string | null;
  aiScore?: number | null;
}

/** Chats with companions and the learning assistant, and the speaking diary. */
export const companionMethods = (http: Http) => ({
  getCompanionThreads: () => http.get<ApiResponse>(ENDPOINTS.COMPANION_MEM0_THREADS),
  initCompanionThread: (characterId: string) =>
    http.post<ApiResponse<CompanionThread>>(ENDPOINTS.COMPANION_MEM0_THREADS, { characterId }),
  /** In the three paths below a thread is named by its character's id. */
  sendCompanionMessage: (characterId: string, message: string) =>
    http.post<ApiResponse<CompanionMessage>>(
      pathOf(ENDPOINTS.COMPANION_MEM0_THREADS, characterId, 'messages'),
      { message },
    ),
  getCompanionHistory: (characterId: string, limit = 50, offset = 0) =>
    http.get<ApiResponse>(
      `${pathOf(ENDPOINTS.COMPANION_MEM0_THREADS, characterId, 'messages')}?limit=${limit}&offset=${offset}`,
    ),
  clearCompanionHistory: (characterId: string) =>
    http.delete<unknown>(pathOf(ENDPOINTS.COMPANION_MEM0_THREADS, characterId)),

  assistantChat: (message: string, metadata?: AssistantMetadata) =>
    http.post<AssistantReply>(ENDPOINTS.ASSISTANT_CHAT, { message, metadata }),
  /** Oldest first; the offset counts from the newest. */
  getAssistantMessages: (limit?: number, offset?: number) =>
    http.get<{ messages: AssistantMessage[]; hasMore?: boolean }>(ENDPOINTS.ASSISTANT_MESSAGES, {
      params: { limit, offset },
    }),
  clearAssistantMessages: () => http.delete<unknown>(ENDPOINTS.ASSISTANT_MESSAGES),
  /** Newest first. */
  getAssistantPushes: () => http.get<{ pushes?: AssistantPush[] }>(ENDPOINTS.ASSISTANT_PUSHES),
  /** Without ids all are meant. */
  markAssistantPushesRead: (pushIds?: readonly string[]) =>
    http.post<unknown>(ENDPOINTS.ASSISTANT_PUSHES_READ, { pushIds }),

  getDailyTopic: (date?: string) =>
    http.get<ApiResponse<{ topic: string; topicZh?: string }>>(
      ENDPOINTS.DIARY_TOPIC + buildQuery({ date }),
    ),
  createDiary: (entry: Pick<DiaryEntry, 'topic' | 'topicZh' | 'userText' | 'eventDate'>) =>
    http.post<ApiResponse<DiaryEntry>>(ENDPOINTS.DIARY_CREATE, entry),
  getDiaryList: () => http.get<ApiResponse<DiaryEntry[]>>(ENDPOINTS.DIARY_LIST),
  analyzeSpeaking: (request: object) => http.post<unknown>(ENDPOINTS.DIARY_ANALYZE, request),
});
