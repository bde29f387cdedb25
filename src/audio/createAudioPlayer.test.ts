/*
 * Drives the audio player with a scripted file player whose status the tests report by hand, and
 * reads the effect from the store. The file player is created by the first `play`, so `mockPlayer`
 * can be used only after it. The tests cover when a sound counts as ended, how long an error
 * stays, and when a standstill becomes a failure.
 */
import type { ScriptedPlayer } from '../../test/fakes/filePlayer';

import { createAudioPlayer } from './createAudioPlayer';

/**
 * Jest lets a lifted mock factory use an outer variable only if its name begins with "mock".
 */
let mockPlayer: ScriptedPlayer;
jest.mock('@/platform/audio/filePlayer', () => {
  const { createScriptedPlayer } = jest.requireActual('../../test/fakes/filePlayer');
  return { createFilePlayer: () => (mockPlayer = createScriptedPlayer()) };
});

it('follows a sound from its start to its end, not to a halt before it began', async () => {
  const { store } = createAudioPlayer();
  await store.getState().play('a');
  // No `playing: true` has come yet, so this is taken for loading and not for the end.
  mockPlayer.report({ playing: false });
  expect(store.getState()).toMatchObject({ isPlaying: true, currentUri: 'a' });
  mockPlayer.report({ playing: true });
  mockPlayer.report({ playing: false });
  expect(store.getState()).toMatchObject({ isPlaying: false, currentUri: 'a' });
  await store.getState().stop();
  expect(store.getState().currentUri).toBeNull();
});

it('plays on with the second sound when the first one fails late', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { store } = createAudioPlayer();
  await store.getState().play('a');
  // Keeps the same file player but replaces the listener, so the second sound starts with a fresh
  // follower.
  await store.getState().play('b');
  expect(store.getState()).toMatchObject({ isPlaying: true, currentUri: 'b', error: null });
  mockPlayer.report({ error: 'missing' });
  expect(store.getState()).toMatchObject({ isPlaying: false, error: 'missing' });
  // `stop` leaves the error field untouched, so the message outlives it; `cleanup` resets it.
  await store.getState().stop();
  expect(store.getState().error).toBe('missing');
  await store.getState().cleanup();
  expect(store.getState().error).toBeNull();
});

it.each(['file:///documents/a.wav', 'https://sounds.example/a.mp3'])(
  'fails when %s stands still for 5 s, however long it has played',
  async (uri) => {
    jest.useFakeTimers();
    jest.spyOn(console, 'error').mockImplementation();
    const { store } = createAudioPlayer();
    await store.getState().play(uri);
    // 300 steps of 4 s make 20 minutes of play. Each new position arrives within the 5 s limit and
    // starts the wait over.
    for (let position = 4; position <= 1200; position += 4) {
      jest.advanceTimersByTime(4000);
      mockPlayer.report({ playing: true, position });
    }
    expect(store.getState()).toMatchObject({ isPlaying: true, error: null });
    jest.advanceTimersByTime(6000);
    expect(store.getState()).toMatchObject({ isPlaying: false, error: expect.any(String) });
    // The failure also has to pause the file player, not just change the store.
    expect(mockPlayer.status().playing).toBe(false);

    await store.getState().play(uri); // and never begins
    // The limit runs from `play` itself, with no status needed: 4999 ms is still fine, 5000 ms
    // fails.
    jest.advanceTimersByTime(4999);
    expect(store.getState()).toMatchObject({ isPlaying: true, error: null });
    jest.advanceTimersByTime(1);
    expect(store.getState().isPlaying).toBe(false);
    await store.getState().play(uri);
    // `finished` ends a sound even if it was never reported as playing. No timer may be left,
    // which shows that the watch ended too.
    mockPlayer.report({ finished: true, playing: false });
    expect(jest.getTimerCount()).toBe(0);
  },
);
