import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

export type ResultStyles = ReturnType<typeof createStyles>;

const RING = 120;

/** How a finished lesson and a finished practice look. */
export const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    column: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.lg,
      padding: spacing.lg,
    },
    title: { ...typography.textStyles.h2, color: colors.text.primary },
    score: {
      fontSize: typography.fontSize['5xl'],
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
    },
    scoreLabel: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.normal,
      color: colors.text.secondary,
    },
    ring: {
      width: RING,
      height: RING,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 6,
      borderRadius: RING / 2,
    },
    ringScore: {
      fontSize: typography.fontSize['4xl'],
      lineHeight: typography.fontSize['4xl'] * typography.lineHeight.tight,
      fontWeight: typography.fontWeight.bold,
    },
    counts: { flexDirection: 'row', gap: spacing['2xl'] },
    count: { alignItems: 'center', gap: spacing.xs },
    number: { ...typography.textStyles.h2 },
    right: { color: colors.success },
    wrong: { color: colors.error },
    label: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    footer: { gap: spacing.sm },
    buttons: { flexDirection: 'row', gap: spacing.spacing[3] },
    button: { flex: 1 },
  });
