import { createStore } from 'zustand/vanilla';

import { createLog } from '@/log';
import { createFilePlayer } from '@/platform/audio/filePlayer';
import type { FilePlayer, PlayerStatus } from '@/platform/audio/types';

const log = createLog('AudioPlayer');

const CHECK_MS = 1000;
/** As many checks in a row without any progress are a failure; a long sound is none. */
const STILL_CHECKS = 5;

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
  let progressCheck: ReturnType<typeof setInterval> | undefined;

  function halt() {
    clearInterval(progressCheck);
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

    /** Counted in checks, not read from the clock: while the application sleeps, nothing moves. */
    function watchProgress({ status }: FilePlayer) {
      let { position } = status();
      let still = 0;
      progressCheck = setInterval(() => {
        const before = position;
        ({ position } = status());
        still = position === before ? still + 1 : 0;
        if (still === STILL_CHECKS) fail('the sound does not go on');
      }, CHECK_MS);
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
        watchProgress(player);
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
