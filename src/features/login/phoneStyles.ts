import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

export const createMultiLoginStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.sm },
    back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    pressed: { opacity: 0.6 },
    title: { ...typography.textStyles.h3, color: colors.text.primary },
    form: { padding: spacing.lg, gap: spacing.md },
    field: {
      height: 48,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.base,
      fontSize: typography.fontSize.base,
      color: colors.text.primary,
      backgroundColor: colors.background.secondary,
      outlineColor: colors.primary, // of the ring that browsers draw around the focused field
    },
    codeRow: { flexDirection: 'row', gap: spacing.spacing[3] },
    code: { flex: 1, minWidth: 0 },
    send: {
      minWidth: 110,
      height: 48,
      paddingHorizontal: spacing.spacing[3],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.background.secondary,
    },
    sendLabel: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.medium,
      color: colors.primary,
    },
    inactive: { color: colors.text.tertiary },
    submit: { marginTop: spacing.sm },
  });
