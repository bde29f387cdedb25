/*
 * Checks the recording store from permission to saved file, with fake microphones, sockets,
 * application state and files. The helpers now, microphone and server look things up afresh, so
 * after a restart or a reconnect they give the newest one. Sound goes in as numbers and is read
 * back from the audio messages the socket got, which shows order, loss and repetition. Holding the
 * microphone keeps a start pending, so a test can act in the gap before it runs.
 */
import { tokenManager } from '@/api';
import { fromBase64 } from '@/platform/audio/pcm';
import { files } from '@/platform/files/files';
import { permissions } from '@/platform/permissions/permissions';
import { usePermissionGuideStore } from '@/stores/permissionGuideStore';

import type { createFakeAppState } from '../../test/fakes/device';
import type { ScriptedMicrophone } from '../../test/fakes/microphone';
import { ServerEnd } from '../../test/fakes/serverEnd';

import { createRecording, type RecordingOptions } from './createRecording';

const mockSockets: ServerEnd[] = [];
const mockOpenSocket = () => mockSockets[mockSockets.push(new ServerEnd()) - 1];
const mockMicrophones: ScriptedMicrophone[] = [];
/**
 * Handed to a microphone when it is created, so set it before the start; a later change needs
 * setHeld on the microphone itself.
 */
let mockIsHeld = false;
jest.mock('@/session', () => ({
  tryGetSession: () => ({ openWebSocket: mockOpenSocket }),
}));
jest.mock('@/platform/audio/pcmSource', () => ({
  createPcmSource() {
    const { createScriptedMicrophone } = jest.requireActual('../../test/fakes/microphone');
    const microphone = createScriptedMicrophone();
    microphone.setHeld(mockIsHeld);
    mockMicrophones.push(microphone);
    return microphone;
  },
}));
jest.mock('@/platform/permissions/permissions', () => ({
  permissions: { get: jest.fn(), ask: jest.fn(), openSettings: jest.fn() },
}));
jest.mock('@/platform/appState/appState', () => ({
  appState: jest.requireActual('../../test/fakes/device').createFakeAppState(),
}));
jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});
/**
 * The same fake instance that the recording code gets, so changing it here is felt there.
 */
const { appState } = jest.requireMock<{ appState: ReturnType<typeof createFakeAppState> }>(
  '@/platform/appState/appState',
);

/**
 * The parameter itself is the storage: get and set close over it, so each cell keeps its own
 * value.
 */
const cell = <T>(value: T) => ({ get: () => value, set: (next: T) => void (value = next) });
const GRANTED = { granted: true, canAskAgain: true, undetermined: false };
const WITH_TEXT: RecordingOptions = { enableASR: true, userId: 'u1' };

let recording: ReturnType<typeof createRecording>;
let close: () => void;
const now = () => recording.store.getState();
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const microphone = () => mockMicrophones.at(-1)!;
const server = () => mockSockets.at(-1)!;
const recordings = () => files.list('file:///documents/recordings').map(({ uri }) => uri);
/** The values of the sound that the server got. */
const received = (socket = server()) =>
  socket.sent.flatMap(({ type, audio }) =>
    type === 'audio' ? [new Int16Array(fromBase64(String(audio)).buffer)[0]] : [],
  );

async function start(options = WITH_TEXT) {
  // The promise is dropped, since with a held microphone it would not settle; advancing by zero
  // runs the start as far as it can go.
  void now().start(options);
  await pass(0);
}
async function startConnected() {
  await start();
  // Accepting opens the socket, but sound flows only after the server has said started; later
  // tests rely on that difference.
  server().accept();
  server().say('started');
}

beforeEach(async () => {
  jest.useFakeTimers();
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  jest.spyOn(tokenManager, 'peek').mockReturnValue('old');
  jest.mocked(permissions.get).mockResolvedValue(GRANTED);
  mockIsHeld = false;
  mockSockets.length = 0;
  await files.ready();
  // The memory store outlives a test, so leftovers are removed or the counts of files would be
  // off.
  recordings().forEach(files.delete);
  recording = createRecording({ durationShared: cell(0), volumeHistoryShared: cell<number[]>([]) });
  close = recording.open();
});
afterEach(() => close());

