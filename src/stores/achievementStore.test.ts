/*
 * Runs the achievement store against a live test server, with its stored ids in an in-memory
 * key-value fake. Each test builds its own store through `createStore`, while the server, the
 * signed-in user, `isAtHome` and the `markRead` spy are shared and prepared by the hooks. The
 * tests drive the store through its public methods and read the outcome from its state, the fake
 * storage or the spy. Fake timers are used where the 500 ms pause between two dialogs matters.
 */
import { createServer, type RunningServer } from '../../server/createServer';
import { createMemoryKeyValue } from '../../test/fakes/memoryKeyValue';
import { connectTestApi, signInTestUser } from '../../test/signedInApi';

import { type Achievement, apiClient } from '@/api';
import type { UserId } from '@/ids';

import { createAchievementStore } from './achievementStore';

/**
 * The store appends its user id to the base key, so this must match the 'anna' given in
 * `createStore`.
 */
const KEY = '@achievement_processed_ids_anna';

let server: RunningServer;
let isAtHome: boolean;
let markRead: jest.SpyInstance;
beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());
beforeEach(async () => {
  isAtHome = true;
  await connectTestApi(server);
  await signInTestUser(server);
  // Spied on without a replacement, so the requests still go to the server.
  markRead = jest.spyOn(apiClient, 'markNotificationsRead');
});
afterEach(async () => {
  jest.useRealTimers();
  // Waits for the mark-read requests a test has started, so that none runs on into the next one.
  await Promise.all(markRead.mock.results.map(({ value }) => value));
  jest.restoreAllMocks();
});

function createStore(stored?: string[]) {
  const keyValue = createMemoryKeyValue(stored && { [KEY]: JSON.stringify(stored) });
  const store = createAchievementStore('anna' as UserId, { keyValue, isAtHome: () => isAtHome });
  const unlock = (...ids: string[]) =>
    store.getState().enqueueEvent({
      newAchievements: ids.map((id) => ({ id, xpReward: 0 }) as Achievement),
    });
  // Gives null for a closed dialog, because `currentAchievement` keeps its value after `dismiss`.
  const shown = () => {
    const { showModal, currentAchievement } = store.getState();
    return showModal ? currentAchievement?.id : null;
  };
  const storedIds = () => JSON.parse(keyValue.values.get(KEY) ?? '[]') as string[];
  return { store, unlock, shown, storedIds };
}

test('each is shown once, one after the other, and only at home', () => {
  jest.useFakeTimers();
  const { store, unlock, shown } = createStore();
  isAtHome = false;
  unlock('a', 'b');
  // 'b' is in `processedIds` by now, so it is not queued a second time.
  unlock('b');
  expect(shown()).toBeNull();
  isAtHome = true;
  store.getState().onNavigateToHome();
  // This second call finds the dialog open and must leave 'a' in place.
  store.getState().onNavigateToHome();
  expect(shown()).toBe('a');
  store.getState().dismiss();
  jest.advanceTimersByTime(499);
  expect(shown()).toBeNull();
  jest.advanceTimersByTime(1);
  expect(shown()).toBe('b');
  store.getState().dismiss();
  isAtHome = false;
  // `showNext` looks for an empty queue before it asks `isAtHome`, so the last achievement is
  // cleared even away from home.
  jest.advanceTimersByTime(500);
  expect(store.getState()).toMatchObject({ currentAchievement: null, pendingEvents: [] });
});

test('one that opens while the last one closes stays until it is dismissed', () => {
  jest.useFakeTimers();
  const { store, unlock, shown } = createStore();
  unlock('a');
  store.getState().dismiss();
  // Opens at once, as the dialog is closed. The timer of `dismiss` is still running and must then
  // leave 'b' alone while 'c' waits.
  unlock('b');
  unlock('c');
  jest.advanceTimersByTime(500);
  expect(shown()).toBe('b');
});

test('no stored id is lost to an achievement that comes before they are loaded', async () => {
  const { store, unlock, storedIds } = createStore(['old']);
  const loading = store.getState().initProcessedIds();
  unlock('new');
  expect(store.getState().initProcessedIds()).toBe(loading);
  await loading;
  // `enqueueEvent` does not wait for the save, so the event loop gets a turn to finish it.
  await new Promise(setImmediate);
  expect(storedIds()).toEqual(['old', 'new']);
  unlock('old');
  expect(store.getState().pendingEvents).toEqual([]);

  unlock(...Array.from({ length: 600 }, (_, i) => `${i}`));
  await new Promise(setImmediate);
  // 602 ids are known: 'old', 'new' and '0' to '599'. Storing the last 500 drops the first 102,
  // which leaves '100' in front.
  expect([storedIds().length, storedIds()[0]]).toEqual([500, '100']);
  expect(store.getState().processedIds.size).toBe(602);
});

test('unread notifications of the server are shown once and marked read', async () => {
  await apiClient.addXP('level_complete');
  const { data = [] } = await apiClient.getUnreadNotifications();
  expect(data.length).toBeGreaterThan(0);
  const ids = data.map(({ achievementId }) => achievementId);
  const { store } = createStore();
  await store.getState().fetchUnread();
  expect([...store.getState().processedIds]).toEqual(ids);
  expect(store.getState().currentAchievement).toMatchObject({
    name: { 'zh-CN': data[0]?.payload.nameZh, en: data[0]?.payload.nameEn },
    unlocked: true,
  });

  expect(markRead).toHaveBeenLastCalledWith(ids);

  const reply = (achievementId: string) =>
    ({ success: true, data: [{ achievementId, createdAt: '' }] }) as never;
  // Three answers in turn: an id that was already queued, one without a payload, and a failure
  // that `fetchUnread` has to swallow.
  jest
    .spyOn(apiClient, 'getUnreadNotifications')
    .mockResolvedValueOnce(reply(ids[0]!))
    .mockResolvedValueOnce(reply('bare'))
    .mockRejectedValueOnce(new Error('offline'));
  const { pendingEvents } = store.getState();
  await store.getState().fetchUnread();
  expect(store.getState().pendingEvents).toEqual(pendingEvents);
  expect(markRead).toHaveBeenLastCalledWith([ids[0]]); // or the server would send it for ever
  await store.getState().fetchUnread();
  await store.getState().fetchUnread();
  // The first dialog is still open, so 'bare' waits at the end of the queue, filled with the
  // defaults for a missing payload.
  expect(store.getState().pendingEvents.at(-1)).toMatchObject({
    name: { 'zh-CN': '???', en: '???' },
    icon: 'star',
    category: 'learning',
    xpReward: 0,
  });
});
