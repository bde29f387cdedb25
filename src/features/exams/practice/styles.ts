/*
 * Holds the styles that the introduction, the run and the report share, made from a theme's
 * colours, spacing and type. The screen creates them once for the current theme and hands them
 * down as a prop.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * Half of this is the corner radius, which turns the square into a circle.
 */
const DISC = 96;
const LETTER = 30;

export const createStyles = perTheme(({ colors, spacing, typography }) => {
  const { body, caption, h2, sectionTitle } = typography.textStyles;
  // Digits of equal width keep the clock and the count from shifting as their numbers change. The
  // const assertion keeps the literal type that fontVariant demands.
  const figure = { fontVariant: ['tabular-nums' as const] };
  // In the top row, side and count take equal shares of the free width, which holds the clock near
  // the middle. The question view spreads these styles over those of the quizzes for its option
  // rows, so a name that both have takes its value from here; renaming one such as optionLetter
  // brings the quiz look back.
  return StyleSheet.create({
    intro: { flexGrow: 1, justifyContent: 'center' },
    disc: {
      width: DISC,
      height: DISC,
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: DISC / 2,
      backgroundColor: colors.tint,
    },
    title: { ...h2, fontWeight: '700', textAlign: 'center', color: colors.text.primary },
    description: { ...body, textAlign: 'center', color: colors.text.secondary },
    top: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 52,
      paddingLeft: spacing.xs,
      paddingRight: spacing.lg,
    },
    side: { flex: 1, alignItems: 'flex-start' },
    clock: { ...body, ...figure, fontWeight: '600', color: colors.text.primary },
    count: {
      ...caption,
      ...figure,
      flex: 1,
      textAlign: 'right',
      color: colors.text.secondary,
    },
    run: { flex: 1, gap: spacing.md, paddingHorizontal: spacing.lg, paddingBottom: spacing.md },
    section: { ...caption, fontWeight: '600', color: colors.primary },
    word: {
      fontSize: typography.fontSize['4xl'],
      lineHeight: typography.fontSize['4xl'] * typography.lineHeight.tight,
      fontWeight: '700',
      textAlign: 'center',
      color: colors.text.primary,
    },
    options: { gap: 10 },
    optionLetter: {
      width: LETTER,
      height: LETTER,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.tint,
    },
    optionLetterText: { ...caption, fontWeight: '700', color: colors.text.secondary },
    report: { gap: spacing.lg },
    mistakes: { gap: spacing.spacing[3] },
    sectionTitle: { ...sectionTitle, color: colors.text.primary },
    asked: { ...body, color: colors.text.secondary },
    answer: { ...body, fontWeight: '600', color: colors.right.text },
  });
});

export type ExamStyles = ReturnType<typeof createStyles>;
