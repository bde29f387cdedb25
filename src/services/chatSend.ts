import {
  addMessage,
  addMessages,
  replaceMessageId,
  type StoredChatMessage,
} from '@/database/chatMessages';
import type { UserId } from '@/ids';

import { sendChatMessage } from './chatExchanges';

/** What the server made of a message. */
export interface ChatSendResult {
  userMessage: { id: string; tips: string | null; score: number | null; timestamp: string } | null;
  aiMessages: { id: string; content: string; timestamp: string; tips: string | null }[];
}

interface SentMessage {
  id: string;
  sessionId: string;
  text: string;
  voiceFilePath?: string;
  voiceDuration?: number;
}

export function saveUserMessage({
  id,
  sessionId,
  text,
  voiceFilePath,
  voiceDuration,
}: SentMessage): Promise<void> {
  return addMessage({
    id,
    sessionId,
    text,
    sender: 'user',
    timestamp: new Date().toISOString(),
    tips: null,
    score: null,
    voiceUri: voiceFilePath ?? null,
    voiceDuration: voiceDuration ?? null,
    translation: null,
  });
}

export async function sendAndParse(
  sessionId: string,
  userId: UserId,
  text: string,
): Promise<ChatSendResult> {
  const { messages } = await sendChatMessage(sessionId, userId, text);
  const own = messages.find(({ role }) => role === 'user');
  return {
    userMessage: own
      ? {
          id: own.message_id,
          tips: own.tips || null,
          score: own.score ?? null,
          timestamp: own.timestamp,
        }
      : null,
    aiMessages: messages
      .filter(({ role }) => role === 'assistant')
      .map(({ message_id, content, timestamp, tips }) => ({
        id: message_id,
        content,
        timestamp,
        tips: tips || null,
      })),
  };
}

/** The stored message takes the server's id before the answers follow it. */
export async function persistSendResult({
  sessionId,
  tempUserMessageId,
  result: { userMessage, aiMessages },
}: {
  sessionId: string;
  tempUserMessageId: string;
  result: ChatSendResult;
}): Promise<void> {
  if (userMessage) {
    const { id, ...changes } = userMessage;
    await replaceMessageId(tempUserMessageId, id, changes);
  }
  await addMessages(
    aiMessages.map(({ content, ...message }): StoredChatMessage => ({
      ...message,
      sessionId,
      text: content,
      sender: 'ai',
      score: null,
      voiceUri: null,
      voiceDuration: null,
      translation: null,
    })),
  );
}
