/*
 * Turns a theme into the styles of the grammar detail page: its titles, the cards of the
 * explanation and the loading placeholder. The screen builds them once per render and hands the
 * same object down, so the parts don't need to call createStyles themselves.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/**
 * Derived from the function, so a style added or removed below is known at once to the parts that
 * take the styles as a prop.
 */
export type DetailStyles = ReturnType<typeof createStyles>;

/**
 * Side of the square behind a usage number; half of it, 12, as the radius makes it a circle.
 */
const NUMBER = 24;
/**
 * Must equal the size given to the icons of a common error, as the indent of its explanation is
 * this plus the row's gap.
 */
const ICON = 18;

/**
 * The primary colour has to be six-digit hex, since the structure box appends 10 to it as alpha:
 * hex 10 is 16 of 255, about 6 percent. The styles bone and boneGap share one height, so that a
 * gap takes as much room as a bar.
 */
export const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    titles: { alignItems: 'flex-start', gap: spacing.xs },
    name: { ...typography.textStyles.h2, color: colors.text.primary },
    nameEn: { ...typography.textStyles.body, color: colors.text.secondary },
    badge: {
      marginTop: spacing.xs,
      paddingHorizontal: spacing.spacing[3],
      paddingVertical: spacing.xs,
      borderRadius: spacing.borderRadius.full,
    },
    badgeText: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.semibold,
    },

    labelRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    label: {
      flex: 1,
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
    },
    card: {
      gap: spacing.spacing[3],
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    sectionTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    text: { ...typography.textStyles.body, color: colors.text.primary },
    quiet: { ...typography.textStyles.caption, color: colors.text.secondary },
    structure: {
      padding: spacing.spacing[3],
      borderLeftWidth: 3,
      borderLeftColor: colors.primary,
      backgroundColor: `${colors.primary}10`,
    },
    line: { flexDirection: 'row', gap: spacing.sm },
    fill: { flex: 1 },

    usage: { gap: spacing.sm },
    number: {
      width: NUMBER,
      height: NUMBER,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: NUMBER / 2,
      backgroundColor: colors.primary,
    },
    numberText: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.inverse,
    },
    usageTitle: {
      ...typography.textStyles.body,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    box: {
      gap: spacing.xs,
      padding: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.card,
    },
    english: { ...typography.textStyles.bodyMedium, color: colors.text.primary },
    highlight: { fontWeight: typography.fontWeight.bold, color: colors.primary },
    wrong: {
      ...typography.textStyles.body,
      textDecorationLine: 'line-through',
      color: colors.error,
    },
    correct: { ...typography.textStyles.body, color: colors.success },
    indented: { marginLeft: ICON + spacing.sm },

    bone: { height: 16, borderRadius: 4, backgroundColor: colors.background.tertiary },
    boneGap: { height: 16 },
  });
