import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

export type Styles = ReturnType<typeof createStyles>;

export const createStyles = ({ colors, spacing, typography, fontScale }: Theme) =>
  StyleSheet.create({
    page: { gap: spacing.spacing[3] },
    title: {
      fontSize: fontScale(28),
      fontWeight: typography.fontWeight.bold,
      marginBottom: spacing.xs,
      color: colors.text.primary,
    },
    entrance: { height: 56 },
    card: {
      overflow: 'hidden',
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    locked: { opacity: 0.5 },
    bar: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 4 },
    body: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      padding: spacing.spacing[3],
      paddingLeft: spacing.md,
    },
    texts: { flex: 1, gap: 2 },
    name: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    description: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    phrase: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 20 },
    catchphrase: {
      flexShrink: 1,
      fontSize: typography.fontSize.xs,
      fontStyle: 'italic',
      color: colors.text.tertiary,
    },
    lock: { maxWidth: 60, alignItems: 'center', gap: 2 },
    unlock: {
      textAlign: 'center',
      fontSize: typography.fontSize.xxs,
      color: colors.text.tertiary,
    },
  });
