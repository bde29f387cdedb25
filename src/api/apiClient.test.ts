/*
 * Runs the client against a server started once for all tests, and checks what it sends, how it
 * recovers from an expired token, and what it shows, logs and rejects with when a request fails.
 * Before each test the client is connected again and the server's planned faults and recorded
 * requests are emptied, so a test sees its own traffic. A test typically plans a fault, calls a
 * client method, and then compares the failure with the recorded requests, the collected toasts
 * and the spy on console.error.
 */
import type { UserId, WordId } from '@/ids';

import { createServer, type RunningServer } from '../../server/createServer';
import type { Fault } from '../../server/faults';
import { connectTestApi, signInTestUser } from '../../test/signedInApi';

import { apiClient } from './apiClient';
import { ENDPOINTS } from './endpoints';
import { type AppError, isRequestCancelled, isRetryableError } from './errors';
import { tokenManager } from './tokenManager';

let server: RunningServer;
let toasts: string[];
let logged: jest.SpyInstance;

beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());
beforeEach(async () => {
  // Connecting comes before the clearing, so that requests it may make do not count in the test.
  await connectTestApi(server);
  server.faults.clear();
  server.requests.clear();
  toasts = [];
  // The handler looks up `toasts` at each call, so it fills the array of the running test.
  apiClient.setToastHandler((message) => toasts.push(message));
  logged = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => {
  // The client is shared by all tests: an aborted signal left in place would cancel the requests
  // of the next one.
  apiClient.setSessionSignalProvider(() => null);
  logged.mockRestore();
});

/**
 * Turns a rejection into a value. The error thrown for an answered request passes by the second
 * handler of the same `then`, so it fails the test instead of being taken for the expected
 * failure.
 */
const failureOf = (request: Promise<unknown>) =>
  request.then(
    () => {
      throw new Error('The request was answered');
    },
    (error: AppError) => error,
  );
/**
 * Counts from the last clearing of the record, which happens before each test.
 */
const refreshes = () => server.requests.list(ENDPOINTS.AUTH_TOKEN_REFRESH).length;

test('every request tells version and language, and who asks once somebody has signed in', async () => {
  await apiClient.health();
  const userId = await signInTestUser(server);
  await apiClient.health();
  // The record keeps the order of arrival: the first request was sent before the sign-in, the
  // second after it.
  const [before, after] = server.requests.list(ENDPOINTS.HEALTH);
  expect(before?.headers).toMatchObject({ 'x-app-version': '1.2.3', 'x-app-language': 'zh-CN' });
  expect([before?.userId, after?.userId]).toEqual([null, userId]);
});

test('ten requests that meet an expired token lead to one refresh and ten answers', async () => {
  const userId = await signInTestUser(server);
  // Only the access token expires here; the refresh token still works, so the requests can
  // recover.
  server.accounts.expireAccessTokens(userId);
  // All ten start before any is answered, so they meet the expired token together. If each
  // refreshed for itself, the count below would be 10.
  const replies = await Promise.all(
    Array.from({ length: 10 }, (_, i) =>
      apiClient.updateUserProfile({ nickname: `Li ${i}`, bio: '"quoted" 你好' }),
    ),
  );
  expect(replies.map(({ data }) => data?.user.nickname)).toEqual(
    Array.from({ length: 10 }, (_, i) => `Li ${i}`),
  );
  // The quotes and Chinese characters would come back altered if the body were encoded once more
  // when the request is repeated.
  expect(replies[0]?.data?.user.bio).toBe('"quoted" 你好');
  expect([refreshes(), toasts]).toEqual([1, []]);
});

test('a token that is refused again is not refreshed again', async () => {
  await signInTestUser(server);
  // The fault stays after the refresh, so the repeated request is refused as well. That second 401
  // must end the attempt, or the client would refresh forever.
  server.faults.add({ path: ENDPOINTS.ACHIEVEMENT_LEVEL, kind: 'expiredToken', times: 'always' });
  const failure = await failureOf(apiClient.getUserLevel());
  expect(failure).toMatchObject({ response: { status: 401 }, errorCode: 'INVALID_TOKEN' });
  expect([refreshes(), toasts]).toEqual([1, []]);
});

test('a refused refresh fails the request and signs out', async () => {
  const userId = await signInTestUser(server);
  server.accounts.expireAccessTokens(userId);
  // With both tokens useless, the request gets a 401 and the refresh that follows is refused too.
  server.accounts.revokeRefreshTokens(userId);
  await failureOf(apiClient.getUserLevel());
  expect([tokenManager.peek(), toasts]).toEqual([null, []]);
  // No tokens are left for this second call, so its failure carries the token manager's message
  // and not a reply of the server.
  expect((await failureOf(apiClient.getUserLevel())).message).toBe(
    '[TokenManager] no refresh token',
  );
});

// On these paths a 401 means that the code or token just entered was wrong. A refresh could not
// help, and the server's text and code have to reach the caller.
test.each([
  [ENDPOINTS.AUTH_PHONE_SEND_CODE, () => apiClient.sendPhoneVerificationCode('13800138000')],
  [
    ENDPOINTS.AUTH_LOGIN_PHONE,
    () => apiClient.loginWithPhone({ phone: '13800138000', verifyCode: '1' }),
  ],
  [ENDPOINTS.AUTH_LOGIN_WECHAT, () => apiClient.loginWithWechat('code')],
  [ENDPOINTS.AUTH_LOGIN_CARRIER, () => apiClient.loginWithCarrier('token')],
])('a 401 of %s is the answer to the sign-in', async (path, signIn) => {
  const text = 'Wrong for 13800138000';
  // The text repeats the phone number, so the last check also catches a log that copies the reply.
  // The failure's own message may keep it: only its config is searched.
  server.faults.add({ path, kind: 'status', status: 401, error: text, errorCode: 'WRONG' });
  const failure = await failureOf(signIn());
  expect(failure).toMatchObject({ message: text, errorCode: 'WRONG' });
  expect(refreshes()).toBe(0);
  // Neither the log nor the failure, which others may log, holds what was sent.
  expect(JSON.stringify([logged.mock.calls, failure.config])).not.toContain('13800138000');
});

/**
 * The requests of the table differ in what they keep quiet: this one shows every failure, `verify`
 * hides a missing network, and `saveBook` hides both that and server errors.
 */
const level = () => apiClient.getUserLevel();
const verify = () => apiClient.verifyToken('t');
const saveBook = () =>
  apiClient.updateClassicsBookProgress('emma', {
    chapterNumber: 1,
    paraIndex: 0,
    sentenceIndex: 0,
    addedSeconds: 0,
  });
/**
 * The caller expects bytes, so the text of a refusal has to be read out of bytes as well.
 */
const speak = () => apiClient.synthesizeSpeech({ text: 'Hi', voice: 'mia', format: 'mp3' });
/**
 * `as const` keeps the kind a literal, which the type of a fault requires.
 */
const status = (code: number, error = 'Text') => ({ kind: 'status', status: code, error }) as const;
const noNetwork = '网络连接失败，请检查网络设置';
const broken = '服务器开小差了，请稍后重试';

// The columns are the name, the request, the fault, the failure's message, the toasts and whether
// a retry makes sense. An empty message is not compared. With 503 the failure keeps the server's
// "Text" while the toast shows a general sentence.
test.each<[string, () => Promise<unknown>, Partial<Fault>, string, string[], boolean]>([
  ['400', level, status(400), 'Text', [], false],
  ['429', level, status(429), 'Text', ['Text'], true],
  ['429 without text', level, status(429, ''), '', ['请求过于频繁，请稍后再试'], true],
  ['503', level, status(503), 'Text', [broken], true],
  ['no reply', level, { kind: 'cut' }, noNetwork, [noNetwork], true],
  ['429 for raw bytes', speak, status(429), 'Text', ['Text'], true],
  ['503 where only the network is silent', verify, status(503), 'Text', [broken], true],
  ['no reply, silent', verify, { kind: 'cut' }, noNetwork, [], true],
  ['503, silent', saveBook, status(503), 'Text', [], true],
  ['no reply, all silent', saveBook, { kind: 'cut' }, noNetwork, [], true],
])('%s: one toast at most', async (_, request, fault, message, expected, isRetryable) => {
  await signInTestUser(server);
  // The row is spread last and replaces the default kind: `status(503)` turns "cut" into "status",
  // while the path stays "*".
  server.faults.add({ path: '*', kind: 'cut', ...fault } as Fault);
  const failure = await failureOf(request());
  if (message) expect(failure.message).toBe(message);
  expect(toasts).toEqual(expected);
  expect(isRetryableError(failure)).toBe(isRetryable);
  // Silence concerns the toasts only; a silent failure is still logged, and just once.
  expect(logged).toHaveBeenCalledTimes(1);
});

test('the end of a session calls its requests off, in silence', async () => {
  await signInTestUser(server);
  const session = new AbortController();
  apiClient.setSessionSignalProvider(() => session.signal);
  // A stalled request gets no answer, so only the abort 20 ms later can end it.
  server.faults.add({ path: ENDPOINTS.ACHIEVEMENT_LEVEL, kind: 'stalled' });
  // The handlers are attached before the abort, so the rejection is never left unhandled.
  const failure = failureOf(apiClient.getUserLevel());
  setTimeout(() => session.abort(), 20);
  expect(isRequestCancelled(await failure)).toBe(true);
  // A cancelled request is not even logged, unlike the failures in the table above.
  expect([toasts, logged.mock.calls]).toEqual([[], []]);
});

test('what an action has earned is handed over, whatever the reply is about', async () => {
  await signInTestUser(server);
  const events: number[] = [];
  apiClient.setAchievementHandler(({ xpGained }) => events.push(xpGained));
  await apiClient.addXP('level_complete');
  await apiClient.getUserLevel();
  // Two replies came in but only the first had earnings, so the handler must have run exactly
  // once.
  expect(events).toEqual([expect.any(Number)]);
});

test('files and texts of a form arrive, also after a refresh, and come back as bytes', async () => {
  const userId = await signInTestUser(server);
  // The first upload meets the expired token, so the form has to survive being sent twice.
  server.accounts.expireAccessTokens(userId);
  // Values such as 0 and 255 reveal a detour through text, which would not return them unchanged.
  const picture = Uint8Array.from([0x89, 0x50, 0x4e, 0x47, 0, 255, 10]);
  const uri = URL.createObjectURL(new Blob([picture]));
  const form = await apiClient.createForm({
    file: { uri, type: 'image/png', name: 'avatar.png' },
    folder: 'avatars',
  });
  const { data } = await apiClient.uploadFile(form);
  // `api.get` resolves to the body itself, here an ArrayBuffer, not to a response around it.
  const bytes = await apiClient.api.get<ArrayBuffer>(data!.url, { responseType: 'arraybuffer' });
  expect([...new Uint8Array(bytes)]).toEqual([...picture]);
});

test('a DELETE can carry a body', async () => {
  const userId = await signInTestUser(server);
  // The outcome does not matter here, only the request that the server recorded.
  await apiClient.batchDeleteChatSessions(['a', 'b'], userId).catch(() => undefined);
  const [request] = server.requests.list(`${ENDPOINTS.CHAT_SESSIONS}/batch`);
  expect(request).toMatchObject({
    method: 'DELETE',
    body: { session_ids: ['a', 'b'], user_id: userId },
  });
});

test('requests have the form that the protocol asks for', async () => {
  await signInTestUser(server);
  // Only the requests count; answering some of them takes a while.
  server.faults.add({ path: '*', kind: 'unsuccessful', times: 'always' });
  const word = 'w1' as WordId;
  // The slash shows where the id is encoded: it becomes `u%2F1` in a path, while in a query the
  // server reads it back as `u/1`.
  const other = 'u/1' as UserId;
  // Takes the newest recorded request once this one has settled, so calls must be awaited one at a
  // time; in parallel they could pick up each other's.
  const sent = async (request: Promise<unknown>) => {
    await request.catch(() => undefined);
    const { method, path, query, body } = server.requests.list().at(-1)!;
    return [`${method} ${path}`, query, body];
  };
  expect(await sent(apiClient.removeDifficultWord(word))).toEqual([
    'DELETE /api/words/difficult/w1',
    {},
    {},
  ]);
  expect(await sent(apiClient.lookupWord('look up'))).toEqual([
    'GET /api/words/lookup',
    { text: 'look up' },
    {},
  ]);
  expect(await sent(apiClient.pullFavorites({ limit: 1000 }))).toEqual([
    'POST /api/words/favorites/sync',
    {},
    { limit: 1000 },
  ]);
  // An empty argument is left out and does not become an empty parameter.
  expect(await sent(apiClient.getCharacters(''))).toEqual(['GET /api/characters', {}, {}]);
  expect(await sent(apiClient.getArticles({ cursor: 'c' }))).toEqual([
    'GET /api/reading/articles',
    { cursor: 'c' },
    {},
  ]);
  expect(await sent(apiClient.getFollowingList(2, other))).toEqual([
    'GET /api/follow/u%2F1/following',
    { page: '2' },
    {},
  ]);
  expect(await sent(apiClient.getFollowingList(2))).toEqual([
    'GET /api/follow/following',
    { page: '2' },
    {},
  ]);
  expect(await sent(apiClient.deleteChatSession('s', other))).toEqual([
    'DELETE /api/chat/sessions/s',
    { user_id: 'u/1' },
    {},
  ]);
});

test('an assessment sends its defaults, and nothing without a recording', async () => {
  await signInTestUser(server);
  const assess = (audioUri: string, audioDurationMs: number) =>
    apiClient.assessPronunciationOnce({ audioUri, referenceText: 'ship', audioDurationMs });
  // This call fails before anything is sent, which is why the record below holds a single request.
  expect((await failureOf(assess('', 5))).message).toMatch('audioUri is empty');
  await assess(URL.createObjectURL(new Blob(['wav'])), 0).catch(() => undefined);
  const requests = server.requests.list(ENDPOINTS.PRONUNCIATION_ASSESS);
  // Form fields are texts, so the switches arrive as "false" and "true". The duration of 0 is not
  // sent.
  expect(requests.map(({ body }) => body)).toEqual([
    {
      referenceText: 'ship',
      language: 'en-US',
      granularity: 'phoneme',
      enableProsody: 'false',
      enableMiscue: 'true',
    },
  ]);
});
