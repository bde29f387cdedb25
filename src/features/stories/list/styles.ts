/*
 * Holds the theme's styles for the list of stories and its cards, created by the list screen and
 * passed to each card.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

export type Styles = ReturnType<typeof createStyles>;

/**
 * The card hides its overflow so that the tinted band is cut to the rounded corners. The
 * portrait's radius of 36 is half its side of 72, which makes a circle. Figures use digits of
 * equal width, so counts keep their alignment from card to card. The hint's text takes the free
 * width, which holds the chevron at the right edge.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    subtitle: { ...typography.textStyles.caption, color: colors.text.secondary },
    card: {
      overflow: 'hidden',
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    band: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      padding: spacing.md,
    },
    names: { flex: 1, gap: spacing.xs },
    level: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.secondary,
    },
    title: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    note: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
    portrait: {
      width: 72,
      height: 72,
      borderRadius: 36,
      alignItems: 'center',
      justifyContent: 'center',
    },
    emoji: { fontSize: typography.fontSize['4xl'] },
    body: { padding: spacing.md, paddingBottom: spacing.xs, gap: spacing.spacing[3] },
    description: { ...typography.textStyles.caption, color: colors.text.primary },
    progress: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    figure: {
      fontSize: typography.fontSize.xs,
      fontVariant: ['tabular-nums'],
      color: colors.text.secondary,
    },
    hint: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 44 },
    hintText: {
      flex: 1,
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
    },
  }),
);
