/*
 * Builds the style table that the question views share from a theme. Each group below is a
 * function of the theme, and createStyles spreads their results into one flat object, so a name
 * used in two groups would silently take the later one. Small helpers give chips, option rows and
 * pair items the same chosen and judged colours. The type of the table is drawn from the groups,
 * so a new entry becomes a required key for any host with its own table.
 */
import { StyleSheet, type TextStyle } from 'react-native';

import type { Theme } from '@/theme';

/** Every entry fits a view and a text, so that a host can bring a table of its own. */
export type QuestionStyles = Record<
  | keyof ReturnType<typeof prompts>
  | keyof ReturnType<typeof options>
  | keyof ReturnType<typeof words>
  | keyof ReturnType<typeof sound>
  | keyof ReturnType<typeof pairs>
  | keyof ReturnType<typeof feedback>,
  TextStyle
>;

/** The look of all question views. */
export const createStyles = (theme: Theme): QuestionStyles => ({
  ...prompts(theme),
  ...options(theme),
  ...words(theme),
  ...sound(theme),
  ...pairs(theme),
  ...feedback(theme),
});

/** The three states of whatever can be chosen. */
const chosen = (color: string) => ({ borderColor: color, backgroundColor: `${color}14` });
/**
 * Takes a ready pair of colours from the theme, where chosen derives its background by adding an
 * alpha to a single one. Only border colour and background change, so the base style must come
 * first in a style array.
 */
const judged = ({ line, soft }: { line: string; soft: string }) => ({
  borderColor: line,
  backgroundColor: soft,
});
/** Neither chosen nor right. */
const passed = { opacity: 0.45 };

/**
 * In React Native lineHeight is an absolute size, not a factor, hence the products: a font size of
 * 24 with a factor of 1.5 gives 36. Text styles from the theme are spread first, so that the
 * entries after them win. The "20" added to the primary colour is a hexadecimal alpha, 32 of 255
 * or about 13%, which needs a colour written as #RRGGBB. Focus changes only the border's colour,
 * so the input keeps its size.
 */
const prompts = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    questionSection: { flex: 1 },
    puzzleContainer: { flexGrow: 1, gap: spacing.spacing[5] },
    questionType: {
      ...typography.textStyles.h3,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    // Takes the room that is left, so that the answers lie near the thumb.
    promptCard: {
      flexGrow: 1,
      justifyContent: 'center',
      gap: spacing.sm,
      paddingVertical: spacing.md,
    },
    promptText: {
      fontSize: typography.fontSize['2xl'],
      lineHeight: typography.fontSize['2xl'] * typography.lineHeight.normal,
      fontWeight: typography.fontWeight.medium,
      textAlign: 'center',
      color: colors.text.primary,
    },
    promptSubText: {
      ...typography.textStyles.body,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    hintText: {
      ...typography.textStyles.body,
      fontStyle: 'italic',
      textAlign: 'center',
      color: colors.text.tertiary,
    },
    highlightWord: {
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
      backgroundColor: `${colors.primary}20`,
    },
    textInput: {
      ...typography.textStyles.body,
      fontSize: typography.fontSize.lg,
      minHeight: 56,
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.spacing[3],
      borderWidth: 2,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.md,
      color: colors.text.primary,
      backgroundColor: colors.card,
      // Browsers would draw a second border.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    textInputFocused: { borderColor: colors.primary },
  });

/**
 * The base button already has its border of 2, and the states only recolour it, so a row doesn't
 * shift when it is chosen or judged. The height is a minimum, which lets long options wrap and
 * grow. The text takes the width that is left, and the icon's automatic margin keeps it at the far
 * edge.
 */
const options = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    optionButton: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      minHeight: 58,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.md,
      borderWidth: 2,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.card,
    },
    optionSelected: chosen(colors.primary),
    optionCorrect: judged(colors.right),
    optionIncorrect: judged(colors.wrong),
    optionPassed: passed,
    optionText: {
      flex: 1,
      fontSize: typography.fontSize.lg,
      lineHeight: typography.fontSize.lg * typography.lineHeight.snug,
      color: colors.text.primary,
    },
    optionIcon: { marginLeft: 'auto' },
  });

/**
 * The minimum width keeps even a word of one letter easy to tap. The slot's 124 depends on other
 * entries: two answer words of 44 and two borders of 2 take 92, which leaves 32 for one gap
 * between the rows and the padding above and below. Whoever changes one of these should work out
 * the sum again. A filled slot only swaps its dashed border for a solid one and keeps its size.
 */
