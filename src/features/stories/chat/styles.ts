/*
 * Gives the styles for a header, a title bar, a scrolled transcript and the blocks at the end of a
 * story. Colours, type and nearly all distances are read from the theme, so callers pass a theme
 * and get the matching sheet.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * A text style is spread before the colour beside it, so that the colour set here wins. The titles
 * may shrink, which lets a long one wrap instead of pushing its neighbours out of the row. The
 * texts with flex 1 take the width their row has left. The 54 is a least height: larger text still
 * makes the bar grow.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingRight: spacing.lg,
      gap: spacing.xs,
    },
    titleBar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sm,
      minHeight: 54, // with its translation, too
      paddingHorizontal: spacing.lg,
      paddingBottom: spacing.xs,
    },
    titles: { flexShrink: 1, alignItems: 'center' },
    title: {
      fontSize: typography.fontSize.lg,
      fontWeight: typography.fontWeight.semibold,
      textAlign: 'center',
      color: colors.text.primary,
    },
    titleZh: { ...typography.textStyles.caption, color: colors.text.secondary },
    transcript: { flex: 1, backgroundColor: colors.background.tertiary },
    items: { padding: spacing.spacing[3], paddingBottom: spacing.xl, gap: spacing.md },
    finish: { alignItems: 'center', gap: spacing.spacing[3], paddingVertical: spacing.lg },
    party: { fontSize: 44 },
    finishTitle: { ...typography.textStyles.h3, color: colors.text.primary },
    unsaved: { alignItems: 'center', gap: spacing.sm },
    unsavedText: { ...typography.textStyles.caption, color: colors.error },
    statistics: {
      gap: spacing.spacing[3],
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    statistic: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing[3] },
    statisticText: { ...typography.textStyles.body, flex: 1, color: colors.text.primary },
    hook: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    hookText: {
      ...typography.textStyles.body,
      flex: 1,
      fontStyle: 'italic',
      color: colors.text.primary,
    },
  }),
);
