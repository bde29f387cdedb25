/*
 * Tests the translation state from the finger's gesture to the finished cards, with scripted
 * microphones and servers, files in memory and fake timers. Helpers press and release the button,
 * let time pass and condense cards, sent messages and recordings into short values to compare.
 * Each press that gets through adds a microphone and a socket to the shared arrays, and the
 * helpers look at the latest. A test that needs an earlier server has to keep it before pressing
 * again.
 */
import { apiClient, tokenManager } from '@/api';
import { fromBase64 } from '@/platform/audio/pcm';
import { files } from '@/platform/files/files';
import { permissions } from '@/platform/permissions/permissions';
import { useToastStore } from '@/stores/toastStore';

import type { createFakeAppState } from '../../../../test/fakes/device';
import type { ScriptedMicrophone } from '../../../../test/fakes/microphone';
import { ServerEnd } from '../../../../test/fakes/serverEnd';
import { readToasts } from '../../../../test/readToasts';

import { createTranslationState } from './createTranslationState';

/**
 * Jest moves `jest.mock` above the imports and lets its factories use outer variables only when
 * their names begin with `mock`, hence the prefix here and below.
 */
const mockSockets: ServerEnd[] = [];
/**
 * `push` returns the new length, so one less is the index of the socket just added.
 */
const mockOpenSocket = () => mockSockets[mockSockets.push(new ServerEnd()) - 1];
const mockMicrophones: ScriptedMicrophone[] = [];
/**
 * Read when a microphone is created, so it has to be set before the press.
 */
let mockIsHeld = false;
jest.mock('@/session', () => ({
  tryGetSession: () => ({ openWebSocket: mockOpenSocket }),
}));
jest.mock('@/platform/audio/pcmSource', () => ({
  createPcmSource() {
    const { createScriptedMicrophone } = jest.requireActual('../../../../test/fakes/microphone');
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
  appState: jest.requireActual('../../../../test/fakes/device').createFakeAppState(),
}));
// Only the storage is replaced: the real index of files runs over a store in memory, so the tests
// can see which recordings remain.
jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});
/**
 * This is the same object the tested code imports, so a change made here reaches it.
 */
const { appState } = jest.requireMock<{ appState: ReturnType<typeof createFakeAppState> }>(
  '@/platform/appState/appState',
);

/**
 * Stands in for a shared value: `get` and `set` close over the parameter itself.
 */
const cell = <T>(value: T) => ({ get: () => value, set: (next: T) => void (value = next) });

let translator: ReturnType<typeof createTranslationState>;
let close: () => void;
const now = () => translator.store.getState();
/**
 * Also lets pending promises run between timers, so `pass(0)` settles what has just been started
 * without moving the clock.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const microphone = () => mockMicrophones.at(-1)!;
const server = () => mockSockets.at(-1)!;
const recordings = () => files.list('file:///documents/recordings').map(({ uri }) => uri);
/**
 * One string per card, such as `done|你好|Hello|recording`; the last part is empty for a card
 * without sound.
 */
const cards = () =>
  now().results.map(({ status, sourceText, translatedText, audioUri }) =>
    [status, sourceText, translatedText, audioUri ? 'recording' : ''].join('|'),
  );
/**
 * An audio message is reduced to its first 16-bit sample, others to their type. Hearing 1 and 2
 * thus reads as `1, 2` among the messages, which shows content and order at once.
 */
const received = (socket = server()) =>
  socket.sent.map(({ type, audio }) =>
    type === 'audio' ? new Int16Array(fromBase64(String(audio)).buffer)[0] : type,
  );
const translated = (sourceText: string, translatedText: string) =>
  ['translated', { sourceText, translatedText }] as const;

/**
 * The finger goes down at 500; the positions given to `move` are measured against that.
 */
async function press() {
  translator.gesture.press(500);
  await pass(0);
}
/**
 * The server has to accept the socket before it can say that it has started.
 */
async function pressConnected() {
  await press();
  server().accept();
  server().say('started');
}
async function release() {
  translator.gesture.release();
  await pass(0);
}

