export const SAMPLE_RATE = 44100;

export interface Note {
  hz: number;
  atMs: number;
  /** Until it has all but died away. */
  ringMs: number;
  /** 0 to 1. */
  loudness: number;
}

/** A wooden bar rings at these multiples; the higher ones are fainter and die sooner. */
const PARTIALS = [
  { multiple: 1, share: 1, life: 1 },
  { multiple: 2, share: 0.12, life: 0.7 },
  { multiple: 3.93, share: 0.22, life: 0.3 },
  { multiple: 9.2, share: 0.05, life: 0.1 },
];
const ATTACK_MS = 3; // a sound that starts at full strength clicks
const SILENT = Math.log(1000);
const TAIL_MS = 30;

/** Plays notes on a soft mallet instrument. */
export function play(notes: readonly Note[]): Float32Array {
  const toSamples = (ms: number) => Math.round((ms * SAMPLE_RATE) / 1000);
  const lengthMs = Math.max(...notes.map(({ atMs, ringMs }) => atMs + ringMs)) + TAIL_MS;
  const sound = new Float32Array(toSamples(lengthMs));
  for (const { hz, atMs, ringMs, loudness } of notes) {
    const start = toSamples(atMs);
    for (let at = start; at < sound.length; at++) {
      const seconds = (at - start) / SAMPLE_RATE;
      const attack = Math.min(1, (seconds * 1000) / ATTACK_MS);
      for (const { multiple, share, life } of PARTIALS) {
        const fade = Math.exp((-SILENT * seconds * 1000) / (ringMs * life));
        sound[at]! +=
          loudness * attack * share * fade * Math.sin(2 * Math.PI * hz * multiple * seconds);
      }
    }
  }
  return limit(sound);
}

/** Notes that ring together must not be cut off at the top, nor end in a click. */
function limit(sound: Float32Array): Float32Array {
  const fadeLength = (TAIL_MS * SAMPLE_RATE) / 1000;
  return sound.map(
    (sample, at) => Math.tanh(sample) * Math.min(1, (sound.length - 1 - at) / fadeLength),
  );
}
