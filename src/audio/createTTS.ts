import { getErrorMessage, isRequestCancelled } from '@/api';
import { createLog } from '@/log';
import { createFilePlayer } from '@/platform/audio/filePlayer';
import type { FilePlayer, PlayerStatus } from '@/platform/audio/types';

import { hasCacheFile } from './cacheService';
import {
  download,
  findComingSound,
  getTTSCacheFile,
  getUrlCacheFile,
  saveAudioToCache,
  synthesize,
} from './sounds';

const log = createLog('TTS');

/** A halt counts as a pause only after this time: a player also halts for a moment at its end. */
const PAUSE_CHECK_MS = 300;

export interface TTSState {
  /** A request is getting its sound and hasn't begun to play. */
  isLoading: boolean;
  isPlaying: boolean;
  /** The current request's sound reached its end. */
  isFinished: boolean;
  /** The id of the current request; it stays after the sound's end. */
  currentMessageId: string | null;
  /** Why the last request failed. */
  error: string | null;
  /** In seconds. */
  currentTime: number;
  duration: number;
}

export interface TTSActions {
  /**
   * Speaks a text. Asked for the id that loads, plays or is paused it stops that instead; anything
   * newer replaces what was asked before. Never fails: see `error`.
   */
  speak(id: string, text: string, voice: string, phonemeIpa?: string): Promise<void>;
  /** Plays the sound at a web address; otherwise like `speak`. */
  playUrl(id: string, url: string): Promise<void>;
  /** Holds the sound of a text ready if it is in the cache, so that `speak` is heard at once. */
  prepare(text: string, voice: string, phonemeIpa?: string): void;
  /** The same for `playUrl`. */
  prepareUrl(url: string): void;
  stop(): void;
  pause(): void;
  /** Goes on, or begins again when the sound had ended. */
  resume(): void;
  cleanup(): Promise<void>;
  seekTo(seconds: number): void;
  seekBy(seconds: number): void;
}

export type TTS = Readonly<TTSState> & TTSActions;

interface Request {
  id: string;
  file: string;
  fetchSound(): Promise<Uint8Array>;
  /** The sound was found on the device, so it may be fetched anew if it doesn't play. */
  isFromCache: boolean;
  isFinished: boolean;
}

const SILENT = {
  isLoading: false,
  isPlaying: false,
  isFinished: false,
  currentMessageId: null,
  currentTime: 0,
  duration: 0,
};

/** Within its last second, or its last tenth when it is shorter than 10 s, a halted sound has ended. */
const isNearEnd = ({ position, duration }: PlayerStatus): boolean =>
  duration > 0 && position >= Math.max(duration - 1, 0.9 * duration);

