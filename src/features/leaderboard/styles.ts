/*
 * Builds the leaderboard's style sheet from a theme's colors, spacing and typography, and exports
 * the sheet's type. Variants such as chosenTab, myEntry and bestValue hold just what differs from
 * their base, so they have to come after it in a style array.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * Minimum width and height of a place, with half of it as the radius: 28 gives a circle of radius
 * 14, and wider text stretches it into a pill.
 */
const MEDAL = 28;
/**
 * Width and height are both fixed at 36, so the radius of 18 makes a full circle.
 */
const AVATAR = 36;

export const createStyles = perTheme(({ colors, spacing, typography }) => {
  // Digits of equal width keep the numbers aligned from row to row. Without "as const" the array
  // would widen to string[], which the style types don't accept.
  const figure = { fontVariant: ['tabular-nums' as const] };
  // The two digits put after a color are its alpha in hex: 15 is 21 of 255, about 8%, 10 about 6%
  // and 08 about 3%. This works only while colors.primary is a six-digit hex color.
  return StyleSheet.create({
    selection: { gap: spacing.spacing[3], paddingBottom: spacing.sm },
    chips: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: spacing.sm,
      paddingHorizontal: spacing.md,
    },
    tabRow: { flexGrow: 0 },
    tabs: { paddingHorizontal: spacing.md },
    tab: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      minHeight: 44,
      paddingHorizontal: spacing.sm,
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.md,
    },
    chosenTab: { borderColor: colors.primary, backgroundColor: `${colors.primary}15` },
    tabLabel: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    chosenLabel: { fontWeight: typography.fontWeight.semibold, color: colors.primary },
    mine: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.sm,
      marginHorizontal: spacing.md,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.md,
      borderLeftWidth: 3,
      borderLeftColor: colors.primary,
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: `${colors.primary}10`,
    },
    mineLabel: { ...typography.textStyles.body, color: colors.text.primary },
    mineRank: {
      ...typography.textStyles.h3,
      ...figure,
      fontWeight: '700',
      color: colors.primary,
    },
    list: { paddingHorizontal: spacing.md, paddingBottom: 40 },
    entry: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      minHeight: 60,
      paddingHorizontal: spacing.sm,
    },
    othersEntry: {
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.border.medium,
    },
    myEntry: { borderRadius: spacing.borderRadius.md, backgroundColor: `${colors.primary}08` },
    place: {
      minWidth: MEDAL,
      height: MEDAL,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: MEDAL / 2,
    },
    placeText: {
      ...figure,
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.tertiary,
    },
    avatar: {
      width: AVATAR,
      height: AVATAR,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: AVATAR / 2,
      backgroundColor: colors.border.light,
    },
    name: { flex: 1, minWidth: 0, fontSize: typography.fontSize.base, color: colors.text.primary },
    myName: { fontWeight: typography.fontWeight.semibold, color: colors.primary },
    value: { ...figure, fontSize: typography.fontSize.sm, color: colors.text.secondary },
    bestValue: { fontWeight: typography.fontWeight.bold, color: colors.primary },
  });
});

/**
 * Derived from the function, so a style added above is typed without a second declaration.
 */
export type LeaderboardStyles = ReturnType<typeof createStyles>;
