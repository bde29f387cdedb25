/*
 * Builds the one style sheet of the learning path from the colours, spacing and typography of a
 * theme. The screen calls createStyles and passes the result down, so the sections need not build
 * sheets of their own.
 */
import { StyleSheet, type TextStyle } from 'react-native';

import { perTheme } from '@/theme';

export const createStyles = perTheme(({ colors, spacing, typography }) => {
  // Shared by the numbers. Tabular digits are equally wide, so a number keeps its place when a
  // digit changes. It is spread after the text style where there is one, so that its weight wins.
  const figure: TextStyle = { fontWeight: '700', fontVariant: ['tabular-nums'] };
  // Some values depend on each other. The dayBar is 84 high and aligned to its end, so bars grow
  // up from a common base; the highest bar of 60 leaves 24 for the gap and the count above it.
  // React Native takes lineHeight as a length and not as a factor, hence the product in done: a
  // size of 30 and a factor of 1.2 would give 36. The hidden overflow of level lets its background
  // follow the rounded corners. Each figureBox has flex 1, so three or four of them share the row
  // equally.
  return StyleSheet.create({
    card: {
      gap: spacing.md,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    section: { gap: spacing.spacing[3] },
    sectionTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing[3] },
    grow: { flex: 1 },
    label: {
      ...typography.textStyles.caption,
      color: colors.text.secondary,
    },
    phase: { ...typography.textStyles.h3, fontWeight: '700', color: colors.text.primary },
    level: {
      ...typography.textStyles.caption,
      ...figure,
      overflow: 'hidden',
      paddingHorizontal: spacing.spacing[3],
      paddingVertical: spacing.xs,
      borderRadius: spacing.borderRadius.full,
      color: colors.onDark,
      backgroundColor: colors.action,
    },
    percent: { ...typography.textStyles.caption, ...figure, color: colors.text.secondary },
    figures: { flexDirection: 'row', alignItems: 'stretch' },
    figureBox: { flex: 1, alignItems: 'center', paddingHorizontal: 2 },
    divider: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: colors.border.dark },
    figure: { ...typography.textStyles.h4, ...figure, color: colors.text.primary },
    figureLabel: {
      ...typography.textStyles.small,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    goals: { flexDirection: 'row', gap: spacing.lg },
    goal: { flex: 1, gap: spacing.xs },
    done: {
      ...figure,
      fontSize: typography.fontSize['3xl'],
      lineHeight: typography.fontSize['3xl'] * typography.lineHeight.tight,
      color: colors.text.primary,
    },
    of: { ...typography.textStyles.caption, color: colors.text.secondary },
    week: { flexDirection: 'row' },
    day: { flex: 1, alignItems: 'center', gap: spacing.xs },
    dayBar: { height: 84, alignItems: 'center', justifyContent: 'flex-end', gap: 2 },
    bar: { width: 20, borderRadius: spacing.borderRadius.sm },
    activeBar: { backgroundColor: colors.primary },
    emptyBar: { backgroundColor: colors.border.dark },
    dayCount: {
      ...typography.textStyles.small,
      fontVariant: ['tabular-nums'],
      color: colors.text.secondary,
    },
    dayLabel: { ...typography.textStyles.small, color: colors.text.secondary },
    tile: {
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.base,
    },
    firstTile: { backgroundColor: colors.action },
  });
});

/**
 * Derived from the sheet, so a section that uses a style not defined above fails to compile.
 */
export type PathStyles = ReturnType<typeof createStyles>;
