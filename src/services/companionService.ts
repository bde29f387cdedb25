import { apiClient, type CompanionMessage, checkReply } from '@/api';
import {
  addMessage,
  getMessageCount,
  getOrCreateThread,
  type NewCompanionMessage,
  type StoredCompanionThread,
  updateThreadLastMessage,
} from '@/database/companionThreads';
import type { UserId } from '@/ids';
import { createLog } from '@/log';

const log = createLog('CompanionService');

export interface StartedThread {
  /** Null when this device could not keep it. */
  thread: StoredCompanionThread | null;
  welcome: CompanionMessage | null;
}

/** Asks a character for a conversation and keeps what it says first; fails when the server refuses. */
export async function startThread(userId: UserId, characterId: string): Promise<StartedThread> {
  const { data } = checkReply(await apiClient.initCompanionThread(characterId), 'data');
  const { thread: started, welcomeMessage: welcome = null } = data!;
  try {
    const thread = await getOrCreateThread(started.id, userId, characterId, started.agnoSessionId);
    // Under the id of the thread on this device, which may be older than the server's. The chat opens meanwhile.
    if (welcome) keepMessage(toStoredAnswer(thread.id, welcome)).catch(warn);
    return { thread, welcome };
  } catch (error) {
    warn(error);
    return { thread: null, welcome };
  }
}

const warn = (error: unknown) => log.warn('the thread can not be kept:', error);

export const toStoredAnswer = (
  threadId: string,
  { messageId, content, timestamp, translation }: CompanionMessage,
): NewCompanionMessage => ({
  id: messageId,
  threadId,
  text: content,
  sender: 'ai',
  timestamp,
  translation: translation || null,
});

/** Adds a message and notes it as its thread's last one. */
export async function keepMessage(message: NewCompanionMessage): Promise<void> {
  await addMessage(message);
  const count = await getMessageCount(message.threadId);
  await updateThreadLastMessage(message.threadId, count, message.text);
}
