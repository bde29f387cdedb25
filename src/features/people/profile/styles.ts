/*
 * Builds the profile page's style sheet from a theme's colours, spacing and typography. The screen
 * calls the result with its theme and passes the sheet on to its parts, which can type that prop
 * with the derived type at the end.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * Five slots fill a row exactly, as 5 × 20% = 100%. The space between them therefore comes from
 * padding inside each slot; a column gap would push the fifth slot onto the next line.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    content: { gap: spacing.lg, paddingTop: spacing.md, paddingBottom: 40 },
    head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    headTexts: { flex: 1, minWidth: 0, gap: spacing.xs },
    name: {
      fontSize: typography.fontSize.xl,
      lineHeight: typography.fontSize.xl * typography.lineHeight.snug,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    bio: { ...typography.textStyles.caption, color: colors.text.secondary },
    counts: { flexDirection: 'row', flexWrap: 'wrap' },
    countPlace: { flexDirection: 'row', alignItems: 'center' },
    countButton: { minHeight: 44, justifyContent: 'center' },
    count: { ...typography.textStyles.caption, color: colors.text.secondary },
    figure: { fontWeight: typography.fontWeight.bold, color: colors.text.primary },
    section: { gap: spacing.spacing[3] },
    sectionTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    stats: {
      paddingVertical: spacing.md,
      paddingHorizontal: spacing.sm,
      borderRadius: spacing.borderRadius.lg,
    },
    slots: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.md },
    slot: { width: '20%', alignItems: 'center', gap: spacing.xs, paddingHorizontal: 2 },
    tile: {
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.md,
    },
    slotName: { ...typography.textStyles.small, color: colors.text.secondary },
  }),
);

/**
 * Derived from the sheet, so renaming a style shows up as a type error wherever the old name is
 * still used.
 */
export type UserProfileStyles = ReturnType<typeof createStyles>;
