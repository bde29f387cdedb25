/*
 * Tests the message store of ordinary chats with a test server and the device's tables, comparing
 * what is on screen with what is stored. Before each test a session is created on the server and
 * again in the table under the same id, then opened empty in a new store. Faults delay or refuse
 * chosen requests to force a certain order of events. Translations go on in the background after
 * `sendMessage` completes, so the teardown waits for them before it disposes of the store.
 */
import { serveUser } from '../../test/serveUser';
import { waitUntil } from '../../test/waitUntil';

import { apiClient, ENDPOINTS } from '@/api';
import { addMessages, getMessages, updateMessageTranslation } from '@/database/chatMessages';
import { createSession, getSessionList } from '@/database/conversations';
import type { ChatMessage } from '@/navigation/records';

import { createMessageStore } from './messageStore';

const served = serveUser();
let chat: string;
let store: ReturnType<typeof createMessageStore>;

beforeEach(async () => {
  // Shared by the server's session and the row in the table, so that both describe the same
  // conversation.
  const setup = {
    scenario: 'Ordering coffee',
    ai_role: 'Barista',
    difficulty_level: 'cet4',
    english_variant: 'american',
    conversation_style: 'casual',
    enable_tips: true,
  } as const;
  const created = await apiClient.createChatSession({
    ...setup,
    user_id: served.userId,
    session_title: 'Coffee',
    prepared_system_prompt: '',
  });
  chat = created.session_id;
  await createSession({
    sessionId: chat,
    userId: served.userId,
    scenario: setup.scenario,
    aiRole: setup.ai_role,
    difficultyLevel: setup.difficulty_level,
    englishVariant: setup.english_variant,
    conversationStyle: setup.conversation_style,
    enableTips: 1,
    voiceId: null,
    voiceName: null,
    predefinedScenarioId: null,
  });
  store = createMessageStore(served.userId);
  store.getState().initSession(chat, []);
});
afterEach(async () => {
  // Waits for as long as an answer in the table lacks a translation, so a test that stops the
  // translator has to fill them in itself.
  await waitUntil(isTranslated);
  store.getState().disposeAll();
});

const isTranslated = async () =>
  (await getMessages(chat)).every(
    ({ sender, translation }) => sender === 'user' || translation !== null,
  );
/**
 * A function, because `chat` has no value until `beforeEach` has run.
 */
const SEND = () => `${ENDPOINTS.CHAT_SESSIONS}/${chat}/messages`;
const send = (text: string, onAnswer?: (message: ChatMessage) => void) =>
  store.getState().sendMessage(chat, served.userId, text, undefined, onAnswer);
const shown = () => store.getState().getMessages(chat);
const senders = () => shown().map(({ sender }) => sender);

test('each answer stands behind its own question, on the screen and after a restart', async () => {
  // Holds back the first request, so the second question is answered first.
  served.server.faults.add({ path: SEND(), kind: 'late', ms: 60 });
  const onAnswer = jest.fn();
  const slow = send('  I would like a coffee, please. ', onAnswer);
  const quick = send('And how much is the cake?');
  expect(shown().map(({ text }) => text)).toEqual([
    'I would like a coffee, please.',
    'And how much is the cake?',
  ]);
  expect(store.getState().getSendingStatus(chat)).toBe('sending');
  await quick;
  // The quick answer stands behind the second question; the first still has none.
  expect(senders()).toEqual(['user', 'user', 'ai']);
  await slow;
  // The late answer goes in at index 1, between the two questions, not at the end.
  expect(senders()).toEqual(['user', 'ai', 'user', 'ai']);
  expect(onAnswer.mock.calls).toEqual([[expect.objectContaining({ id: shown()[1]!.id })]]);
  // Once answered, both questions have the server's ids and have lost their request ids.
  expect(shown().some(({ id, _requestId }) => id.startsWith('temp_') || _requestId)).toBe(false);

  const stored = await getMessages(chat);
  // Compared as sets, since the order of rows isn't the point here.
  expect(new Set(stored.map(({ id }) => id))).toEqual(new Set(shown().map(({ id }) => id)));
  expect(stored.find(({ id }) => id === shown()[0]!.id)!.score).toBe(shown()[0]!.score);
  expect((await getSessionList(served.userId))[0]!.lastMessage).toBe(stored.at(-1)!.text);
});

