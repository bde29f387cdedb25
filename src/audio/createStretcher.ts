import { SAMPLE_RATE, type Samples } from '@/platform/audio/types';

/** Each step adds this much sound, blended with what would have followed the last piece. */
const STEP = (20 * SAMPLE_RATE) / 1000;
/** How far the next piece may be moved so that its waves fit: over a whole wave of a deep voice. */
const REACH = (8 * SAMPLE_RATE) / 1000;

/** How alike two pieces sound; every other sample tells enough. */
function compare(a: Samples, b: Samples, bStart: number): number {
  let product = 0;
  let energy = 1e-9;
  for (let i = 0; i < STEP; i += 2) {
    const sample = b[bStart + i]!;
    product += a[i]! * sample;
    energy += sample * sample;
  }
  return product / Math.sqrt(energy);
}

/**
 * Makes speech slower or faster and leaves its pitch: it drops or repeats short pieces where the waves fit.
 * A little of the sound stays inside until more comes.
 */
export function createStretcher() {
  let waiting: Samples = new Float32Array(0);
  /** Where in `waiting` the next piece would begin. */
  let place = 0;
  let continuation: Samples | null = null;

  function findFit(ideal: number): number {
    if (!continuation) return ideal;
    let best = ideal;
    let likeness = -Infinity;
    for (let start = Math.max(0, ideal - REACH); start <= ideal + REACH; start++) {
      const found = compare(continuation, waiting, start);
      if (found > likeness) [best, likeness] = [start, found];
    }
    return best;
  }

  return (samples: Samples, rate: number): Samples => {
    const joined = new Float32Array(waiting.length + samples.length);
    joined.set(waiting);
    joined.set(samples, waiting.length);
    waiting = joined;
    const pieces: number[] = [];
    while (Math.round(place) + REACH + 2 * STEP <= waiting.length) {
      const start = findFit(Math.round(place));
      for (let i = 0; i < STEP; i++) {
        const share = i / STEP;
        const next = waiting[start + i]!;
        pieces.push(continuation ? continuation[i]! * (1 - share) + next * share : next);
      }
      continuation = waiting.slice(start + STEP, start + 2 * STEP);
      place += STEP * rate;
    }
    const used = Math.max(0, Math.min(Math.round(place) - REACH, waiting.length));
    waiting = waiting.slice(used);
    place -= used;
    return new Float32Array(pieces);
  };
}
