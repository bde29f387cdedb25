/*
 * Makes no sound but keeps a status: play, pause and seekTo change it silently, and listeners hear
 * only what the test passes to `report`. Loading records the source and sets the status back to
 * `STILL`, also without telling them.
 */
import type { FilePlayer, PlayerStatus, SoundSource } from '@/platform/audio/types';

const STILL: PlayerStatus = {
  loaded: false,
  playing: false,
  finished: false,
  position: 0,
  duration: 0,
  error: null,
};

/** A player whose sounds go as the test tells it; a source plays at once. */
export interface ScriptedPlayer extends FilePlayer {
  /** What was loaded, in order. */
  sources: SoundSource[];
  report(change: Partial<PlayerStatus>): void;
}

export function createScriptedPlayer(): ScriptedPlayer {
  let status = STILL;
  const listeners = new Set<(status: PlayerStatus) => void>();
  const sources: SoundSource[] = [];
  return {
    sources,
    report(change) {
      const reported = { ...status, ...change };
      // Listeners get `finished` once; the kept status drops it, so a later report of a mere
      // position doesn't announce the end again.
      status = { ...reported, finished: false };
      // Goes through a copy, so listeners may come and go during the calls.
      for (const listener of [...listeners]) listener(reported);
    },
    load(source) {
      sources.push(source);
      status = STILL;
    },
    play: () => void (status = { ...status, playing: true }),
    pause: () => void (status = { ...status, playing: false }),
    seekTo: async (position) => void (status = { ...status, position }),
    status: () => status,
    onStatus(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    release: () => listeners.clear(),
  };
}
