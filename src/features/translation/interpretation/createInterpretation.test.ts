/*
 * Runs whole interpretation sessions against scripted ends: the socket, microphone and playback
 * queue are fakes that each test drives by hand, while the session logic, drafts, records and test
 * database are the real code. Files live in memory and time is faked, so a test moves the clock
 * with pass() and looks at three results: the store, the frames sent, and the saved records with
 * their sounds. The helpers act on the newest socket and microphone, so a test that needs an older
 * one must keep it in a variable.
 */
import { tokenManager } from '@/api';
import * as databaseManager from '@/database/databaseManager';
import { getRecords } from '@/database/interpretationRecords';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import { fromBase64, toBase64, wavHeader } from '@/platform/audio/pcm';
import { files } from '@/platform/files/files';
import { permissions } from '@/platform/permissions/permissions';
import { getDraftsFolder, restoreInterpretations } from '@/services/interpretationDrafts';
import type { SubtitleSegment } from '@/services/interpretationRecordService';
import { useToastStore } from '@/stores/toastStore';

import type { createFakeAppState } from '../../../../test/fakes/device';
import type { ScriptedMicrophone } from '../../../../test/fakes/microphone';
import type { ScriptedPcmQueue } from '../../../../test/fakes/pcmQueue';
import { ServerEnd } from '../../../../test/fakes/serverEnd';
import { readToasts } from '../../../../test/readToasts';

import { createInterpretation } from './createInterpretation';
import type { InterpretationConfig } from './types';

/**
 * Jest lifts jest.mock calls above the imports and lets their factories refer only to outer
 * variables whose names begin with 'mock', so these names must keep that prefix.
 */
const mockSockets: ServerEnd[] = [];
/**
 * push returns the new length, so length minus one is the index of the socket just added.
 */
const mockOpenSocket = () => mockSockets[mockSockets.push(new ServerEnd()) - 1];
const mockMicrophones: ScriptedMicrophone[] = [];
const mockQueues: ScriptedPcmQueue[] = [];
/**
 * Read when a microphone is created: set it before start() to make the opening wait.
 */
let mockIsHeld = false;
jest.mock('@/session', () => ({
  tryGetSession: () => ({ openWebSocket: mockOpenSocket }),
}));
jest.mock('@/platform/audio/pcmSource', () => ({
  createPcmSource() {
    // Loaded inside the factory, because the factory may run before this module's own imports are
    // ready.
    const { createScriptedMicrophone } = jest.requireActual('../../../../test/fakes/microphone');
    const microphone = createScriptedMicrophone();
    microphone.setHeld(mockIsHeld);
    mockMicrophones.push(microphone);
    return microphone;
  },
}));
jest.mock('@/platform/audio/pcmQueue', () => ({
  createPcmQueue() {
    const { createScriptedPcmQueue } = jest.requireActual('../../../../test/fakes/pcmQueue');
    return mockQueues[mockQueues.push(createScriptedPcmQueue()) - 1];
  },
}));
jest.mock('@/platform/permissions/permissions', () => ({
  permissions: { get: jest.fn(), ask: jest.fn(), openSettings: jest.fn() },
}));
jest.mock('@/platform/appState/appState', () => ({
  appState: jest.requireActual('../../../../test/fakes/device').createFakeAppState(),
}));
jest.mock('@/platform/keepAwake/keepAwake', () => ({ keepAwake: () => () => {} }));
// Only the storage underneath is a fake; the index over it is the real createIndexedFiles, so
// listing and deleting behave as the drafts code expects.
jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});
/**
 * Fetches the very instance the mocked module hands out, so that become() reaches the listeners of
 * the code under test.
 */
const { appState } = jest.requireMock<{ appState: ReturnType<typeof createFakeAppState> }>(
  '@/platform/appState/appState',
);

const RECORDS_FOLDER = 'file:///documents/interpretation_records';
const USER = 'u1' as UserId;
const READ: InterpretationConfig = { sourceLanguage: 'en', targetLanguage: 'zh', mode: 's2t' };
const HEARD: InterpretationConfig = { ...READ, mode: 's2s', speakerId: 'voice' };

let interpretation: ReturnType<typeof createInterpretation>;
const now = () => interpretation.store.getState();
/**
 * The async variant also lets pending promises run, so pass(0) means 'let everything settle'
 * without moving the clock.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const microphone = () => mockMicrophones.at(-1)!;
const server = () => mockSockets.at(-1)!;
const sent = (socket = server()) => socket.sent.map(({ type }) => type);
const lying = () => files.list(getDraftsFolder()).map(({ name }) => name);

async function start(config = READ) {
  // Not awaited, because start() stays pending for as long as the microphone is held.
  void interpretation.start(config, USER);
  await pass(0);
}
/**
 * accept() only opens the socket; the session counts as connected once the server has said
 * 'started'.
 */
