import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useCallback } from 'react';

import { CLASSICS } from '@/data/classics';
import { statusBar } from '@/platform/statusBar/statusBar';
import { ALWAYS_LIGHT, lightColors, type ThemeColors, ThemeProvider, useTheme } from '@/theme';

const { paper, paperDeep, ink, inkMuted, inkFaint, accent, cardBg, divider } = CLASSICS;

const COLORS: ThemeColors = {
  ...lightColors,
  primary: accent,
  action: accent,
  background: { primary: paper, secondary: paperDeep, tertiary: paperDeep },
  surface: paperDeep,
  card: cardBg,
  sheet: paper,
  text: {
    ...lightColors.text,
    primary: ink,
    secondary: inkMuted,
    tertiary: inkMuted,
    disabled: inkFaint,
  },
  border: { light: divider, medium: divider, dark: inkFaint },
};

/**
 * Shows everything below it as ink on paper, by day and by night. What lies in a `Layer`, such as the content of a
 * `Sheet`, stands outside and needs its own.
 */
export const Paper = ({ children }: { children: ReactNode }) => (
  <ThemeProvider control={ALWAYS_LIGHT} colors={COLORS}>
    {children}
  </ThemeProvider>
);

export const onPaper = (View: ComponentType) =>
  function OnPaper() {
    const { isDark } = useTheme();
    useFocusEffect(
      useCallback(() => {
        if (!isDark) return;
        statusBar.setStyle('dark');
        return () => statusBar.setStyle('light');
      }, [isDark]),
    );
    return (
      <Paper>
        <View />
      </Paper>
    );
  };
