/*
 * Builds the styles for the word card, the input and the evaluation from the theme's colours,
 * spacing and typography. The screen calls it on rendering and passes the result on to
 * EvaluationView, so a new theme reaches both.
 */
import { StyleSheet } from 'react-native';

import { getTrackColor, type Theme } from '@/theme';

/** The one style table of the sentence challenge. */
export const createStyles = ({ colors, spacing, typography }: Theme) => {
  // React Native takes lineHeight as an absolute size, not as a factor, so the relaxed factor is
  // multiplied by the font size for the running text.
  const { fontSize, fontWeight, textStyles, lineHeight } = typography;
  // Some entries are made to be laid over others, and the later one wins: italic after text
  // replaces its colour, improved after card adds the left edge. In a score row the label's width
  // of 80 and the number's minimum of 40 leave the tracks equally long, so that the bars can be
  // compared. A track hides what overflows, and its radius of 4 is half its height of 8, which
  // rounds the ends fully.
  return StyleSheet.create({
    wordCard: {
      alignItems: 'center',
      gap: spacing.xs,
      padding: spacing.lg,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.background.secondary,
    },
    word: { ...textStyles.h1, textAlign: 'center', color: colors.text.primary },
    meaning: { ...textStyles.body, textAlign: 'center', color: colors.text.secondary },
    collocations: {
      alignSelf: 'stretch',
      gap: spacing.xs,
      marginTop: spacing.sm,
      paddingTop: spacing.md,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.dark,
    },
    label: { ...textStyles.caption, color: colors.text.tertiary },
    pattern: { ...textStyles.body, color: colors.primary },

    prompt: { ...textStyles.bodyMedium, color: colors.text.primary },
    input: {
      ...textStyles.body,
      minHeight: 120,
      padding: spacing.md,
      borderWidth: 1,
      borderColor: colors.border.dark,
      borderRadius: spacing.borderRadius.md,
      color: colors.text.primary,
      backgroundColor: colors.card,
    },
    error: { ...textStyles.caption, color: colors.error },
    evaluating: { height: 200 },

    total: { alignItems: 'center' },
    totalScore: {
      fontSize: 48,
      lineHeight: 58,
      fontWeight: fontWeight.bold,
      color: colors.primary,
    },
    card: {
      gap: spacing.sm,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    cardTitle: { ...textStyles.bodyMedium, color: colors.text.primary },
    text: {
      fontSize: fontSize.base,
      lineHeight: fontSize.base * lineHeight.relaxed,
      color: colors.text.secondary,
    },
    italic: { fontStyle: 'italic', color: colors.text.primary },
    improved: { borderLeftWidth: 4, borderLeftColor: colors.secondary },
    scoreRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    scoreLabel: { ...textStyles.caption, width: 80, color: colors.text.secondary },
    track: {
      flex: 1,
      height: 8,
      overflow: 'hidden',
      borderRadius: 4,
      backgroundColor: getTrackColor(colors),
    },
    bar: { height: 8, borderRadius: 4 },
    score: {
      ...textStyles.caption,
      minWidth: 40,
      textAlign: 'right',
      fontWeight: fontWeight.semibold,
      color: colors.text.primary,
    },
    buttons: { flexDirection: 'row', gap: spacing.spacing[3] },
    button: { flex: 1 },
  });
};

/**
 * Derived from the function, so a style added or renamed there is known at once wherever the table
 * is passed as a prop.
 */
export type ChallengeStyles = ReturnType<typeof createStyles>;
