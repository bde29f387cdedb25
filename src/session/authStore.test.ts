/*
 * Drives the auth store end to end: sign-in, restart, profile changes and sign-out run against a
 * server started for this suite, with fakes for the device. One server and one session host serve
 * all tests, while the API connection and its secure store are made afresh before each. Tokens
 * live in the secure store and the profile in the host's key-value store, and tests read or damage
 * both directly. Because the auth store outlives a single test, each begins and ends with a
 * sign-out.
 */
import { createServer, type RunningServer } from '../../server/createServer';
import { createFakeAppState, createFakeNetwork } from '../../test/fakes/device';
import { createTestSessionHost } from '../../test/sessionHost';
import { connectTestApi } from '../../test/signedInApi';
import { waitUntil } from '../../test/waitUntil';

import { apiClient, ENDPOINTS, tokenManager } from '@/api';
import { getMessageCount, saveMessage } from '@/database/assistantMessages';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import { connectSync } from '@/sync';

import { useAuthStore } from './authStore';
import { connectSessions } from './connectSessions';
import { subscribeSession, tryGetSession } from './registry';

const PHONE = '13800138000';
const PROFILE = '@user_profile';

let server: RunningServer;
/**
 * Replaced before each test, so helpers and table rows must read it when they run, not when they
 * are defined.
 */
let secureStore: Awaited<ReturnType<typeof connectTestApi>>;
const host = createTestSessionHost();
const stored = host.keyValue.values;
/**
 * Read anew on each call, since a state object taken earlier doesn't show later changes.
 */
const auth = () => useAuthStore.getState();
const signIn = () => auth().loginWithPhone(PHONE, '123456');

beforeAll(async () => {
  server = await createServer();
  connectSync({ network: createFakeNetwork(), appState: createFakeAppState() });
  connectSessions(host);
  await createTestDatabase();
  // The faults below are logged, as they should be.
  jest.spyOn(console, 'error').mockReturnValue();
  jest.spyOn(console, 'warn').mockReturnValue();
});
afterAll(() => server.close());
beforeEach(async () => {
  await auth().logout();
  secureStore = await connectTestApi(server);
  server.faults.clear();
  stored.clear();
  // Cleared after the sign-out and before the test, so call counts start from zero.
  host.loadAuthenticatedResources.mockClear();
});
afterEach(() => auth().logout());

/** As after a restart: nothing in memory, what was stored is still there. */
async function restart() {
  // Copied before the sign-out, which removes tokens and profile; afterwards the profile goes back
  // to the key-value store and the rest to the secure store.
  const kept = new Map([...stored, ...secureStore.values]);
  await auth().logout();
  for (const [key, value] of kept) (key === PROFILE ? stored : secureStore.values).set(key, value);
}

test('session and user come and go together', async () => {
  const seen: [boolean, boolean][] = [];
  const watch = () => {
    // Views are drawn after the code that runs now.
    queueMicrotask(() => seen.push([tryGetSession() !== null, auth().user !== null]));
  };
  // Watching both sources means that a change to either one alone would be sampled too.
  const unwatch = [subscribeSession(watch), useAuthStore.subscribe(watch)];
  await signIn();
  expect(tryGetSession()?.userId).toBe(auth().user?.id);
  expect(auth()).toMatchObject({ isLoading: false, isCheckingAuthStatus: false, error: null });
  expect(host.loadAuthenticatedResources).toHaveBeenCalledTimes(1);
  // Both calls share one run, as the sign-out is a singleflight.
  await Promise.all([auth().logout(), auth().logout()]);
  expect([tokenManager.peek(), secureStore.values.size, stored.has(PROFILE)]).toEqual([
    null,
    0,
    false,
  ]);
  // Without a sample the next check would pass on an empty list.
  expect(seen.length).toBeGreaterThan(0);
  expect(seen.filter(([session, user]) => session !== user)).toEqual([]);
  unwatch.forEach((remove) => remove());
});

test('after a restart the user is still signed in, with the whole profile', async () => {
  await signIn();
  const { user } = auth();
  expect(user?.createdAt).toBeTruthy();
  await restart();
  // Two checks at once enter only once: the sign-in and this restart make the two resource loads
  // expected below.
  await Promise.all([auth().checkAuthStatus(), auth().checkAuthStatus()]);
  expect(auth().user).toEqual(user);
  expect(tryGetSession()?.userId).toBe(user?.id);
  expect(host.loadAuthenticatedResources).toHaveBeenCalledTimes(2);
});

