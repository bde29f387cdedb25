import { SAMPLE_RATE } from './samples';

const FRAME_MS = 20;
const FRAME = (SAMPLE_RATE * FRAME_MS) / 1000;
/** Of 32768: a quiet room stays below it, a whisper close to the phone doesn't. */
export const QUIETEST_SPEECH = 250;
const SHORTEST_SPEECH_MS = 100;

export interface VoiceActivity {
  /** From the first to the last voiced moment; both 0 when nobody spoke. */
  from: number;
  to: number;
  voicedMs: number;
  /** The silences between. */
  pausesMs: number[];
  /** How much the voice rises and falls: the deviation of its loudness, in decibels. */
  liveliness: number;
}

/** When somebody speaks in a recording; positions are counted in samples. */
export function findVoice(samples: Int16Array): VoiceActivity {
  const levels = frameLevels(samples);
  const noise = [...levels].sort((a, b) => a - b)[Math.floor(levels.length / 10)] ?? 0;
  const loudest = Math.max(0, ...levels);
  const threshold = Math.max(QUIETEST_SPEECH, Math.min(3 * noise, loudest / 3), loudest / 30);
  const voiced = levels.flatMap((level, frame) => (level >= threshold ? [frame] : []));
  const voicedMs = voiced.length * FRAME_MS;
  if (voicedMs < SHORTEST_SPEECH_MS)
    return { from: 0, to: 0, voicedMs: 0, pausesMs: [], liveliness: 0 };
  const gaps = voiced.slice(1).map((frame, i) => (frame - voiced[i]! - 1) * FRAME_MS);
  return {
    from: voiced[0]! * FRAME,
    to: Math.min(samples.length, (voiced.at(-1)! + 1) * FRAME),
    voicedMs,
    pausesMs: gaps.filter((gap) => gap > 0),
    liveliness: deviation(voiced.map((frame) => 20 * Math.log10(levels[frame]!))),
  };
}

/** The mean loudness of every 20 ms. */
export function frameLevels(samples: Int16Array): number[] {
  const levels: number[] = [];
  for (let at = 0; at + FRAME <= samples.length; at += FRAME) {
    let sum = 0;
    for (let i = at; i < at + FRAME; i++) sum += samples[i]! ** 2;
    levels.push(Math.sqrt(sum / FRAME));
  }
  return levels;
}

function deviation(values: readonly number[]): number {
  const mean = values.reduce((sum, value) => sum + value, 0) / values.length;
  return Math.sqrt(values.reduce((sum, value) => sum + (value - mean) ** 2, 0) / values.length);
}
