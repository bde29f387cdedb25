/*
 * Holds the feedback sounds as plain data, which tools/sounds/main.ts has `play` mix and then
 * saves as one MP3 per key. The order in a list is free, since `atMs` alone places a note.
 */
import type { Note } from './mallet';

/**
 * An octave doubles the frequency: C5 at 523.25 gives C6 at 1046.5.
 */
const C5 = 523.25;
const E5 = 659.26;
const G5 = 783.99;
const A4 = 440;
const F4 = 349.23;
const C6 = 1046.5;
const E6 = 1318.51;
const G6 = 1567.98;

/** Right goes up and rings, wrong sinks softly and is soon over: it comforts and doesn't scold. */
export const FEEDBACK_SOUNDS: Record<'correct' | 'wrong' | 'celebration', readonly Note[]> = {
  correct: [
    { hz: G5, atMs: 0, ringMs: 260, loudness: 0.5 },
    { hz: C6, atMs: 85, ringMs: 420, loudness: 0.6 },
  ],
  wrong: [
    { hz: A4, atMs: 0, ringMs: 170, loudness: 0.5 },
    { hz: F4, atMs: 120, ringMs: 240, loudness: 0.5 },
  ],
  celebration: [
    { hz: C5, atMs: 0, ringMs: 500, loudness: 0.4 },
    { hz: E5, atMs: 90, ringMs: 500, loudness: 0.4 },
    { hz: G5, atMs: 180, ringMs: 600, loudness: 0.45 },
    { hz: C6, atMs: 270, ringMs: 900, loudness: 0.5 },
    { hz: E6, atMs: 430, ringMs: 900, loudness: 0.3 },
    { hz: G6, atMs: 520, ringMs: 1000, loudness: 0.25 },
    { hz: C5, atMs: 430, ringMs: 1000, loudness: 0.3 },
  ],
};
