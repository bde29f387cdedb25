import {
  apiClient,
  checkReply,
  type CreateChatRequest,
  type PrepareChatRequest,
  type RequestMetadata,
} from '@/api';
import type { UserId } from '@/ids';
import { createLog } from '@/log';

import { createLogged } from './createLogged';

const logged = createLogged(createLog('ConversationService'));

export const sendChatMessage = (sessionId: string, userId: UserId, text: string) =>
  logged('发送消息失败:', async () =>
    checkReply(await apiClient.sendChatMessage(sessionId, userId, text), 'messages'),
  );

export const translateMessage = (text: string, metadata?: RequestMetadata) =>
  logged('翻译消息失败:', async () => {
    const reply = checkReply(await apiClient.translateText(text, metadata), 'translation');
    return { translation: reply.translation, notes: reply.notes ?? '' };
  });

export const prepareChatSession = (request: PrepareChatRequest) =>
  logged('准备会话失败:', () => apiClient.prepareChatSession(request));

export const createChatSession = (request: CreateChatRequest) =>
  logged('创建会话失败:', () => apiClient.createChatSession(request));
