import { twoDigits } from './twoDigits';

/** "0:05" and "61:40", from whole seconds. */
export const formatClock = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;
