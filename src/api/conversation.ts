/*
 * Holds the requests and replies of scenario conversations, with field names in the server's
 * snake_case so that objects can be sent as they are. A conversation starts in two steps:
 * `prepareChatSession` returns a system prompt, and `createChatSession` takes it along and returns
 * the session id that the message methods need. Most methods also pass the user's id, as a
 * parameter or in the body.
 */
import type { UserId } from '@/ids';
import type {
  ConversationStyle,
  DifficultyLevel,
  EnglishVariant,
  WelcomeMessage,
} from '@/navigation/records';

import type { BilingualText } from './achievement';
import { ENDPOINTS } from './endpoints';
import type { Http } from './http';
import { pathOf } from './paths';

/** A scenario as the server sends it. */
export interface ServerScenario {
  id: string;
  /**
   * Either one plain text or both languages, as with the description, so a reader has to check
   * which it got.
   */
  title: string | BilingualText;
  category: string;
  ai_role: string;
  scenario: string;
  description: string | BilingualText;
  image_url?: string | null;
}

export interface ConversationRequest {
  predefined_scenario_id?: string;
  ai_role: string;
  scenario: string;
  difficulty_level: DifficultyLevel;
  english_variant: EnglishVariant;
  conversation_style: ConversationStyle;
  enable_tips: boolean;
  voice_id?: string;
  voice_name?: string;
  voice_gender?: string;
}

export interface PrepareChatRequest extends ConversationRequest {
  /** Words learned lately; missing when there are none. */
  learned_words?: string[];
}

export interface CreateChatRequest extends ConversationRequest {
  user_id: UserId;
  session_title: string;
  /**
   * The `system_prompt` from the reply to `prepareChatSession`, which therefore has to come first.
   */
  prepared_system_prompt: string;
}

/**
 * Used for both sides of the conversation; the role tells them apart.
 */
export interface ServerChatMessage {
  role: 'user' | 'assistant';
  message_id: string;
  content: string;
  tips?: string | null;
  /** 0 to 10. */
  score?: number | null;
  timestamp: string;
}

/** Scenario conversations. Their replies have no envelope. */
export const conversationMethods = (http: Http) => ({
  // An empty category counts as none: the parameter is then left out altogether.
  getScenarios: (category?: string) =>
    http.get<{ scenarios: ServerScenario[] }>(
      ENDPOINTS.CHAT_SCENARIOS,
      category ? { params: { category } } : {},
    ),
  // A refusal can arrive as an ordinary reply with `success` false and no prompt, so the caller
  // must check both before creating the session.
  prepareChatSession: (request: PrepareChatRequest) =>
    http.post<{ success: boolean; system_prompt?: string; error?: string }>(
      ENDPOINTS.CHAT_PREPARE,
      request,
    ),
  createChatSession: (request: CreateChatRequest) =>
    http.post<{ session_id: string; welcome_message?: WelcomeMessage | null }>(
      ENDPOINTS.CHAT_SESSIONS,
      request,
    ),
  /** The reply holds the learner's message, with its score, and the answer. */
  sendChatMessage: (sessionId: string, user_id: UserId, message: string) =>
    http.post<{ messages: ServerChatMessage[] }>(
      pathOf(ENDPOINTS.CHAT_SESSIONS, sessionId, 'messages'),
      { message },
      { params: { user_id } },
    ),
  // The reply is typed unknown, as with the list of sessions, so callers must establish its shape
  // before reading it.
  getChatHistory: (sessionId: string, user_id: UserId, limit?: number, offset?: number) =>
    http.get<unknown>(pathOf(ENDPOINTS.CHAT_SESSIONS, sessionId, 'messages'), {
      params: { user_id, limit, offset },
    }),
  getUserSessions: (user_id: UserId, limit?: number, offset?: number) =>
    http.get<unknown>(ENDPOINTS.CHAT_SESSIONS, { params: { user_id, limit, offset } }),
  // The user's id travels in the query here, but in the body when several sessions are deleted.
  deleteChatSession: (sessionId: string, user_id: UserId) =>
    http.delete<unknown>(pathOf(ENDPOINTS.CHAT_SESSIONS, sessionId), { params: { user_id } }),
  // The ids go in the body through `data`, as a DELETE takes no body argument of its own. "batch"
  // stands where a session id would otherwise be.
  batchDeleteChatSessions: (session_ids: readonly string[], user_id: UserId) =>
    http.delete<unknown>(pathOf(ENDPOINTS.CHAT_SESSIONS, 'batch'), {
      data: { session_ids, user_id },
    }),
});
