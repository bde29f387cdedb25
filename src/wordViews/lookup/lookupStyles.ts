/*
 * Builds the styles and icon colors of the lookup card in two looks. Both start from the same
 * measurements in `layout` and add their own colors, fonts and card surface. They return the same
 * set of keys, so the card can use either without knowing which one it got.
 */
import { StyleSheet } from 'react-native';

import { CLASSICS } from '@/data/classics';
import { perTheme, type Theme } from '@/theme';

export type LookupVariant = 'default' | 'classics';

/**
 * Holds only sizes and arrangement, no colors. A change here reaches both looks, except where one
 * of them overrides the value.
 */
const layout = ({ spacing, typography }: Theme) =>
  StyleSheet.create({
    card: { gap: spacing.xs, padding: spacing.spacing[3] },
    header: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
    names: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'baseline',
      columnGap: spacing.sm,
      paddingTop: spacing.xxs,
    },
    close: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
    word: { fontSize: typography.fontSize.lg, fontWeight: typography.fontWeight.semibold },
    phonetic: { fontSize: typography.fontSize.sm },
    meaning: {
      fontSize: typography.fontSize.sm,
      lineHeight: typography.fontSize.sm * typography.lineHeight.normal,
    },
    notes: { fontSize: typography.fontSize.xs, fontStyle: 'italic' },
  });

/**
 * The entries of the second sheet replace those of `base` whole, they are not merged. Each one
 * therefore spreads its base entry first; without that, `card` would lose its gap and padding.
 * `close` has no entry here and comes through unchanged.
 */
const defaultLook = perTheme((theme) => {
  const { colors, spacing } = theme;
  const base = layout(theme);
  // `divider` is null rather than absent, so that the card can test the same key in both looks and
  // draws no line in this one.
  return {
    styles: {
      ...base,
      ...StyleSheet.create({
        card: {
          ...base.card,
          marginBottom: spacing.sm,
          borderRadius: spacing.borderRadius.sm,
          backgroundColor: colors.background.secondary,
        },
        word: { ...base.word, color: colors.text.primary },
        phonetic: { ...base.phonetic, color: colors.text.tertiary },
        meaning: { ...base.meaning, color: colors.text.primary },
        notes: { ...base.notes, color: colors.text.tertiary },
      }),
      divider: null,
    },
    playColor: colors.primary,
    playIconColor: colors.text.inverse,
    closeColor: colors.text.tertiary,
  };
});

/**
 * The sheet is rounded at its top corners only and throws its shadow upwards, hence the negative
 * offset; `elevation` gives Android its shadow. `paddingHorizontal` wins over the general
 * `padding` from the base, which still sets top and bottom. `word` leaves out the base entry on
 * purpose of its own font: the weight comes from the `serifBold` family, not from `fontWeight`.
 */
const classicsLook = perTheme((theme) => {
  const { spacing, typography } = theme;
  const base = layout(theme);
  const { ink, inkMuted, serif, serifBold } = CLASSICS;
  return {
    styles: {
      ...base,
      ...StyleSheet.create({
        card: {
          ...base.card,
          paddingHorizontal: spacing.md,
          borderTopLeftRadius: spacing.borderRadius.lg,
          borderTopRightRadius: spacing.borderRadius.lg,
          backgroundColor: CLASSICS.paperDeep,
          shadowColor: '#000',
          shadowOffset: { width: 0, height: -4 },
          shadowOpacity: 0.14,
          shadowRadius: 14,
          elevation: 12,
        },
        word: {
          fontFamily: serifBold,
          fontSize: typography.fontSize.xl,
          letterSpacing: 0.3,
          color: ink,
        },
        phonetic: { ...base.phonetic, fontFamily: serif, fontStyle: 'italic', color: inkMuted },
        meaning: { ...base.meaning, fontFamily: serif, color: ink },
        notes: { ...base.notes, fontFamily: serif, color: inkMuted },
        divider: {
          height: StyleSheet.hairlineWidth,
          opacity: 0.6,
          backgroundColor: CLASSICS.divider,
        },
      }),
    },
    playColor: CLASSICS.gold,
    playIconColor: CLASSICS.paper,
    closeColor: inkMuted,
  };
});

/**
 * Only "classics" picks the second look; the chosen builder is then called with the theme.
 */
export const createStyles = (theme: Theme, variant: LookupVariant) =>
  (variant === 'classics' ? classicsLook : defaultLook)(theme);
