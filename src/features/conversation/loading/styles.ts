/*
 * Builds the style sheet shared by the loading page and its summary card, from the theme's
 * colours, spacing and type sizes. The page grows to fill the scroll view, which centres short
 * content and still lets long content scroll.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/**
 * The plate is a circle because its radius of 60 is half of 120; the track and the fill likewise
 * pair a height of 6 with a radius of 3, so change such numbers together. The fill has no width
 * here, since the animated style supplies it. A value may shrink, which lets a long one be cut to
 * its single line.
 */
export const createStyles = ({ colors, spacing, typography, mode }: Theme) =>
  StyleSheet.create({
    page: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.lg,
      padding: spacing.lg,
    },
    plate: {
      width: 120,
      height: 120,
      borderRadius: 60,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: mode === 'light' ? colors.background.primary : colors.card,
      ...spacing.shadows.xl,
    },
    texts: { alignItems: 'center', gap: spacing.xs },
    message: {
      textAlign: 'center',
      fontSize: typography.fontSize.lg,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    stage: {
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      color: colors.text.secondary,
    },
    track: {
      width: '80%',
      height: 6,
      borderRadius: 3,
      overflow: 'hidden',
      backgroundColor: colors.border.light,
    },
    fill: { height: 6, borderRadius: 3, backgroundColor: colors.primary },
    result: { alignItems: 'center', gap: spacing.xs },
    resultTitle: {
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
    },
    hint: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
    card: {
      width: '100%',
      maxWidth: 300,
      gap: spacing.sm,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    cardTitle: {
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.md,
    },
    label: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    value: {
      flexShrink: 1,
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
  });
