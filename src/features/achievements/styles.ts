/*
 * Builds the style sheet for the achievement views from the theme: the level panel, the filter row
 * and the grid of cards. Many entries are layers and not whole styles: `wonPlate`, `wonTier` and
 * `lockedName` hold only a colour, so they must come after their base style in a style array to
 * take effect. Sizes that don't come from the theme are written out here as plain numbers.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * Side of both the level badge and a card's plate. Each takes half of it as its radius, 52 / 2 =
 * 26, which makes the square a full circle at whatever value stands here.
 */
const BADGE = 52;

/**
 * Two cards of 48% fill a row and `space-between` leaves the remaining 4% as the gutter, so a
 * third card wraps. The `badges` row is absolute and takes no height in the card; the plate's top
 * margin helps keep room for it. `rarity` has an automatic left margin, which pushes it to the
 * right edge whether or not a countdown stands before it.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    level: {
      gap: spacing.spacing[3],
      padding: spacing.spacing[5],
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.hero.fill,
    },
    levelHead: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    levelBadge: {
      width: BADGE,
      height: BADGE,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BADGE / 2,
      backgroundColor: colors.hero.control,
    },
    levelNumber: { ...typography.textStyles.h2, fontWeight: '700', color: colors.hero.onControl },
    levelTexts: { flex: 1 },
    levelTitle: { ...typography.textStyles.h3, fontWeight: '700', color: colors.hero.text },
    levelText: {
      ...typography.textStyles.caption,
      fontVariant: ['tabular-nums'],
      color: colors.hero.textSoft,
    },
    levelXp: { textAlign: 'right' },
    count: { ...typography.textStyles.caption, color: colors.text.secondary },
    filters: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
    section: { gap: spacing.spacing[3], marginTop: spacing.sm },
    sectionTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
    card: {
      width: '48%',
      alignItems: 'center',
      gap: spacing.xs,
      paddingVertical: spacing.md,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    badges: {
      position: 'absolute',
      top: spacing.sm,
      left: spacing.sm,
      right: spacing.sm,
      flexDirection: 'row',
    },
    badge: {
      overflow: 'hidden',
      paddingHorizontal: 6,
      paddingVertical: 2,
      borderRadius: spacing.borderRadius.sm,
      fontSize: typography.fontSize.xxs,
      fontWeight: '700',
    },
    countdown: { color: colors.wrong.text, backgroundColor: colors.wrong.soft },
    rarity: { marginLeft: 'auto' },
    plate: {
      width: BADGE,
      height: BADGE,
      marginTop: spacing.spacing[3],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BADGE / 2,
      backgroundColor: colors.background.tertiary,
    },
    wonPlate: { backgroundColor: colors.tint },
    tiers: { flexDirection: 'row', gap: spacing.xs, marginVertical: spacing.xs },
    tier: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.border.dark },
    wonTier: { backgroundColor: colors.primary },
    name: {
      ...typography.textStyles.caption,
      fontWeight: '600',
      textAlign: 'center',
      color: colors.text.primary,
    },
    lockedName: { color: colors.text.disabled },
    description: {
      ...typography.textStyles.small,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    progress: { alignSelf: 'stretch', gap: spacing.xs, marginTop: spacing.xs },
    note: {
      ...typography.textStyles.small,
      fontVariant: ['tabular-nums'],
      textAlign: 'center',
      color: colors.text.secondary,
    },
    xp: { ...typography.textStyles.small, fontWeight: '700', color: colors.reward.text },
  }),
);

/**
 * Derived from the function's result, so a style added or removed above changes this type with no
 * second list to keep up.
 */
export type AchievementStyles = ReturnType<typeof createStyles>;
