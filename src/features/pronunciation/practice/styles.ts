/*
 * Makes the style table of the practice screens out of the theme. Colours, spacing and text styles
 * come from the theme that is passed in, so a new theme needs a new table. Large letters get both
 * their size and their line height from fontScale, which keeps the two in step. Tinted backgrounds
 * are made by adding two hex digits of opacity to a theme colour: 10 is 16 of 255, about 6
 * percent, and 20 is 32 of 255, about 13 percent. This works only while those colours are written
 * as six hex digits.
 */
import { StyleSheet } from 'react-native';

import { type Theme, toTextShade } from '@/theme';

/**
 * Derived from the function, so a style that is added or renamed below changes the type in the
 * views without a second list to keep. Some names are also used as values: Choice looks up its
 * border and background with styles[mark], where mark is 'right' or 'wrong', so those two keys
 * must keep the names of the marks. The views take the finished table as a prop and don't build
 * their own.
 */
export type PracticeStyles = ReturnType<typeof createStyles>;

/**
 * Width and height of the ring box in density-independent pixels; one constant for both keeps it
 * square. It doesn't go through fontScale, so it stays 104 when the text grows, and what is put
 * inside is centred and has to fit that space. The box itself has no border or colour here, only
 * its size and the centring.
 */
const RING = 104;
/**
 * Width and height of a dot, with half of it as the corner radius: 10 gives a radius of 5, which
 * makes a full circle. Because the radius is worked out, the dot stays round when this number
 * changes. The play disc has its 56 and 28 written out instead, so there both numbers must be
 * changed together.
 */
const DOT = 10;

/** The one style table of the practice screen; its views get it handed. */
export const createStyles = ({ mode, colors, spacing, typography, fontScale }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, gap: spacing.md },
    fill: { flex: 1 },
    grows: { flexGrow: 1, flexShrink: 1 },
    row: { flexDirection: 'row', gap: spacing.spacing[3] },
    centred: { alignItems: 'center' },
    centredText: { textAlign: 'center' },
    card: {
      gap: spacing.sm,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    label: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    text: { ...typography.textStyles.body, color: colors.text.secondary },
    subtitle: { ...typography.textStyles.body, color: colors.text.secondary },
    phonetic: { ...typography.textStyles.body, color: colors.text.tertiary },
    hint: { ...typography.textStyles.caption, textAlign: 'center', color: colors.text.secondary },

    introSymbol: {
      fontSize: fontScale(64),
      lineHeight: fontScale(84),
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
    },
    playCard: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.md,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: `${colors.primary}10`,
    },
    playDisc: {
      width: 56,
      height: 56,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 28,
      backgroundColor: colors.primary,
    },
    introWord: { ...typography.textStyles.h1, color: colors.text.primary },
    example: { minHeight: 44 },
    introTip: { flexDirection: 'row', gap: spacing.spacing[3], paddingVertical: spacing.xs },

    counter: {
      minWidth: 48,
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      fontVariant: ['tabular-nums'],
      color: colors.text.secondary,
    },
    prompt: {
      ...typography.textStyles.h3,
      marginVertical: spacing.md,
      textAlign: 'center',
      color: colors.text.primary,
    },

    choice: {
      minHeight: 64,
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing.spacing[3],
      borderWidth: 2,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.md,
    },
    choiceText: { ...typography.textStyles.h3, color: colors.text.primary },
    dim: { opacity: 0.4 },
    right: { borderColor: colors.right.line, backgroundColor: colors.right.soft },
    wrong: { borderColor: colors.wrong.line, backgroundColor: colors.wrong.soft },
    wordButton: {
      flex: 1,
      alignItems: 'center',
      gap: spacing.xs,
      paddingVertical: spacing.lg,
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    wordIcon: { height: 36 },
    verdictTitle: { ...typography.textStyles.h4, fontWeight: typography.fontWeight.bold },

    target: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.sm,
      borderWidth: 1,
      borderColor: `${colors.primary}30`,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: `${colors.primary}10`,
    },
    targetSymbol: { ...typography.textStyles.h2, color: colors.primary },
    tipHeader: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
    tipLabel: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
    mistake: { ...typography.textStyles.body, color: colors.error },
    word: {
      fontSize: fontScale(40),
      lineHeight: fontScale(52),
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    position: { ...typography.textStyles.caption, marginTop: spacing.xs, color: colors.primary },

    step: { alignItems: 'center', gap: spacing.spacing[3] },
    ring: { width: RING, height: RING, alignItems: 'center', justifyContent: 'center' },

    chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.sm },
    chipColumn: { alignItems: 'center', gap: 4 },
    chip: {
      minWidth: 44,
      minHeight: 40,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.sm,
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.background.tertiary,
    },
    goodChip: { backgroundColor: toTextShade(colors.info, mode) },
    chipText: { fontSize: typography.fontSize.lg, color: colors.text.tertiary },
    goodChipText: { color: colors.text.inverse },
    chipBar: { width: '80%', height: 3, borderRadius: 2, backgroundColor: colors.primary },

    error: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      padding: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      backgroundColor: `${colors.error}20`,
    },
    errorText: { ...typography.textStyles.caption, flex: 1, color: colors.error },

    section: { ...typography.textStyles.h4, color: colors.text.primary },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 32 },
    level: { fontSize: typography.fontSize.sm, fontWeight: typography.fontWeight.semibold },
    spokenWord: { ...typography.textStyles.bodyMedium, color: colors.text.primary },
    dots: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 6 },
    dot: {
      width: DOT,
      height: DOT,
      borderRadius: DOT / 2,
      backgroundColor: colors.border.medium,
    },
    rightDot: { backgroundColor: colors.success },
    summary: { paddingTop: spacing.lg },
    summaryTip: {
      gap: spacing.xs,
      padding: spacing.md,
      borderLeftWidth: 3,
      borderLeftColor: colors.primary,
      backgroundColor: `${colors.primary}0D`,
    },
  });
