import type { ThemeColors } from './colors';

/** What a progress bar has still before it: a calm line on any of the theme's surfaces. */
export const getTrackColor = ({ text }: ThemeColors): string => `${text.tertiary}2A`;
