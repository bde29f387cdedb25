/*
 * Turns the theme into the one style sheet that the chapter screen, its carousel and its episode
 * rows share. The screen makes it and passes it down. The page has no side padding, so that cards
 * can slide to the edge of the screen; the carousel and the episode list bring their own margins
 * instead.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

export type Styles = ReturnType<typeof createStyles>;

/**
 * The sides of `cards` and `cardRow` belong with the sums in ChapterCarousel. On a page 390 wide
 * with `lg` 24 and `sm` 8, three cards of 342 make a row of 1066 with its gaps and right padding.
 * The view is 366 wide, so it scrolls to 700 at most, exactly two intervals of 350, and the last
 * card can come to rest in its place.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    page: { paddingHorizontal: 0, gap: spacing.lg },
    carousel: { gap: spacing.spacing[3] },
    cards: { marginLeft: spacing.lg },
    cardRow: { gap: spacing.sm, paddingRight: spacing.lg },
    card: {
      overflow: 'hidden',
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    cover: { aspectRatio: 2.4, alignItems: 'center', justifyContent: 'center' },
    coverEmoji: { fontSize: typography.fontSize['5xl'] },
    shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '50%' },
    chapterNumber: {
      position: 'absolute',
      left: spacing.md,
      bottom: spacing.sm,
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.bold,
      letterSpacing: 1,
      color: colors.text.secondary,
    },
    onPicture: { color: '#FFFFFF' },
    cardTexts: { padding: spacing.md, gap: 2 },
    title: {
      fontSize: typography.fontSize.base,
      lineHeight: typography.fontSize.base * typography.lineHeight.snug,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    titleZh: {
      fontSize: typography.fontSize.xs,
      lineHeight: typography.fontSize.xs * typography.lineHeight.snug,
      color: colors.text.secondary,
    },
    cardProgress: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      marginTop: spacing.sm,
    },
    count: {
      fontSize: typography.fontSize.xs,
      fontVariant: ['tabular-nums'],
      color: colors.text.secondary,
    },
    dots: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
    dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.border.dark },
    activeDot: { width: 20 },
    episodes: {
      overflow: 'hidden',
      marginHorizontal: spacing.lg,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    episode: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      minHeight: 60,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.md,
    },
    status: {
      width: 24,
      height: 24,
      borderRadius: 12,
      alignItems: 'center',
      justifyContent: 'center',
    },
    episodeTexts: { flex: 1, gap: 2 },
    stars: { flexDirection: 'row' },
  }),
);
