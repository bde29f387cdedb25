/*
 * Builds the styles for the task screen and its rows from the theme. The rows and the reward area
 * receive them as a prop and create none themselves.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * Tabular figures give all digits one width, so count and xp don't shift as their numbers change.
 * The limits on reward and state keep short texts from narrowing the column and long ones from
 * crowding the title.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    section: { gap: spacing.spacing[3] },
    sectionTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    claimedRow: { opacity: 0.7 },
    icon: { width: 32, fontSize: typography.fontSize['2xl'], textAlign: 'center' },
    progress: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      marginTop: spacing.xs,
    },
    bar: { flex: 1 },
    count: {
      ...typography.textStyles.small,
      fontVariant: ['tabular-nums'],
      color: colors.text.secondary,
    },
    reward: {
      minWidth: 72,
      alignItems: 'center',
      gap: spacing.xs,
      paddingVertical: spacing.spacing[3],
    },
    xp: {
      ...typography.textStyles.caption,
      fontWeight: '700',
      fontVariant: ['tabular-nums'],
      color: colors.reward.text,
    },
    state: {
      ...typography.textStyles.small,
      maxWidth: 96,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    empty: {
      ...typography.textStyles.body,
      paddingVertical: spacing.xl,
      textAlign: 'center',
      color: colors.text.secondary,
    },
  }),
);

export type TaskStyles = ReturnType<typeof createStyles>;
