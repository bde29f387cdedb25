/*
 * Sends two seconds of a 210 Hz tone through the stretcher in portions of 1600 samples and checks
 * length, pitch and joints.
 */
import { SAMPLE_RATE } from '@/platform/audio/types';

import { createStretcher } from './createStretcher';

const HZ = 210;
const tone = Float32Array.from({ length: 2 * SAMPLE_RATE }, (_, i) =>
  Math.sin((2 * Math.PI * HZ * i) / SAMPLE_RATE),
);

function stretch(rate: number) {
  const push = createStretcher();
  const heard: number[] = [];
  for (let at = 0; at < tone.length; at += 1600)
    heard.push(...push(tone.slice(at, at + 1600), rate));
  return heard;
}

/**
 * Each wave rises through zero once.
 */
const countWaves = (sound: readonly number[]) =>
  sound.filter((sample, i) => sample >= 0 && (sound[i - 1] ?? 0) < 0).length;

it.each([0.5, 0.75, 1.25, 1.5])('speaks %s times as fast with the same pitch', (rate) => {
  const heard = stretch(rate);
  const seconds = heard.length / SAMPLE_RATE;
  expect(Math.abs(seconds - 2 / rate)).toBeLessThan(0.1);
  expect(Math.abs(countWaves(heard) / seconds - HZ)).toBeLessThan(3);
  // No click and no hole where the pieces meet.
  const steps = heard.slice(1).map((sample, i) => Math.abs(sample - heard[i]!));
  // The tone itself moves at most 2π × 210 / 16000 ≈ 0.08 per sample; a badly fitted joint would
  // jump further.
  expect(Math.max(...steps)).toBeLessThan(0.12);
  // Every 10 ms hold 2.1 waves, so each window must reach a peak near 1.
  const quietest = Math.min(
    ...Array.from({ length: 50 }, (_, i) => Math.max(...heard.slice(i * 160, i * 160 + 160))),
  );
  expect(quietest).toBeGreaterThan(0.9);
});
