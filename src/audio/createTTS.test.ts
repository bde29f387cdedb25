/*
 * Drives the file-based speaker with scripted players, files in memory and a mocked speech
 * request. A test speaks through a `Speaker`, then reports player statuses by hand and reads the
 * resulting view, so ends, halts and errors come exactly when it wants them. The players'
 * `sources` show which files were loaded, and the calls of `synthesize` show what was fetched
 * rather than taken from the cache. The cache folder is emptied and the mock reset before each
 * test, while the list of players keeps growing.
 */
import { apiClient } from '@/api';
import { files } from '@/platform/files/files';

import type { ScriptedPlayer } from '../../test/fakes/filePlayer';

import { createTTS } from './createTTS';
import { getTTSCacheFile, getUrlCacheFile } from './sounds';

const mockPlayers: ScriptedPlayer[] = [];
jest.mock('@/platform/audio/filePlayer', () => {
  const { createScriptedPlayer } = jest.requireActual('../../test/fakes/filePlayer');
  return { createFilePlayer: () => mockPlayers[mockPlayers.push(createScriptedPlayer()) - 1] };
});
jest.mock('@/platform/files/files', () => {
  const { createIndexedFiles } = jest.requireActual('@/platform/files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});

const MP3 = new Uint8Array([1, 2, 3]);
const synthesize = jest.spyOn(apiClient, 'synthesizeSpeech');
const fileOf = (text: string) => getTTSCacheFile(text, 'mia');

beforeAll(() => files.ready());
beforeEach(() => {
  // Only the clock is to stand still; work queued through these two still runs while a test awaits
  // it.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.spyOn(console, 'error').mockImplementation();
  // The store outlives a test, and texts such as 'a' come up in many of them.
  files.delete(files.uriOf('cache', 'audio'));
  // The reset also clears the recorded calls, so call counts concern one test only.
  synthesize.mockReset().mockResolvedValue(MP3);
});

class Speaker {
  readonly tts = createTTS();
  /**
   * A view is replaced when the state changes, so it is fetched anew for each look; a kept one
   * would show old flags.
   */
  get now() {
    return this.tts.getView();
  }
  /**
   * The newest player of all speakers: it belongs to this one only until another speaker makes its
   * own, and exists only after `open` or a first sound.
   */
  get player() {
    return mockPlayers.at(-1)!;
  }
  speak = (id: string, text = id) => this.now.speak(id, text, 'mia');
}

it('asks for a text once, and plays it from the device from then on', async () => {
  const first = new Speaker();
  // Not awaited yet, because the loading state is set before the request first waits.
  const speaking = first.speak('a', 'hello');
  expect(first.now).toMatchObject({ isLoading: true, isPlaying: false, currentMessageId: 'a' });
  await speaking;
  expect(first.now).toMatchObject({ isLoading: false, isPlaying: true, currentMessageId: 'a' });
  // A second speaker has its own player and state but shares the cache, so it makes no request.
  const second = new Speaker();
  await second.speak('b', 'hello');
  expect(second.player.sources).toEqual([fileOf('hello')]);
  expect(await files.readBytes(fileOf('hello'))).toEqual(MP3);
  expect(synthesize.mock.calls).toEqual([[{ text: 'hello', voice: 'mia', format: 'mp3' }]]);
});

it.each([
  ['arrives', () => MP3],
  ['fails', () => Promise.reject(new Error('late'))],
])('plays the newest request when an older one %s late', async (_, answer) => {
  let answerOld!: (sound: typeof MP3 | Promise<never>) => void;
  // Only the first request is held back; later ones get the default answer at once.
  synthesize.mockReturnValueOnce(new Promise((resolve) => (answerOld = resolve)));
  const speaker = new Speaker();
  const first = speaker.speak('same', 'old');
  void speaker.speak('same'); // stops it
  expect(speaker.now).toMatchObject({ isLoading: false, currentMessageId: null });
  // All three calls use one id, so ids can't tell the old request from the new. The speaker
  // compares the request objects, and a late answer is neither stored nor reported.
  await speaker.speak('same', 'new');
  answerOld(answer());
  await first;
  expect(speaker.now).toMatchObject({ isPlaying: true, currentMessageId: 'same', error: null });
  expect(speaker.player.sources).toEqual([fileOf('new')]);
  expect(files.exists(fileOf('old'))).toBe(false);
});

it('stops the sound that it is asked for again, and repeats one that has ended', async () => {
  const speaker = new Speaker();
  await speaker.speak('a');
  speaker.player.report({ finished: true, playing: false });
  expect(speaker.now).toMatchObject({ isPlaying: false, isFinished: true, currentMessageId: 'a' });
  // An ended sound keeps its id but doesn't count as running, so this repeats it, while the next
  // call stops it.
  await speaker.speak('a');
  expect(speaker.now).toMatchObject({ isPlaying: true, isFinished: false });
  await speaker.speak('a');
  expect(speaker.now).toMatchObject({ isPlaying: false, currentMessageId: null });
  // The repeat rewinds the file that is already loaded instead of loading it again.
  expect(speaker.player.sources).toHaveLength(1);
});

it('holds a stored sound ready, and gets it anew when it turns out to be none', async () => {
  const speaker = new Speaker();
  // `prepare` does nothing without a player, and `open` makes one.
  speaker.tts.open();
  speaker.now.prepare('a', 'mia');
  // The text isn't in the cache yet, and `prepare` doesn't fetch.
  expect(speaker.player.sources).toEqual([]);
  await speaker.speak('a');
  files.write(fileOf('b'), MP3);
  speaker.now.prepare('b', 'mia');
  expect(speaker.player.sources).toEqual([fileOf('a')]); // which still plays

  const next = new Speaker();
  next.tts.open();
  next.now.prepare('a', 'mia');
  expect(next.now).toMatchObject({ isLoading: false, isPlaying: false });
  await next.speak('a');
  expect(next.now.isPlaying).toBe(true);
  // Still a single load: `speak` found the file held ready and only rewound it.
  expect(next.player.sources).toEqual([fileOf('a')]);
  next.player.report({ error: 'no sound', playing: false });
  await jest.advanceTimersByTimeAsync(0);
  expect(next.player.sources).toEqual([fileOf('a'), fileOf('a')]);
  // Once for the first speaker, and once to replace the file that didn't play.
  expect(synthesize).toHaveBeenCalledTimes(2);
});

// The end begins at the later of one second before it and nine tenths: 4.5 for 5 s (4 against
// 4.5), 19 for 20 s (19 against 18). An unknown duration of 0 never counts.
it.each([
  [4.4, 5, false],
  [4.5, 5, true],
  [18.9, 20, false],
  [19, 20, true],
  [0, 0, false],
])('takes a halt at %d of %d s for the end: %p', async (position, duration, isFinished) => {
  const speaker = new Speaker();
  await speaker.speak('a');
  speaker.player.report({ position, duration, playing: false });
  // A halt is judged after 300 ms, so one millisecond earlier it still counts as playing.
  jest.advanceTimersByTime(299);
  expect(speaker.now.isPlaying).toBe(true);
  jest.advanceTimersByTime(1);
  expect(speaker.now).toMatchObject({ isPlaying: false, isFinished });
  speaker.now.resume();
  expect(speaker.now).toMatchObject({ isPlaying: true, isFinished: false });
  // After an end `resume` begins again at 0; after a pause it goes on where it halted.
  expect(speaker.player.status().position).toBe(isFinished ? 0 : position);
});

it('takes no notice of a halt that is over at once', async () => {
  const speaker = new Speaker();
  await speaker.speak('a');
  speaker.player.report({ playing: false, position: 1, duration: 9 });
  jest.advanceTimersByTime(200);
  // Playing again within the 300 ms cancels the pending check, so the long wait below changes
  // nothing.
  speaker.player.report({ playing: true, position: 1, duration: 9 });
  jest.advanceTimersByTime(1000);
  expect(speaker.now).toMatchObject({ isPlaying: true, currentTime: 1, duration: 9 });
  // 1 − 10 would be −9; a seek stops at 0.
  speaker.now.seekBy(-10);
  expect(speaker.player.status().position).toBe(0);
});

it('plays again when the device lets it go on after a call', async () => {
  const speaker = new Speaker();
  await speaker.speak('a');
  speaker.player.report({ playing: false, position: 1, duration: 9 });
  jest.advanceTimersByTime(1000);
  expect(speaker.now.isPlaying).toBe(false);
  // A pause keeps the listener attached, so the player's own restart is noticed without `resume`.
  speaker.player.report({ playing: true, position: 1, duration: 9 });
  expect(speaker.now.isPlaying).toBe(true);
});

it('gets a stored file anew, once, when it is no sound', async () => {
  const speaker = new Speaker();
  files.write(fileOf('a'), '<html>');
  await speaker.speak('a');
  // A stored file counts as a sound until the player reports an error.
  expect(synthesize).not.toHaveBeenCalled();
  speaker.player.report({ error: 'no sound', playing: false });
  expect(speaker.now).toMatchObject({ isLoading: true, isPlaying: false });
  await jest.advanceTimersByTimeAsync(0);
  expect(speaker.now).toMatchObject({ isLoading: false, isPlaying: true });
  expect(await files.readBytes(fileOf('a'))).toEqual(MP3);
  // The sound now comes from a fetch, not the cache, so a second error is final; otherwise a bad
  // sound would be fetched forever.
  speaker.player.report({ error: 'no sound', playing: false });
  expect(speaker.now).toMatchObject({
    isPlaying: false,
    currentMessageId: null,
    error: 'no sound',
  });
  expect(synthesize).toHaveBeenCalledTimes(1);
});

it('says why there is no sound, and stores nothing', async () => {
  const speaker = new Speaker();
  synthesize.mockResolvedValue(new Uint8Array());
  await speaker.speak('a');
  // A failure clears the id, so asking again starts a new request instead of stopping this one.
  expect(speaker.now).toMatchObject({
    isLoading: false,
    currentMessageId: null,
    error: '音频文件为空',
  });
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('', { status: 404 }));
  await speaker.now.playUrl('b', 'https://sounds.example/b');
  expect(speaker.now.error).toBe('下载音频失败: 404');
  expect(
    files.exists(fileOf('a')) || files.exists(getUrlCacheFile('https://sounds.example/b')),
  ).toBe(false);
});

it('tells of the position only views that have read it', async () => {
  const speaker = new Speaker();
  await speaker.speak('a');
  const redraw = jest.fn();
  speaker.tts.subscribe(redraw);
  speaker.player.report({ position: 1, duration: 9 });
  expect(redraw).not.toHaveBeenCalled();
  // The view wasn't replaced, but its getter reads the live state. Reading it also turns on the
  // notices for later positions, so nothing above may look at `currentTime`.
  expect(speaker.now.currentTime).toBe(1);
  speaker.player.report({ position: 2 });
  expect(redraw).toHaveBeenCalledTimes(1);
});
