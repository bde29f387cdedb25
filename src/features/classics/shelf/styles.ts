/*
 * Builds the shelf's styles from the theme, with cards sized so that two of them fill the width of
 * the screen.
 */
import { StyleSheet } from 'react-native';

import { CLASSICS } from '@/data/classics';
import { perTheme } from '@/theme';

const { ink, inkMuted, serif, serifBold } = CLASSICS;

export type ShelfStyles = ReturnType<typeof createStyles>;

export const createStyles = perTheme(({ screen, spacing, typography: { fontSize } }) => {
  // Three gaps come off: left edge, middle and right edge. A screen of 390 with a spacing of 16
  // gives (390 - 48) / 2 = 171, and a cover 256.5 high.
  const width = (screen.width - 3 * spacing.md) / 2;
  return StyleSheet.create({
    rows: { padding: spacing.md, gap: spacing.lg },
    row: { gap: spacing.md },
    card: { width, gap: spacing.xs },
    cover: { width, height: width * 1.5 },
    title: { fontFamily: serifBold, fontSize: fontSize.base, color: ink },
    author: { fontFamily: serif, fontStyle: 'italic', fontSize: fontSize.xs, color: inkMuted },
    meta: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
    words: { fontSize: fontSize.xs, color: inkMuted },
  });
});
