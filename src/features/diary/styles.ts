/*
 * Holds the styles for the diary's screen and its parts. The screen builds them once per render
 * and passes them down, so the parts need no theme of their own for them.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/**
 * Taken from the factory, so a style added below is known to every part at once.
 */
export type Styles = ReturnType<typeof createStyles>;

export const createStyles = ({ colors, spacing, typography }: Theme) => {
  // The base for the styles that spread it; what follows a spread wins, as the remark's colour
  // does. React Native takes lineHeight in absolute units, hence the product: a size of 16 gives
  // 24.
  const text = {
    fontSize: typography.fontSize.base,
    lineHeight: 1.5 * typography.fontSize.base,
    color: colors.text.primary,
  };
  // The suffixes 12 and 10 on the primary colour are a hexadecimal alpha, about 7% and 6%, so that
  // colour must be written as #rrggbb. The remark hides its overflow so that its background keeps
  // the rounded corners on iOS.
  return StyleSheet.create({
    topic: {
      gap: spacing.sm,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: `${colors.primary}12`,
    },
    card: {
      gap: spacing.spacing[3],
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    finished: { gap: spacing.lg },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
    between: { justifyContent: 'space-between' },
    label: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.secondary,
    },
    question: { ...text, fontWeight: typography.fontWeight.semibold },
    translation: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    part: { gap: spacing.xs },
    text,
    remark: {
      ...text,
      padding: spacing.spacing[3],
      overflow: 'hidden',
      borderRadius: spacing.borderRadius.sm,
      color: colors.primary,
      backgroundColor: `${colors.primary}10`,
    },
    score: {
      fontSize: typography.fontSize.xl,
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
    },
    title: { ...text, fontWeight: typography.fontWeight.semibold },
    form: { gap: spacing.sm },
    hint: {
      fontSize: typography.fontSize.sm,
      lineHeight: 1.5 * typography.fontSize.sm,
      color: colors.text.secondary,
    },
    input: {
      ...text,
      minHeight: 150,
      padding: spacing.spacing[3],
      borderWidth: 1,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.base,
      textAlignVertical: 'top',
      // A browser draws its own ring whatever the width, unless the style is another one.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    count: {
      textAlign: 'right',
      fontSize: typography.fontSize.xs,
      color: colors.text.tertiary,
    },
  });
};
