import { twoDigits } from '@/twoDigits';

/** Minutes and seconds, "01:05"; the minutes go on past an hour. */
export const formatTime = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(Math.floor(seconds % 60))}`;
