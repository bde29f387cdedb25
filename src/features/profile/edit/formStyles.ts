/*
 * Builds the style sheet of the profile form from the theme. Each call makes a new sheet, so a
 * field such as TextField takes the finished result as a prop. Styles for a state, such as wrong
 * or selected, hold only what changes and must follow their base style in the array, where the
 * later entry wins.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

export type FormStyles = ReturnType<typeof createStyles>;

/**
 * The input has a bottom border in the surface colour from the start, so an error changes its
 * colour without moving the layout; option does the same with its own border. In selected, 12 is
 * appended to the colour as text: after a six-digit hex colour it is the alpha, 18 of 255 or about
 * 7 %.
 */
export const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    form: { gap: spacing.spacing[5] },
    field: { gap: spacing.sm },
    label: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.secondary,
    },
    input: {
      minHeight: 52,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
      borderBottomWidth: 2,
      borderBottomColor: colors.surface,
      fontSize: typography.fontSize.base,
      color: colors.text.primary,
      backgroundColor: colors.surface,
    },
    wrong: { borderBottomColor: colors.error },
    notes: { flexDirection: 'row', gap: spacing.sm },
    error: { ...typography.textStyles.small, flex: 1, color: colors.error },
    length: {
      ...typography.textStyles.small,
      fontVariant: ['tabular-nums'],
      color: colors.text.tertiary,
    },

    options: { flexDirection: 'row', gap: spacing.spacing[3] },
    option: {
      flex: 1,
      minHeight: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.surface,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    selected: { borderColor: colors.primary, backgroundColor: `${colors.primary}12` },
    optionLabel: { fontSize: typography.fontSize.base, color: colors.text.primary },
    selectedLabel: { fontWeight: typography.fontWeight.medium, color: colors.primary },

    row: { flexDirection: 'row', alignItems: 'center' },
    rowText: { flex: 1, fontSize: typography.fontSize.base, color: colors.text.primary },
    placeholder: { color: colors.text.secondary },
  });
