/*
 * Holds the styles that the exam list shares with its rows, built through perTheme.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * Serves as both width and height, which keeps the tile square.
 */
const TILE = 48;

export const createStyles = perTheme(({ colors, spacing, typography }) => {
  // Tabular digits are equally wide, so figures line up from row to row. Without as const the
  // array would widen to string[], which the style type refuses.
  const figure = { ...typography.textStyles.small, fontVariant: ['tabular-nums' as const] };
  return StyleSheet.create({
    subtitle: {
      ...typography.textStyles.body,
      paddingHorizontal: spacing.lg,
      paddingBottom: spacing.sm,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    tile: {
      width: TILE,
      height: TILE,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.md,
    },
    figures: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      columnGap: spacing.sm,
    },
    size: { ...figure, color: colors.text.secondary },
    best: { ...figure, fontWeight: '700' },
  });
});

export type ExamListStyles = ReturnType<typeof createStyles>;
