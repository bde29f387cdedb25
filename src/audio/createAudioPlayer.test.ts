import type { ScriptedPlayer } from '../../test/fakes/filePlayer';

import { createAudioPlayer } from './createAudioPlayer';

let mockPlayer: ScriptedPlayer;
jest.mock('@/platform/audio/filePlayer', () => {
  const { createScriptedPlayer } = jest.requireActual('../../test/fakes/filePlayer');
  return { createFilePlayer: () => (mockPlayer = createScriptedPlayer()) };
});

it('follows a sound from its start to its end, not to a halt before it began', async () => {
  const { store } = createAudioPlayer();
  await store.getState().play('a');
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
  await store.getState().play('b');
  expect(store.getState()).toMatchObject({ isPlaying: true, currentUri: 'b', error: null });
  mockPlayer.report({ error: 'missing' });
  expect(store.getState()).toMatchObject({ isPlaying: false, error: 'missing' });
  await store.getState().stop();
  expect(store.getState().error).toBe('missing');
  await store.getState().cleanup();
  expect(store.getState().error).toBeNull();
});
