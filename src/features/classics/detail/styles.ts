/*
 * Builds the style sheet of the book page and its chapter rows. Colours and fonts come from the
 * fixed CLASSICS palette, and the theme supplies just spacing and font sizes, so the page looks
 * like ink on paper whatever colours the theme has.
 */
import { StyleSheet } from 'react-native';

import { CLASSICS } from '@/data/classics';
import { perTheme } from '@/theme';

/**
 * Read once when the module loads, so these don't follow a change of theme.
 */
const { ink, inkMuted, accent, gold, divider, serif, serifBold } = CLASSICS;

/**
 * Lets the rows and sections take the finished sheet as a prop, with its keys checked.
 */
export type DetailStyles = ReturnType<typeof createStyles>;

export const createStyles = perTheme(({ spacing, typography: { fontSize } }) =>
  StyleSheet.create({
    hero: { alignItems: 'center', gap: spacing.sm },
    cover: { width: 180, height: 260, marginBottom: spacing.sm },
    title: { fontFamily: serifBold, fontSize: fontSize['2xl'], textAlign: 'center', color: ink },
    titleZh: { fontFamily: serif, fontSize: fontSize.lg, textAlign: 'center', color: inkMuted },
    author: {
      fontFamily: serif,
      fontStyle: 'italic',
      fontSize: fontSize.sm,
      textAlign: 'center',
      color: inkMuted,
    },
    totals: { fontSize: fontSize.sm, textAlign: 'center', color: inkMuted },
    progress: { gap: spacing.sm },
    track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: divider },
    fill: { height: 6, backgroundColor: gold },
    completedFill: { backgroundColor: accent },
    description: { fontFamily: serif, fontSize: fontSize.base, lineHeight: 26, color: ink },
    section: {
      marginTop: spacing.sm,
      marginBottom: spacing.xs,
      fontFamily: serifBold,
      fontSize: fontSize.lg,
      color: ink,
    },
    count: { fontSize: fontSize.sm, color: inkMuted },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      paddingVertical: spacing.spacing[3],
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: divider,
    },
    mark: {
      width: 22,
      height: 22,
      borderRadius: 11,
      borderWidth: 2,
      alignItems: 'center',
      justifyContent: 'center',
    },
    done: { borderColor: gold, backgroundColor: gold },
    current: { borderColor: gold },
    todo: { borderColor: divider },
    currentDot: { width: 8, height: 8, borderRadius: 4, backgroundColor: gold },
    number: { minWidth: 16, fontFamily: serif, fontSize: fontSize.base, color: ink },
    texts: { flex: 1, gap: 2 },
    chapterTitle: { fontFamily: serifBold, fontSize: fontSize.base, color: ink },
    chapterEnglish: {
      fontFamily: serif,
      fontStyle: 'italic',
      fontSize: fontSize.sm,
      color: inkMuted,
    },
    meta: { fontSize: fontSize.xs, color: inkMuted },
    muted: { color: inkMuted },
  }),
);
