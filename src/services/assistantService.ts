import {
  apiClient,
  type AssistantMessage,
  type AssistantMetadata,
  checkReply,
  syncToServer,
} from '@/api';
import { getRecentMessages, saveMessages } from '@/database/assistantMessages';
import { createLog } from '@/log';

import { createLogged } from './createLogged';

export { clearMessages as clearLocalData } from '@/database/assistantMessages';

const TAG = 'AssistantService';
const logged = createLogged(createLog(TAG));
export const PAGE_SIZE = 20;

/** The copy on this device is made in the background. */
function cache(messages: readonly AssistantMessage[]): void {
  syncToServer(() => saveMessages(messages), TAG);
}

export const sendMessage = (content: string, metadata?: AssistantMetadata) =>
  logged('发送消息失败:', async () => {
    const reply = checkReply(
      await apiClient.assistantChat(content, metadata),
      'messageId',
      'reply',
    );
    const createdAt = new Date().toISOString();
    const question = { role: 'user', content, metadata: metadata ?? null, createdAt } as const;
    const answer = {
      role: 'assistant',
      content: reply.reply,
      metadata: reply.metadata ?? null,
      createdAt,
    } as const;
    cache([
      { id: reply.userMessageId, ...question },
      { id: reply.messageId, ...answer },
    ]);
    return reply;
  });

/** The offset counts from the newest message; a page begins with its oldest. */
export const getMessages = (limit = PAGE_SIZE, offset = 0) =>
  logged('获取消息列表失败:', async () => {
    const page = checkReply(await apiClient.getAssistantMessages(limit, offset), 'messages');
    cache(page.messages);
    return page;
  });

export const getCachedMessages = (limit = PAGE_SIZE) => getRecentMessages(limit);

export const getUnreadPushes = () =>
  logged(
    '获取未读推送失败:',
    async () => checkReply(await apiClient.getAssistantPushes()).pushes ?? [],
  );

/** Without ids all are meant. */
export const markPushesRead = (pushIds?: readonly string[]) =>
  logged('标记推送已读失败:', async () => {
    await apiClient.markAssistantPushesRead(pushIds);
  });
