/*
 * Tests the push channel's connection life: reconnect delays, authentication, pings, token changes
 * and moves between foreground and background. Most tests use fake timers and a scripted socket;
 * each socket the channel opens is added to a list, so the list's length tells how often it has
 * connected. The last test runs against the test server with real time, to see a token that has
 * run out replaced.
 */
import { createServer, type RunningServer } from '../../server/createServer';
import { createFakeAppState } from '../../test/fakes/device';
import { createMemoryKeyValue } from '../../test/fakes/memoryKeyValue';
import { createTestSessionHost } from '../../test/sessionHost';
import { connectTestApi, signInTestUser } from '../../test/signedInApi';
import { waitUntil } from '../../test/waitUntil';

import { connectApi, tokenManager } from '@/api';

import { type SessionHost, setSessionHost } from './host';
import { PushChannel } from './PushChannel';

/** A socket whose server is the test. */
class ScriptedSocket {
  /**
   * The numbers are those of the WebSocket standard: 0 connecting, 1 open, 3 closed. The channel
   * compares readyState with the socket's own OPEN.
   */
  readonly OPEN = 1;
  readyState = 0;
  sent: unknown[] = [];
  onopen?: (() => void) | null;
  onmessage?: ((event: { data: string }) => void) | null;
  onclose?: ((event: { code: number }) => void) | null;
  onerror?: (() => void) | null;

  send(text: string) {
    this.sent.push(JSON.parse(text));
  }
  /**
   * Calls no onclose: a test plays the close event itself with shut.
   */
  close() {
    this.readyState = 3;
  }
  open() {
    this.readyState = this.OPEN;
    this.onopen?.();
  }
  /**
   * A string goes through unchanged, so a test can also send text that isn't JSON.
   */
  receive(message: unknown) {
    this.onmessage?.({ data: typeof message === 'string' ? message : JSON.stringify(message) });
  }
  shut(code: number) {
    this.readyState = 3;
    this.onclose?.({ code });
  }
  /**
   * A failed connection reports an error and then a close, and the channel wants to reconnect on
   * both. The state changes first, because on an error it does so only when the socket isn't open.
   * 1006 is the standard code for a connection lost without a closing handshake.
   */
  fail() {
    this.readyState = 3;
    this.onerror?.();
    this.shut(1006);
  }
  accept() {
    this.open();
    this.receive({ type: 'auth_ok' });
  }
}

const connectSockets = (createSocket: SessionHost['createSocket']) =>
  setSessionHost({ ...createTestSessionHost(), createSocket });

function createChannel() {
  const appState = createFakeAppState();
  const onMessage = jest.fn();
  const onReconnect = jest.fn();
  const channel = new PushChannel({ wsPath: '/ws/push', appState, onMessage, onReconnect });
  return { channel, appState, onMessage, onReconnect };
}

