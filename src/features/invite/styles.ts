/*
 * Builds the invitation screen's styles from the theme's colours, spacing and type sizes, through
 * a factory wrapped in `perTheme`.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * The code's minimum height equals its line height, so the card doesn't collapse while the code is
 * an empty string. With a size of 36 and a factor of 1.25, both would be 45. In the input, a
 * `minWidth` of 0 lets the field shrink beside its button in a browser, where inputs have a width
 * of their own.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    card: {
      gap: spacing.sm,
      padding: spacing.spacing[5],
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.tint,
    },
    label: { ...typography.textStyles.caption, color: colors.text.secondary },
    code: {
      minHeight: typography.fontSize['4xl'] * typography.lineHeight.tight,
      marginBottom: spacing.sm,
      fontSize: typography.fontSize['4xl'],
      lineHeight: typography.fontSize['4xl'] * typography.lineHeight.tight,
      fontWeight: typography.fontWeight.bold,
      letterSpacing: 6,
      color: colors.text.primary,
    },
    row: { flexDirection: 'row', gap: spacing.spacing[3] },
    grow: { flex: 1 },
    sectionTitle: {
      ...typography.textStyles.sectionTitle,
      marginTop: spacing.sm,
      color: colors.text.primary,
    },
    input: {
      minWidth: 0,
      minHeight: 52,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
      fontSize: typography.fontSize.base,
      color: colors.text.primary,
      backgroundColor: colors.background.tertiary,
    },
  }),
);