async function startConnected(config = READ) {
  await start(config);
  server().accept();
  server().say('started');
}
async function stop() {
  interpretation.stop();
  await pass(0);
}
function say(sourceText: string, translatedText: string, startTime = 0) {
  server().say('sourceSubtitleStart', { startTime, speakerChanged: false });
  // A partial text first, to show that the complete one replaces it.
  server().say('sourceSubtitle', { text: sourceText.slice(0, 2) });
  server().say('sourceSubtitleEnd', { text: sourceText, endTime: startTime + 900 });
  server().say('translationSubtitleEnd', { text: translatedText });
}
/** `ms` of the spoken translation, each sample with the given value. */
function speak(value: number, ms: number) {
  // 16 samples per millisecond of 16-bit sound: 40 ms make 640 samples, or 1280 bytes, the figure
  // the file sizes below are checked against.
  const samples = new Int16Array(ms * 16).fill(value);
  server().say('ttsAudio', { audio: toBase64(new Uint8Array(samples.buffer)) });
}
/** The database works in real time. */
async function readRecords() {
  // Fake timers would leave the database waiting for ever. The 50 ms give a save that is still
  // under way time to land. The clock stays real afterwards, so pass() is of no use after this
  // call.
  jest.useRealTimers();
  await new Promise((resolve) => setTimeout(resolve, 50));
  const records = await getRecords(USER);
  return records.map((record) => ({
    ...record,
    texts: (JSON.parse(record.transcript) as SubtitleSegment[]).map((segment) =>
      [segment.sourceText, segment.translatedText].join('|'),
    ),
  }));
}
const readSound = async (uri: string | null) => Buffer.from(await files.readBytes(uri!));

beforeEach(async () => {
  for (const method of ['log', 'error', 'warn'] as const)
    jest.spyOn(console, method).mockImplementation();
  // The database has to be set up before the clock is faked, since it works in real time.
  await createTestDatabase();
  await files.ready();
  // The memory files outlive a single test, so both folders are emptied to keep the counts exact.
  [getDraftsFolder(), RECORDS_FOLDER].forEach(files.delete);
  jest.useFakeTimers();
  jest.spyOn(tokenManager, 'peek').mockReturnValue('old');
  jest
    .mocked(permissions.get)
    .mockResolvedValue({ granted: true, canAskAgain: true, undetermined: false });
  mockIsHeld = false;
  // The microphones are not cleared; that does no harm because microphone() takes the newest.
  // Queues must be, because a test below reads the first one by index.
  mockSockets.length = mockQueues.length = 0;
  appState.become('active');
  useToastStore.getState().reset();
  interpretation = createInterpretation({ set() {} });
});
// Ends a session that a test left running; after that the clock may become real again.
afterEach(() => {
  interpretation.close();
  jest.useRealTimers();
});

it('saves what was said, with both sounds, when the server has finished', async () => {
  await startConnected(HEARD);
  // The token goes first and the config second, before any sound.
  expect(server().sent).toEqual([
    { type: 'auth', token: 'old' },
    { type: 'config', config: HEARD },
  ]);
  expect(now()).toMatchObject({ isActive: true, isConnected: true });
  microphone().hear(1, 2);
  say('Good morning', '早上好');
  speak(7, 40);
  await pass(5000);
  await stop();
  // A second stop is ignored: the frames below contain a single 'stop'.
  await stop();
  expect(sent()).toEqual(['auth', 'config', 'audio', 'audio', 'stop']);
  // Words and sound that arrive between 'stop' and 'stopped' still belong to the record.
  say('Goodbye', '再见', 5000);
  speak(8, 40);
  server().say('stopped');
  server().close();
  // Goes past the wait for the last words, to show that its timer does not end the session a
  // second time.
  await pass(3000);
  expect(now()).toMatchObject({ isActive: false, isConnected: false, error: null });

  const [record, ...others] = await readRecords();
  expect(others).toEqual([]);
  expect(record).toMatchObject({ mode: 's2s', texts: ['Good morning|早上好', 'Goodbye|再见'] });
  // Fake time has moved only by the 5000 ms before the stop when 'stopped' ends the session.
  expect(record!.durationMs).toBe(5000);
  const source = await readSound(record!.sourceAudioPath);
  // A WAV header of 44 bytes, then two chunks of 4096 bytes each.
  expect(source.subarray(0, 44)).toEqual(Buffer.from(wavHeader(2 * 4096)));
  expect(source).toHaveLength(44 + 2 * 4096);
  const translation = await readSound(record!.translationAudioPath);
  // Offset 40 of the header holds the length of the sound data: 40 ms before the stop and 40 ms
  // after it, 1280 bytes each. Offset 44 is the first sample, the 7 spoken first.
  expect([translation.readUInt32LE(40), translation.readInt16LE(44)]).toEqual([2 * 1280, 7]);
  // Nothing is left in the drafts folder once the record is saved.
  expect(lying()).toEqual([]);
});

