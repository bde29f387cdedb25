import type { PcmQueue, Samples } from '@/platform/audio/types';

/** Plays by the clock of the test; `heard` holds what was played or is queued, `stop` takes the rest away. */
export interface ScriptedPcmQueue extends PcmQueue {
  heard: number[];
}

export function createScriptedPcmQueue(): ScriptedPcmQueue {
  let end = 0;
  let heldMs: number | null = null; // while it is paused
  const heard: number[] = [];
  const pendingMs = () => heldMs ?? Math.max(0, end - Date.now());
  return {
    heard,
    pendingMs,
    enqueue(samples: Samples) {
      const ms = samples.length / 16;
      if (heldMs === null) end = Math.max(end, Date.now()) + ms;
      else heldMs += ms;
      heard.push(...samples);
    },
    pause: () => void (heldMs = pendingMs()),
    resume() {
      end = Date.now() + pendingMs();
      heldMs = null;
    },
    stop() {
      heard.length -= Math.round(pendingMs() * 16);
      end = 0;
      heldMs = null;
    },
    close: async () => {},
  };
}
