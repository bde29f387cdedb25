/*
 * Holds the styles that the practice screen, its two mode views, the play button and the result
 * view share. They depend on the theme alone, so the screen makes them once per render and hands
 * them down as a prop.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * Some values belong together. A tab has a transparent border of the same width as the active one,
 * so choosing it changes the colour without moving the layout. The play button's radius is half
 * its side, which makes it round. Line heights are multiplied by the font size because React
 * Native takes them as absolute sizes, not as factors. In the result everything is centred, and
 * wide lets the button stretch across all the same.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    page: { flex: 1, paddingHorizontal: spacing.lg },
    content: { gap: spacing.md, paddingTop: spacing.sm, paddingBottom: spacing.xl },
    controls: { gap: spacing.spacing[3], paddingHorizontal: spacing.lg, paddingBottom: spacing.sm },
    tabs: { flexDirection: 'row', gap: spacing.sm },
    tab: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      minHeight: 44,
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.background.secondary,
    },
    activeTab: { borderColor: colors.primary },
    tabText: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    activeTabText: { color: colors.primary, fontWeight: typography.fontWeight.semibold },
    speeds: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      rowGap: spacing.sm,
      columnGap: spacing.xs,
    },
    caption: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    player: { alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.sm },
    playButton: {
      width: 80,
      height: 80,
      borderRadius: 40,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.primary,
    },
    answer: {
      gap: spacing.xs,
      padding: spacing.md,
      borderLeftWidth: 3,
      borderLeftColor: colors.primary,
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.background.secondary,
    },
    answerText: {
      fontSize: typography.fontSize.lg,
      lineHeight: typography.fontSize.lg * typography.lineHeight.normal,
      color: colors.text.primary,
    },
    question: { gap: spacing.sm, paddingVertical: spacing.sm },
    questionText: {
      fontSize: typography.fontSize.base,
      lineHeight: typography.fontSize.base * typography.lineHeight.normal,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    result: { alignItems: 'center', gap: spacing.spacing[3], paddingVertical: spacing.lg },
    wide: { alignSelf: 'stretch' },
  }),
);

/**
 * Derived from the sheet, so a renamed style shows up as a type error in the views that use it.
 */
export type ListeningStyles = ReturnType<typeof createStyles>;
