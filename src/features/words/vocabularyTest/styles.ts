/*
 * Builds one flat style table from five groups, each a function of the theme. The groups are
 * spread into a single object, so style names share one namespace and a name used twice would
 * silently take its later definition. The groups are constants declared below `createStyles`,
 * which works because it is called after the module has loaded. Views then layer these styles in
 * arrays, where a later entry overrides an earlier one.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/**
 * Derived from the table itself, so a style added to a group is at once known to the views, and a
 * removed or renamed one fails to compile where it is used.
 */
export type TestStyles = ReturnType<typeof createStyles>;

/** The one style table of the vocabulary test; the screen makes it for all its views. */
export const createStyles = (theme: Theme) =>
  StyleSheet.create({
    ...frame(theme),
    ...intro(theme),
    ...question(theme),
    ...result(theme),
    ...chart(theme),
  });

/**
 * Styles not tied to one stage. `wide` is needed because the intro centres its children, which
 * would otherwise shrink the start button to its content; `card` frames both blocks of the result.
 */
const frame = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    wide: { alignSelf: 'stretch' },
    card: {
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
  });

/**
 * `flexGrow` lets short content fill the screen and be centred, while taller content still
 * scrolls. The disc is round because its radius, 60, is half its side of 120 and both are scaled
 * alike. The `15` after a colour is a hexadecimal alpha: 21 of 255, about 8% opaque. This works
 * only while the theme gives that colour as six hex digits with no alpha of its own.
 */
const intro = ({ colors, spacing, typography, scale }: Theme) =>
  StyleSheet.create({
    intro: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.lg,
      paddingBottom: spacing['2xl'],
    },
    disc: {
      width: scale(120),
      height: scale(120),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: scale(60),
      backgroundColor: `${colors.primary}15`,
    },
    introTitle: {
      ...typography.textStyles.h2,
      marginTop: spacing.lg,
      color: colors.text.primary,
    },
    subtitle: {
      ...typography.textStyles.caption,
      marginTop: spacing.xs,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    lastResult: {
      alignSelf: 'stretch',
      alignItems: 'center',
      padding: spacing.lg,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    lastResultTitle: { ...typography.textStyles.caption, color: colors.text.secondary },
    lastResultSize: {
      fontSize: typography.fontSize['5xl'],
      lineHeight: typography.fontSize['5xl'] * 1.3,
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
    },
    levelBadge: {
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.xs,
      borderRadius: spacing.borderRadius.full,
      backgroundColor: `${colors.primary}15`,
    },
    levelBadgeText: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
    },
    testDate: {
      marginTop: spacing.spacing[3],
      fontSize: typography.fontSize.xs,
      color: colors.text.tertiary,
    },
    lines: { alignSelf: 'stretch', gap: spacing.spacing[3], marginVertical: spacing.xl },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing[3] },
    lineText: { ...typography.textStyles.caption, flex: 1, color: colors.text.secondary },
  });

/**
 * The word card takes up the height the options leave over, between 132 and 260. Options carry a
 * transparent border of width 2 from the start, so colouring it for a right or wrong answer
 * doesn't shift the layout. Likewise `skipped` changes the skip button's line style and colours
 * but not its border width. The `option` styles are not read by the question view itself, which
 * passes the whole table to `OptionRow`.
 */
