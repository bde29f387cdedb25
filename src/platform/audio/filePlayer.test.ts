/*
 * Drives the file player with a mocked expo-audio, which notes the calls it receives and lets a
 * test send playback reports by hand. The tests compare those calls and the statuses heard by a
 * listener, so their order matters.
 */
import { createFilePlayer } from './filePlayer';
import type { PlayerStatus } from './types';

type Report = (update: object) => void;
/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock". `report` is replaced as soon as the player adds its listener.
 */
const mockPhone = {
  report: (() => {}) as Report,
  calls: [] as string[],
};
jest.mock('expo-audio', () => ({
  createAudioPlayer: () => {
    // Looks up `calls` when it is called, not when it is made, so a test may put a new array there
    // at any time.
    const note = (name: string) => () => void mockPhone.calls.push(name);
    const names = ['replace', 'play', 'pause', 'seekTo', 'remove', 'release'];
    return {
      ...Object.fromEntries(names.map((name) => [name, note(name)])),
      addListener: (_: string, listener: Report) => (mockPhone.report = listener),
    };
  },
}));

/**
 * Builds a full report whose flags agree with the state; `change` comes last and overrides them.
 */
const report = (playbackState: string, change: object = {}) =>
  mockPhone.report({
    playbackState,
    isBuffering: playbackState === 'buffering',
    isLoaded: playbackState === 'ready' || playbackState === 'ended',
    playing: false,
    didJustFinish: false,
    currentTime: 0,
    duration: 2,
    error: null,
    ...change,
  });

function createListenedPlayer() {
  const player = createFilePlayer();
  const heard: PlayerStatus[] = [];
  player.onStatus((status) => heard.push(status));
  player.load('file:///a.mp3');
  player.play();
  report('buffering');
  return { player, last: () => heard.at(-1) };
}

beforeEach(() => (mockPhone.calls = []));

it('plays from the call on, also while the sound is still being read', () => {
  const { last } = createListenedPlayer();
  // The report said playing false while buffering, but play was asked for, and that is what
  // listeners hear.
  expect(last()).toMatchObject({ loaded: false, playing: true });
  report('ready', { playing: true, currentTime: 0.1 });
  expect(last()).toMatchObject({ loaded: true, playing: true, position: 0.1, duration: 2 });
  report('ready'); // a call comes in
  expect(last()).toMatchObject({ playing: false, finished: false });
});

it('stays paused when the phone would go on', () => {
  const { player, last } = createListenedPlayer();
  player.pause();
  // Drops the calls made so far, so that only the answer to the next report is compared.
  mockPhone.calls = [];
  report('ready', { playing: true });
  expect(last()?.playing).toBe(false);
  expect(mockPhone.calls).toEqual(['pause']);
});

it('tells of the end once, and begins again only when asked to', () => {
  const { player, last } = createListenedPlayer();
  report('ended', { didJustFinish: true, currentTime: 2 });
  expect(last()).toMatchObject({ finished: true, playing: false, position: 2 });
  mockPhone.calls = [];
  void player.seekTo(1);
  // Moving back from the end pauses first, so the seek alone does not start the sound.
  expect(mockPhone.calls).toEqual(['pause', 'seekTo']);
  player.play();
  report('ended', { didJustFinish: true });
  mockPhone.calls = [];
  player.play();
  // At the end, play has to go back to the start before it plays.
  expect(mockPhone.calls).toEqual(['seekTo', 'play']);
});

it('keeps the failure of one sound out of the next', () => {
  const { player, last } = createListenedPlayer();
  report('idle', { error: 'Source error' });
  // A second idle report without an error must not wipe out the first one's message.
  report('idle');
  expect(last()).toMatchObject({ error: 'Source error', playing: false });
  player.load('file:///b.mp3');
  // Comes before the new sound has begun to buffer, so it counts as the old sound's failure and is
  // ignored.
  report('idle', { error: 'late' });
  expect(player.status().error).toBeNull();
  report('buffering');
  report('ready');
  expect(last()).toMatchObject({ error: null, loaded: true });
});

it('is silent once it is released', () => {
  const { player } = createListenedPlayer();
  mockPhone.calls = [];
  player.release();
  // The order is part of the check: silence first, then letting go.
  expect(mockPhone.calls).toEqual(['pause', 'remove', 'release']);
  expect(() => player.load('file:///b.mp3')).toThrow('released');
});
