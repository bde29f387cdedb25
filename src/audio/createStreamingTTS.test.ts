/*
 * Plays texts through the streaming speaker with a scripted server, a scripted output queue, files
 * in memory and a fake clock. A test asks for a text with `speak`, lets the returned server end
 * send chunks, moves the clock with `pass`, then compares the store's state and the samples in
 * `mockQueue`. The sockets, queue, files and app state are shared by the whole module, so the
 * setup empties the sockets and the cache, and every test closes its speaker. No time passes
 * unless a test says so, which is why the durations below can be exact.
 */
import { tokenManager } from '@/api';
import { files } from '@/platform/files/files';

import type { createFakeAppState } from '../../test/fakes/device';
import type { ScriptedPcmQueue } from '../../test/fakes/pcmQueue';
import { ServerEnd } from '../../test/fakes/serverEnd';

import { clearAllCache } from './cacheService';
import { createStreamingTTS } from './createStreamingTTS';

const mockSockets: ServerEnd[] = [];
/**
 * `push` gives the new length, so one less is the index of the socket just added.
 */
const mockOpenSocket = () => mockSockets[mockSockets.push(new ServerEnd()) - 1];
let mockQueue: ScriptedPcmQueue;
jest.mock('@/session', () => ({
  tryGetSession: () => ({ openWebSocket: mockOpenSocket }),
}));
jest.mock('@/platform/audio/pcmQueue', () => {
  const { createScriptedPcmQueue } = jest.requireActual('../../test/fakes/pcmQueue');
  // The speaker makes its queue when it first has a synthesis or cached sound to feed, and a new
  // one after `stopAll`; `mockQueue` follows the newest.
  return { createPcmQueue: () => (mockQueue = createScriptedPcmQueue()) };
});
jest.mock('@/platform/appState/appState', () => ({
  appState: jest.requireActual('../../test/fakes/device').createFakeAppState(),
}));
jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});
/**
 * This is the same object that the speaker subscribes to, so `become` reaches its listener.
 */
const { appState } = jest.requireMock<{ appState: ReturnType<typeof createFakeAppState> }>(
  '@/platform/appState/appState',
);

let speaker: ReturnType<typeof createStreamingTTS>;
let close: () => void;
const now = () => speaker.store.getState();
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
/** Gives the server's end of a new synthesis. */
async function speak(id: string, text = id): Promise<ServerEnd> {
  void now().speak(id, text, 'mia');
  // Passing no time still lets the cache lookup finish, after which the socket is opened.
  await pass(0);
  // A text that is cached or still being synthesized opens no socket; then this is an older server
  // end.
  return mockSockets.at(-1)!;
}
/** What was heard, as values of its 10 ms pieces. */
const heard = () =>
  mockQueue.heard.filter((_, i) => i % 160 === 0).map((sample) => Math.round(sample * 32768));
const times = (value: number, ms: number) => Array<number>(ms / 10).fill(value);

beforeAll(() => files.ready());
beforeEach(async () => {
  jest.useFakeTimers();
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  jest.spyOn(tokenManager, 'peek').mockReturnValue('token');
  mockSockets.length = 0;
  // Most tests speak 'a'; a copy stored by an earlier one would be played without any socket.
  await clearAllCache();
  speaker = createStreamingTTS();
  close = speaker.open();
});
afterEach(() => close());

it('is heard from its first chunk on, and is playing until its last', async () => {
  const server = await speak('a', 'hello');
  expect(now()).toMatchObject({ isLoading: true, isPlaying: true, currentMessageId: 'a' });
  server.accept();
  server.say('started');
  expect(server.sent).toEqual([
    { type: 'auth', token: 'token' },
    { type: 'config', config: { voice: 'mia', speed: 1.1, format: 'pcm' } },
    { type: 'synthesize', text: 'hello' },
  ]);
  server.speak(1, 130);
  expect(mockQueue.pendingMs()).toBe(130);
  for (let i = 2; i <= 100; i++) server.speak(i, 100); // far faster than it is heard
  server.say('completed');
  expect(now()).toMatchObject({ isLoading: false, isPlaying: true });
  // The sound lasts 130 + 99 × 100 = 10,030 ms: 30 ms are left here, and none 40 ms later.
  await pass(10_000);
  expect(now().isPlaying).toBe(true);
  await pass(40);
  expect(now()).toMatchObject({ isPlaying: false, currentMessageId: null, error: null });
  expect(heard()).toHaveLength(13 + 99 * 10);

  await speak('b', 'hello');
  await pass(10_029);
  expect(now().isPlaying).toBe(true);
  // The cached sound comes in 100 ms slices, and the last 30 ms are handed over at 9,520 ms. The
  // step at 9,600 finds nothing more and waits END_MS, so the end falls at 10,100 rather than
  // 10,030.
  await pass(200);
  expect(now().isPlaying).toBe(false);
  expect(heard()).toHaveLength(2 * (13 + 99 * 10));
  expect(mockSockets).toHaveLength(1);
});

