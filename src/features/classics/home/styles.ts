/*
 * Holds the styles of the whole classics home, shared by the screen, the continue card and the
 * shelves. The colours and fonts come from CLASSICS and stay the same in every theme; only spacing
 * and font sizes are taken from the theme. The screen calls createStyles once and passes the
 * result down as HomeStyles.
 */
import { StyleSheet } from 'react-native';

import { CLASSICS } from '@/data/classics';
import { perTheme } from '@/theme';

const { ink, inkMuted, gold, cardBg, divider, serif, serifBold } = CLASSICS;
/**
 * Shared by a book and its cover, so that titles wrap at the cover's edge. With the cover's height
 * of 195 it makes a ratio of 2 to 3; change both together.
 */
const COVER_WIDTH = 130;

/**
 * Derived from createStyles, so a style renamed or removed there shows up as a type error in the
 * components that use it.
 */
export type HomeStyles = ReturnType<typeof createStyles>;

/**
 * As the page has no side padding, each block brings its own: intro and card as a margin, the
 * shelf's header and its books as padding. For books it belongs to the scrolled content, so the
 * first cover lines up with the heading and the covers still run to the screen's edge. The fill
 * has no width here, since ContinueCard adds it in percent.
 */
export const createStyles = perTheme(({ spacing, typography: { fontSize } }) =>
  StyleSheet.create({
    // The shelves run out of the screen on both sides.
    page: { paddingHorizontal: 0, gap: spacing.lg },
    intro: {
      marginHorizontal: spacing.lg,
      paddingLeft: spacing.md,
      paddingVertical: spacing.xs,
      borderLeftWidth: 3,
      borderLeftColor: gold,
      gap: spacing.sm,
    },
    quote: { fontFamily: serif, fontStyle: 'italic', fontSize: fontSize['2xl'], color: ink },
    introText: { fontFamily: serif, fontSize: fontSize.sm, color: inkMuted },
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      marginHorizontal: spacing.lg,
      padding: spacing.spacing[3],
      borderWidth: 1,
      borderColor: divider,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: cardBg,
    },
    cardCover: { width: 72, height: 104 },
    cardTexts: { flex: 1, gap: spacing.xs },
    kicker: {
      fontSize: fontSize.xs,
      letterSpacing: 1,
      textTransform: 'uppercase',
      color: gold,
    },
    cardTitle: { fontFamily: serifBold, fontSize: fontSize.lg, color: ink },
    chapter: { fontFamily: serif, fontStyle: 'italic', fontSize: fontSize.sm, color: inkMuted },
    progress: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    track: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: divider },
    fill: { height: 4, backgroundColor: gold },
    percent: { fontSize: fontSize.xs, color: inkMuted },
    shelfHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      paddingLeft: spacing.lg,
      paddingRight: spacing.md,
    },
    dot: { width: 8, height: 8, borderRadius: 4 },
    shelfTitle: { flex: 1, fontFamily: serifBold, fontSize: fontSize.lg, color: ink },
    range: { fontFamily: serif, fontSize: fontSize.xs, color: inkMuted },
    seeAll: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
    seeAllText: { fontSize: fontSize.sm, color: inkMuted },
    books: { gap: 12, paddingHorizontal: spacing.lg },
    book: { width: COVER_WIDTH, gap: 2 },
    bookCover: { width: COVER_WIDTH, height: 195, marginBottom: spacing.xs },
    bookTitle: { fontFamily: serifBold, fontSize: fontSize.sm, color: ink },
    author: { fontFamily: serif, fontStyle: 'italic', fontSize: fontSize.xs, color: inkMuted },
  }),
);
