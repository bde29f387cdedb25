export { getPercentColor } from './getPercentColor';
export { getTrackColor } from './getTrackColor';
export { getWordScoreColor } from './getWordScoreColor';
export { perTheme } from './perTheme';
export { BASE_WIDTH, fontScale, scale, scaleObject } from './scale';
export { darkColors, lightColors, type ThemeColors } from './colors';
export { contrast, getLettersOn, toTextShade } from './readable';
export {
  createTheme,
  darkTheme,
  getScreenWidth,
  lightTheme,
  type Theme,
  type ThemeMode,
  themes,
} from './theme';
export {
  ALWAYS_LIGHT,
  type ThemeContextValue,
  type ThemeControl,
  ThemeProvider,
  type ThemeSetting,
  useTheme,
  useThemeMode,
} from './ThemeProvider';
