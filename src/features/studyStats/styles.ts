/*
 * Builds the styles shared by the heat map, the day sheet and the screen around them from the
 * colours, spacing and type of the theme. The screen creates them once and hands them down as a
 * prop.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * Labels with monthLabel are positioned absolutely and give their row no height, hence the fixed
 * height of months. In word, overflow is hidden so that the background follows the round corners.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    head: { gap: spacing.xs },
    title: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    text: { ...typography.textStyles.caption, color: colors.text.secondary },
    years: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
    map: {
      gap: spacing.spacing[3],
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    months: { height: 18 },
    month: { ...typography.textStyles.small, color: colors.text.secondary },
    monthLabel: { position: 'absolute' },
    legend: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: spacing.xs,
    },
    dot: { width: 10, height: 10, borderRadius: 3 },
    // Its height hardly changes when the words have come.
    day: { minHeight: 240, gap: spacing.md },
    words: { gap: spacing.sm },
    wordsTitle: { ...typography.textStyles.body, fontWeight: '600', color: colors.text.primary },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
    word: {
      ...typography.textStyles.caption,
      overflow: 'hidden',
      paddingHorizontal: spacing.spacing[3],
      paddingVertical: spacing.xs,
      borderRadius: spacing.borderRadius.full,
      color: colors.primary,
      backgroundColor: colors.tint,
    },
  }),
);

/**
 * Taken from the factory, so the type follows when a style is added or removed.
 */
export type StudyStatsStyles = ReturnType<typeof createStyles>;
