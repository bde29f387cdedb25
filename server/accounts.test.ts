/*
 * Tests tokens, login codes and phone binding through the routes of one running server. The server
 * reads its time from `now`, so a test lets minutes pass by adding to it instead of waiting.
 * Clock, log lines, settings and accounts are shared by all tests and never reset, so different
 * phone numbers keep the accounts apart.
 */
import { ENDPOINTS } from '@/api/endpoints';

import type { Tokens } from './accounts';
import { createServer, type RunningServer } from './createServer';
import { send, signInTestUser } from './testing/testUser';

const MINUTE_MS = 60_000;
let now = 1_700_000_000_000;
let server: RunningServer;
const lines: string[] = [];

beforeAll(async () => {
  server = await createServer({
    now: () => now,
    tokens: { accessTokenMs: 10 * MINUTE_MS },
    // The server's log lines are kept because the login codes are read from them.
    log: (line) => lines.push(line),
  });
});
afterAll(() => server.close());

const refresh = (refreshToken: string) =>
  send(server, 'POST', ENDPOINTS.AUTH_TOKEN_REFRESH, { refreshToken });

test('an access token runs out, and a refresh token buys new ones once', async () => {
  const user = await signInTestUser(server, '13800000001');
  expect((await user.send('GET', ENDPOINTS.ACHIEVEMENT_LEVEL)).status).toBe(200);

  // One minute more than the ten that an access token lasts.
  now += 11 * MINUTE_MS;
  expect((await user.send('GET', ENDPOINTS.ACHIEVEMENT_LEVEL)).status).toBe(401);

  const renewed = await refresh(user.tokens.refreshToken);
  const { accessToken, refreshToken } = renewed.body.data.tokens as Tokens;
  const level = await send(server, 'GET', ENDPOINTS.ACHIEVEMENT_LEVEL, undefined, accessToken);
  expect(level.status).toBe(200);
  // The first refresh used this token up, so the same token is refused the second time.
  expect((await refresh(user.tokens.refreshToken)).status).toBe(400);

  // With rotation off, a refresh token survives its use and works twice. The setting stays off for
  // the tests that follow.
  server.accounts.settings.rotateRefreshTokens = false;
  expect((await refresh(refreshToken)).status).toBe(200);
  expect((await refresh(refreshToken)).status).toBe(200);
});

describe('a code from the log', () => {
  const phone = '13800000002';
  const logIn = (verifyCode: string) =>
    send(server, 'POST', ENDPOINTS.AUTH_LOGIN_PHONE, { phone, verifyCode });
  const askForCode = async () => {
    await send(server, 'POST', ENDPOINTS.AUTH_PHONE_SEND_CODE, { phone });
    // Takes the last six characters of the newest line, so the code has to end that line and
    // nothing may be logged after it.
    return lines.at(-1)?.slice(-6) ?? '';
  };

  test('opens once', async () => {
    const code = await askForCode();
    expect((await logIn(code)).status).toBe(200);
    // A used code is reported as invalid, not as expired, which the next test tells apart.
    expect(await logIn(code)).toMatchObject({ status: 400, body: { errorCode: 'INVALID_CODE' } });
  });

  test('expires', async () => {
    const code = await askForCode();
    // No login is tried before the clock moves, so age alone makes the code fail.
    now += 6 * MINUTE_MS;
    expect(await logIn(code)).toMatchObject({ status: 400, body: { errorCode: 'CODE_EXPIRED' } });
  });
});

test('a number belongs to one account', async () => {
  await signInTestUser(server, '13800000003');
  // Signing in through WeChat creates an account other than the one that holds the number above.
  const byWechat = await send(server, 'POST', ENDPOINTS.AUTH_LOGIN_WECHAT, { code: 'friend.1' });
  const { accessToken } = byWechat.body.data.tokens as Tokens;
  const bind = (phone: string) =>
    send(server, 'POST', ENDPOINTS.USER_BIND_PHONE, { phone, verifyCode: '123456' }, accessToken);
  expect(await bind('13800000003')).toMatchObject({ status: 400 });
  // The same code is accepted with a free number, so the refusal before it comes from the number
  // being taken.
  expect(await bind('13800000004')).toMatchObject({
    status: 200,
    body: { data: { user: { phone: '13800000004', hasWechat: true } } },
  });
});