const question = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    question: { flexGrow: 1, paddingHorizontal: spacing.lg, paddingBottom: spacing.lg, gap: 10 },
    questionNumber: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.secondary,
    },
    wordCard: {
      flexGrow: 1,
      maxHeight: 260,
      minHeight: 132,
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: spacing.sm,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    word: {
      fontSize: typography.fontSize['4xl'],
      lineHeight: typography.fontSize['4xl'] * 1.25,
      fontWeight: typography.fontWeight.bold,
      textAlign: 'center',
      color: colors.text.primary,
    },
    phonetic: {
      marginTop: spacing.xs,
      fontSize: typography.fontSize.base,
      color: colors.text.tertiary,
    },
    prompt: {
      ...typography.textStyles.caption,
      marginTop: spacing.sm,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    optionButton: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      minHeight: 60,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.spacing[3],
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    optionCorrect: { borderColor: colors.success, backgroundColor: `${colors.success}15` },
    optionIncorrect: { borderColor: colors.error, backgroundColor: `${colors.error}15` },
    optionPassed: { opacity: 0.5 },
    optionLetter: {
      width: 30,
      height: 30,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 15,
      backgroundColor: colors.card,
    },
    optionLetterText: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.secondary,
    },
    optionText: {
      flex: 1,
      fontSize: typography.fontSize.base,
      lineHeight: typography.fontSize.base * 1.35,
      color: colors.text.primary,
    },
    optionCorrectText: { fontWeight: typography.fontWeight.semibold, color: colors.success },
    optionIncorrectText: { color: colors.error },
    optionPassedText: { color: colors.text.tertiary },
    skip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      minHeight: 48,
      marginTop: spacing.xs,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: colors.border.light,
      borderRadius: spacing.borderRadius.md,
    },
    skipped: {
      borderStyle: 'solid',
      borderColor: colors.text.tertiary,
      backgroundColor: colors.text.tertiary,
    },
    skipText: { fontSize: typography.fontSize.sm, color: colors.text.tertiary },
    skippedText: { color: colors.text.inverse },
  });

/**
 * The statistics grow from the width of their content and share what is left, whereas the two
 * buttons use `flex: 1` and come out equally wide. `emphasis` sets no size, as it is used on text
 * nested in `nextLevelText` and inherits it from there. The `10` on the hint's background is
 * hexadecimal too: 16 of 255, about 6%.
 */
const result = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    result: { paddingHorizontal: spacing.lg, paddingBottom: 40, gap: spacing.md },
    detail: { ...typography.textStyles.caption, textAlign: 'center', color: colors.text.primary },
    nextLevel: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      marginTop: spacing.spacing[3],
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      backgroundColor: `${colors.warning}10`,
    },
    nextLevelText: {
      flexShrink: 1,
      fontSize: typography.fontSize.sm,
      color: colors.text.secondary,
    },
    emphasis: { fontWeight: typography.fontWeight.semibold, color: colors.warning },
    statsTitle: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    stats: { flexDirection: 'row', marginTop: spacing.md },
    stat: { flexGrow: 1, alignItems: 'center', gap: 2 }, // As wide as it needs: the time is long.
    statValue: {
      fontSize: typography.fontSize.base,
      lineHeight: typography.fontSize.base * 1.5,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    statLabel: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
    buttons: { flexDirection: 'row', gap: 12 },
    button: { flex: 1 },
  });

/**
 * `flex-end` stands bars of different heights on one base line, and `column` serves both rows,
 * which keeps names under their bars. `bar` has no height because the chart adds each band's own.
 * `current` repeats the weight and colour so that it can override `barLabel` and `bandName` when
 * placed after them. The `40` on a reached bar is 64 of 255, about a quarter of the full colour.
 * The description's tight line height suits its one character per line.
 */
const chart = ({ colors, spacing, typography, scale }: Theme) =>
  StyleSheet.create({
    bars: { flexDirection: 'row', alignItems: 'flex-end', marginTop: spacing.lg },
    column: { flex: 1, alignItems: 'center' },
    barLabel: {
      marginBottom: 3,
      fontSize: typography.fontSize.xxs,
      color: colors.text.tertiary,
    },
    current: { fontWeight: typography.fontWeight.bold, color: colors.primary },
    bar: { width: scale(28), borderTopLeftRadius: 6, borderTopRightRadius: 6 },
    currentBar: { backgroundColor: colors.primary },
    reachedBar: { backgroundColor: `${colors.primary}40` },
    aheadBar: { backgroundColor: colors.background.tertiary },
    bandNames: { flexDirection: 'row', marginTop: spacing.sm },
    bandName: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.tertiary,
    },
    bandDescription: {
      marginTop: spacing.xs,
      fontSize: typography.fontSize.xxs,
      lineHeight: typography.fontSize.xxs * 1.25,
      textAlign: 'center',
      color: colors.text.disabled,
    },
    currentDescription: { color: colors.primary },
  });
