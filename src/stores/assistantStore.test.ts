/*
 * Tests the assistant store against a served user, with messages kept in the device's database as
 * well. A new store is made before each test, and `say` talks to the server behind its back, so
 * that the store has something to catch up with. Faults added to the server delay, cut or refuse
 * single requests, which shows how loading and sending cope with each other and with failure.
 */
import { serveUser } from '../../test/serveUser';
import { waitUntil } from '../../test/waitUntil';

import { apiClient, ENDPOINTS } from '@/api';
import { getMessageCount, getRecentMessages } from '@/database/assistantMessages';

import { createAssistantStore } from './assistantStore';

const served = serveUser();
let store: ReturnType<typeof createAssistantStore>;

beforeEach(async () => {
  store = createAssistantStore(served.userId);
});

const state = () => store.getState();
const ids = () => state().messages.map(({ id }) => id);
/**
 * Each question adds two messages on the server, itself and its answer.
 */
const say = async (count: number) => {
  for (let i = 0; i < count; i++) await apiClient.assistantChat(`Question ${i}`);
};

test('shows what the device holds first, then page after page, nothing twice', async () => {
  // 26 messages: one page of 20 and six older ones.
  await say(13);
  await state().loadMessages();
  expect(state()).toMatchObject({ hasMore: true, isLoading: false });
  expect(ids()).toHaveLength(20);
  // The messages reach the database separately from the state, so the test waits for them before
  // going on.
  await waitUntil(async () => (await getMessageCount()) === 20);
  // The server now has 28. Skipping the newest 20 gives the oldest 8, of which two are already
  // shown, so the list grows by six to 26.
  await say(1); // moves the older pages on by two
  await state().loadMoreMessages();
  expect([ids().length, new Set(ids()).size, state().hasMore]).toEqual([26, 26, false]);

  const restarted = createAssistantStore(served.userId);
  // With the server's page cut off, only the device's messages can fill the list.
  served.server.faults.add({ path: ENDPOINTS.ASSISTANT_MESSAGES, kind: 'cut' });
  await restarted.getState().loadMessages(true);
  expect(restarted.getState().messages).toEqual(await getRecentMessages());
  expect(restarted.getState().messages).toHaveLength(20);
});

test.each([
  ['before the answer', ENDPOINTS.ASSISTANT_CHAT],
  ['after it', ENDPOINTS.ASSISTANT_MESSAGES],
])('a page that lands %s neither loses nor doubles what is said', async (_, latePath) => {
  await say(1);
  await state().loadMessages();
  served.server.faults.add({ path: latePath, kind: 'late', ms: 50 });
  const answer = state().sendMessage('How am I doing?');
  // The first message is still on its way, so this one is turned down without being sent.
  expect(await state().sendMessage('Hello?')).toBeNull();
  await Promise.all([state().loadMessages(true), answer]);
  expect(state().messages.map(({ role }) => role)).toEqual([
    'user',
    'assistant',
    'user',
    'assistant',
  ]);
  expect(state().messages[2]!.content).toBe('How am I doing?');
  expect(ids().at(-1)).toBe((await answer)!.id);
  // The temporary id must have given way to the server's, or a later page would show the question
  // twice.
  expect(ids()[2]).not.toMatch(/^temp_/);
});

test('a message that fails is taken back; quick actions speak for the learner', async () => {
  served.server.faults.add({ path: ENDPOINTS.ASSISTANT_CHAT, kind: 'unsuccessful', error: 'Busy' });
  await expect(state().sendMessage('Hi')).rejects.toThrow('Busy');
  // The question was shown before it was sent and has to go again.
  expect(state()).toMatchObject({ messages: [], isSending: false });
  // Every object inherits a `toString`, so a plain property lookup would find something here; the
  // store must send nothing.
  await state().sendQuickAction('toString');
  await state().sendQuickAction('encourage');
  expect(state().messages).toMatchObject([
    { content: '鼓励鼓励我吧', metadata: { quickAction: 'encourage' } },
    { role: 'assistant' },
  ]);
});

test('pushes count as unread until they are read', async () => {
  await state().fetchUnreadPushes();
  expect(state()).toMatchObject({ unreadCount: 1, latestPush: { id: 'welcome' } });
  state().receivePush({ id: 'next' });
  expect(state()).toMatchObject({ unreadCount: 2, latestPush: { id: 'next' } });
  await state().markPushesRead();
  expect(state()).toMatchObject({ unreadCount: 0, latestPush: null });
  // Asking again shows that the server took note, not just the local count.
  await state().fetchUnreadPushes();
  expect(state().unreadCount).toBe(0);
});
