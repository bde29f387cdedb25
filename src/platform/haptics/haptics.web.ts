import type { Haptics } from './types';

const IMPACTS_MS = { light: 10, medium: 20, heavy: 40 };
const NOTICES_MS = { success: [20, 60, 20], warning: [40, 80, 40] };

function vibrate(pattern: number | number[]) {
  // Before the first tap Chromium refuses, and writes an error into the console.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(pattern);
}

export const haptics: Haptics = {
  impact: (strength) => vibrate(IMPACTS_MS[strength]),
  notify: (kind) => vibrate(NOTICES_MS[kind]),
};
