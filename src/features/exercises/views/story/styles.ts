import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

export const createStyles = perTheme(({ colors, spacing, typography, scale }) =>
  StyleSheet.create({
    line: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.sm },
    speaker: {
      width: scale(76),
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
    },
    bubble: {
      flex: 1,
      flexDirection: 'row',
      gap: spacing.sm,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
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
