import { createStore } from 'zustand/vanilla';

import { createLog } from '@/log';
import { createFilePlayer } from '@/platform/audio/filePlayer';
import type { FilePlayer, PlayerStatus } from '@/platform/audio/types';

import { watchProgress } from './watchProgress';

const log = createLog('AudioPlayer');

export interface AudioPlayerState {
  isPlaying: boolean;
  isLoading: boolean;
  /** The sound last started; it stays after the sound's end. */
  currentUri: string | null;
  /** Why the last `play` failed. */
  error: string | null;
}

export interface AudioPlayer extends AudioPlayerState {
  /** Plays a local file or a web address from its beginning, in place of whatever played before. */
  play(uri: string): Promise<void>;
  stop(): Promise<void>;
  /** Like `stop`, and forgets an error. */
  cleanup(): Promise<void>;
}

const SILENT = { isPlaying: false, isLoading: false, currentUri: null };

/** Plays sounds as they are, without the cache, one at a time. */
export function createAudioPlayer() {
  let isOpen = true;
  let player: FilePlayer | null = null;
  let stopListening: (() => void) | undefined;
  let stopWatching: (() => void) | undefined;

  function halt() {
    stopWatching?.();
    stopListening?.();
    stopListening = undefined;
    player?.pause();
  }

  const store = createStore<AudioPlayer>()((set) => {
    function fail(message: string) {
      halt();
      log.error('播放音频失败:', message);
      set({ isPlaying: false, isLoading: false, error: message });
    }

    /** Any halt after the sound has begun is its end, also one from outside. */
    function createFollower() {
      let hasPlayed = false;
      return (status: PlayerStatus) => {
        if (status.error !== null) return fail(status.error);
        if (status.playing) hasPlayed = true;
        if (!status.finished && (status.playing || !hasPlayed)) return;
        halt();
        set({ isPlaying: false });
      };
    }

    return {
      ...SILENT,
      error: null,
      async play(uri) {
        halt();
        if (!isOpen) return log.warn('播放器已释放，跳过播放');
        player ??= createFilePlayer();
        player.load(uri);
        player.play();
        set({ isPlaying: true, isLoading: false, currentUri: uri, error: null });
        stopListening = player.onStatus(createFollower());
        stopWatching = watchProgress(player, () => fail('the sound does not go on'));
      },
      async stop() {
        halt();
        set(SILENT);
      },
      async cleanup() {
        halt();
        set({ ...SILENT, error: null });
      },
    };
  });

  return {
    store,
    /** Takes the player into use again after `close`. */
    open() {
      isOpen = true;
    },
    close() {
      isOpen = false;
      halt();
      player?.release();
      player = null;
    },
  };
}
