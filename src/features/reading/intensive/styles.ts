/*
 * Builds the styles shared by the reading, quiz and summary steps from one theme. Three builders
 * each return a sheet, and createStyles spreads them into one flat object, so a name used in two
 * sheets would silently take the later one. The builders are constants declared below createStyles
 * and are read only when the callback runs; it must therefore not run before this module has been
 * evaluated.
 */
import { StyleSheet } from 'react-native';

import { perTheme, type Theme } from '@/theme';

/** For the three steps of intensive reading. */
export const createStyles = perTheme((theme: Theme) => ({
  ...article(theme),
  ...player(theme),
  ...quizAndSummary(theme),
}));

/**
 * Follows from what createStyles returns, so a new style needs no entry here, and removing or
 * renaming one makes its users fail to compile.
 */
export type ReadingStyles = ReturnType<typeof createStyles>;

/**
 * The two digits appended to theme colours are alpha in hex: 12 is 18 of 255, about 7%, 18 about
 * 9%, 20 about 13% and 60 about 38%. That holds only while primary and warning are six-digit hex
 * colours; a colour name or an rgb() value would become invalid. Line heights are a font size
 * times a factor, so they follow a changed size. ruledRow draws its line on top and goes on rows
 * after the first; the summary card uses it too.
 */
const article = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    fill: { flex: 1 },
    content: {
      gap: spacing.spacing[3],
      paddingHorizontal: spacing.md,
      paddingBottom: spacing.lg,
    },
    hero: { gap: spacing.sm, paddingHorizontal: spacing.xs, paddingTop: spacing.xs },
    title: {
      fontSize: typography.fontSize['2xl'],
      lineHeight: typography.fontSize['2xl'] * typography.lineHeight.snug,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    titleZh: { fontSize: typography.fontSize.base, color: colors.text.secondary },
    meta: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
    tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
    tag: {
      overflow: 'hidden',
      paddingVertical: 3,
      paddingHorizontal: spacing.sm,
      borderRadius: spacing.borderRadius.sm,
      fontSize: typography.fontSize.xs,
      color: colors.text.secondary,
      backgroundColor: colors.background.tertiary,
    },
    teacherTag: { color: colors.primary, backgroundColor: `${colors.primary}12` },
    avatar: { width: 24, height: 24, borderRadius: 12 },
    actions: { flexDirection: 'row', gap: spacing.sm },
    action: {
      flex: 1,
      minHeight: 60,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      padding: spacing.xs,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.background.secondary,
    },
    activeAction: { backgroundColor: `${colors.primary}18` },
    actionLabel: {
      fontSize: typography.fontSize.xs,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    activeActionLabel: { color: colors.primary, fontWeight: typography.fontWeight.semibold },
    paragraph: {
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    english: {
      fontSize: typography.fontSize.lg,
      lineHeight: typography.fontSize.lg * typography.lineHeight.relaxed,
      color: colors.text.primary,
    },
    litSentence: { backgroundColor: `${colors.warning}20` },
    markedWord: {
      color: colors.primary,
      fontWeight: typography.fontWeight.semibold,
      textDecorationLine: 'underline',
      textDecorationColor: `${colors.primary}60`,
    },
    translation: {
      marginTop: spacing.spacing[3],
      paddingTop: spacing.spacing[3],
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.dark,
      fontSize: typography.fontSize.base,
      lineHeight: typography.fontSize.base * typography.lineHeight.relaxed,
      color: colors.text.secondary,
    },
    cardTitle: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    wordRow: { gap: spacing.xxs, paddingVertical: spacing.spacing[3] },
    ruledRow: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border.medium },
    wordLine: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: spacing.sm,
    },
    word: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
    },
    phonetic: { fontSize: typography.fontSize.sm, color: colors.text.tertiary },
    meaning: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
  });

/**
 * bottomBar serves the reading step and the quiz alike, so a change shows in both. The digits in
 * time are equally wide, which keeps the track between the two times from shifting as the seconds
 * pass. The track hides its overflow so that the fill, which has no radius of its own, follows the
 * rounded ends; the fill gets its width from PlayerCard. The play button is a circle because its
 * radius of 24 is half of 48, so change these together.
 */
const player = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    bottomBar: {
      paddingHorizontal: spacing.md,
      paddingTop: spacing.sm,
      paddingBottom: spacing.spacing[3],
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.medium,
      backgroundColor: colors.background.primary,
    },
    player: {
      gap: spacing.xs,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    timeRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    time: {
      fontSize: typography.fontSize.xs,
      fontVariant: ['tabular-nums'],
      color: colors.text.tertiary,
    },
    track: {
      flex: 1,
      height: 3,
      borderRadius: 2,
      overflow: 'hidden',
      backgroundColor: colors.border.medium,
    },
    trackFill: { height: 3, backgroundColor: colors.primary },
    controls: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xl,
    },
    playButton: {
      width: 48,
      height: 48,
      borderRadius: 24,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.primary,
    },
    seekButton: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  });

/**
 * quiz takes the free height, which holds the bar after it at the foot of the screen. summary uses
 * flexGrow rather than flex: short content is stretched to the view and centred, while long
 * content can grow past it and scroll. It also centres its children at their own width, so the
 * card and the wide button ask for the full width with alignSelf.
 */
const quizAndSummary = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    position: {
      paddingBottom: spacing.sm,
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      color: colors.text.tertiary,
    },
    quiz: { flex: 1, paddingHorizontal: spacing.md },
    quizQuestion: { gap: spacing.spacing[3], paddingBottom: spacing.lg },
    question: {
      fontSize: typography.fontSize.xl,
      lineHeight: typography.fontSize.xl * typography.lineHeight.snug,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    questionZh: {
      marginBottom: spacing.sm,
      fontSize: typography.fontSize.sm,
      color: colors.text.secondary,
    },
    summary: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.spacing[3],
      padding: spacing.lg,
    },
    summaryCard: {
      alignSelf: 'stretch',
      marginVertical: spacing.md,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    summaryRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacing.md,
    },
    summaryLabel: { fontSize: typography.fontSize.base, color: colors.text.secondary },
    summaryValue: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    wide: { alignSelf: 'stretch' },
  });
