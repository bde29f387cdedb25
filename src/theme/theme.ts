/*
 * Puts a theme together from a mode and a window size: the mode picks the colours, the width sets
 * the sizes. Callers of the theme's own scaling functions pass only a size, as the width is
 * already bound.
 */
import { getWindowSize } from '@/platform/windowSize/windowSize';

import { darkColors, lightColors, type ThemeColors } from './colors';
import { BASE_WIDTH, fontScale, scale } from './scale';
import { createScaledSpacing, type Spacing } from './spacing';
import { createScaledTypography, type Typography } from './typography';

export type ThemeMode = 'light' | 'dark';

export interface Theme {
  mode: ThemeMode;
  colors: ThemeColors;
  typography: Typography;
  spacing: Spacing;
  screen: { width: number; height: number };
  scale(size: number): number;
  fontScale(size: number): number;
}

export const getScreenWidth = (): number => getWindowSize().width;

export function createTheme(
  mode: ThemeMode,
  width: number,
  height: number = getWindowSize().height,
): Theme {
  return {
    mode,
    colors: mode === 'light' ? lightColors : darkColors,
    typography: createScaledTypography(width),
    spacing: createScaledSpacing(width),
    screen: { width, height },
    // At a width of 450, a size of 100 becomes 110 here and 106 as a font.
    scale: (size) => scale(size, width),
    fontScale: (size) => fontScale(size, width),
  };
}

/**
 * The height is left out, so it is read from the window once, while this module loads.
 */
export const lightTheme = createTheme('light', BASE_WIDTH);
export const darkTheme = createTheme('dark', BASE_WIDTH);
export const themes = { light: lightTheme, dark: darkTheme };
