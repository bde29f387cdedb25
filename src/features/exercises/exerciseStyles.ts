import { StyleSheet, type TextStyle } from 'react-native';

import { createStyles as createQuestionStyles, type QuestionStyles } from '@/quiz';
import { perTheme, type Theme } from '@/theme';

/** Has every entry of the question views, so that these can be drawn with it too. */
export type ExerciseStyles = QuestionStyles & Record<keyof ReturnType<typeof session>, TextStyle>;

/** The one table of a session, handed to each of its views. */
export const createStyles = perTheme((theme): ExerciseStyles => ({
  ...createQuestionStyles(theme),
  ...session(theme),
}));

const session = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    question: { flex: 1, paddingHorizontal: spacing.lg, paddingVertical: spacing.sm },
    // Keeps the answers in their places when the buttons come.
    aboveBar: { marginBottom: 80 },
    bar: { flexDirection: 'row', gap: spacing.spacing[3] },
    goOn: { flex: 1 },
    explanation: {
      flexGrow: 0,
      flexShrink: 0,
      maxHeight: '33%',
      marginHorizontal: spacing.lg,
      marginBottom: spacing.spacing[3],
      borderLeftWidth: 4,
      borderLeftColor: colors.primary,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: `${colors.primary}14`,
    },
    explanationContent: { padding: spacing.md },
    explanationText: { ...typography.textStyles.body, color: colors.text.primary },
  });
