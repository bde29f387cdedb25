/*
 * Styles for the whole shadowing sheet, shared by its header, sentence, recording controls and
 * scores. The paper colours and the serif font are fixed in `CLASSICS`; sizes, gaps and the error
 * colour follow the theme. Components call `createStyles` with the current theme.
 */
import { StyleSheet } from 'react-native';

import { CLASSICS } from '@/data/classics';
import { perTheme } from '@/theme';

const { ink, inkMuted, inkFaint, accent, serif } = CLASSICS;

/**
 * The sheet takes at least 55% of the screen, 440 of 800, so it doesn't shrink as the steps
 * change. The sentence box stops at 260 and scrolls beyond that, which leaves room for the
 * controls. `round` and `ring` are circles because the radius is half the side: change both
 * together. `stop` only replaces the background of `round` and must come after it in the style
 * array, and `ring` gets its border colour from the score.
 */
export const createStyles = perTheme(({ colors, spacing, screen, typography: { fontSize } }) =>
  StyleSheet.create({
    sheet: { minHeight: 0.55 * screen.height, gap: spacing.md },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: { fontSize: fontSize.lg, fontWeight: '600', color: ink },
    close: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
    sentenceBox: { flexGrow: 0, maxHeight: 260 },
    sentence: {
      fontFamily: serif,
      fontSize: fontSize.xl,
      lineHeight: 1.5 * fontSize.xl,
      color: ink,
    },
    omitted: { color: inkFaint },
    body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.md },
    hint: { fontSize: fontSize.sm, color: inkMuted },
    heard: { fontSize: fontSize.base, textAlign: 'center', color: ink },
    error: { fontSize: fontSize.sm, textAlign: 'center', color: colors.error },
    round: {
      width: 72,
      height: 72,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 36,
      backgroundColor: accent,
    },
    stop: { backgroundColor: '#D64545' },
    ring: {
      width: 100,
      height: 100,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 4,
      borderRadius: 50,
    },
    total: { fontSize: fontSize['4xl'], fontWeight: '700' },
    overall: { alignItems: 'center', gap: spacing.xs },
    scores: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-around' },
    score: { alignItems: 'center' },
    scoreValue: { fontSize: fontSize.xl, fontWeight: '600' },
    buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: spacing.spacing[3] },
    share: { flex: 1 },
  }),
);
