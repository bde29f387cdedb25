/*
 * Runs sessions against a test server and a test database, with sync replaced by a mock, to pin
 * down their life: one at a time, a complete teardown, and the right store for whatever arrives.
 * The registry is module state shared by the tests, so each starts with a newly signed-in user and
 * ends its session afterwards. The server and the host are connected once for all of them.
 */
import { createServer, type RunningServer } from '../../server/createServer';
import { createFakeAppState, createFakeNetwork } from '../../test/fakes/device';
import { createTestSessionHost } from '../../test/sessionHost';
import { connectTestApi, signInTestUser } from '../../test/signedInApi';
import { waitUntil } from '../../test/waitUntil';

import { apiClient, ENDPOINTS } from '@/api';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import { useConfirmStore } from '@/stores/confirmStore';
import { useToastStore } from '@/stores/toastStore';
import { connectSync } from '@/sync';

import { connectSessions } from './connectSessions';
import { FALLBACK_QUERY_CLIENT } from './queryClients';
import { endSession, getSession, startSession, subscribeSession, tryGetSession } from './registry';
import { getUserStoreState, useUserStore } from './sessionStores';

let server: RunningServer;
let userId: UserId;
const host = createTestSessionHost();
/**
 * Handed to `connectSessions` only once, so tests change what sync does through this mock and not
 * by connecting again.
 */
const createSync = jest.fn();

beforeAll(async () => {
  server = await createServer();
  connectSync({ network: createFakeNetwork(), appState: createFakeAppState() });
  connectSessions({ ...host, createSync });
});
afterAll(() => server.close());
beforeEach(async () => {
  // Resetting drops the implementation a test before has set, such as a `start` that stays
  // pending; the plain one here finishes at once.
  createSync.mockReset().mockReturnValue({ start: async () => undefined, stop: () => undefined });
  await connectTestApi(server);
  await createTestDatabase();
  userId = await signInTestUser(server);
});
afterEach(endSession);

test('one user has one session; another user gets one when the first has wholly ended', async () => {
  // Notes who is signed in at the moment of each call; undefined stands for the gap between two
  // sessions.
  const heard: (UserId | undefined)[] = [];
  const unsubscribe = subscribeSession(() => heard.push(tryGetSession()?.userId));
  const first = await startSession(userId);
  expect(await startSession(userId)).toBe(first);
  const steps: string[] = [];
  createSync.mockImplementation((id: UserId) => {
    steps.push(`start ${id}`);
    return { start: async () => undefined, stop: () => undefined };
  });
  // Bound before the method is replaced; looked up inside the replacement, it would call itself
  // without end.
  const clear = first.queryClient.clear.bind(first.queryClient);
  first.queryClient.clear = () => {
    steps.push('end');
    clear();
  };
  // Both calls find the first user's session and wait for the same teardown. The one that goes on
  // first creates the new session, the other finds it live in its loop, hence a single `start
  // other`.
  const [second, same] = await Promise.all([
    startSession('other' as UserId),
    startSession('other' as UserId),
  ]);
  expect(second).toBe(same);
  expect(steps).toEqual(['end', 'start other']);
  // Three calls are enough: asking again for the same user tells nobody, and the old session is
  // detached once although two callers wanted it gone.
  expect(heard).toEqual([userId, undefined, 'other']);
  unsubscribe();
});