/** Speaks texts and plays web sounds from the audio cache, one at a time. */
export function createTTS() {
  let isOpen = true;
  let player: FilePlayer | null = null;
  /** The file that the player holds ready. */
  let loadedFile: string | null = null;
  let current: Request | null = null;
  let stopListening: (() => void) | undefined;
  let pauseCheck: ReturnType<typeof setTimeout> | undefined;

  const actions: TTSActions = {
    speak: (id, text, voice, phonemeIpa) =>
      request(id, getTTSCacheFile(text, voice, phonemeIpa), () =>
        synthesize(text, voice, phonemeIpa),
      ),
    playUrl: (id, url) => request(id, getUrlCacheFile(url), () => download(url)),
    prepare: (...speech) => holdReady(getTTSCacheFile(...speech)),
    prepareUrl: (url) => holdReady(getUrlCacheFile(url)),
    stop,
    cleanup: async () => stop(),
    pause() {
      if (!player) return;
      cancelPauseCheck();
      player.pause();
      set({ isPlaying: false });
    },
    resume() {
      if (!player) return;
      cancelPauseCheck();
      if (current?.isFinished) {
        current.isFinished = false;
        void player.seekTo(0);
      }
      player.play();
      set({ isPlaying: true, isFinished: false });
    },
    seekTo(seconds) {
      if (!player || !current) return;
      cancelPauseCheck();
      current.isFinished = false;
      void player.seekTo(Math.max(0, seconds));
      set({ isFinished: false });
    },
    seekBy: (seconds) => actions.seekTo((player?.status().position ?? 0) + seconds),
  };

  let state: TTSState = { ...SILENT, error: null };
  let isPositionRead = false;
  let view = createView();
  const viewers = new Set<() => void>();

  /** Few views read the position, which changes all the time; only once one does is it told of it. */
  function createView(): TTS {
    const read = (field: 'currentTime' | 'duration') => () => {
      isPositionRead = true;
      return state[field];
    };
    // Getters written inside a literal would not survive its spreads.
    return Object.defineProperties(
      { ...state, ...actions },
      { currentTime: { get: read('currentTime') }, duration: { get: read('duration') } },
    );
  }

  function set(change: Partial<TTSState>) {
    const before = state;
    state = { ...state, ...change };
    const changed = (Object.keys(change) as (keyof TTSState)[]).filter(
      (field) => state[field] !== before[field],
    );
    const isPosition = (field: keyof TTSState) => field === 'currentTime' || field === 'duration';
    if (changed.every((field) => isPosition(field) && !isPositionRead)) return;
    view = createView();
    for (const tell of [...viewers]) tell();
  }

  function cancelPauseCheck() {
    clearTimeout(pauseCheck);
    pauseCheck = undefined;
  }

  function unlisten() {
    cancelPauseCheck();
    stopListening?.();
    stopListening = undefined;
  }

  function stop() {
    unlisten();
    current = null;
    player?.pause();
    set(SILENT);
  }

  function holdReady(file: string) {
    if (!player || current || loadedFile === file || !hasCacheFile(file)) return;
    player.load(file);
    loadedFile = file;
  }

  async function request(id: string, file: string, fetchSound: Request['fetchSound']) {
    const isToggle = current?.id === id && !current.isFinished;
    stop();
    if (isToggle) return;
    const mine: Request = { id, file, fetchSound, isFromCache: true, isFinished: false };
    current = mine;
    set({ isLoading: true, error: null, currentMessageId: id });
    await run(mine, () => hasCacheFile(file));
  }

  async function run(mine: Request, isCached: () => boolean) {
    try {
      mine.isFromCache = isCached();
      if (!mine.isFromCache) {
        const coming = findComingSound(mine.file);
        const bytes = coming ? await coming : await mine.fetchSound();
        if (current !== mine) return;
        if (bytes) saveAudioToCache(mine.file, bytes);
      }
      playFromCache(mine);
    } catch (error) {
      fail(mine, error);
    }
  }

  function playFromCache(mine: Request) {
    if (!isOpen) {
      log.warn('播放器已释放，跳过播放');
      return set({ isLoading: false });
    }
    player ??= createFilePlayer();
    // The same word again, or one held ready, sounds at once.
    if (mine.isFromCache && loadedFile === mine.file) void player.seekTo(0);
    else player.load(mine.file);
    loadedFile = mine.file;
    player.play();
    set({ isLoading: false, isPlaying: true });
    unlisten();
    stopListening = player.onStatus((status) => follow(mine, status));
  }

  function follow(mine: Request, status: PlayerStatus) {
    if (status.error !== null) {
      unlisten();
      loadedFile = null;
      if (!mine.isFromCache) return fail(mine, new Error(status.error));
      // What lies on the device is no sound, such as a network's sign-in page: get it once more.
      set({ isLoading: true, isPlaying: false });
      return void run(mine, () => false);
    }
    if (status.finished) return finish(mine);
    set({ currentTime: status.position, duration: status.duration });
    if (status.playing) {
      cancelPauseCheck();
      return set({ isPlaying: true }); // the device may have halted it for a call
    }
    pauseCheck ??= setTimeout(() => {
      pauseCheck = undefined;
      if (isNearEnd(status)) finish(mine);
      else set({ isPlaying: false });
    }, PAUSE_CHECK_MS);
  }

  function finish(mine: Request) {
    cancelPauseCheck();
    mine.isFinished = true;
    set({ isPlaying: false, isFinished: true });
  }

  function fail(mine: Request, error: unknown) {
    // At a sign-out the requests are called off, and nobody looks at the screen any more.
    if (current !== mine || isRequestCancelled(error)) return;
    log.error('播放音频失败:', error);
    current = null;
    set({
      isLoading: false,
      isPlaying: false,
      currentMessageId: null,
      error: getErrorMessage(error),
    });
  }

  return {
    getView: () => view,
    subscribe(tell: () => void) {
      viewers.add(tell);
      return () => void viewers.delete(tell);
    },
    /** Has the player ready before anybody asks for a sound. */
    open() {
      isOpen = true;
      player ??= createFilePlayer();
    },
    /** A sound that is still being fetched goes into the cache all the same. */
    close() {
      isOpen = false;
      unlisten();
      player?.release();
      player = loadedFile = null;
    },
  };
}
