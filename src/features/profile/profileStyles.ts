/*
 * Builds from the theme the style sheet that several profile screens share. HelpFeedbackScreen and
 * AccountSecurityScreen each create it and hand it on to SettingButton, so a change made here
 * shows in more than one place.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

export type ProfileStyles = ReturnType<typeof createStyles>;

/**
 * The space between groups comes from content, and that between a title and what follows it from
 * group. Texts beside an icon or value take flex: 1, so a long one wraps in the room that is left
 * and does not push its neighbours out. Rows have a minHeight and no fixed height, which lets them
 * grow with larger text. In time, tabular-nums gives all digits the same width, so the text keeps
 * its place when the digits change.
 */
export const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    content: { paddingTop: spacing.lg, gap: spacing.lg },

    user: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    userTexts: { flex: 1, gap: spacing.xs },
    name: {
      fontSize: typography.fontSize['2xl'],
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    detail: { ...typography.textStyles.caption, color: colors.text.secondary },

    group: { gap: spacing.sm },
    groupTitle: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.semibold,
      letterSpacing: 0.5,
      textTransform: 'uppercase',
      color: colors.text.tertiary,
    },
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      minHeight: 56,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    cardTexts: { flex: 1, gap: 2 },
    cardTitle: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    cardSubtitle: { ...typography.textStyles.small, color: colors.text.secondary },
    chevron: { alignSelf: 'center' },
    value: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    time: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.medium,
      fontVariant: ['tabular-nums'],
      color: colors.primary,
    },

    logout: {
      minHeight: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.error,
      borderRadius: spacing.borderRadius.md,
    },
    logoutLabel: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.error,
    },
    version: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
    versionText: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
  });
