/*
 * Builds the style sheet that the challenge's lobby, run and ranking share, from the colours,
 * spacing and typography of the theme. Text styles are spread first and then overridden, so the
 * order of the keys matters: a weight or colour placed above the spread could be lost.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * Used for width and height, and halved for the radius, which makes the place a circle: 28 wide,
 * radius 14.
 */
const MEDAL = 28;

/**
 * Each entry has a transparent border one point wide, and myEntry changes just its colour. If
 * myEntry brought the border itself, the learner's row would be laid out differently from its
 * neighbours.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) => {
  // Gives all digits the same width, so that a clock or score doesn't shift while it changes and
  // the figures in the ranking line up. The const keeps the literal type that fontVariant asks
  // for; without it the array would be typed as plain strings.
  const figure = { fontVariant: ['tabular-nums' as const] };
  return StyleSheet.create({
    today: {
      gap: spacing.md,
      padding: spacing.spacing[5],
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.tint,
    },
    date: { ...typography.textStyles.caption, ...figure, color: colors.text.secondary },
    todayTitle: {
      ...typography.textStyles.h2,
      marginTop: -spacing.spacing[3],
      fontWeight: '700',
      color: colors.text.primary,
    },
    played: {
      ...typography.textStyles.caption,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    section: { gap: spacing.spacing[3] },
    sectionTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    board: {
      padding: spacing.xs,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    entry: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      minHeight: 48,
      paddingHorizontal: spacing.spacing[3],
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.md,
    },
    myEntry: { borderColor: colors.primary },
    place: {
      width: MEDAL,
      height: MEDAL,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: MEDAL / 2,
    },
    placeText: {
      ...typography.textStyles.caption,
      ...figure,
      fontWeight: '700',
      color: colors.text.secondary,
    },
    name: { ...typography.textStyles.body, flex: 1, color: colors.text.primary },
    score: {
      ...typography.textStyles.body,
      ...figure,
      fontWeight: '700',
      color: colors.primary,
    },
    run: { flex: 1, gap: spacing.sm, paddingHorizontal: spacing.lg, paddingBottom: spacing.md },
    runTop: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
    clock: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
    // Its cross stands above the edge of the question.
    wayOut: { marginLeft: -10 },
    clockText: { ...typography.textStyles.body, ...figure, fontWeight: '600' },
    runScore: {
      ...typography.textStyles.h3,
      ...figure,
      fontWeight: '700',
      textAlign: 'center',
      color: colors.primary,
    },
    count: {
      ...typography.textStyles.caption,
      ...figure,
      flex: 1,
      textAlign: 'right',
      color: colors.text.secondary,
    },
    // Keeps its line, so that the question stays where it is.
    combo: {
      ...typography.textStyles.caption,
      minHeight: typography.textStyles.caption.lineHeight,
      fontWeight: '700',
      textAlign: 'center',
      color: colors.reward.text,
    },
  });
});

/**
 * Derived from the sheet, so a style added or renamed above is checked wherever the styles are
 * passed on.
 */
export type ChallengeStyles = ReturnType<typeof createStyles>;
