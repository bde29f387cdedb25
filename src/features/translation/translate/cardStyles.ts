/*
 * Builds the themed styles shared by the translation card, its waiting lines and its action
 * buttons. Source and translation start from the same text measures, and the waiting line takes
 * its height from them, so the parts have to be changed together. `error` and `done` hold only a
 * colour and are laid over another style.
 */
import { StyleSheet } from 'react-native';

import { perTheme, toTextShade } from '@/theme';

export const createCardStyles = perTheme(({ mode, colors, spacing, typography }) => {
  // The line height is worked out from the font size: a size of 16 and a factor of 1.5, for
  // instance, would give 24.
  const body = {
    fontSize: typography.fontSize.base,
    lineHeight: typography.fontSize.base * typography.lineHeight.normal,
  };
  // `waiting` has the top margin of the texts and at least one line of their height, so the card
  // doesn't jump when a one-line text replaces the spinner. `action` keeps at least 44 by 44 for
  // the finger, even around a lone icon.
  return StyleSheet.create({
    card: {
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.background.primary,
    },
    heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    language: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
    badge: { flexDirection: 'row', alignItems: 'center', gap: 2 },
    badgeText: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
    source: { ...body, marginTop: spacing.xs, color: colors.text.primary },
    divider: {
      height: StyleSheet.hairlineWidth,
      marginVertical: spacing.spacing[3],
      backgroundColor: colors.border.medium,
    },
    translation: {
      ...body,
      marginTop: spacing.xs,
      fontWeight: typography.fontWeight.medium,
      color: toTextShade(colors.primary, mode),
    },
    error: { color: toTextShade(colors.error, mode) },
    waiting: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      minHeight: body.lineHeight,
      marginTop: spacing.xs,
    },
    waitingText: { fontSize: typography.fontSize.sm, color: colors.text.tertiary },
    actions: {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: spacing.xs,
      marginBottom: -spacing.sm, // The fingers' room reaches beyond what is seen.
      marginHorizontal: -spacing.sm,
    },
    action: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      minWidth: 44,
      minHeight: 44,
      paddingHorizontal: spacing.sm,
    },
    actionText: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
    done: { color: toTextShade(colors.success, mode) },
  });
});
