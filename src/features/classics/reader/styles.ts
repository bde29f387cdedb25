/*
 * Styles and fixed heights for the chapter reader: the text in its languages, the headings, the
 * progress line, the bar for turning pages, and what lies over the bottom edge. The text metrics
 * are plain numbers because pagination reckons with them, while the parts around the text mostly
 * follow the theme. `player` and `card` are positioned absolutely, so they cover what is beneath
 * them and take no height from the pages.
 */
import { StyleSheet } from 'react-native';

import { CLASSICS } from '@/data/classics';
import { perTheme } from '@/theme';

/**
 * `accent` has to be a six-digit hex colour: the underline of a highlighted word appends `60` to
 * it as the alpha, which is 96 of 255 or about 38%. A short hex or a named colour would make that
 * string invalid.
 */
const { paper, ink, inkMuted, accent, gold, divider, serif, serifBold } = CLASSICS;

/**
 * Used for the bar itself and for the sum below, so that the two can't drift apart.
 */
const BAR_HEIGHT = 52;
const PROGRESS_HEIGHT = 2;
/**
 * The height that the progress line and the bar take together: 52 + 2 = 54.
 */
export const BELOW_PAGES = BAR_HEIGHT + PROGRESS_HEIGHT;

/**
 * Derived from the styles, so a key added or removed below changes the type at once and components
 * that get the styles as a prop are checked against it.
 */
export type ReaderStyles = ReturnType<typeof createStyles>;

/** The line heights and gaps of the text are those by which `estimateFrameHeight` cuts the pages. */
export const createStyles = perTheme(({ spacing, typography: { fontSize } }) =>
  StyleSheet.create({
    fill: { flex: 1 },
    scrollContent: { paddingHorizontal: spacing.lg, paddingVertical: spacing.xl },
    paragraphEn: {
      fontFamily: serif,
      fontSize: 17,
      lineHeight: 30,
      textAlign: 'justify',
      color: ink,
    },
    paragraphZhPrimary: { fontSize: 18, lineHeight: 30, color: ink },
    paragraphZhSub: { fontSize: 14, lineHeight: 24, color: inkMuted },
    paragraphEnd: { marginBottom: 16 },
    bilingualBlock: { marginBottom: 32 },
    sentencePair: { marginBottom: 8 },
    sentenceEn: { fontFamily: serif, fontSize: 16, lineHeight: 28, color: ink },
    sentenceZh: { fontSize: 14, lineHeight: 22, color: inkMuted },
    clickableWord: {},
    clickableWordHighlight: {
      fontWeight: '600',
      textDecorationLine: 'underline',
      textDecorationColor: `${accent}60`,
      color: accent,
    },
    heading: { alignItems: 'center', marginBottom: spacing.sm, gap: spacing.xs },
    chapterTitle: {
      fontFamily: serifBold,
      fontWeight: '700',
      fontSize: fontSize.xl,
      lineHeight: 32,
      textAlign: 'center',
      color: ink,
    },
    chapterTitleZh: { fontSize: fontSize.base, lineHeight: 24, color: inkMuted },
    headingLine: { width: 40, height: 2, marginTop: spacing.xs, backgroundColor: gold },
    progressTrack: { height: PROGRESS_HEIGHT, backgroundColor: divider },
    progressFill: { height: PROGRESS_HEIGHT, backgroundColor: gold },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: BAR_HEIGHT,
      backgroundColor: paper,
    },
    turn: {
      flexDirection: 'row',
      alignItems: 'center',
      minWidth: 88,
      minHeight: 44,
      paddingHorizontal: spacing.sm,
    },
    nextTurn: { justifyContent: 'flex-end' },
    turnText: { fontSize: fontSize.sm, color: ink },
    disabled: { opacity: 0.35 },
    place: { flexShrink: 1, fontFamily: serif, fontSize: fontSize.xs, color: inkMuted },
    modeRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      minHeight: 60,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: divider,
    },
    modeTexts: { flex: 1, gap: 2 },
    modeLabel: { fontSize: fontSize.base, color: ink },
    modeHint: { fontSize: fontSize.sm, color: inkMuted },
    selected: { fontWeight: '600', color: accent },
    player: { position: 'absolute', left: 0, right: 0, bottom: 0 },
    card: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  }),
);