// The last column tells whether the stored profile outlives the check. When checkAuthStatus finds
// no user or no token it just ends and removes nothing itself; an error on the way leads to its
// catch branch, which removes profile and tokens.
test.each([
  ['no tokens', () => secureStore.values.clear(), true],
  ['a broken profile', () => stored.set(PROFILE, '{'), true],
  ['a profile of nobody', () => stored.set(PROFILE, '{}'), false],
])('with %s nobody is signed in', async (_, damage, keepsProfile) => {
  await signIn();
  await restart();
  damage();
  await auth().checkAuthStatus();
  expect(auth()).toMatchObject({ user: null, isCheckingAuthStatus: false });
  expect(tryGetSession()).toBeNull();
  expect(stored.has(PROFILE)).toBe(keepsProfile);
});

test('a new sign-in finds nothing that the assistant told somebody else; a restart keeps it', async () => {
  const message = { role: 'assistant', content: 'Hi', metadata: null, createdAt: '' } as const;
  await signIn();
  await restart();
  await saveMessage({ id: 'own', ...message });
  await auth().checkAuthStatus();
  expect(await getMessageCount()).toBe(1);
  await auth().logout();
  // Stands for a row that an interrupted sign-out didn't clear.
  await saveMessage({ id: 'left behind', ...message });
  await signIn();
  // The sign-in starts this clearing without waiting for it, hence the polling.
  await waitUntil(async () => (await getMessageCount()) === 0);
});

test('a refused sign-in says why and leaves nothing behind', async () => {
  server.faults.add({ path: ENDPOINTS.AUTH_LOGIN_PHONE, kind: 'unsuccessful', error: 'Too late' });
  await expect(signIn()).rejects.toThrow('Too late');
  expect(auth()).toMatchObject({ user: null, isLoading: false, error: 'Too late' });
  // A success without data passes accept, but dataOf then throws the fallback text, as the reply
  // has no error of its own.
  const noData = jest.spyOn(apiClient, 'loginWithPhone').mockResolvedValue({ success: true });
  await expect(signIn()).rejects.toThrow('Phone login failed');
  noData.mockRestore();
  expect(secureStore.values.size).toBe(0);
  auth().clearError();
  expect(auth().error).toBeNull();
});

test('a sign-in during a sign-out keeps its tokens', async () => {
  await signIn();
  // Deliberately not awaited: the sign-in has to wait for this run before it stores tokens, or the
  // clearing at the end of the sign-out would take the new ones.
  const leaving = auth().logout();
  await signIn();
  await leaving;
  expect(tryGetSession()?.userId).toBe(auth().user?.id);
  expect(secureStore.values.get('access_token')).toBe(tokenManager.peek());
  expect(tokenManager.peek()).toBeTruthy();
  expect(stored.has(PROFILE)).toBe(true);
});

test.each([
  ['has run out', (id: UserId) => server.accounts.revokeRefreshTokens(id), 'expired'],
  [
    'meets a server that is down',
    () =>
      server.faults.add({
        path: ENDPOINTS.AUTH_TOKEN_REFRESH,
        kind: 'status',
        status: 503,
        error: '',
      }),
    'unreachable',
  ],
])('a renewal that %s signs the user out, and it is known why', async (_, fail, reason) => {
  await signIn();
  const { id } = auth().user!;
  // The next request now needs a renewal, which the row's fault makes fail. The token manager then
  // reports a null token, and the listener set by connectSessions signs out with the reason.
  server.accounts.expireAccessTokens(id);
  fail(id);
  await expect(apiClient.getUserLevel()).rejects.toThrow();
  // The request doesn't wait for the sign-out; removing the profile is that run's last step, so
  // its absence marks the end.
  await waitUntil(() => !stored.has(PROFILE));
  expect(auth()).toMatchObject({ user: null, signOutReason: reason });
  expect(tryGetSession()).toBeNull();
  await signIn();
  expect(auth().signOutReason).toBeNull();
});

test('changes of the profile are kept; one that answers after the sign-out is not', async () => {
  await signIn();
  const token = tokenManager.peek();
  await auth().updateProfile({ nickname: 'Ann' });
  await auth().bindWechat('code-1');
  expect(auth().user).toMatchObject({ nickname: 'Ann', hasWechat: true });
  expect(JSON.parse(stored.get(PROFILE)!)).toEqual(auth().user);
  expect(tokenManager.peek()).toBe(token);

  server.faults.add({ path: ENDPOINTS.USER_PROFILE, kind: 'late', ms: 50 });
  const late = auth().updateProfile({ nickname: 'Ben' });
  // Gives the update a turn of the event loop to get under way before the session ends.
  await new Promise(setImmediate);
  await auth().logout();
  await expect(late).rejects.toThrow();
  // The update rejects for its caller, but a cancelled request leaves no error text in the store.
  expect(auth()).toMatchObject({ user: null, error: null });
  expect(stored.has(PROFILE)).toBe(false);
});
