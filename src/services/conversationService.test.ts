import { serveUser } from '../../test/serveUser';
import { waitUntil } from '../../test/waitUntil';

import { ENDPOINTS } from '@/api';
import { files } from '@/platform/files/files';

import { saveUserMessage } from './chatSend';
import {
  batchDeleteSessions,
  createSession,
  deleteSession,
  getSessionCount,
} from './conversationService';

jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});

const served = serveUser();

test('a deleted conversation takes its recordings along, here and then on the server', async () => {
  const { userId, server } = served;
  await files.ready();
  const recordings: string[] = [];
  for (const sessionId of ['one', 'two', 'three']) {
    await createSession({
      sessionId,
      userId,
      scenario: 'general',
      aiRole: 'english_coach',
      difficultyLevel: 'cet4',
      englishVariant: 'american',
      conversationStyle: 'casual',
      enableTips: 1,
      voiceId: null,
      voiceName: null,
      predefinedScenarioId: null,
    });
    const uri = files.uriOf('documents', `${sessionId}.wav`);
    files.write(uri, 'sound');
    recordings.push(uri);
    // Some recorders leave the scheme out.
    const voiceFilePath = uri.replace('file://', '');
    await saveUserMessage({ id: `in ${sessionId}`, sessionId, text: 'Hi', voiceFilePath });
  }
  const left = () => recordings.filter((uri) => files.exists(uri)).length;

  await deleteSession('one');
  expect([await getSessionCount(userId), left()]).toEqual([2, 2]);
  expect(server.requests.list(`${ENDPOINTS.CHAT_SESSIONS}*`)).toEqual([]);

  expect(await batchDeleteSessions(['two', 'three'], userId)).toBe(2);
  expect([await getSessionCount(userId), left()]).toEqual([0, 0]);
  const path = `${ENDPOINTS.CHAT_SESSIONS}/batch`;
  await waitUntil(() => server.requests.list(path)[0]?.status === 200);
  expect(server.requests.list(path)[0]!.body).toEqual({
    session_ids: ['two', 'three'],
    user_id: userId,
  });
});
