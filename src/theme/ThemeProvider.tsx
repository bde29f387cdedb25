import { createContext, type ReactNode, useContext, useMemo } from 'react';

import { useWindowSize } from '@/platform/windowSize/windowSize';
import type { ThemeColors } from './colors';
import { createTheme, type Theme, type ThemeMode } from './theme';

export type ThemeSetting = 'system' | ThemeMode;

/** The setting lives in the application's settings store, which hands it in. */
export interface ThemeControl {
  setting: ThemeSetting;
  effectiveMode: ThemeMode;
  setTheme(setting: ThemeSetting): void;
}

export interface ThemeContextValue extends ThemeControl {
  theme: Theme;
  isDark: boolean;
  isLight: boolean;
  isSystem: boolean;
}

const ThemeContext = createContext<ThemeContextValue | null>(null);

/** For screens that look the same by day and by night. */
export const ALWAYS_LIGHT: ThemeControl = {
  setting: 'light',
  effectiveMode: 'light',
  setTheme() {},
};

interface ThemeProviderProps {
  control: ThemeControl;
  /** In place of the mode's own. */
  colors?: ThemeColors;
  children: ReactNode;
}

export function ThemeProvider({ control, colors, children }: ThemeProviderProps) {
  const { setting, effectiveMode, setTheme } = control;
  const { width, height } = useWindowSize();
  // Every style table is made from this object, so it must stay the same until something changed.
  const theme = useMemo(() => {
    const ofMode = createTheme(effectiveMode, width, height);
    return colors ? { ...ofMode, colors } : ofMode;
  }, [effectiveMode, width, height, colors]);
  const value = useMemo(
    () => ({
      theme,
      setting,
      effectiveMode,
      setTheme,
      isDark: effectiveMode === 'dark',
      isLight: effectiveMode === 'light',
      isSystem: setting === 'system',
    }),
    [theme, setting, effectiveMode, setTheme],
  );
  return <ThemeContext.Provider value={value}>{children}</ThemeContext.Provider>;
}

export function useTheme(): ThemeContextValue {
  const value = useContext(ThemeContext);
  if (!value) throw new Error('useTheme must be used within a ThemeProvider');
  return value;
}

/** Light where no theme is given, as on the first picture. */
export const useThemeMode = (): ThemeMode => useContext(ThemeContext)?.effectiveMode ?? 'light';
