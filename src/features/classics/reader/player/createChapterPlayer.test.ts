/*
 * Drives the chapter player from its public methods down to scripted sockets, file players and a
 * PCM queue, all under fake timers. A test asks for a sentence, answers as the server on the
 * newest socket, lets time pass and compares the place and phase that the store holds. Since the
 * first sound of a sentence makes the player ask for the next one, the newest socket then belongs
 * to that next sentence.
 */
import { tokenManager } from '@/api';
import type { ClassicsChapter } from '@/api/classics';

import type { ScriptedPlayer } from '../../../../../test/fakes/filePlayer';
import type { ScriptedPcmQueue } from '../../../../../test/fakes/pcmQueue';
import { ServerEnd } from '../../../../../test/fakes/serverEnd';

import type { Track } from '../chapterPlayer';
import { createChapterPlayer } from './createChapterPlayer';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outer variables only if
 * their names begin with `mock`.
 */
const mockSockets: ServerEnd[] = [];
/**
 * `push` returns the new length, so one less is the index of the socket just added.
 */
const mockOpenSocket = () => mockSockets[mockSockets.push(new ServerEnd()) - 1];
const mockPlayers: ScriptedPlayer[] = [];
/**
 * Set only when the first live chunk comes, because the player makes its queue as late as that.
 */
let mockQueue: ScriptedPcmQueue;
jest.mock('@/session', () => ({ tryGetSession: () => ({ openWebSocket: mockOpenSocket }) }));
jest.mock('@/platform/audio/pcmQueue', () => {
  const { createScriptedPcmQueue } = jest.requireActual('../../../../../test/fakes/pcmQueue');
  return { createPcmQueue: () => (mockQueue = createScriptedPcmQueue()) };
});
jest.mock('@/platform/audio/filePlayer', () => {
  const { createScriptedPlayer } = jest.requireActual('../../../../../test/fakes/filePlayer');
  return { createFilePlayer: () => mockPlayers[mockPlayers.push(createScriptedPlayer()) - 1] };
});

/** A table between the paragraphs can't be heard. */
const chapter = {
  chapterNumber: 2,
  paragraphs: [
    { index: 1, text: '', englishSentences: ['A.', 'B.'] },
    { index: 4, text: 'x' },
    { index: 5, text: '', englishSentences: ['C.'] },
  ],
} as ClassicsChapter;

