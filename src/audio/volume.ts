/*
 * Turns a chunk of 16-bit samples into one level and keeps a short history of such levels for a
 * waveform.
 */
import { fromBase64 } from '@/platform/audio/pcm';

const MOST_SAMPLES = 128;

/** How loud a `PcmAudioChunk` is, from 0 to 1, as a waveform shows it. */
export function calculateVolumeFromBase64(chunk: string): number {
  let bytes: Uint8Array;
  try {
    bytes = fromBase64(chunk);
  } catch {
    return 0; // not base64
  }
  // A sample takes two bytes; an odd one at the end is dropped, and a single byte leaves no sample
  // to divide by.
  const length = bytes.length >> 1;
  if (length === 0) return 0;
  const view = new DataView(bytes.buffer);
  const count = Math.min(length, MOST_SAMPLES);
  let sum = 0;
  // Spreads the picks over the whole chunk: of 1000 samples it reads 128, the second being number
  // floor(1000 / 128) = 7.
  for (let i = 0; i < count; i++)
    sum += view.getInt16(2 * Math.floor((i * length) / count), true) ** 2;
  const rms = Math.sqrt(sum / count) / 32768;
  // The root lifts quiet sounds: an rms of 0.03 gives 0.3, and anything from a third upwards gives
  // 1.
  return Math.min(1, Math.sqrt(3 * rms));
}

const KEPT_LEVELS = 50;

/**
 * Gives a new array and leaves `history` as it was: at most the newest 49 levels stay, and the new
 * one makes 50.
 */
export const addLevel = (history: readonly number[], chunk: string): number[] => [
  ...history.slice(1 - KEPT_LEVELS),
  calculateVolumeFromBase64(chunk),
];