// Each row is a way for a session to end, with the error the store should then show. Words from
// the server are shown as they are, an error without words becomes a code, and an ending by the
// user or by the time limit is no error.
it.each<[string, () => unknown, string | null]>([
  ['the server has an error', () => server().say('error', { error: '服务繁忙' }), '服务繁忙'],
  ['the server has an error without words', () => server().say('error'), 'ERR_SERVER'],
  ['the network goes', () => server().close(), 'ERR_CONNECT_FAILED'],
  ['the view closes', () => interpretation.close(), null],
  ['the learner leaves the application', () => appState.become('background'), null],
  ['half an hour has passed', () => pass(1_800_000), null],
  ['nothing answers the stop', () => stop(), null],
])('saves one record when %s', async (_, end, error) => {
  await startConnected();
  microphone().hear(1);
  server().say('sourceSubtitleStart', {});
  server().say('sourceSubtitle', { text: 'Good' });
  await end();
  // Long enough for the endings that go through stop(), which wait 3000 ms for an answer that does
  // not come here.
  await pass(3000);
  expect([now().isActive, now().error, microphone().isOpen]).toEqual([false, error, false]);
  // 3 is the CLOSED state of a WebSocket.
  expect(server().readyState).toBe(3);
  const records = await readRecords();
  // The sentence was never finished, yet its partial text is saved, with nothing after the bar for
  // the translation.
  expect(records.map(({ texts }) => texts)).toEqual([['Good|']]);
  expect(records[0]!.translationAudioPath).toBeNull();
});

it('keeps the first 500 chunks until the server listens, and the whole sound in the file', async () => {
  await start();
  server().accept();
  // Each chunk carries its own number as its value, so the frames sent tell which chunks survived.
  microphone().hear(...Array.from({ length: 600 }, (_, i) => i));
  server().say('started');
  const frames = server().sent.filter(({ type }) => type === 'audio');
  const values = frames.map(({ audio }) => new Int16Array(fromBase64(String(audio)).buffer)[0]);
  // Chunks 0 to 499 are sent and the last 100 are not. The file does not depend on the connection,
  // so below it holds all 600.
  expect(values).toEqual(Array.from({ length: 500 }, (_, i) => i));
  say('Hi', '嗨');
  interpretation.close();
  await pass(0);
  const [record] = await readRecords();
  expect((await readSound(record!.sourceAudioPath)).readUInt32LE(40)).toBe(600 * 4096);
});

it('ends without a connection, and leaves nothing of a session in which nothing was said', async () => {
  await start();
  microphone().hear(1);
  // The socket is never accepted, so the connection times out within these ten seconds.
  await pass(10_000);
  expect(now()).toMatchObject({ isActive: false, error: 'ERR_CONNECT_TIMEOUT' });
  await startConnected();
  // A new start clears the error of the session before.
  expect(now().error).toBeNull();
  microphone().hear(1);
  await stop();
  server().say('stopped');
  await pass(0);
  // A chunk was heard in both sessions, but without a subtitle there is no record, and the sound
  // files are deleted too.
  expect([lying(), await readRecords()]).toEqual([[], []]);
});

it.each<[string, () => unknown]>([
  ['closes', () => interpretation.close()],
  ['is left for another application', () => appState.become('background')],
])('never opens the microphone unseen when the view %s first', async (_, leave) => {
  // Holds the microphone, so that the view can leave while start() is still waiting for it.
  mockIsHeld = true;
  await start();
  expect(now().isInitializing).toBe(true);
  leave();
  microphone().setHeld(false);
  await pass(100);
  // The release comes too late: no microphone, no socket and no file may follow.
  expect([microphone().isOpen, mockSockets.length, lying()]).toEqual([false, 0, []]);
  mockIsHeld = false;
  appState.become('active');
  // The abandoned session must also have finished, or this start would do nothing.
  await start();
  expect(now()).toMatchObject({ isActive: true, error: null });
});

it('hears nothing of a session that was stopped while it connected', async () => {
  await start();
  const old = server();
  await stop();
  expect([now().isActive, old.readyState]).toEqual([false, 3]);
  await startConnected();
  // The old socket comes to life late; none of its events may reach the new session, and it must
  // not even send its token.
  old.accept();
  old.say('sourceSubtitleStart');
  old.close();
  await pass(10_000);
  expect(now()).toMatchObject({ isActive: true, segments: [], error: null });
  expect(sent(old)).toEqual([]);
});

