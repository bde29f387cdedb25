import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    page: { paddingTop: spacing.lg, gap: spacing.md },
    warning: {
      ...typography.textStyles.caption,
      padding: spacing.spacing[3],
      overflow: 'hidden',
      borderRadius: spacing.borderRadius.base,
      textAlign: 'center',
      color: colors.error,
      backgroundColor: `${colors.error}15`,
    },
    notSaved: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      padding: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      backgroundColor: `${colors.error}15`,
    },
    notSavedText: { ...typography.textStyles.caption, flex: 1, color: colors.error },
    panel: {
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 48 },
    divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border.medium },
    label: { ...typography.textStyles.body, flex: 1, color: colors.text.primary },
    value: {
      ...typography.textStyles.body,
      fontWeight: typography.fontWeight.semibold,
      fontVariant: ['tabular-nums'],
      color: colors.text.primary,
    },
    note: { ...typography.textStyles.caption, color: colors.text.secondary },
    buttons: { flexDirection: 'row', gap: spacing.spacing[3] },
    button: { flex: 1, flexBasis: 0 },
  }),
);

export type SummaryStyles = ReturnType<typeof createStyles>;
