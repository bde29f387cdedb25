/*
 * Checks the level of small hand-made sounds to three decimals, and that input without a whole
 * sample counts as silence.
 */
import { toBase64 } from '@/platform/audio/pcm';

import { calculateVolumeFromBase64 } from './volume';

const chunk = (...samples: number[]) => toBase64(new Uint8Array(new Int16Array(samples).buffer));

// The wave: its rms is 4096 / 32768 / √2 = 0.088, and √(3 × 0.088) = 0.515.
test.each<[string, string, number]>([
  ['silence', chunk(0, 0, 0), 0],
  ['a wave', chunk(0, 4096, 0, -4096), 0.515],
  ['a steady level', chunk(...Array<number>(10).fill(1000)), 0.303],
  ['the loudest there is', chunk(...Array<number>(1000).fill(-32768)), 1],
  ['a single byte', toBase64(new Uint8Array([1])), 0],
  ['no base64', '*', 0],
])('tells how loud %s is', (_, sound, level) => {
  expect(calculateVolumeFromBase64(sound)).toBeCloseTo(level, 3);
});
