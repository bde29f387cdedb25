/*
 * The styles shared by the answer panels, built from the theme's colors, spacing and typography.
 * Several of them reserve height, so that a panel keeps its layout when its content changes.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

export const createStyles = perTheme(({ colors, spacing, typography }) => {
  // React Native takes lineHeight as an absolute height, so the sentence multiplies its font size
  // by the factor: a size of 20 and a factor of 1.5 would give 30. The hint's minHeight keeps one
  // line free even when it has no text, so the record button doesn't jump as the tip comes and
  // goes. The explanation hides its overflow to clip the background to the rounded corners.
  return StyleSheet.create({
    panel: {
      gap: spacing.spacing[3],
      paddingVertical: spacing.md,
      paddingHorizontal: spacing.lg,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.medium,
      backgroundColor: colors.background.primary,
    },
    prompt: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    promptText: {
      flex: 1,
      fontSize: typography.fontSize.lg,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    // As high as the button that was there before the verdict: nothing moves.
    last: { minHeight: 52 },
    explanation: {
      ...typography.textStyles.body,
      padding: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      overflow: 'hidden',
      color: colors.text.primary,
      backgroundColor: colors.background.secondary,
    },
    sentence: {
      fontSize: typography.fontSize.xl,
      lineHeight: typography.fontSize.xl * typography.lineHeight.normal,
      fontWeight: typography.fontWeight.medium,
      textAlign: 'center',
      color: colors.text.primary,
    },
    verdict: { ...typography.textStyles.h2, fontWeight: '700', textAlign: 'center' },
    control: { alignItems: 'center', gap: spacing.xs },
    hint: {
      ...typography.textStyles.caption,
      minHeight: typography.textStyles.caption.lineHeight,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    evaluating: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sm,
      padding: spacing.md,
    },
    failure: {
      paddingTop: spacing.sm,
      paddingHorizontal: spacing.lg,
      backgroundColor: colors.background.primary,
    },
  });
});
