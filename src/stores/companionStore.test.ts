/*
 * Runs the companion chat store against a test server that can be told to answer late, refuse or
 * cut the connection, and checks the store's state together with the rows kept on the device. A
 * new store is made before each test for the same user. The store writes its device copy in the
 * background, so the tests wait with `isStored` until the thread's message count is right before
 * they look at the table.
 */
import { serveUser } from '../../test/serveUser';
import { waitUntil } from '../../test/waitUntil';

import { ENDPOINTS } from '@/api';
import * as storage from '@/database/companionThreads';

import { createCompanionStore } from './companionStore';

const THREADS = ENDPOINTS.COMPANION_MEM0_THREADS;
const served = serveUser();
let store: ReturnType<typeof createCompanionStore>;

beforeEach(async () => {
  store = createCompanionStore(served.userId);
});

const state = () => store.getState();
const texts = () => state().messages.map(({ text }) => text);
const senders = () => state().messages.map(({ sender }) => sender);
const requests = () => served.server.requests.list(THREADS).length;

/**
 * Needs a stored thread for the character: without one, `thread` is undefined and reading its id
 * throws.
 */
async function readThread(characterId: string) {
  const threads = await storage.getThreads(served.userId);
  const thread = threads.find((one) => one.characterId === characterId)!;
  return { thread, messages: await storage.getMessages(thread.id) };
}
const isStored = (characterId: string, count: number) =>
  waitUntil(async () => (await readThread(characterId)).thread.messageCount === count);

test('a character speaks first, and its chat reopens as it was, whatever the clocks say', async () => {
  await state().initThread('mia');
  expect(state()).toMatchObject({ threadStatus: 'ready', isNewThread: true });
  // The next `toISOString` call gives a date in 2090, so a stored time can lie far beyond its
  // neighbours'; the reopened chat must still come in the order in which it was spoken.
  jest.spyOn(Date.prototype, 'toISOString').mockReturnValueOnce('2090-01-01T00:00:00.000Z');
  const answer = await state().sendMessage('mia', 'My name is Lin.');
  expect(state()).toMatchObject({ sendingStatus: 'idle', isTyping: false });
  expect(senders()).toEqual(['ai', 'user', 'ai']);
  expect(state().messages.at(-1)).toBe(answer);
  await isStored('mia', 3);

  const before = texts();
  const asked = requests();
  const restarted = createCompanionStore(served.userId);
  await restarted.getState().initThread('mia');
  expect(restarted.getState().messages.map(({ text }) => text)).toEqual(before);
  expect(restarted.getState().isNewThread).toBe(false);
  // A thread with stored messages opens from the table, without a request to the server.
  expect(requests()).toBe(asked);
});

test('an answer stays with its character when the learner has gone on to another', async () => {
  await state().initThread('mia');
  served.server.faults.add({ path: `${THREADS}/mia/messages`, kind: 'late', ms: 60 });
  const answer = state().sendMessage('mia', 'What is your hobby?');
  await state().initThread('alex');
  const alex = texts();
  // Null, because alex's chat is open when mia's answer comes; the answer still goes into mia's
  // thread, which then counts welcome, question and answer.
  expect(await answer).toBeNull();
  expect(texts()).toEqual(alex);
  await isStored('mia', 3);
  expect((await readThread('alex')).thread.messageCount).toBe(1);

  await state().initThread('mia');
  expect(senders()).toEqual(['ai', 'user', 'ai']);
});

test('an answer that comes while its chat is opened again stands there once', async () => {
  await state().initThread('mia');
  served.server.faults.add({ path: `${THREADS}/mia/messages`, kind: 'late', ms: 20 });
  const answer = state().sendMessage('mia', 'Tell me a story.');
  const opened = state().initThread('mia');
  // Holds before `opened` is awaited, since `initThread` sets the state at once and knows that mia
  // still owes an answer.
  expect(state().isTyping).toBe(true);
  await opened;
  // `setImmediate` resolves to undefined, so the chat is opened over and over until the answer is
  // there. It can thus arrive in the middle of an opening, when both the table and the list may
  // hold it.
  while (!(await Promise.race([answer.then(() => true), new Promise(setImmediate)])))
    await state().initThread('mia');
  await isStored('mia', 3);
  expect(senders()).toEqual(['ai', 'user', 'ai']);
  expect(state().isTyping).toBe(false);
});

test('a new chat begins empty, even with an answer on its way, and the old thread goes on', async () => {
  await state().initThread('emma');
  const { id } = state().activeThread!;
  served.server.faults.add({ path: `${THREADS}/emma/messages`, kind: 'late', ms: 60 });
  const answer = state().sendMessage('emma', 'I have a cat called Momo.');
  await state().clearHistory('emma');
  expect(state()).toMatchObject({ messages: [], isTyping: false, isNewThread: false });
  await answer;
  // Neither the screen nor the table may get the answer, as it belongs to the history that was
  // cleared.
  expect([texts(), (await readThread('emma')).messages]).toEqual([[], []]);

  await state().initThread('emma');
  // Clearing keeps the thread's row and sets its count to 0, so the next opening asks for a
  // welcome again and finds the same id.
  expect(state()).toMatchObject({ isNewThread: true, activeThread: { id } });
  await isStored('emma', 1);
  served.server.faults.add({ path: `${THREADS}/emma`, kind: 'status', status: 403 });
  await expect(state().clearHistory('emma')).rejects.toThrow();
  expect(texts()).toHaveLength(1);
});

test('what the server says first is kept, whatever id it gives the thread now', async () => {
  await storage.getOrCreateThread('older-id', served.userId, 'mike', 'memory');
  await state().initThread('mike');
  expect(state().activeThread!.id).toBe('older-id');
  await isStored('mike', 1);
  expect((await readThread('mike')).messages.map(({ text }) => text)).toEqual(texts());
});

test('without a connection the chat tells that it failed, and a failed message stays', async () => {
  served.server.faults.add({ path: THREADS, kind: 'cut' });
  await state().initThread('jack');
  expect(state()).toMatchObject({ threadStatus: 'failed', activeThread: null });
  // Without an open thread the text is turned away before it enters the list, unlike the failed
  // message further down.
  expect(await state().sendMessage('jack', 'Hello?')).toBeNull();
  expect(texts()).toEqual([]);

  await state().initThread('jack');
  served.server.faults.add({ path: `${THREADS}/jack/messages`, kind: 'unsuccessful' });
  expect(await state().sendMessage('jack', 'Hello?')).toBeNull();
  expect(state()).toMatchObject({ sendingStatus: 'error', isTyping: false });
  expect(texts().at(-1)).toBe('Hello?');
  // The welcome and the question that got no answer.
  await isStored('jack', 2);
});
