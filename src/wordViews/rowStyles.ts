import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/** For all rows of a list; built once by its screen. */
export const createRowStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    line: {
      marginHorizontal: spacing.lg,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.border.light,
    },
    /** A row and the control beside it. */
    pair: { flexDirection: 'row', alignItems: 'center' },
    /** A row that shares its line takes what the control leaves. */
    besideControl: { flex: 1 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      minHeight: 64,
      paddingVertical: 10,
    },
    texts: { flex: 1, gap: 2 },
    word: {
      fontSize: 17,
      lineHeight: 24,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    longWord: { fontSize: 15 },
    meaning: {
      fontSize: typography.fontSize.sm,
      lineHeight: typography.fontSize.sm * 1.4,
      color: colors.text.secondary,
    },
    pos: { color: colors.primary },
    extra: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
  });

export type RowStyles = ReturnType<typeof createRowStyles>;
