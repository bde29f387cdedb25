import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

import { CHAPTER_HEIGHT, ROW_HEIGHT } from './pathRows';

const NODE = 56;
const WAY = 6;

export const createStyles = perTheme(({ colors, spacing, typography, screen }) => {
  const margin = spacing.md;
  const cell = (screen.width - 2 * margin) / 5;
  return StyleSheet.create({
    subtitle: {
      ...typography.textStyles.caption,
      paddingBottom: spacing.sm,
      textAlign: 'center',
      fontVariant: ['tabular-nums'],
      color: colors.text.secondary,
    },
    list: { paddingHorizontal: margin, paddingBottom: spacing.xl },
    chapter: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      height: CHAPTER_HEIGHT,
      paddingHorizontal: spacing.sm,
    },
    chapterTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    row: { flexDirection: 'row', height: ROW_HEIGHT },
    cell: { width: cell, alignItems: 'center' },
    reversed: { flexDirection: 'row-reverse' },
    way: { position: 'absolute', backgroundColor: colors.border.light },
    right: { top: (NODE - WAY) / 2, left: cell / 2, width: cell, height: WAY },
    left: { top: (NODE - WAY) / 2, right: cell / 2, width: cell, height: WAY },
    down: { top: NODE / 2, left: (cell - WAY) / 2, width: WAY, height: ROW_HEIGHT },
    pulse: { position: 'absolute', width: NODE, height: NODE, borderRadius: NODE / 2 },
    node: {
      width: NODE,
      height: NODE,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 3,
      borderRadius: NODE / 2,
      borderColor: colors.border.light,
      backgroundColor: colors.background.secondary,
    },
    number: {
      fontSize: typography.fontSize.lg,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.inverse,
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