describe('with a scripted server', () => {
  let sockets: ScriptedSocket[];
  const last = () => sockets.at(-1)!;
  /** Whether the channel connects after exactly this time. */
  async function expectConnectAfter(ms: number) {
    // One millisecond early there must be no new socket, and on time exactly one, so neither a
    // shorter nor a doubled wait passes.
    const before = sockets.length;
    await jest.advanceTimersByTimeAsync(ms - 1);
    expect(sockets).toHaveLength(before);
    await jest.advanceTimersByTimeAsync(1);
    expect(sockets).toHaveLength(before + 1);
  }

  beforeEach(async () => {
    jest.useFakeTimers();
    sockets = [];
    connectApi({
      secureStore: createMemoryKeyValue(),
      appVersion: '1.2.3',
      toPlayable: async (uri) => uri,
      baseUrl: 'https://api.example',
    });
    connectSockets((url) => {
      // The address comes from the base URL, with https turned into wss and the channel's path
      // appended.
      expect(url).toBe('wss://api.example/ws/push');
      sockets.push(new ScriptedSocket());
      return last() as unknown as WebSocket;
    });
    // Set before a channel exists, so its subscription doesn't see this token as a change.
    await tokenManager.setTokens({ accessToken: 'first', refreshToken: 'refresh' });
  });
  afterEach(() => jest.useRealTimers());

  async function startChannel() {
    const created = createChannel();
    created.channel.start();
    // Lets the pending promises finish: the channel opens its socket only after it has waited for
    // the token.
    await jest.advanceTimersByTimeAsync(0);
    return created;
  }

  test('each failure doubles the wait, an accepted token starts over', async () => {
    const { channel } = await startChannel();
    // After 32 seconds doubling would give 64, which the limit cuts to 60. Each failure calls both
    // onerror and onclose, yet must double the wait only once.
    for (const ms of [2000, 4000, 8000, 16_000, 32_000, 60_000, 60_000]) {
      last().fail();
      await expectConnectAfter(ms);
    }
    // The accepted token resets the delay, not the open connection.
    last().accept();
    last().fail();
    await expectConnectAfter(2000);
    channel.stop();
    // Neither a reconnect nor a ping may stay planned after the stop.
    expect(jest.getTimerCount()).toBe(0);
  });

  test('pushes count only once the token is accepted, and pings keep the line open', async () => {
    const { channel, onMessage } = await startChannel();
    last().open();
    expect(last().sent).toEqual([{ type: 'auth', token: 'first' }]);
    // Arrives before auth_ok and is dropped, not kept for later.
    last().receive({ channel: 'social', type: 'early' });
    last().receive({ type: 'auth_ok' });
    // Unreadable text and "null" both end as null, a pong is filtered out, and an error is never
    // handed over, whatever its code.
    for (const ignored of ['no JSON', 'null', { type: 'pong' }, { type: 'error', code: 'BUSY' }]) {
      last().receive(ignored);
    }
    expect(onMessage).not.toHaveBeenCalled();
    last().receive({ channel: 'social', type: 'late' });
    expect(onMessage).toHaveBeenCalledWith({ channel: 'social', type: 'late' });
    // 50 seconds hold two ping intervals of 25. The first message sent was the token, hence the
    // slice below.
    await jest.advanceTimersByTimeAsync(50_000);
    expect(last().sent.slice(1)).toEqual([{ type: 'ping' }, { type: 'ping' }]);
    channel.stop();
  });

  test('the background ends the connection and the plan for another', async () => {
    const { channel, appState, onReconnect } = await startChannel();
    last().fail();
    // A reconnect is planned already, so the second failure adds none.
    last().fail();
    appState.become('background');
    // Twice the longest wait, so a plan that had survived would show as a second socket.
    await jest.advanceTimersByTimeAsync(120_000);
    expect(sockets).toHaveLength(1);
    appState.become('active');
    await jest.advanceTimersByTimeAsync(0);
    expect(sockets).toHaveLength(2);
    expect(onReconnect).toHaveBeenCalledTimes(2); // at the start and now
    last().fail();
    // The return to the foreground has reset the delay; without that the wait would be 4 seconds.
    await expectConnectAfter(2000);
    channel.stop();
  });

  test('a connection follows the token; none without one or after 4001', async () => {
    const { channel } = await startChannel();
    last().accept();
    await tokenManager.setTokens({ accessToken: 'second', refreshToken: 'refresh' });
    await jest.advanceTimersByTimeAsync(0);
    last().open();
    expect(sockets.map(({ sent }) => sent[0])).toEqual([
      { type: 'auth', token: 'first' },
      { type: 'auth', token: 'second' },
    ]);
    // The handlers go before the old socket is closed, so its close event can't plan a reconnect
    // beside the new connection.
    expect(sockets[0]).toMatchObject({ readyState: 3, onclose: null });
    last().shut(4001);
    await jest.advanceTimersByTimeAsync(120_000);
    expect(sockets).toHaveLength(2);
    // 4001 stops only the automatic reconnect; a new token still connects.
    await tokenManager.setTokens({ accessToken: 'third', refreshToken: 'refresh' });
    await jest.advanceTimersByTimeAsync(0);
    last().accept();
    // Clearing gives the subscriber null, which closes the socket and drops a planned reconnect.
    await tokenManager.clear();
    expect(last().readyState).toBe(3);
    await jest.advanceTimersByTimeAsync(120_000);
    expect(sockets).toHaveLength(3);
    channel.stop();
  });

  test('stopped or sent to the background while it waits for the token, it opens nothing', async () => {
    const { channel, appState } = createChannel();
    channel.start();
    // The channel is still waiting for its token here. The move to the background cancels that
    // attempt, so the token that arrives later opens no socket.
    appState.become('background');
    await jest.advanceTimersByTimeAsync(0);
    expect(sockets).toHaveLength(0);
    appState.become('active');
    channel.stop();
    // Stopping is final: this second start does nothing.
    channel.start();
    await jest.advanceTimersByTimeAsync(120_000);
    expect(sockets).toHaveLength(0);
  });
});

describe('with the real server', () => {
  let server: RunningServer;
  beforeAll(async () => {
    server = await createServer();
  });
  afterAll(() => server.close());

  test('a token that has run out is renewed and the pushes go on', async () => {
    await connectTestApi(server);
    connectSockets(createTestSessionHost().createSocket);
    const userId = await signInTestUser(server);
    // The server now refuses the access token that the client still holds.
    server.accounts.expireAccessTokens(userId);
    const { channel, onMessage } = createChannel();
    channel.start();
    const push = { channel: 'social', type: 'new_follower', payload: { nickname: 'Ann' } };
    // Sends again until the server reports a receiver, because the channel needs some time to get
    // a token and connect.
    await waitUntil(() => server.connections.send('/ws/push', userId, push) > 0);
    await waitUntil(() => onMessage.mock.calls.length > 0);
    expect(onMessage).toHaveBeenCalledWith(push);
    channel.stop();
  });
});
