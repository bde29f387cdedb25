import type { PcmQueue, Samples } from '@/platform/audio/types';

/** Plays by the clock of the test; `heard` holds what was played or is queued, `stop` takes the rest away. */
export interface ScriptedPcmQueue extends PcmQueue {
  heard: number[];
}

export function createScriptedPcmQueue(): ScriptedPcmQueue {
  let end = 0;
  const heard: number[] = [];
  const pendingMs = () => Math.max(0, end - Date.now());
  return {
    heard,
    pendingMs,
    enqueue(samples: Samples) {
      end = Math.max(end, Date.now()) + samples.length / 16;
      heard.push(...samples);
    },
    stop() {
      heard.length -= Math.round(pendingMs() * 16);
      end = 0;
    },
    close: async () => {},
  };
}