it('keeps the newest 500 chunks until the server listens, and sends each once', async () => {
  await start();
  server().accept();
  // 600 chunks with room for 500 lose the values 1 to 100; 101 to 600 go out once the server has
  // started, followed by 601.
  const values = Array.from({ length: 600 }, (_, i) => i + 1);
  microphone().hear(...values);
  expect(received()).toEqual([]);
  server().say('started');
  microphone().hear(601);
  expect(received()).toEqual([...values.slice(100), 601]);
  // Index 0 is the auth message, so the config comes second. No asrConfig was given, so these
  // languages are the defaults.
  expect(server().sent[1]).toEqual({
    type: 'config',
    config: { language: 'auto', candidateLanguages: ['zh-CN', 'en-US'], user_id: 'u1' },
  });
});

it('sends what it kept when it ends before the server listens', async () => {
  await start();
  server().accept();
  microphone().hear(1, 2);
  const { textPromise } = await now().stop();
  // The stop must flush what is held although started never came, and the stop message has to
  // follow the sound.
  expect(received()).toEqual([1, 2]);
  expect(server().sent.at(-1)).toEqual({ type: 'stop' });
  server().say('recognized', { text: 'hi' });
  server().say('stopped');
  expect(await textPromise).toBe('hi');
});

// The last column is the whole text. The word "little" is still provisional when the recording
// ends: a final sentence replaces it, and without one it is kept.
it.each<[string, (socket: ServerEnd) => void, string]>([
  [
    'finishes the sentence',
    (it) => it.say('recognized', { text: 'little world' }),
    'hello little world',
  ],
  ['says nothing more', () => {}, 'hello little'],
  ['goes away', (it) => it.close(), 'hello little'],
])('gives every word once when the server %s after the end', async (_, end, text) => {
  await startConnected();
  server().say('recognized', { text: 'hello' });
  server().say('recognizing', { text: 'little' });
  expect(now()).toMatchObject({ recognizedText: 'hello', recognizingText: 'little' });
  const { textPromise } = await now().stop();
  // The state lets go at the stop, though the socket is still read for the last words until
  // textPromise resolves.
  expect(now()).toMatchObject({ isRecording: false, isConnected: false });
  end(server());
  // Gives the row in which nothing more is said the time to run out of waiting.
  await pass(5000);
  expect(await textPromise).toBe(text);
});

it('renews a rejected token once, and only while it still records', async () => {
  const invalidate = jest.spyOn(tokenManager, 'invalidate').mockResolvedValue('new');
  const reject = () => server().say('error', { code: 'INVALID_TOKEN', error: 'no' });
  await start();
  server().accept();
  // From now on peek gives the new token, yet invalidate must be told the rejected one, so the
  // code has to remember what it sent.
  jest.mocked(tokenManager.peek).mockReturnValue('new');
  microphone().hear(1);
  reject();
  await pass(0);
  expect(invalidate.mock.calls).toEqual([['old']]);
  server().accept();
  expect(server().sent[0]).toEqual({ type: 'auth', token: 'new' });
  // A second rejection in the same recording opens no third socket: the error is shown and the
  // recording goes on.
  reject();
  await pass(0);
  expect(now()).toMatchObject({ isRecording: true, error: 'no' });
  expect(mockSockets).toHaveLength(2);

  await now().cancel();
  await start();
  server().accept();
  reject();
  // Cancels before the renewed token has been delivered, so the reconnect must not happen. The
  // three sockets are two from the first recording and one from this.
  await now().cancel();
  await pass(0);
  expect(mockSockets).toHaveLength(3);
});

it('goes on without text when the server cannot be reached', async () => {
  await start();
  // The socket is never accepted, so this outlasts the wait for a connection. The same faked
  // 10,000 ms come back as the duration.
  await pass(10_000);
  expect(now()).toMatchObject({ isRecording: true, error: 'ASR 连接失败，录音继续' });
  const { filePath, duration, textPromise } = await now().stop();
  expect([duration, await textPromise, recordings()]).toEqual([10_000, '', [filePath]]);
});

