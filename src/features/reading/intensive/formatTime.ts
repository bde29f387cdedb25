const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** Minutes and seconds, "01:05"; the minutes go on past an hour. */
export const formatTime = (seconds: number): string =>
  `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`;