beforeEach(async () => {
  // The fake clock comes first, so that timers set up afterwards run on it.
  jest.useFakeTimers();
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  jest.spyOn(tokenManager, 'peek').mockReturnValue('old');
  jest
    .mocked(permissions.get)
    .mockResolvedValue({ granted: true, canAskAgain: true, undetermined: false });
  mockIsHeld = false;
  mockSockets.length = 0;
  appState.become('active');
  useToastStore.getState().reset();
  // The index has to be ready before leftover recordings are listed and deleted.
  await files.ready();
  recordings().forEach(files.delete);
  translator = createTranslationState({
    durationShared: cell(0),
    volumeHistoryShared: cell<number[]>([]),
  });
  close = translator.open();
});
// Some tests call `close` themselves, so it has to bear a second call.
afterEach(() => close());

it('fills the card of each recording with its own translation, however late it comes', async () => {
  await pressConnected();
  microphone().hear(1, 2);
  await pass(2300);
  await release();
  const first = server();
  expect(received(first)).toEqual(['auth', 'config', 1, 2, 'stop']);
  expect(first.sent[1]).toMatchObject({
    config: { sourceLanguage: 'zh-CN', targetLanguage: 'en-US' },
  });
  // The duration is the 2300 ms that passed between press and release.
  expect([cards(), now().results[0]!.voiceDuration]).toEqual([['pending|||recording'], 2300]);

  await pressConnected();
  expect(now()).toMatchObject({ showVoiceModal: true, isRecording: true });
  await release();
  server().say(...translated('再见', 'Goodbye'));
  server().say('stopped');
  // The first server answers after the second one has finished, yet its words land in the first
  // card: results belong to a recording, not to the latest one.
  first.say(...translated('你好', 'Hello'));
  first.say('stopped');
  expect(cards()).toEqual(['done|你好|Hello|recording', 'done|再见|Goodbye|recording']);
  expect([first.readyState, server().readyState, readToasts()]).toEqual([3, 3, []]);
});

it('sends what it kept once the server listens, and stops waiting after 3 and after 5 seconds', async () => {
  await press();
  server().accept();
  microphone().hear(1);
  await release();
  // 2900 ms is just within the 3 seconds allowed for a server that isn't listening yet. `started`
  // then begins the 5 seconds for the last words: the card still waits at 4900 and is gone 100 ms
  // later.
  await pass(2900);
  server().say('started');
  expect(received()).toEqual(['auth', 'config', 1, 'stop']);
  await pass(4900);
  expect(cards()).toEqual(['pending|||recording']);
  await pass(100);
  expect([cards(), server().readyState]).toEqual([[], 3]);

  await press();
  server().accept();
  await release();
  // This server never says `started`, so the wait ends after 3 seconds, and card and file both go.
  await pass(3000);
  expect([cards(), recordings(), server().readyState]).toEqual([[], [], 3]);
});

it('drops everything that comes of a cancelled recording, and keeps no sound of it', async () => {
  await pressConnected();
  microphone().hear(1);
  // 419 is 81 above the start and cancels; 420 is 80 above and doesn't. Moving back out of the
  // zone takes the cancelling back.
  translator.gesture.move(419);
  expect(now().isInCancelZone).toBe(true);
  translator.gesture.move(420);
  expect(now().isInCancelZone).toBe(false);
  translator.gesture.move(300);
  await release();
  expect(received()).toEqual(['auth', 'config', 1, 'stop']);
  // The server may still answer after a cancel; neither result may make a card.
  server().say(...translated('一', 'One'));
  server().say(...translated('二', 'Two'));
  server().say('stopped');
  expect([cards(), recordings(), readToasts()]).toEqual([[], [], []]);
});

it('leaves no microphone open when the finger goes before it runs', async () => {
  mockIsHeld = true;
  await press();
  expect(now()).toMatchObject({ showVoiceModal: true, isInitializing: true });
  await release();
  expect(now().showVoiceModal).toBe(false);
  // The microphone gets to run only after the finger has gone, and has to be closed again without
  // a card, file or notice.
  microphone().setHeld(false);
  await pass(100);
  expect([microphone().isOpen, cards(), recordings(), readToasts()]).toEqual([false, [], [], []]);
  // A press that came to nothing must not block the next one.
  mockIsHeld = false;
  await press();
  expect(now().isRecording).toBe(true);
});

