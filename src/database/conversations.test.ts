/*
 * Runs the conversation and message functions together against a test database, with a fake clock
 * that the tests move by hand. Each test starts with three empty conversations, made one second
 * apart, so the order of the list is known beforehand. The tests cover list order and paging,
 * partial updates, deletion and the repeated saving of a new conversation.
 */
import type { UserId } from '@/ids';

import {
  addMessage,
  addMessages,
  getMessages,
  getVoiceUrisBySessionIds,
  replaceMessageId,
  type StoredChatMessage,
  updateMessage,
} from './chatMessages';
import {
  batchDeleteSessions,
  createSession,
  getSession,
  getSessionCount,
  getSessionList,
  saveNewSession,
} from './conversations';
import { createTestDatabase } from './testing/createTestDatabase';

const ANNA = 'anna' as UserId;
beforeEach(async () => {
  await createTestDatabase();
  // The clock starts at 0 and moves only when a test advances it. nextTick and setImmediate stay
  // real, so that asynchronous work waiting on them can still go on.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'], now: 0 });
  for (const sessionId of ['coffee', 'hotel', 'train']) {
    // Gives coffee, hotel and train the times 1 s, 2 s and 3 s; without the steps their updated_at
    // would be equal and their order open.
    jest.advanceTimersByTime(1000);
    await createSession({
      sessionId,
      userId: ANNA,
      scenario: sessionId,
      aiRole: 'Barista',
      difficultyLevel: 'cet4',
      englishVariant: 'american',
      conversationStyle: 'casual',
      enableTips: 1,
      voiceId: '',
      voiceName: null,
      predefinedScenarioId: null,
    });
  }
});
afterEach(() => jest.useRealTimers());

/**
 * The text repeats the id, so a test can tell by lastMessage which message was picked. The changes
 * are spread last and win over the defaults.
 */
const message = (id: string, changes: Partial<StoredChatMessage> = {}): StoredChatMessage => ({
  id,
  sessionId: 'coffee',
  text: id,
  sender: 'user',
  timestamp: '2026-01-01T00:00:00Z',
  tips: '',
  score: 0,
  voiceUri: null,
  voiceDuration: null,
  translation: null,
  ...changes,
});

test('the conversation added to last comes first, with its newest message', async () => {
  // Coffee is touched at 4 s, after train at 3 s; at the same second the two would tie.
  jest.advanceTimersByTime(1000);
  // At one and the same time: the order in which they came decides.
  await addMessages([message('second'), message('first'), message('third')]);
  expect((await getSessionList(ANNA, 2)).map((chat) => [chat.sessionId, chat.lastMessage])).toEqual(
    [
      ['coffee', 'third'],
      ['train', null],
    ],
  );
  // The second page: after coffee and train, hotel is left. The 1 and the '' it was created with
  // come back as true and null.
  expect(await getSessionList(ANNA, 2, 2)).toMatchObject([
    { sessionId: 'hotel', enableTips: true, voiceId: null },
  ]);
  expect((await getMessages('coffee')).map(({ id }) => id)).toEqual(['second', 'first', 'third']);
});

test('a sent message takes the server’s id, and what is not handed over stays', async () => {
  await addMessage(message('temp_1', { tips: 'Well done', voiceDuration: 900 }));
  // The null must replace the score of 0, while tips and voiceDuration, which aren't named, must
  // survive.
  await replaceMessageId('temp_1', 'm1', { score: null });
  // A change without fields must neither fail nor alter the row.
  await updateMessage('m1', {});
  expect(await getMessages('coffee')).toMatchObject([
    { id: 'm1', tips: 'Well done', score: null, voiceDuration: 900 },
  ]);
});

test('deleting conversations takes their messages along and counts only those that were there', async () => {
  await addMessage(message('spoken', { voiceUri: 'file:///a.wav' }));
  expect(await getVoiceUrisBySessionIds(['coffee', 'hotel'])).toEqual(['file:///a.wav']);
  // Three ids, but two rows in sessions: the unknown one and the deleted message don't count.
  expect(await batchDeleteSessions(['coffee', 'hotel', 'unknown'])).toBe(2);
  expect(await batchDeleteSessions([])).toBe(0);
  expect([await getSessionCount(ANNA), await getSession('coffee')]).toEqual([1, null]);
  expect(await getMessages('coffee')).toEqual([]);
});

test('a new conversation is kept with its first message, also when half of it was there', async () => {
  // Takes off the two times, which a NewChatSession doesn't have.
  const { createdAt, updatedAt, ...coffee } = (await getSession('coffee'))!;
  // Coffee has its row from beforeEach, so the session insert is passed over and the message must
  // still be stored.
  await saveNewSession(coffee, message('welcome', { sender: 'ai' }));
  expect(await getMessages('coffee')).toMatchObject([{ id: 'welcome' }]);
  const tea = { ...coffee, sessionId: 'tea' };
  await saveNewSession(tea, null);
  // Tea was made at 3 s, the same time as train. Its message at 4 s puts it alone at the top.
  jest.advanceTimersByTime(1000);
  await addMessage(message('hello', { sessionId: 'tea' }));
  expect((await getSessionList(ANNA, 1))[0]).toMatchObject({
    sessionId: 'tea',
    lastMessage: 'hello',
  });
});
