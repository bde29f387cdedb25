import { createAudioPlayer } from 'expo-audio';
import { createStatusListeners } from './statusListeners';
import type { FilePlayer, PlayerStatus } from './types';

const STATUS_MS = 100;

export function createFilePlayer(): FilePlayer {
  const player = createAudioPlayer(null, { updateInterval: STATUS_MS });
  let released = false;
  let ended = false;
  let isOutdated = false; // reports still on their way tell of the source before
  let failure: string | null = null; // the reports after the one with the error no longer hold it

  const status = (): PlayerStatus => ({
    loaded: player.isLoaded && !failure,
    playing: player.playing && !ended && !failure,
    finished: false,
    position: player.currentTime,
    duration: player.duration,
    error: failure,
  });
  const listeners = createStatusListeners(status);

  player.addListener('playbackStatusUpdate', (update) => {
    // A new source begins by buffering.
    if (isOutdated && ['ready', 'ended'].includes(update.playbackState)) return;
    isOutdated = false;
    failure = update.error ?? failure;
    ended = update.didJustFinish || (ended && !update.playing);
    listeners.report({
      playing: update.playing && !ended && !failure,
      finished: update.didJustFinish,
      position: update.currentTime,
      duration: update.duration,
    });
  });

  return {
    status,
    load(source) {
      if (released) throw new Error('the player has been released');
      ended = false;
      failure = null;
      player.pause(); // else the new sound would start by itself
      try {
        player.replace(source);
        isOutdated = true;
      } catch (error) {
        failure = error instanceof Error ? error.message : String(error);
        queueMicrotask(() => listeners.report());
      }
    },
    play() {
      if (ended) void player.seekTo(0);
      ended = false;
      player.play();
    },
    pause: () => player.pause(),
    async seekTo(seconds) {
      ended = false;
      await player.seekTo(seconds);
    },
    onStatus: listeners.add,
    release() {
      if (released) return;
      released = true;
      listeners.clear();
      player.remove();
    },
  };
}
