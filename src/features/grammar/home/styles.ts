/*
 * Builds the style sheet that the home screen makes from the theme and passes down to its rows.
 * HomeStyles is derived from the factory's return type, so a new entry reaches the props of the
 * rows without a second declaration. Colours and type sizes come from the theme, while the
 * measures of the path hang on the two constants.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

export type HomeStyles = ReturnType<typeof createStyles>;

/**
 * Width and height of the node, and also the width of the path's column; half of it, 8, is the
 * radius that makes the node a circle.
 */
const NODE = 16;
/** From the top of a unit's row to its node, which stands beside the unit's name. */
const NODE_TOP = 26;

/**
 * The path stretches to the height of its row, which includes the bottom margin of the card.
 * lineBelow takes what the 26 of lineAbove and the 16 of the node leave, so in a row 120 high it
 * measures 78 and meets the next row's lineAbove without a gap. A margin on unitRow itself would
 * break the line. The minimum width of percent keeps the bars beside it equally long for 5% and
 * 45%.
 */
export const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: { paddingHorizontal: spacing.lg, paddingTop: spacing.sm, paddingBottom: 32 },

    overallPercent: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    barRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing[3] },
    percent: {
      minWidth: 36,
      textAlign: 'right',
      fontSize: typography.fontSize.xs,
      color: colors.text.secondary,
    },

    levelHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      paddingTop: spacing.lg,
      paddingBottom: spacing.spacing[3],
    },
    levelBadge: {
      paddingHorizontal: 10,
      paddingVertical: 3,
      borderRadius: spacing.borderRadius.full,
    },
    levelBadgeText: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.bold,
      color: colors.onDark,
    },
    levelName: { ...typography.textStyles.h4, flex: 1, color: colors.text.primary },

    unitRow: { flexDirection: 'row', gap: spacing.spacing[3] },
    path: { width: NODE, alignItems: 'center' },
    lineAbove: { width: 2, height: NODE_TOP },
    lineBelow: { width: 2, flex: 1 },
    node: {
      width: NODE,
      height: NODE,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderColor: colors.border.medium,
      borderRadius: NODE / 2,
    },
    unitCard: {
      flex: 1,
      marginBottom: spacing.spacing[3],
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    unitHeader: { gap: spacing.spacing[3], padding: spacing.md },
    unitTop: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing[3] },
    unitIcon: {
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.base,
    },
    names: { flex: 1, gap: 2 },
    unitName: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    unitCount: { fontSize: typography.fontSize.xs, color: colors.text.secondary },

    point: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      minHeight: 56,
      marginHorizontal: spacing.md,
      paddingVertical: spacing.sm,
      borderBottomWidth: 1,
      borderBottomColor: colors.border.light,
    },
    lastPoint: { borderBottomWidth: 0, marginBottom: spacing.xs },
    status: { width: 20, alignItems: 'center' },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.border.medium },
    pointName: { fontSize: typography.fontSize.sm, color: colors.text.primary },
    pointNameEn: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
    score: { fontSize: typography.fontSize.xs, fontWeight: typography.fontWeight.semibold },
  });
