/*
 * Runs `TokenManager` against a server that is started once for all tests here, with an in-memory
 * store in place of the device's. Most tests begin signed in through `createSignedIn`, then
 * provoke a refresh with `invalidate` and compare the token, the store and what subscribers heard.
 * Faults added to the server make a refresh fail or come late.
 */
import { createServer, type RunningServer } from '../../server/createServer';
import { createMemoryKeyValue } from '../../test/fakes/memoryKeyValue';

import { ENDPOINTS } from './endpoints';
import { isInvalidTokenWsError, TokenManager } from './tokenManager';

let server: RunningServer;
beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());
// The server outlives each test. Without this, a left-over fault could hit the next refresh, and
// the count of refreshes would include earlier tests.
beforeEach(() => {
  server.requests.clear();
  server.faults.clear();
});

const refreshes = () => server.requests.list(ENDPOINTS.AUTH_TOKEN_REFRESH);

/**
 * Connecting comes first, as the tokens could not be stored otherwise. Subscribing comes last, so
 * `heard` holds only what happens after the sign-in.
 */
async function createSignedIn() {
  const secureStore = createMemoryKeyValue();
  const manager = new TokenManager(server.url);
  manager.connect({ secureStore, appVersion: '1.2.3' });
  const tokens = server.accounts.issueTokens(server.accounts.create({}).id);
  await manager.setTokens(tokens);
  const heard: (string | null)[] = [];
  manager.subscribe((token) => heard.push(token));
  return { manager, tokens, secureStore, heard };
}

test('tokens come back after a restart, but only as a pair', async () => {
  const { secureStore, tokens } = await createSignedIn();
  const restart = async () => {
    const manager = new TokenManager(server.url);
    manager.connect({ secureStore, appVersion: '1.2.3' });
    await manager.hydrate();
    return manager.peek();
  };
  expect(await restart()).toBe(tokens.accessToken);
  // The access token is still stored, yet `hydrate` takes neither when one of the two is missing.
  secureStore.values.delete('refresh_token');
  expect(await restart()).toBeNull();
});

test('all who meet the expired token share one refresh', async () => {
  const { manager, tokens, secureStore, heard } = await createSignedIn();
  // All three calls start before any reply can arrive, so they meet in the same flight.
  const renewed = await Promise.all([1, 2, 3].map(() => manager.invalidate(tokens.accessToken)));
  expect(new Set(renewed)).toEqual(new Set([manager.peek()]));
  expect(renewed[0]).not.toBe(tokens.accessToken);
  expect(heard).toEqual([renewed[0]]);
  expect(secureStore.values.get('access_token')).toBe(renewed[0]);
  // Whoever comes late with the old token gets the new one at once.
  expect(await manager.invalidate(tokens.accessToken)).toBe(renewed[0]);
  expect(refreshes()).toHaveLength(1);
  expect(refreshes()[0]?.headers['x-app-version']).toBe('1.2.3');
});

test.each([
  ['a refusal', { kind: 'status', status: 401, error: 'Revoked' }, 'Revoked'],
  ['a reply without success', { kind: 'unsuccessful', error: 'Gone' }, 'Gone'],
  ['no reply', { kind: 'cut' }, /hang up|ECONNRESET/],
] as const)('%s to the refresh signs out', async (_, fault, message) => {
  const { manager, tokens, secureStore, heard } = await createSignedIn();
  server.faults.add({ path: ENDPOINTS.AUTH_TOKEN_REFRESH, ...fault });
  // Turns the rejection into a value, so that both its message and its JSON text can be examined.
  const failure: unknown = await manager.invalidate(tokens.accessToken).catch((error) => error);
  expect(failure).toMatchObject({ message: expect.stringMatching(message) });
  // Whoever logs the failure must not log the token with it.
  expect(JSON.stringify(failure)).not.toContain(tokens.refreshToken);
  expect([manager.peek(), heard, secureStore.values.size]).toEqual([null, [null], 0]);
  // With no refresh token left, this fails before any request is made.
  await expect(manager.ensureValid()).rejects.toThrow('[TokenManager] no refresh token');
});

test('a refresh that outlives its user leaves the next one signed in', async () => {
  const { manager, tokens } = await createSignedIn();
  const next = server.accounts.issueTokens(server.accounts.create({}).id);
  server.faults.add({ path: ENDPOINTS.AUTH_TOKEN_REFRESH, kind: 'late', ms: 50 });
  // Not awaited yet: the sign-out and the next sign-in must happen while the server holds the
  // reply back for 50 ms. The refresh then finds another refresh token than the one it began with,
  // and leaves the new pair alone.
  const refresh = manager.invalidate(tokens.accessToken);
  await manager.clear();
  await manager.setTokens(next);
  await expect(refresh).rejects.toMatchObject({ name: 'RequestCancelledError' });
  expect(manager.peek()).toBe(next.accessToken);
});

test('a store that fails costs nobody the session', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // Never connected, so its store rejects every read and write. The tokens in memory must work all
  // the same.
  const manager = new TokenManager(server.url);
  await manager.hydrate();
  await manager.setTokens({ accessToken: 'a', refreshToken: 'r' });
  expect(manager.peek()).toBe('a');
  await manager.clear();
  expect(warn.mock.calls.map(([message]) => message as string)).toEqual([
    '[TokenManager] hydrate failed:',
    '[TokenManager] setTokens persist failed:',
    '[TokenManager] clear persist failed:',
  ]);
  warn.mockRestore();
});

test('only the code tells a stream that its token has run out', () => {
  // The second has the right text under the wrong key; the last two are not objects with a `code`
  // to read.
  const messages = [{ type: 'error', code: 'INVALID_TOKEN' }, { error: 'INVALID_TOKEN' }, null, ''];
  expect(messages.map(isInvalidTokenWsError)).toEqual([true, false, false, false]);
});