const words = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    wordBankContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: spacing.spacing[3],
    },
    wordChip: {
      minHeight: 48,
      minWidth: 48,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.md,
      borderWidth: 2,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.card,
    },
    wordChipSelected: chosen(colors.primary),
    wordChipCorrect: judged(colors.right),
    wordChipIncorrect: judged(colors.wrong),
    wordChipPassed: passed,
    wordChipUsed: { opacity: 0.3 },
    wordChipText: { fontSize: typography.fontSize.lg, color: colors.text.primary },
    wordChipTextSelected: { color: colors.primary },
    answerSlot: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignContent: 'flex-start',
      alignItems: 'center',
      gap: spacing.sm,
      minHeight: 124, // two rows of words, so that little moves while the sentence grows
      padding: spacing.spacing[3],
      borderWidth: 2,
      borderStyle: 'dashed',
      borderColor: colors.border.dark,
      borderRadius: spacing.borderRadius.md,
    },
    answerSlotFilled: { borderStyle: 'solid' },
    answerWord: {
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      backgroundColor: `${colors.primary}18`,
    },
    answerWordText: {
      fontSize: typography.fontSize.lg,
      fontWeight: typography.fontWeight.medium,
      color: colors.primary,
    },
    modeSwitch: {
      flexDirection: 'row',
      alignSelf: 'center',
      padding: 3,
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.background.tertiary,
    },
    modeSwitchButton: {
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: spacing.spacing[5],
      borderRadius: spacing.borderRadius.full,
    },
    modeSwitchButtonActive: { backgroundColor: colors.primary },
    modeSwitchText: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    modeSwitchTextActive: {
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.inverse,
    },
  });

/**
 * A circle needs a radius of half its side: 80 gives 40. Without "as const" the alignments would
 * widen to string, which the style types don't accept.
 */
const round = (size: number) => ({
  width: size,
  height: size,
  alignItems: 'center' as const,
  justifyContent: 'center' as const,
  borderRadius: size / 2,
});

/**
 * The buttons pass their size through the theme's scale before round halves it, so they stay
 * circles at any scale. The circle, number and word items of the score set no colour of their own;
 * only the label does.
 */
const sound = ({ colors, spacing, typography, scale }: Theme) =>
  StyleSheet.create({
    ttsButton: {
      ...round(scale(80)),
      alignSelf: 'center',
      backgroundColor: `${colors.primary}18`,
    },
    ttsButtonPlaying: { backgroundColor: `${colors.primary}40` },
    ttsSlowButton: {
      ...round(scale(48)),
      alignSelf: 'center',
      backgroundColor: colors.background.tertiary,
    },
    recordButton: {
      ...round(scale(72)),
      alignSelf: 'center',
      backgroundColor: `${colors.error}18`,
    },
    recordButtonActive: { backgroundColor: colors.error },
    scoreCircle: { ...round(80), alignSelf: 'center', borderWidth: 4 },
    scoreText: {
      fontSize: typography.fontSize['2xl'],
      lineHeight: typography.fontSize['2xl'] * typography.lineHeight.tight,
      fontWeight: typography.fontWeight.bold,
    },
    scoreLabel: { fontSize: typography.fontSize.xs, color: colors.text.tertiary },
    wordScoreContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: spacing.sm,
    },
    wordScoreItem: {
      paddingVertical: spacing.xs,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.sm,
    },
    wordScoreText: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.medium,
    },
  });

/**
 * Both columns have flex 1 and so the same width. Their items share out the spare height, up to
 * the container's 560, and never get lower than 64. PairColumns picks the selected, matched and
 * wrong entries by name through its Look type, so they have to be renamed together. A matched item
 * also fades to half, which sets it apart from those still open.
 */
const pairs = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    pairsContainer: {
      flexGrow: 1,
      maxHeight: 560,
      flexDirection: 'row',
      gap: spacing.spacing[3],
    },
    pairsColumn: { flex: 1, gap: spacing.spacing[3] },
    pairItem: {
      flexGrow: 1,
      minHeight: 64,
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing.sm,
      borderWidth: 2,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.card,
    },
    pairItemSelected: chosen(colors.primary),
    pairItemMatched: { ...judged(colors.right), opacity: 0.5 },
    pairItemWrong: judged(colors.wrong),
    pairItemText: {
      fontSize: typography.fontSize.lg,
      lineHeight: typography.fontSize.lg * typography.lineHeight.snug,
      fontWeight: typography.fontWeight.medium,
      textAlign: 'center',
      color: colors.text.primary,
    },
  });

/**
 * The three kinds of compared words share one font size, so they sit evenly in a wrapping row. A
 * wrong word is also struck through and so doesn't depend on colour alone.
 */
const feedback = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    feedbackAnswer: { ...typography.textStyles.body, color: colors.text.secondary },
    wordCompare: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
    wordCorrect: { fontSize: typography.fontSize.lg, color: colors.success },
    wordWrong: {
      fontSize: typography.fontSize.lg,
      textDecorationLine: 'line-through',
      color: colors.error,
    },
    wordMissing: { fontSize: typography.fontSize.lg, color: colors.text.disabled },
  });