test('every step of the teardown runs, whatever the others do', async () => {
  const session = await startSession(userId);
  // The fallback client is cleared after the session is destroyed, so this entry vanishes only if
  // the teardown gets past the failing step.
  FALLBACK_QUERY_CLIENT.setQueryData(['kept'], 1);
  useConfirmStore.getState().show({ title: 'Sure?', onConfirm: () => undefined });
  const stream = session.openWebSocket('/ws/push');
  const onClose = jest.fn();
  stream.onclose = onClose;
  const own = session.openWebSocket('/ws/push');
  const errors = jest.spyOn(console, 'error').mockReturnValue();
  // One step in the teardown throws; the checks below look at what the other steps have done
  // nevertheless.
  const reset = jest.spyOn(useToastStore.getState(), 'reset').mockImplementation(() => {
    throw new Error('broken');
  });
  server.faults.add({ path: ENDPOINTS.ACHIEVEMENT_LEVEL, kind: 'stalled' });
  const request = apiClient.getUserLevel();
  // The request must have reached the server before the session ends, or the teardown wouldn't
  // meet one under way. The server stalls it, so only cancelling can settle it.
  await waitUntil(() => server.requests.list(ENDPOINTS.ACHIEVEMENT_LEVEL).length === 1);

  // Not awaited yet: the session is detached before the first wait inside, so the next four checks
  // must hold at once, while the teardown still runs.
  const ended = endSession();
  expect(tryGetSession()).toBeNull();
  expect(getUserStoreState()).toBeNull();
  expect(() => useUserStore.getState()).toThrow('no active session');
  expect(getSession).toThrow('no active session');
  // A second call joins the running teardown and doesn't begin another.
  await Promise.all([ended, endSession()]);

  await expect(request).rejects.toMatchObject({ name: 'RequestCancelledError' });
  expect(errors).toHaveBeenCalledWith(
    '[safe] SessionContainer.toastStore.reset:',
    new Error('broken'),
  );
  expect(useConfirmStore.getState().current).toBeNull();
  expect(FALLBACK_QUERY_CLIENT.getQueryData(['kept'])).toBeUndefined();
  await waitUntil(() => [stream, own].every(({ readyState, CLOSED }) => readyState === CLOSED));
  // Closing by the teardown is silent, so a handler meant for lost connections doesn't run for a
  // session that has ended.
  expect(onClose).not.toHaveBeenCalled();
  expect(() => session.openWebSocket('/ws/push')).toThrow('after destroy');
  // Restored here because `afterEach` only ends the session; a `reset` that still throws would
  // disturb the teardowns that follow.
  reset.mockRestore();
  errors.mockRestore();
});

test('the first pull reaches the user store, unless the session has ended meanwhile', async () => {
  // Holds the resolver of the latest `start`, so the test decides when a pull is done; the second
  // session's `start` overwrites it.
  let finish = () => {};
  createSync.mockReturnValue({
    start: () => new Promise<void>((resolve) => (finish = resolve)),
    stop: () => undefined,
  });
  const session = await startSession(userId);
  await session.userStore.getState().initialize();
  const reload = jest.fn();
  session.userStore.setState({ reloadAfterSync: reload });
  finish();
  await waitUntil(() => reload.mock.calls.length === 1);

  const next = await startSession('other' as UserId);
  next.userStore.setState({ reloadAfterSync: reload });
  await endSession();
  // This pull finishes only after its session has ended, so the count must stay at the 1 from the
  // first session.
  finish();
  // A call that must not come can't be waited for; one turn of the event loop gives pending
  // promise callbacks the time to make it.
  await new Promise(setImmediate);
  expect(reload).toHaveBeenCalledTimes(1);
});

test('pushes reach their owners', async () => {
  const session = await startSession(userId);
  const push = (message: unknown) => session.routePushMessage(message);
  push({ channel: 'social', type: 'new_follower', payload: {} });
  push({ channel: 'social', type: 'mutual_follow', payload: { nickname: 'Ann' } });
  // Neither a message without a shape nor an unknown channel or type may throw or leave a toast;
  // the list below has just the two from before.
  for (const unknown of [null, 'text', { channel: 'weather' }, { channel: 'social', type: 'x' }]) {
    push(unknown);
  }
  const { current, queue } = useToastStore.getState();
  // One toast is shown and the next waits in the queue, so both together give the order of
  // arrival. The first push has no nickname and gets a general word for it.
  expect([current.top, ...queue].map((toast) => toast?.message)).toEqual([
    '有人 关注了你',
    '你和 Ann 成为了互关好友',
  ]);
  push({ channel: 'assistant', type: 'tip', payload: { text: 'Rest' } });
  expect(session.assistantStore.getState()).toMatchObject({ latestPush: { text: 'Rest' } });
  push({ channel: 'achievement', type: 'unlocked', payload: { id: 'a', xpReward: 20 } });
  expect(session.achievementStore.getState().currentAchievement).toMatchObject({ id: 'a' });
});

test('what an exchange with the server earns reaches the achievements', async () => {
  const session = await startSession(userId);
  // Nothing is handed to the session here: the reward has to find its way from the API client to
  // the store by itself.
  await apiClient.addXP('level_complete');
  expect(session.achievementStore.getState().processedIds.size).toBeGreaterThan(0);
});
