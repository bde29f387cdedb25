import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

import {
  CHAPTER_HEIGHT,
  getCellWidth,
  getMapMargin,
  LAST_ROW_HEIGHT,
  NODE,
  ROW_HEIGHT,
} from './pathRows';

export const BIRD = 35;
/** Its feet stand inside the level. */
const FEET = 3;

export const createStyles = perTheme((theme) => {
  const { colors, spacing, typography } = theme;
  const cell = getCellWidth(theme);
  return StyleSheet.create({
    subtitle: {
      ...typography.textStyles.caption,
      paddingBottom: spacing.sm,
      textAlign: 'center',
      fontVariant: ['tabular-nums'],
      color: colors.text.secondary,
    },
    list: { paddingHorizontal: getMapMargin(theme), paddingBottom: spacing.xl },
    chapter: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      height: CHAPTER_HEIGHT,
    },
    chapterTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    row: { flexDirection: 'row', height: ROW_HEIGHT },
    lastRow: { height: LAST_ROW_HEIGHT },
    cell: { width: cell, alignItems: 'center' },
    reversed: { flexDirection: 'row-reverse' },
    bird: { position: 'absolute', top: FEET - BIRD, left: (cell - NODE) / 2 + 6, zIndex: 1 },
    pulse: { position: 'absolute', width: NODE, height: NODE, borderRadius: NODE / 2 },
    node: {
      width: NODE,
      height: NODE,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 3,
      borderRadius: NODE / 2,
      borderColor: colors.background.tertiary,
      backgroundColor: colors.background.secondary,
    },
    number: {
      fontSize: typography.fontSize.lg,
      fontWeight: typography.fontWeight.bold,
    },
    crown: {
      position: 'absolute',
      top: -10,
      right: (cell - NODE) / 2 - 6,
      fontSize: typography.fontSize.lg,
    },
    stars: {
      flexDirection: 'row',
      marginTop: 4,
      paddingHorizontal: 2,
      // The way down passes behind them.
      backgroundColor: colors.background.primary,
    },
  });
});

export type MapStyles = ReturnType<typeof createStyles>;
