/*
 * Holds the styles shared by the chat screen, its message rows and the quick action chips. The
 * screen builds them once per render and hands them down, so the parts don't call this themselves.
 * Styles for the learner's side, such as `userRow`, `userBubble` and `userText`, are laid over the
 * assistant's and state only what differs.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/**
 * Both bubbles have one square top corner on the speaker's side; `userBubble` therefore has to
 * give the left corner its radius back as well as drop the right one. The typing bubble is at
 * least `scale(36)` high to match the avatar of 36 beside it, and `actions` starts at `scale(44)`,
 * to the right of that avatar. The digits added to a colour are a hex alpha, 0x15 being 21 / 255
 * or about 8%, so `error` and `primary` must be six-digit hex colours.
 */
export const createStyles = ({ colors, spacing, typography, scale }: Theme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.md,
      backgroundColor: `${colors.error}15`,
    },
    error: { flex: 1, fontSize: typography.fontSize.sm, color: colors.error },
    list: { flex: 1, backgroundColor: colors.background.tertiary },
    // A short conversation begins at the top.
    content: { flexGrow: 1, justifyContent: 'flex-end', padding: spacing.spacing[3] },
    welcome: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.spacing[3],
      padding: spacing.xl,
    },
    welcomeTitle: {
      fontSize: typography.fontSize.xl,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    welcomeText: {
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      lineHeight: 1.6 * typography.fontSize.sm,
      color: colors.text.secondary,
    },
    earlier: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
    earlierText: { fontSize: typography.fontSize.sm, color: colors.primary },
    item: { paddingVertical: 6 },
    row: { flexDirection: 'row', gap: spacing.sm },
    userRow: { justifyContent: 'flex-end' },
    typing: { paddingVertical: 6 },
    bubble: {
      maxWidth: '75%',
      paddingVertical: 10,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      borderTopLeftRadius: 0,
      backgroundColor: colors.background.primary,
    },
    userBubble: {
      borderTopLeftRadius: spacing.borderRadius.base,
      borderTopRightRadius: 0,
      backgroundColor: colors.primary,
    },
    text: {
      fontSize: typography.fontSize.base,
      lineHeight: 1.5 * typography.fontSize.base,
      color: colors.text.primary,
    },
    userText: { color: colors.text.inverse },
    dots: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: scale(36) },
    dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.text.tertiary },
    actions: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: spacing.sm,
      marginTop: spacing.sm,
      marginLeft: scale(44),
    },
    action: {
      minHeight: 36,
      justifyContent: 'center',
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.full,
      backgroundColor: `${colors.primary}18`,
    },
    actionText: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.medium,
      color: colors.primary,
    },
    chips: {
      gap: spacing.sm,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.spacing[3],
    },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      minHeight: 34,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.surface,
    },
    disabled: { opacity: 0.5 },
    chipText: { fontSize: typography.fontSize.sm, color: colors.text.primary },
  });
