import { StyleSheet } from 'react-native';

import { createStyles as createQuestionStyles } from '@/quiz';
import type { Theme } from '@/theme';

export type GrammarStyles = ReturnType<typeof createStyles>;

/** The look of all grammar questions: that of the other quizzes, and what only grammar has. */
export const createStyles = (theme: Theme) => ({
  ...createQuestionStyles(theme),
  ...sentences(theme),
  ...verdicts(theme),
  ...tables(theme),
  ...hints(theme),
});

const sentences = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    optionList: { gap: 10 },
    sentence: {
      fontSize: typography.fontSize.xl,
      lineHeight: typography.fontSize.xl * typography.lineHeight.normal,
      fontWeight: typography.fontWeight.medium,
      textAlign: 'center',
      color: colors.text.primary,
    },
    slot: {
      fontWeight: typography.fontWeight.bold,
      textDecorationLine: 'underline',
      color: colors.primary,
    },
    errorPart: { textDecorationLine: 'underline', color: colors.error },
    correctText: { color: colors.success },
    incorrectText: { color: colors.error },
    rightAnswer: {
      ...typography.textStyles.body,
      fontWeight: typography.fontWeight.semibold,
      color: colors.success,
    },
    translation: {
      ...typography.textStyles.h4,
      textAlign: 'center',
      color: colors.text.primary,
    },
    placeholder: { ...typography.textStyles.caption, color: colors.text.disabled },

    sentenceCards: { gap: spacing.spacing[3] },
    sentenceCard: {
      flexDirection: 'row',
      gap: spacing.spacing[3],
      padding: spacing.md,
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    sentenceNumber: {
      fontSize: typography.fontSize.sm,
      lineHeight: typography.fontSize.lg * typography.lineHeight.normal,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.tertiary,
    },
    sentenceInCard: {
      flex: 1,
      fontSize: typography.fontSize.lg,
      lineHeight: typography.fontSize.lg * typography.lineHeight.normal,
      color: colors.text.primary,
    },

    activeSlot: { borderColor: colors.primary },
    correctBorder: { borderColor: colors.success },
    incorrectBorder: { borderColor: colors.error },
    correctBox: { borderColor: colors.success, backgroundColor: `${colors.success}14` },
    incorrectBox: { borderColor: colors.error, backgroundColor: `${colors.error}14` },
  });

const verdicts = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    verdicts: { flexDirection: 'row', gap: spacing.spacing[3] },
    verdict: {
      flex: 1,
      alignItems: 'center',
      gap: spacing.sm,
      paddingVertical: spacing.lg,
      borderWidth: 2,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.md,
    },
    verdictText: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
  });

const tables = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    instruction: { ...typography.textStyles.h4, color: colors.text.primary },
    table: {
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.base,
    },
    tableRow: { flexDirection: 'row' },
    tableHeader: { backgroundColor: `${colors.primary}10` },
    tableLine: { borderTopWidth: 1, borderTopColor: colors.border.medium },
    cell: {
      flex: 1,
      minHeight: 52,
      justifyContent: 'center',
      paddingHorizontal: spacing.sm,
      paddingVertical: spacing.xs,
    },
    headerText: {
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
    },
    cellText: {
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      color: colors.text.primary,
    },
    blank: {
      minHeight: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.background.tertiary,
    },
    blankText: {
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
    },
  });

const hints = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    hintButton: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      gap: spacing.xs,
      minHeight: 44,
      paddingHorizontal: spacing.spacing[3],
    },
    hintButtonText: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    hint: {
      ...typography.textStyles.caption,
      alignSelf: 'center',
      textAlign: 'center',
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.spacing[3],
      borderRadius: spacing.borderRadius.sm,
      color: colors.warning,
      backgroundColor: `${colors.warning}14`,
    },
    tipHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sm,
    },
    tipTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    tipRule: { ...typography.textStyles.body, color: colors.text.primary },
    tipBox: {
      gap: spacing.sm,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.background.secondary,
    },
    tipWrong: { ...typography.textStyles.body, color: colors.error },
    tipCorrect: { ...typography.textStyles.body, color: colors.success },
    tipExamples: { ...typography.textStyles.caption, color: colors.text.secondary },
  });