it('is heard at the rate that was set, and ends with its last sound', async () => {
  now().setRate(0.5);
  const server = await speak('a');
  server.accept();
  server.say('started');
  for (let i = 1; i <= 10; i++) server.speak(i, 100);
  server.say('completed');
  await pass(1700);
  expect(now().isPlaying).toBe(true);
  await pass(700);
  expect(now().isPlaying).toBe(false);
  // At half the rate 1000 ms become about 2000. The stretcher keeps the last bit inside, giving 96
  // pieces of 20 ms, or 1920 ms.
  expect(Math.abs(mockQueue.heard.length / 16 - 2000)).toBeLessThan(150);
});

it('plays a text from its beginning when it is asked for again before it is whole', async () => {
  const a = await speak('a');
  a.accept();
  a.say('started');
  a.speak(1, 100);
  a.speak(2, 100);
  await pass(100);
  const b = await speak('b');
  // Chunk 2 was already in the queue, but stopping emptied it. The synthesis of 'a' keeps both
  // chunks.
  expect(heard()).toEqual(times(1, 100));
  b.accept();
  b.speak(7, 40);
  await pass(40);
  a.speak(3, 100); // goes on unheard
  // Syntheses are found by text and voice, not by id, so this joins the running one and starts at
  // its first chunk.
  await speak('again', 'a');
  a.speak(4, 100);
  a.say('completed');
  await pass(1000);
  expect(mockSockets).toHaveLength(2);
  expect(heard()).toEqual([1, 7, 1, 2, 3, 4].flatMap((v) => times(v, v === 7 ? 40 : 100)));
});

it.each<[string, (server: ServerEnd) => void, string]>([
  ['refuses', (server) => server.say('error', { error: '没有这个声音' }), '没有这个声音'],
  ['goes away', (server) => server.close(), 'WebSocket 连接失败'],
])('plays out what it has when the server %s halfway, and keeps nothing', async (_, end, text) => {
  const server = await speak('a');
  server.accept();
  server.say('started');
  server.speak(1, 300);
  end(server);
  // All 300 ms were queued before the failure. A failed sound waits only for the queue, without
  // the extra END_MS of a completed one, so it is over at 300.
  await pass(290);
  expect(now().isPlaying).toBe(true);
  await pass(100);
  expect(now()).toMatchObject({ ...{ isPlaying: false, isLoading: false }, error: text });
  expect(heard()).toEqual(times(1, 300));
  // A failed synthesis leaves the map and isn't cached, so the text needs a new socket.
  expect(await speak('a')).not.toBe(server);
});

it('does not let the time-out of one text silence the next', async () => {
  await speak('a');
  await pass(9000);
  const b = await speak('b');
  b.accept();
  b.speak(1, 3000);
  // This carries 'a' to 10,500 ms without an answer. Its failure is only logged, because the
  // current item holds another sound.
  await pass(1500);
  expect(now()).toMatchObject({ isPlaying: true, currentMessageId: 'b', error: null });
  await speak('c');
  await pass(10_000);
  expect(now()).toMatchObject({ isPlaying: false, isLoading: false, error: '连接超时' });
});

it('renews a token once, and only for a text that is still wanted', async () => {
  let renew!: (token: string) => void;
  // The renewal stays pending until the test calls `renew`, which leaves room to close the speaker
  // in between.
  jest
    .spyOn(tokenManager, 'invalidate')
    .mockImplementation(() => new Promise((resolve) => (renew = resolve)));
  const refuse = (server: ServerEnd) => {
    server.accept();
    server.say('error', { error: 'expired', code: 'INVALID_TOKEN' });
  };
  refuse(await speak('a'));
  renew('new');
  await pass(0);
  expect(mockSockets).toHaveLength(2);
  // The second refusal of the same text is reported as its error instead of starting another
  // renewal.
  refuse(mockSockets[1]!);
  await pass(0);
  expect(now()).toMatchObject({ isPlaying: false, error: 'expired' });
  refuse(await speak('b'));
  // Closing forgets the synthesis of 'b' while its token is pending, so the late token opens no
  // fourth socket.
  close();
  renew('newer');
  await pass(0);
  expect(mockSockets).toHaveLength(3);
});

it('falls silent in the background and forgets what was not whole', async () => {
  const server = await speak('a');
  server.accept();
  server.speak(1, 1000);
  // The spy has to be set before the change, since `stopAll` drops the queue and the next text
  // gets another.
  const closeOutput = jest.spyOn(mockQueue, 'close');
  appState.become('background');
  expect(now()).toMatchObject({ isPlaying: false, currentMessageId: null });
  expect(closeOutput).toHaveBeenCalled();
  expect(server.readyState).toBe(3);
  appState.become('active');
  expect(await speak('a')).not.toBe(server);
});

it('has the server speak twenty texts at most', async () => {
  for (let i = 0; i < 21; i++) await speak(`text ${i}`);
  // The map keeps insertion order, so the 21st text closes the oldest socket (3 is closed); the
  // other 20 are still connecting (0).
  expect(mockSockets.map(({ readyState }) => readyState)).toEqual([3, ...Array(20).fill(0)]);
});
