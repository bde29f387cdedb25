/*
 * Builds the styles for the parts of the word sheet from one theme. Some values hang together with
 * other code: the star's width of 44 is also counted when SheetHeader works out the word's size,
 * and its radius of 22 is half of that, which makes it round. Where a line height is the font size
 * times a theme factor, both change together. Some entries are made to be laid over others in a
 * style array: `nextMeaning` adds the dividing line to `meaning`, and `note` adds one to `small`.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/** The one style table of the word sheet; its sections get it handed. */
export const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    header: { gap: spacing.sm },
    headline: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    word: {
      flex: 1,
      minWidth: 0, // or a browser would push the star out
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    star: {
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 22,
      backgroundColor: colors.background.secondary,
    },
    accents: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.lg, rowGap: spacing.xs },
    accent: { minHeight: 44 },
    accentName: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
    },
    phonetic: { fontSize: typography.fontSize.base, color: colors.text.secondary },

    tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },

    meaning: { gap: 6 },
    nextMeaning: {
      paddingTop: spacing.md,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.light,
    },
    meanings: { gap: spacing.md },
    meaningLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
    number: {
      minWidth: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 6,
      backgroundColor: colors.primary,
    },
    numberText: {
      fontSize: typography.fontSize.xs,
      lineHeight: 16,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.inverse,
    },
    pos: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
    },
    register: {
      paddingHorizontal: 6,
      paddingVertical: 2,
      borderRadius: 6,
      overflow: 'hidden',
      fontSize: typography.fontSize.xs,
      color: colors.text.secondary,
    },
    meaningCn: {
      flexShrink: 1,
      fontSize: typography.fontSize.base,
      lineHeight: typography.fontSize.base * typography.lineHeight.normal,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    meaningEn: {
      fontSize: typography.fontSize.sm,
      lineHeight: typography.fontSize.sm * typography.lineHeight.normal,
      fontStyle: 'italic',
      color: colors.text.secondary,
    },
    example: {
      marginTop: 2,
      padding: spacing.spacing[3],
      gap: 4,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.background.secondary,
    },
    exampleEn: {
      fontSize: typography.fontSize.sm,
      lineHeight: typography.fontSize.sm * typography.lineHeight.normal,
      fontStyle: 'italic',
      color: colors.text.primary,
    },
    small: {
      fontSize: typography.fontSize.sm,
      lineHeight: typography.fontSize.sm * typography.lineHeight.normal,
      color: colors.text.secondary,
    },

    panel: {
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    panelHeader: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 48 },
    panelTitle: {
      flex: 1,
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    panelContent: { gap: spacing.sm, paddingBottom: spacing.md },
    part: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    partText: {
      flexShrink: 1,
      fontSize: typography.fontSize.sm,
      color: colors.text.secondary,
    },
    strong: { fontWeight: typography.fontWeight.bold, color: colors.text.primary },
    note: {
      paddingTop: spacing.sm,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.medium,
    },
    collocation: {
      padding: spacing.spacing[3],
      gap: 4,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.background.primary,
    },

    mastered: {
      minHeight: 48,
      marginTop: spacing.xs,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.border.dark,
      borderRadius: spacing.borderRadius.md,
    },
    masteredText: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.secondary,
    },
  });

/**
 * What OpenSheet hands to each section. Both fields should come from the same theme, or colours
 * set while drawing won't match those in the table. The sections' own props extend this interface,
 * so a section can pass the pair on, as EtymologySection does with FoldablePanel.
 */
export interface SectionProps {
  /**
   * Needed beside the table because icons and badges take their colour as a prop, not as a style,
   * and because SheetHeader reckons with the theme's screen width, spacing and type sizes.
   */
  theme: Theme;
  /**
   * Derived from `createStyles`, so a style added there is known to the sections at once, and the
   * use of a removed one fails the type check. OpenSheet builds the table once per render and
   * shares it; a section calling `createStyles` itself would build it again.
   */
  styles: ReturnType<typeof createStyles>;
}
