/*
 * Drives the pronunciation assessment store with scripted fakes in place of the microphone, the
 * sockets, the session and the file store. A test starts an attempt, plays the server's part on
 * the newest socket, stops, and then compares two outlets that may differ: the promise that stop
 * returned and the state of the store. Time is faked, so timeouts run out only when pass advances
 * the clock. A fresh assessment is opened before each test and closed after it.
 */
import { apiClient, type PronunciationResult, tokenManager } from '@/api';
import { files } from '@/platform/files/files';

import type { ScriptedMicrophone } from '../../test/fakes/microphone';
import { ServerEnd } from '../../test/fakes/serverEnd';

import { createPronunciationAssessment } from './createPronunciationAssessment';

const mockSockets: ServerEnd[] = [];
/**
 * push returns the new length, so with two sockets already there the third is stored and read back
 * at index 2.
 */
const mockOpenSocket = () => mockSockets[mockSockets.push(new ServerEnd()) - 1];
/**
 * Read when a session is asked for, so a test can change it after the mock is set up.
 */
let mockIsSignedIn = true;
let mockMicrophone: ScriptedMicrophone;
jest.mock('@/session', () => ({
  tryGetSession: () => (mockIsSignedIn ? { openWebSocket: mockOpenSocket } : null),
}));
jest.mock('@/platform/audio/pcmSource', () => ({
  createPcmSource: () =>
    (mockMicrophone = jest.requireActual('../../test/fakes/microphone').createScriptedMicrophone()),
}));
jest.mock('@/platform/permissions/permissions', () => ({
  permissions: { get: async () => ({ granted: true }) },
}));
jest.mock('@/platform/appState/appState', () => ({
  appState: jest.requireActual('../../test/fakes/device').createFakeAppState(),
}));
jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});

let assessment: ReturnType<typeof createPronunciationAssessment>;
let close: () => void;
const now = () => assessment.store.getState();
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

const resultFor = (word: string): PronunciationResult => ({
  pronunciationScore: 90,
  accuracyScore: 90,
  fluencyScore: 90,
  completenessScore: 90,
  words: word ? [{ word, accuracyScore: 90 }] : [],
  recognizedText: word,
});
/**
 * Two message shapes: a final result nests the scores and the text in cumulativeAssessment, while
 * an assessed message puts the text beside the scores.
 */
const finalResult = (word: string) => ({ cumulativeAssessment: resultFor(word) });
const assessed = (word: string) => {
  const { recognizedText, ...scores } = resultFor(word);
  return { assessment: scores, recognizedText };
};

async function start(referenceText: string, mode?: 'once') {
  // Not awaited, because start stays pending until the microphone runs; advancing by zero lets the
  // promises in between settle.
  void now().start({ referenceText, mode });
  await pass(0);
}
/** Gives the server's end and what the stop promises. */
async function read(referenceText: string) {
  await start(referenceText);
  const server = mockSockets.at(-1)!;
  server.accept();
  server.say('ready');
  const stopped = await now().stop();
  return { server, promise: stopped!.assessmentPromise };
}

beforeAll(() => files.ready());
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  jest.spyOn(tokenManager, 'peek').mockReturnValue('token');
  mockIsSignedIn = true;
  // Emptied in place, since mockOpenSocket holds on to this very array and index 0 must be the
  // first socket of the test.
  mockSockets.length = 0;
  assessment = createPronunciationAssessment();
  close = assessment.open();
});
afterEach(() => close());

it('shows only the scores of the newest attempt, while each promise gets its own', async () => {
  const first = await read('ship');
  expect(now()).toMatchObject({ isAssessing: true, isRecording: false });
  // Starting again detaches the first attempt from the state, so its late result below settles its
  // promise and leaves isAssessing true for the second.
  const second = await read('sheep');
  first.server.say('finalResult', finalResult('ship'));
  expect(await first.promise).toMatchObject({ recognizedText: 'ship' });
  expect(now()).toMatchObject({ isAssessing: true, result: null });
  second.server.say('finalResult', finalResult('sheep'));
  await second.promise;
  expect(now()).toMatchObject({ isAssessing: false, result: { recognizedText: 'sheep' } });

  const third = await read('shop');
  // The reset drops the interest in the third attempt, so the server's error must not show up
  // afterwards.
  now().reset();
  third.server.say('error', { error: 'NO_SPEECH_DETECTED' });
  expect(await third.promise).toBeNull();
  expect(now().error).toBeNull();
});

