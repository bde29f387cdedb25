/*
 * Holds the looks shared by StoryView and StoryQuestion, built from the theme.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * The question style sets the width of its left border but no colour, which StoryQuestion adds by
 * state. The flex of judgement gives True and False equal halves of their row.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    line: { flexDirection: 'row', gap: spacing.sm },
    texts: { flex: 1, gap: spacing.xs },
    text: { ...typography.textStyles.body, color: colors.text.primary },
    translation: { ...typography.textStyles.caption, color: colors.text.tertiary },
    question: {
      gap: spacing.spacing[3],
      paddingLeft: spacing.md,
      borderLeftWidth: 4,
    },
    questionText: {
      ...typography.textStyles.body,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    options: { gap: spacing.sm },
    judgements: { flexDirection: 'row', gap: spacing.spacing[3] },
    judgement: { flex: 1 },
    end: { alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.md },
    endTitle: { ...typography.textStyles.h4, color: colors.text.primary },
  }),
);
