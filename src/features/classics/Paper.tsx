import type { ComponentType, ReactNode } from 'react';

import { CLASSICS } from '@/data/classics';
import { ALWAYS_LIGHT, lightColors, type ThemeColors, ThemeProvider } from '@/theme';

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
    return (
      <Paper>
        <View />
      </Paper>
    );
  };
