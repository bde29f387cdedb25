import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    top: { paddingHorizontal: spacing.lg, paddingBottom: spacing.xs, gap: spacing.sm },
    topOfCards: { paddingTop: spacing.sm },
    topOfQuiz: { paddingBottom: spacing.md },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 44 },
    title: { ...typography.textStyles.sectionTitle, flexShrink: 1, color: colors.text.primary },
    position: {
      ...typography.textStyles.caption,
      fontVariant: ['tabular-nums'],
      color: colors.text.tertiary,
    },
    steps: { flexDirection: 'row', gap: 6 },
    step: { flex: 1, gap: 6 },
    stepTexts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
    stepLabel: { ...typography.textStyles.small, color: colors.text.tertiary },
    activeStepLabel: { fontWeight: typography.fontWeight.semibold, color: colors.text.primary },
    count: {
      ...typography.textStyles.small,
      fontVariant: ['tabular-nums'],
      color: colors.text.secondary,
    },
    question: { flex: 1, paddingHorizontal: spacing.lg },
    break: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sm,
      padding: spacing.lg,
    },
    symbol: { fontSize: 72, marginBottom: spacing.md },
    breakTitle: { ...typography.textStyles.h1, textAlign: 'center', color: colors.text.primary },
    stats: { ...typography.textStyles.h4, textAlign: 'center', color: colors.primary },
    breakText: { ...typography.textStyles.body, textAlign: 'center', color: colors.text.secondary },
  }),
);

export type LearnStyles = ReturnType<typeof createStyles>;