// Goes through the gaps in a start one after another: first while the permission guide is open,
// then while the permitted microphone is held. The last part proves that neither leaves an attempt
// behind that would block the next start.
it.each<[string, () => unknown]>([
  ['cancelled', () => now().cancel()],
  ['left', () => close()],
])('never opens the microphone unseen when it is %s before it runs', async (_, end) => {
  jest.mocked(permissions.get).mockResolvedValue({ ...GRANTED, granted: false });
  jest.mocked(permissions.ask).mockResolvedValue(GRANTED);
  await start();
  void end();
  // The answer comes after the end and must not wake the start that was given up.
  usePermissionGuideStore.getState().confirm();
  await pass(100);
  expect(microphone().isOpen).toBe(false);

  // Needed for the row that closes the recording, as a closed one ignores start.
  close = recording.open();
  jest.mocked(permissions.get).mockResolvedValue(GRANTED);
  mockIsHeld = true;
  await start();
  void end();
  microphone().setHeld(false);
  await pass(100);
  expect(microphone().isOpen).toBe(false);
  expect(recordings()).toEqual([]);
  expect(now()).toMatchObject({ isInitializing: false, isRecording: false, error: null });

  mockIsHeld = false;
  close = recording.open();
  await start();
  expect(now().isRecording).toBe(true);
});

it('gives up when the user has left the application before the microphone runs', async () => {
  mockIsHeld = true;
  await start();
  // There is no running recording to stop yet; the start itself has to give up once the microphone
  // is released.
  appState.become('background');
  microphone().setHeld(false);
  await pass(100);
  expect([microphone().isOpen, recordings()]).toEqual([false, []]);
  mockIsHeld = false;
  appState.become('active');
  await start();
  expect(now().isRecording).toBe(true);
});

it.each<[string, () => unknown]>([
  ['the time is up', () => pass(60_000)],
  ['the user leaves the application', () => appState.become('background')],
  ['the microphone is taken away', () => microphone().breakOff()],
])('stops by itself when %s, and keeps the file', async (_, end) => {
  // The fake application state is shared by the tests, and the row before may have left it in the
  // background.
  appState.become('active');
  // Without recognition, and with the default limit of 60,000 ms that the first row waits for.
  await start({});
  await end();
  await pass(0);
  expect(microphone().isOpen).toBe(false);
  expect(recordings()).toHaveLength(1);
  // The attempt is already cleared, so finish gives null and stop turns that into this error.
  await expect(now().stop()).rejects.toThrow('录音未在进行中');
});

it('holds back what is asked of it until it runs', async () => {
  const done: string[] = [];
  mockIsHeld = true;
  await start({});
  expect(now().setPendingAction('first', done.push.bind(done))).toBe(true);
  // There is one slot, so this replaces the first action, which never runs.
  expect(now().setPendingAction('second', (text) => done.push(text))).toBe(true);
  // A second start is refused with an error and leaves the pending one, and its action, in place.
  void now().start();
  expect(now().error).toBe('已有录音正在进行中');
  microphone().setHeld(false);
  // The kept action runs 100 ms after the recording has begun: not yet at 99, but with one more.
  await pass(99);
  expect(done).toEqual([]);
  await pass(1);
  expect(done).toEqual(['second']);
  // Nothing is starting any more, so the action runs inside the call and the answer is false.
  expect(now().setPendingAction('now', (text) => done.push(text))).toBe(false);
  expect(done).toEqual(['second', 'now']);
});

it('says that the microphone was refused', async () => {
  jest.mocked(permissions.get).mockResolvedValue({ ...GRANTED, granted: false });
  // The promise is kept this time, because a refusal has to reject for the caller as well as show
  // in the state.
  const started = now().start();
  await pass(0);
  usePermissionGuideStore.getState().cancel();
  await expect(started).rejects.toThrow('录音权限被拒绝');
  expect(now()).toMatchObject({ isInitializing: false, error: '录音权限被拒绝' });
});
