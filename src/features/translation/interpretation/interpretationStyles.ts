/*
 * Turns the theme into the style sheet of the interpretation view: the mode row, the error strip,
 * the bar with its round main button, and the choice of voices. Colours come from the theme, as do
 * most gaps and type sizes, so a new theme gives a new sheet. Some entries, such as `right`,
 * `active` and `chosen`, hold just a few properties and are no complete look by themselves; they
 * have to be laid over a fuller style.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * The transparent border of `clone` keeps its 2 points of room, so laying `chosen` over it changes
 * a colour and moves nothing. A radius of half the side makes a circle: 32 of 64 for `main`, 4 of
 * 8 for `status`; change both together. Digits of equal width keep `duration` from shifting as it
 * counts.
 */
export const createInterpretationStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    fill: { flex: 1 },
    modes: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      paddingHorizontal: spacing.sm,
    },
    error: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      marginHorizontal: spacing.md,
      marginBottom: spacing.sm,
      padding: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.wrong.soft,
    },
    errorText: { flex: 1, fontSize: typography.fontSize.sm, color: colors.wrong.text },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.spacing[3],
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.medium,
    },
    side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    right: { justifyContent: 'flex-end', gap: spacing.xs },
    duration: {
      fontSize: typography.fontSize.lg,
      fontVariant: ['tabular-nums'],
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    main: {
      width: 64,
      height: 64,
      borderRadius: 32,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.action,
    },
    active: { backgroundColor: colors.wrong.line },
    status: { width: 8, height: 8, borderRadius: 4 },
    statusText: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    voiceHint: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    group: {
      marginTop: spacing.md,
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: spacing.sm },
    clone: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      marginTop: spacing.md,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      borderWidth: 2,
      borderColor: 'transparent',
      backgroundColor: colors.tint,
    },
    chosen: { borderColor: colors.primary },
    cloneTitle: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    cloneText: { marginTop: 2, fontSize: typography.fontSize.xs, color: colors.text.secondary },
  }),
);