test('an answer reaches a chat that was closed or opened anew meanwhile', async () => {
  served.server.faults.add({ path: SEND(), kind: 'late', ms: 40, times: 2 });
  const first = send('Hello!');
  // The user's row is written without being awaited, so it has to be there before the chat is read
  // back.
  await waitUntil(async () => (await getMessages(chat)).length === 1);
  // Like a chat read from the table: the temporary id is there, but no `_requestId`, so the answer
  // has to find its question by the id.
  const reopened = (await getMessages(chat)).map(
    ({ id, text, sender, timestamp }): ChatMessage => ({
      id,
      text,
      sender,
      timestamp: new Date(timestamp),
    }),
  );
  store.getState().initSession(chat, reopened);
  await first;
  expect(senders()).toEqual(['user', 'ai']);
  expect(shown()[0]!.id).not.toMatch(/^temp_/);

  const second = send('Good morning!');
  store.getState().clearSession(chat);
  await second;
  // A closed chat isn't brought back by its answer, though the table gets both questions and both
  // answers.
  expect(shown()).toEqual([]);
  expect((await getMessages(chat)).map(({ sender }) => sender)).toEqual([
    'user',
    'ai',
    'user',
    'ai',
  ]);
});

test.each([
  ['a refusal', { kind: 'status', status: 400, error: 'Too rude' } as const, 'Too rude'],
  ['a refusal in an ordinary reply', { kind: 'unsuccessful', error: 'No' } as const, 'No'],
])('%s leaves the message in the list and says why', async (_, fault, error) => {
  served.server.faults.add({ path: SEND(), ...fault });
  await send('Listen!');
  // The message keeps its temporary id, as no reply gave it another.
  expect(store.getState().sessions[chat]).toMatchObject({
    sendingStatus: 'error',
    error,
    messages: [{ id: expect.stringMatching(/^temp_/), text: 'Listen!' }],
  });
  expect(await getMessages(chat)).toMatchObject([{ text: 'Listen!' }]);
});

test('a reopened chat gets its missing translations, three at a time and each once', async () => {
  // The first of the five is translated already, which leaves four to ask for.
  const answers = Array.from({ length: 5 }, (_, i) => ({
    id: `answer-${i}`,
    sessionId: chat,
    text: 'Good morning!',
    sender: 'ai' as const,
    timestamp: new Date().toISOString(),
    tips: null,
    score: null,
    voiceUri: null,
    voiceDuration: null,
    translation: i === 0 ? '早上好！' : null,
  }));
  await addMessages(answers);
  // Delays the first three translations, long enough to see that the fourth is not asked for yet.
  served.server.faults.add({ path: ENDPOINTS.CHAT_TRANSLATE, kind: 'late', ms: 50, times: 3 });
  const asked = () => served.server.requests.list(ENDPOINTS.CHAT_TRANSLATE).length;
  const before = asked();
  const { initSession, prefetchTranslation, waitForTranslation } = store.getState();
  initSession(
    chat,
    answers.map(({ id, text, translation }) => ({
      id,
      text,
      sender: 'ai',
      timestamp: new Date(),
      translation: translation ?? undefined,
    })),
  );
  // Opening the chat has asked for this one already, so it must not add a request.
  prefetchTranslation(chat, 'answer-1', 'Good morning!');
  await waitUntil(() => asked() === before + 3);
  await waitForTranslation('answer-1');
  expect(shown()[1]!.translation).toBeTruthy();
  await waitUntil(isTranslated);
  // Four requests for four missing translations: neither `answer-0` nor the second call for
  // `answer-1` cost one.
  expect(asked()).toBe(before + 4);
});

test('asks for nothing more once the user has signed out, or it would do so in the next one’s name', async () => {
  const sent = send('Can I have a coffee?');
  // Forgets the requests made so far, so that the check below sees just what follows.
  served.server.requests.clear();
  // Signs out while the message is still under way; its answer must be stored all the same.
  store.getState().disposeAll();
  await sent;
  expect(served.server.requests.list(ENDPOINTS.CHAT_TRANSLATE)).toEqual([]);
  const kept = await getMessages(chat);
  expect(kept.map(({ sender }) => sender)).toEqual(['user', 'ai']);
  // The disposed translator leaves the answer without a translation, and the teardown would wait
  // for one in vain.
  for (const { id } of kept) await updateMessageTranslation(id, '好');
});