it('renews a rejected token once, and not for a session that has ended', async () => {
  // Holds the resolver of the pending renewal, so the test decides when the new token arrives.
  let renew = (_: string) => {};
  jest
    .spyOn(tokenManager, 'invalidate')
    .mockImplementation(() => new Promise((resolve) => (renew = resolve)));
  const reject = () => server().say('error', { code: 'INVALID_TOKEN' });
  await start();
  server().accept();
  microphone().hear(1);
  reject();
  renew('new');
  await pass(0);
  server().accept();
  server().say('started');
  // The chunk heard before the rejection is not lost: it goes out on the second socket, after the
  // fresh auth and config.
  expect([mockSockets.length, sent()]).toEqual([2, ['auth', 'config', 'audio']]);
  // A second rejection opens no further socket. The frame has no text, so the error is the general
  // server code.
  server().say('error', { code: 'INVALID_TOKEN' });
  await pass(0);
  expect(now().error).toBe('ERR_SERVER');

  await start();
  server().accept();
  reject();
  interpretation.close();
  renew('new');
  await pass(0);
  // The third socket belongs to this last session; the token that arrives after close() opens no
  // fourth.
  expect(mockSockets).toHaveLength(3);
});

it('plays a sentence from its third block or its end on, whole and in order, and only when asked to', async () => {
  await startConnected(HEARD);
  // Multiplying by 32768 turns the float samples back into the integers given to speak(). Before
  // anything is played there may be no queue, hence the empty list.
  const heard = () => mockQueues[0]?.heard.map((value) => Math.round(value * 32768)) ?? [];
  // Drops neighbouring repeats, so each block shows up as one number however many samples it has.
  const order = () => heard().filter((value, at, all) => value !== all[at - 1]);
  speak(1, 40);
  speak(2, 200);
  await pass(500);
  // Two blocks are not enough, however long they last or wait.
  expect(order()).toEqual([]);
  speak(3, 80);
  for (let value = 4; value < 90; value++) speak(value, 80);
  // The third block releases the two held back as well: 1 to 89, without a gap or a swap.
  expect(order()).toEqual(Array.from({ length: 89 }, (_, i) => i + 1));
  await pass(20_000);
  // One short block would be held back, but the end of the sentence lets it play.
  speak(90, 40);
  server().say('ttsSentenceEnd');
  await pass(100);
  expect(order().at(-1)).toBe(90);
  speak(91, 1000);
  server().say('ttsSentenceEnd');
  await stop();
  speak(92, 1000);
  server().say('ttsSentenceEnd');
  // Still 90: stopping silences what was waiting, and sound that comes later is not played.
  expect(order().at(-1)).toBe(90);

  // The session has to finish first, since a start during a running one does nothing.
  server().say('stopped');
  await pass(0);
  mockQueues.length = 0;
  await startConnected(READ);
  for (let value = 1; value < 5; value++) speak(value, 80);
  // In 's2t' mode no queue is even created, though the server sends sound.
  expect(mockQueues).toHaveLength(0);
});

it('finds everything again after the application was ended in the middle', async () => {
  await startConnected(HEARD);
  microphone().hear(1, 2, 3);
  speak(7, 40);
  await pass(4000);
  say('Good morning', '早上好');
  const left = lying();
  // Two sound files and the draft of the words, which was written when the translated sentence
  // ended.
  expect(left).toHaveLength(3);
  // The session is never stopped; restoring beside it stands for a fresh launch that finds only
  // files.
  await restoreInterpretations();
  const [record] = await readRecords();
  expect(record).toMatchObject({ texts: ['Good morning|早上好'], durationMs: 4000 });
  expect((await readSound(record!.sourceAudioPath)).readUInt32LE(40)).toBe(3 * 4096);
  expect((await readSound(record!.translationAudioPath)).readUInt32LE(40)).toBe(1280);
  // Restoring again must add no second record: one is still there and the folder is empty.
  await restoreInterpretations();
  expect([await getRecords(USER), lying()]).toEqual([[expect.anything()], []]);
});

it('tells when the record could not be saved, and keeps its words for the next start', async () => {
  await startConnected();
  microphone().hear(1);
  say('Hi', '嗨');
  // Only the database fails, so the words are still in the draft when the save gives up.
  const broken = jest.spyOn(databaseManager, 'getDatabase').mockRejectedValue(new Error('full'));
  interpretation.close();
  await pass(0);
  expect(readToasts()).toEqual(['bottom 同传记录保存失败']);
  // The sounds of a record that was not saved do not stay behind in the records folder.
  expect(files.list(RECORDS_FOLDER)).toEqual([]);
  broken.mockRestore();
  await restoreInterpretations();
  expect((await readRecords()).map(({ texts }) => texts)).toEqual([['Hi|嗨']]);
});