let player: ReturnType<typeof createChapterPlayer>;
/**
 * The async form also lets promises settle between timers, so even `pass(0)` carries pending work
 * forward.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const now = () => {
  const { sentence, phase } = player.store.getState();
  return sentence ? `${sentence.paraIdx}.${sentence.sentIdx} ${phase}` : 'idle';
};
async function play(paraIdx: number, sentIdx: number, track: Track = 'en') {
  player.play({ paraIdx, sentIdx, track });
  await pass(0);
  return mockSockets.at(-1)!;
}
function sendLive(server: ServerEnd, ms: number) {
  server.accept();
  // Must come before the sound: audio that arrives in any state but "live" is dropped.
  server.say('started');
  server.speak(1, ms);
  server.say('done');
}
function sendFile(server: ServerEnd, audioUrl: string) {
  server.accept();
  server.say('cached', { audioUrl });
}
const prepared = async () => {
  await pass(0);
  return mockSockets.at(-1)!;
};

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  jest.spyOn(tokenManager, 'peek').mockReturnValue('token');
  // Emptied in place, since the mocked factories keep pushing to these same arrays.
  mockSockets.length = mockPlayers.length = 0;
  player = createChapterPlayer('midas', chapter);
});
afterEach(() => player.close());

it('plays on without a gap over what cannot be heard, to the end of the chapter', async () => {
  const first = await play(0, 1);
  expect(now()).toBe('0.1 loading');
  sendLive(first, 2000);
  expect(first.sent).toEqual([
    {
      ...{ type: 'init', token: 'token', slug: 'midas', chapterNumber: 2 },
      ...{ paraIndex: 0, sentenceIndex: 1, track: 'en' },
    },
  ]);
  expect(now()).toBe('0.1 playing');
  sendLive(await prepared(), 100);
  expect(mockSockets).toHaveLength(2);
  await pass(1999);
  expect(now()).toBe('0.1 playing');
  // The queue holds 2000 ms, so the sentence ends exactly here, and 2.0 starts at once from the
  // chunks that were prepared. Paragraph 1 has no sentences and is passed over.
  await pass(1);
  expect(now()).toBe('2.0 playing');
  // At 16 kHz a millisecond has 16 samples; 2000 ms and 100 ms were handed over.
  expect(mockQueue.heard).toHaveLength(2100 * 16);
  await pass(499); // however short it is
  expect(now()).toBe('2.0 playing');
  await pass(1);
  // The 100 ms sentence lasted the minimum of 500. It is the chapter's last, so no third socket
  // was opened.
  expect([now(), mockSockets.length]).toEqual(['idle', 2]);
});

it('plays stored sentences, the next one already loaded by another player', async () => {
  sendFile(await play(0, 0, 'ai'), 'a.mp3');
  sendFile(await prepared(), 'b.mp3');
  expect(mockPlayers.map(({ sources, status }) => [...sources, status().playing])).toEqual([
    ['a.mp3', true],
    ['b.mp3', false],
  ]);
  mockPlayers[0]!.report({ playing: false, finished: true });
  expect([now(), mockPlayers[1]!.status().playing]).toEqual(['0.1 playing', true]);
  // The first player is free again, and so it loads the third sentence while the second player is
  // heard.
  sendFile(await prepared(), 'c.mp3');
  expect(mockPlayers.map(({ sources }) => sources.at(-1))).toEqual(['c.mp3', 'b.mp3']);
});

it('holds a live sentence and plays its rest', async () => {
  sendLive(await play(0, 0), 3000);
  await pass(1000);
  player.pause();
  await pass(60_000);
  // One of the three seconds was heard. The pause cleared the end timer, or the sentence would
  // have ended within this minute.
  expect([now(), mockQueue.pendingMs()]).toEqual(['0.0 paused', 2000]);
  player.resume();
  await pass(1999);
  expect(now()).toBe('0.0 playing');
  await pass(1);
  expect(now()).toBe('0.1 loading');
  // Nothing is heard of 0.1 yet, so the pause is ignored and the phase stays.
  player.pause();
  expect(now()).toBe('0.1 loading');
});

it('holds a file and plays on, or goes on from the pause to the next sentence', async () => {
  sendFile(await play(0, 0), 'a.mp3');
  player.pause();
  await pass(60_000);
  expect([now(), mockPlayers[0]!.status().playing]).toEqual(['0.0 paused', false]);
  player.resume();
  expect(mockPlayers[0]!.status().playing).toBe(true);
  mockPlayers[0]!.report({ finished: true });
  expect(now()).toBe('0.1 loading');

  sendLive(await prepared(), 3000);
  player.pause();
  player.playPrev();
  sendLive(await prepared(), 3000);
  // Exactly 3000 and not 6000: what the paused sentence still had in the queue was thrown away.
  expect([now(), mockQueue.pendingMs()]).toEqual(['0.0 playing', 3000]);
  // The first sentence has none before it, so this neither stops nor restarts it.
  player.playPrev();
  expect(now()).toBe('0.0 playing');
});

it('hears nothing of a sentence that was replaced or stopped', async () => {
  const first = await play(0, 0);
  first.accept();
  first.say('started');
  // Taken while the socket is open, so that a frame can still be delivered after the sentence was
  // replaced.
  const late = first.onmessage!;
  const second = await play(0, 1);
  expect(first.readyState).toBe(3);
  late({ data: JSON.stringify({ type: 'cached', audioUrl: 'late.mp3' }) });
  expect(now()).toBe('0.1 loading');
  player.stop();
  expect([now(), second.readyState]).toEqual(['idle', 3]);
});

it.each<[string, (server: ServerEnd) => void]>([
  ['the server reports an error', (server) => server.say('error', { error: 'no' })],
  ['the server closes without a word', (server) => server.close()],
  ['a file has no address', (server) => server.say('cached')],
  [
    'a file cannot be played',
    (server) => {
      server.say('cached', { audioUrl: 'a.mp3' });
      mockPlayers[0]!.report({ error: 'gone' });
    },
  ],
])('is idle when %s', async (_, fail) => {
  const server = await play(0, 0);
  server.accept();
  fail(server);
  expect(now()).toBe('idle');
});

it('takes the close after live sound for its end, and asks again for what could not be prepared', async () => {
  const server = await play(0, 0);
  server.accept();
  server.say('started');
  server.speak(1, 1000);
  server.close();
  // This refuses the prepared sentence 0.1, which goes unnoticed while 0.0 is heard. When its turn
  // comes, a failed preparation isn't used and a third socket is opened.
  (await prepared()).close();
  await pass(1000);
  expect([now(), mockSockets.length]).toEqual(['0.1 loading', 3]);
});

it('gives up a file that stands still', async () => {
  sendFile(await play(0, 0), 'a.mp3');
  // The file reports neither progress, end nor error; only the watch on its progress can end it.
  await pass(5000);
  expect(now()).toBe('idle');
});
