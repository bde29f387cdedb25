import { apiClient, getErrorMessage, syncToServer } from '@/api';
import { getVoiceUris, getVoiceUrisBySessionIds } from '@/database/chatMessages';
import * as storage from '@/database/conversations';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';

export {
  addMessage,
  addMessages,
  getMessages,
  replaceMessageId,
  updateMessageTranslation,
} from '@/database/chatMessages';
export {
  createSession,
  getSessionCount,
  getSessionList,
  saveNewSession,
  sessionExists,
} from '@/database/conversations';

export {
  createChatSession,
  prepareChatSession,
  sendChatMessage,
  translateMessage,
} from './chatExchanges';

const TAG = 'ConversationService';
const log = createLog(TAG);

/** With its recordings; with a user also on the server, as soon as that answers. */
export async function deleteSession(sessionId: string, userId?: UserId): Promise<void> {
  const recordings = await getVoiceUris(sessionId);
  await storage.deleteSession(sessionId);
  if (userId) syncToServer(() => apiClient.deleteChatSession(sessionId, userId), TAG);
  deleteRecordings(recordings);
}

/** Gives the number of conversations that were on this device. */
export async function batchDeleteSessions(
  sessionIds: readonly string[],
  userId?: UserId,
): Promise<number> {
  if (sessionIds.length === 0) return 0;
  const recordings = await getVoiceUrisBySessionIds(sessionIds);
  const count = await storage.batchDeleteSessions(sessionIds);
  if (userId) syncToServer(() => apiClient.batchDeleteChatSessions(sessionIds, userId), TAG);
  deleteRecordings(recordings);
  return count;
}

function deleteRecordings(uris: readonly string[]): void {
  for (const uri of uris) {
    try {
      files.delete(uri);
    } catch (error) {
      log.warn('删除录音文件失败:', uri, getErrorMessage(error));
    }
  }
}