it.each<[string, () => unknown]>([
  ['a minute has passed', () => pass(60_000)],
  ['the learner leaves the application', () => appState.become('background')],
])('makes a card when %s while the finger is still down', async (_, end) => {
  await pressConnected();
  await end();
  await pass(0);
  expect([now().showVoiceModal, microphone().isOpen]).toEqual([false, false]);
  // The recording has already ended by itself, so this late release must not add a second card or
  // drop the first.
  await release();
  server().say(...translated('你好', 'Hello'));
  server().say('stopped');
  expect(cards()).toEqual(['done|你好|Hello|recording']);
});

it.each<[string, () => unknown, string]>([
  ['says what is wrong', () => server().say('error', { error: '服务繁忙' }), '服务繁忙'],
  ['goes away', () => server().close(), '网络连接失败，请检查网络设置'],
])('ends the recording when the server %s', async (_, fail, notice) => {
  await pressConnected();
  fail();
  await pass(0);
  expect([now().showVoiceModal, microphone().isOpen]).toEqual([false, false]);
  await release();
  expect([cards(), recordings(), readToasts()]).toEqual([[], [], [`bottom ${notice}`]]);
});

it('tells when nothing was understood, when there is no connection and when there is no microphone', async () => {
  await pressConnected();
  await release();
  server().say('stopped');
  await press();
  // The socket is never accepted. Recording goes on regardless, and the lost connection is told
  // only after the release.
  await pass(10_000);
  expect(now().isRecording).toBe(true);
  await release();
  jest.mocked(permissions.get).mockRejectedValue(new Error('broken'));
  await press();
  expect(now().showVoiceModal).toBe(false);
  expect([cards(), recordings(), readToasts()]).toEqual([
    [],
    [],
    [
      'bottom 未识别到语音内容',
      'bottom 网络连接失败，请检查网络设置',
      'bottom 开始录音失败，请检查麦克风权限',
    ],
  ]);
});

it('renews a rejected token once, and not for a recording that was ended', async () => {
  // `renew` is replaced when the token is invalidated, so the test decides when the new token
  // arrives.
  let renew = (_: string) => {};
  const invalidate = jest.spyOn(tokenManager, 'invalidate');
  invalidate.mockImplementation(() => new Promise((resolve) => (renew = resolve)));
  const reject = () => server().say('error', { code: 'INVALID_TOKEN', error: 'no' });
  await press();
  server().accept();
  microphone().hear(1);
  reject();
  renew('new');
  await pass(0);
  server().accept();
  server().say('started');
  // The second socket gets the sample heard before the rejection, so nothing said in between is
  // lost.
  expect([mockSockets.length, received()]).toEqual([2, ['auth', 'config', 1]]);
  await release();

  await press();
  server().accept();
  reject();
  // Closed while the token is being renewed: its arrival must not open another socket. The count
  // of 3 is two from the first recording and one from this.
  close();
  renew('new');
  await pass(0);
  expect([mockSockets.length, microphone().isOpen, recordings()]).toEqual([3, false, []]);
});

it('completes typed texts in any order, and gives a failed one back', async () => {
  const answers: ((answer: object) => void)[] = [];
  jest
    .spyOn(apiClient, 'translateBidirectional')
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve as () => void)));
  // The blank text asks for no translation, so `answers[0]` belongs to `你好` and `answers[1]` to
  // the last text.
  for (const text of ['  ', ' 你好 ', '订一张两人桌']) {
    translator.setInputText(text);
    void translator.handleTextTranslate();
  }
  // The languages are switched while both are pending; the cards keep the ones they were sent
  // with.
  translator.handleSwitchLanguage();
  answers[1]!({ success: false });
  answers[0]!({ success: true, data: { translatedText: 'Hello' } });
  await pass(0);
  expect(cards()).toEqual(['done|你好|Hello|', 'error|订一张两人桌|翻译失败|']);
  // The failed text returns to the input, which was empty by then.
  expect(now()).toMatchObject({ inputText: '订一张两人桌', sourceLanguage: 'en-US' });
  expect(now().results[0]).toMatchObject({ sourceLanguageCode: 'zh-CN' });
});
