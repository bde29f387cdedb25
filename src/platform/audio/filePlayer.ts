import { createAudioPlayer } from 'expo-audio';
import { createStatusListeners } from './statusListeners';
import type { FilePlayer, PlayerStatus } from './types';

const STATUS_MS = 100;
const SILENT: PlayerStatus = {
  loaded: false,
  playing: false,
  finished: false,
  position: 0,
  duration: 0,
  error: null,
};

export function createFilePlayer(): FilePlayer {
  const player = createAudioPlayer(null, { updateInterval: STATUS_MS });
  // Kept here, because each question to the player waits for the phone's main thread.
  let status = SILENT;
  let released = false;
  let wanted = false; // play was asked for, and pause not since
  let ended = false;
  let isOutdated = false; // reports still on their way tell of the source before
  const listeners = createStatusListeners(() => status);

  player.addListener('playbackStatusUpdate', (update) => {
    // A new source begins by buffering.
    if (isOutdated && update.playbackState !== 'buffering') return;
    isOutdated = false;
    if (update.didJustFinish) ended = true;
    if (update.didJustFinish || update.error) wanted = false;
    // After a call, or when the application is opened again, the player goes on by itself.
    if (update.playing && !wanted) player.pause();
    status = {
      ...status,
      loaded: update.isLoaded,
      playing: wanted && (update.playing || update.isBuffering),
      position: update.currentTime,
      duration: update.duration,
      error: update.error ?? status.error, // the reports after the one with the error don't hold it
    };
    listeners.report({ finished: update.didJustFinish });
  });

  return {
    status: () => status,
    load(source) {
      if (released) throw new Error('the player has been released');
      player.pause(); // else the new sound would start by itself
      wanted = ended = false;
      status = SILENT;
      try {
        player.replace(source);
        isOutdated = true;
      } catch (error) {
        status = { ...SILENT, error: error instanceof Error ? error.message : String(error) };
        queueMicrotask(() => listeners.report());
      }
    },
    play() {
      if (status.error !== null) return;
      if (ended) void player.seekTo(0);
      ended = false;
      wanted = true;
      status = { ...status, playing: true };
      player.play();
    },
    pause() {
      wanted = false;
      status = { ...status, playing: false };
      player.pause();
    },
    async seekTo(seconds) {
      if (ended) player.pause(); // at its end it still means to play, and would
      ended = false;
      status = { ...status, position: seconds };
      await player.seekTo(seconds);
    },
    onStatus: listeners.add,
    release() {
      if (released) return;
      released = true;
      listeners.clear();
      player.pause();
      player.remove();
      player.release(); // else it lives, with its threads, until the garbage collector comes
    },
  };
}
