/*
 * Builds the style sheet of the conversation list from the current theme, so that colours, spacing
 * and type sizes follow it. Picture sizes, corner radius, opacity and the smallest gap are fixed
 * numbers instead.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/**
 * The picture box and the avatar are both 48 by 48, so change them together; the box hides
 * overflow, which cuts the avatar to the rounded corners. Flex 1 on the texts and the title lets
 * them take the width their neighbours leave.
 */
export const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, paddingBottom: spacing.lg },
    start: { marginHorizontal: spacing.lg, marginVertical: spacing.sm },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      paddingVertical: spacing.spacing[3],
      paddingHorizontal: spacing.lg,
      backgroundColor: colors.background.primary,
    },
    opening: { opacity: 0.7 },
    selected: { backgroundColor: colors.background.secondary },
    picture: {
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: 6,
      backgroundColor: colors.background.tertiary,
    },
    avatar: { width: 48, height: 48 },
    texts: { flex: 1, gap: 2 },
    heading: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.sm },
    title: {
      flex: 1,
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    scenario: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    preview: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
    time: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
    footer: { padding: spacing.md, textAlign: 'center', color: colors.text.tertiary },
    bar: { flexDirection: 'row', gap: spacing.spacing[3] },
    barButton: { flex: 1 },
  });