const NOTHING_HEARD = '未检测到完整发音，请清晰朗读后重试';
// The columns are the name, what the server does after the stop, the text the promise gives and
// the error in the state. A result without words shows how the two part: the promise still gets
// it, with an empty text, while the state shows an error and no result.
it.each<[string, (server: ServerEnd) => void, string | null, string | null]>([
  ['only a first score', (it) => it.say('assessed', assessed('a')), 'a', null],
  [
    'an end without a final result',
    (it) => (it.say('assessed', assessed('a')), it.say('stopped')),
    'a',
    null,
  ],
  ['a cut connection', (it) => it.close(), null, NOTHING_HEARD],
  ['silence', () => {}, null, NOTHING_HEARD],
  ['a result without words', (it) => it.say('finalResult', finalResult('')), '', NOTHING_HEARD],
  ['an error', (it) => it.say('error', { error: 'busy' }), null, 'busy'],
])('settles with what it has after %s', async (_, answer, heard, error) => {
  const { server, promise } = await read('a');
  answer(server);
  // Long enough for the silent row to run out of waiting; under the fake clock its promise would
  // otherwise stay pending.
  await pass(12_000);
  expect((await promise)?.recognizedText ?? null).toBe(heard);
  expect(now()).toMatchObject({ isAssessing: false, error });
  expect(now().result?.recognizedText ?? null).toBe(error ? null : heard);
});

it('ends at once when the server hears nobody', async () => {
  await start('ship');
  mockSockets[0]!.accept();
  // This refusal arrives while recording, so it goes through giveUp and not through settle: the
  // microphone closes and the attempt is gone, which is why stop gives null below.
  mockSockets[0]!.say('error', { error: 'NO_SPEECH_DETECTED' });
  await pass(0);
  expect(mockMicrophone.isOpen).toBe(false);
  expect(now().error).toBe('未检测到完整发音，请清晰朗读整个单词后重试');
  expect(await now().stop()).toBeNull();
});

it('keeps the sound back when the server is ready too late, and sends it at the end', async () => {
  await start('ship');
  const server = mockSockets[0]!;
  server.accept();
  await pass(10_000);
  // Readiness after ten seconds no longer starts the flow, so the chunk stays unsent until the
  // stop, when it goes out ahead of the stop message.
  server.say('ready');
  mockMicrophone.hear(1);
  expect(server.sent.map(({ type }) => type)).toEqual(['auth', 'config']);
  await now().stop();
  expect(server.sent.map(({ type }) => type)).toEqual(['auth', 'config', 'audio', 'stop']);
});

it('records without a session, and promises nothing', async () => {
  mockIsSignedIn = false;
  await start('ship');
  const stopped = await now().stop();
  // With no outcome to wait for, stop hands out a promise that is already null, yet the recording
  // is kept and its path shown.
  expect(await stopped!.assessmentPromise).toBeNull();
  expect(now()).toMatchObject({ isAssessing: false, error: null, recordingUri: stopped!.filePath });
});

it.each<[string, () => Promise<unknown>, object]>([
  ['scores', async () => ({ success: true, data: resultFor('ship') }), { error: null }],
  ['a refusal', async () => ({ success: false, error: 'full' }), { error: 'full' }],
  [
    'silence',
    () => Promise.reject({ errorCode: 'NO_SPEECH_DETECTED' }),
    { error: '没听清，请大声一点再试一次' },
  ],
  [
    'no network',
    () => Promise.reject({ isNetworkError: true }),
    { error: '网络连接失败，请检查网络设置' },
  ],
])('sends the whole recording at once and shows %s', async (_, answer, state) => {
  const upload = jest.spyOn(apiClient, 'assessPronunciationOnce');
  // The clock for the answer starts here: 800 ms pass while recording, so the upload stays open
  // for 200 ms after the stop. The answer is a function, so a rejecting row creates its rejection
  // only when the time is up.
  const later = new Promise((resolve) => setTimeout(resolve, 1000));
  upload.mockImplementation((() => later.then(answer)) as never);
  await start('ship', 'once');
  await pass(800);
  const stopped = (await now().stop())!;
  // Must have no effect, because a recording sent in one piece stays the current attempt, marked
  // as stopping, until its upload settles.
  await now().cancel();
  expect(now().isAssessing).toBe(true);
  await pass(1000);
  await stopped.assessmentPromise;
  expect(now()).toMatchObject({ isAssessing: false, ...state });
  expect(upload.mock.calls[0]![0]).toMatchObject({ audioDurationMs: 800, referenceText: 'ship' });
  expect(mockSockets).toHaveLength(0);
});
