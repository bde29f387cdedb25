/*
 * Switches on faults in a running server and watches from the client's side what a request or a
 * push socket then meets. Faults are added over `/dev/faults` or directly through `server.faults`,
 * and whether the work was done is told by counting the favorites before and after. Server and
 * user are shared, so counts are compared with an earlier count and not with fixed numbers, and a
 * fault must be used up within its test or it would strike a later one.
 */
import { once } from 'node:events';

import { WebSocket } from 'ws';

import { ENDPOINTS } from '@/api/endpoints';

import { createServer, type RunningServer } from './createServer';
import type { FaultKind } from './faults';
import { send, signInTestUser, type TestUser } from './testing/testUser';

let server: RunningServer;
let user: TestUser;

beforeAll(async () => {
  server = await createServer();
  user = await signInTestUser(server, '13800000001');
});
afterAll(() => server.close());

const path = ENDPOINTS.WORDS_FAVORITES;
const favorite = (wordId: string) => user.send('POST', path, { wordId });
/**
 * Counts through another endpoint than the one that gets the faults, so counting doesn't use them
 * up.
 */
const countFavorites = async () => {
  const { body } = await user.send('POST', ENDPOINTS.FAVORITES_SYNC, {});
  return (body.data.favorites as unknown[]).length;
};

test.each<[FaultKind, object]>([
  [{ kind: 'expiredToken' }, { status: 401 }],
  [
    { kind: 'status', status: 429, error: 'Slow down' },
    { status: 429, body: { error: 'Slow down' } },
  ],
  [
    { kind: 'unsuccessful', errorCode: 'NO' },
    { status: 200, body: { success: false, errorCode: 'NO' } },
  ],
])('%j strikes once, and nothing is done', async (fault, answer) => {
  const before = await countFavorites();
  await send(server, 'POST', '/dev/faults', { path, ...fault });
  expect(await favorite(fault.kind)).toMatchObject(answer);
  expect(await countFavorites()).toBe(before);
  // The same request now passes, because a fault without `times` strikes once.
  expect(await favorite(fault.kind)).toMatchObject({ status: 200, body: { success: true } });
});

test('a lost reply comes after the work, a cut before it', async () => {
  const before = await countFavorites();
  server.faults.add({ path, kind: 'cut' });
  await expect(favorite('cut')).rejects.toThrow();
  expect(await countFavorites()).toBe(before);
  // The client sees the same failure as with the cut, but here the route has already run, so the
  // count rises by one.
  server.faults.add({ path, kind: 'lostReply' });
  await expect(favorite('lost')).rejects.toThrow();
  expect(await countFavorites()).toBe(before + 1);
});

test('a pull can break off after its first page', async () => {
  // The first pull is let through and counted as skipped, the second is struck, and the third
  // passes because the single strike is spent.
  server.faults.add({ path: ENDPOINTS.DIFFICULT_SYNC, kind: 'cut', after: 1 });
  const pull = () => user.send('POST', ENDPOINTS.DIFFICULT_SYNC, {});
  expect((await pull()).status).toBe(200);
  await expect(pull()).rejects.toThrow();
  expect((await pull()).status).toBe(200);
});

test('the log tells what came from whom, without the token', async () => {
  // Earlier tests used the same path; once the log is empty, the one entry found is the request
  // below.
  server.requests.clear();
  await favorite('logged');
  const [entry] = server.requests.list(path);
  expect(entry).toMatchObject({ userId: user.id, body: { wordId: 'logged' }, status: 200 });
  expect(JSON.stringify(entry)).not.toContain(user.tokens.accessToken);
});

describe('the push channel', () => {
  const connect = async (token: string) => {
    const socket = new WebSocket(`${server.url.replace('http', 'ws')}/ws/push`);
    await once(socket, 'open');
    socket.send(JSON.stringify({ type: 'auth', token }));
    // The promise is wrapped in an object because an async function would otherwise wait for the
    // message itself. Listening starts right after sending, before an answer can arrive.
    return { socket, next: nextMessage(socket) };
  };
  const nextMessage = async (socket: WebSocket): Promise<unknown> => {
    const [data] = (await once(socket, 'message')) as [Buffer];
    return JSON.parse(data.toString());
  };

  test('refuses a wrong token', async () => {
    const { socket, next } = await connect('wrong');
    // Listens before the error is awaited, since the socket may close right behind it and the
    // event would be missed.
    const closed = once(socket, 'close');
    expect(await next).toMatchObject({ type: 'error', code: 'INVALID_TOKEN' });
    // The second argument of the close event is the reason, which comes as bytes.
    expect(String((await closed)[1])).toBe('INVALID_TOKEN');
  });

  test('brings a push and closes with a chosen code', async () => {
    const { socket, next } = await connect(user.tokens.accessToken);
    expect(await next).toEqual({ type: 'auth_ok' });
    const push = nextMessage(socket);
    const message = { channel: 'social', type: 'new_follower', payload: { nickname: 'Ben' } };
    await send(server, 'POST', '/dev/sockets/send', { userId: user.id, message });
    expect(await push).toEqual(message);
    const closed = once(socket, 'close');
    await send(server, 'POST', '/dev/sockets/close', { code: 4001 });
    expect((await closed)[0]).toBe(4001);
  });
});

test('production has neither controls nor the fixed code', async () => {
  // The mode is chosen at creation, so this needs a server of its own beside the shared one.
  const strict = await createServer({ production: true });
  expect((await send(strict, 'GET', '/dev/requests')).status).toBe(404);
  const login = { phone: '13800000001', verifyCode: '123456' };
  expect((await send(strict, 'POST', ENDPOINTS.AUTH_LOGIN_PHONE, login)).status).toBe(400);
  await strict.close();
});
