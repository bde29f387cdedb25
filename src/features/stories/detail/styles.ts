/*
 * Holds the theme's styles for the detail page and its rows of learning points. The list creates
 * them once per render and hands them down to the rows.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * The type follows from createStyles, so a renamed entry shows up as a type error in the rows that
 * use it.
 */
export type Styles = ReturnType<typeof createStyles>;

/**
 * React Native takes lineHeight as an absolute size, so the theme's factor is multiplied by the
 * font size for the English text. The texts column has flex 1 and leaves the speaker its fixed 44
 * by 44.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    titles: { gap: spacing.xs, marginBottom: spacing.sm },
    title: { ...typography.textStyles.h1, color: colors.text.primary },
    titleZh: { ...typography.textStyles.body, color: colors.text.secondary },
    section: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    point: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      paddingVertical: spacing.spacing[3],
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.border.medium,
    },
    texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
    badge: {
      overflow: 'hidden',
      marginBottom: 2,
      paddingVertical: 2,
      paddingHorizontal: spacing.sm,
      borderRadius: 6,
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.semibold,
    },
    english: {
      fontSize: typography.fontSize.lg,
      lineHeight: typography.fontSize.lg * typography.lineHeight.snug,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    chinese: { ...typography.textStyles.caption, color: colors.text.secondary },
    speaker: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  }),
);
