import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

export type Styles = ReturnType<typeof createStyles>;

export const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: { gap: spacing.spacing[3] },
    title: {
      ...typography.textStyles.h2,
      fontWeight: typography.fontWeight.bold,
      marginBottom: spacing.xs,
      color: colors.text.primary,
    },
    // The other ways to talk, before the characters.
    ways: { flexDirection: 'row', gap: spacing.sm },
    way: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sm,
      minHeight: 88,
      paddingVertical: spacing.sm,
      paddingHorizontal: 2,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.tint,
    },
    wayTitle: {
      ...typography.textStyles.small,
      fontWeight: typography.fontWeight.semibold,
      textAlign: 'center',
      color: colors.text.primary,
    },
    entrance: { height: 56 },
    card: {
      overflow: 'hidden',
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    locked: { opacity: 0.5 },
    pressed: { backgroundColor: colors.background.tertiary },
    bar: {
      position: 'absolute',
      left: 0,
      top: spacing.lg,
      bottom: spacing.lg,
      width: 4,
      borderTopRightRadius: 4,
      borderBottomRightRadius: 4,
    },
    body: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      paddingTop: spacing.spacing[3],
      paddingBottom: spacing.xs,
      paddingHorizontal: spacing.md,
    },
    texts: { flex: 1 },
    name: {
      fontSize: typography.fontSize.lg,
      lineHeight: typography.fontSize.lg * typography.lineHeight.snug,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    description: { ...typography.textStyles.caption, color: colors.text.secondary },
    // As high as a finger, while the bubble in it is as high as a line.
    phrase: { minHeight: 44, alignItems: 'flex-start', justifyContent: 'center' },
    bubble: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      maxWidth: '100%',
      minHeight: 32,
      paddingLeft: spacing.sm,
      paddingRight: spacing.spacing[3],
      borderRadius: spacing.borderRadius.md,
      borderTopLeftRadius: 4,
      backgroundColor: colors.card,
    },
    speaking: { backgroundColor: `${colors.primary}1F` },
    catchphrase: {
      flexShrink: 1,
      fontSize: typography.fontSize.xs,
      fontStyle: 'italic',
      color: colors.text.secondary,
    },
    lock: { maxWidth: 60, alignItems: 'center', gap: 2 },
    unlock: {
      textAlign: 'center',
      fontSize: typography.fontSize.xxs,
      color: colors.text.tertiary,
    },
  });
