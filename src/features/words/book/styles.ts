import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

export const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    headerButtons: { flexDirection: 'row' },
    search: { flexDirection: 'row', paddingHorizontal: spacing.lg, paddingBottom: spacing.sm },

    stats: {
      flexDirection: 'row',
      marginHorizontal: spacing.lg,
      paddingVertical: spacing.spacing[3],
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    stat: { flex: 1, alignItems: 'center', gap: 2 },
    statNumber: {
      fontSize: typography.fontSize.xl,
      fontWeight: typography.fontWeight.bold,
      fontVariant: ['tabular-nums'],
    },
    statLabel: { fontSize: typography.fontSize.xs, color: colors.text.secondary },

    letters: { flexGrow: 0, marginTop: spacing.spacing[3] },
    letterRow: { gap: 6, paddingHorizontal: spacing.lg },
    letter: {
      width: 44,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.surface,
    },
    emptyLetter: { opacity: 0.4 },
    letterText: {
      fontSize: typography.fontSize.base,
      lineHeight: 20,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    letterCount: {
      fontSize: typography.fontSize.xxs,
      lineHeight: 14,
      fontVariant: ['tabular-nums'],
      color: colors.text.tertiary,
    },

    matches: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.sm,
      paddingHorizontal: spacing.lg,
      paddingTop: spacing.spacing[3],
      paddingBottom: spacing.sm,
    },
    matchesName: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
    },
    matchesCount: {
      flexShrink: 1,
      fontSize: typography.fontSize.xs,
      fontVariant: ['tabular-nums'],
      color: colors.text.tertiary,
    },
    filters: { flexDirection: 'row', gap: spacing.sm, paddingHorizontal: spacing.lg },
    filter: {
      // Longer names take more of the line.
      flexGrow: 1,
      flexShrink: 1,
      paddingHorizontal: 6,
      minHeight: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.surface,
    },
    filterText: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.secondary,
    },
    selectedText: { color: colors.text.inverse },

    content: { flex: 1, marginTop: spacing.xs },
  });

export type BookStyles = ReturnType<typeof createStyles>;
