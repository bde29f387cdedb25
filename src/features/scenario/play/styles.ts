/*
 * Turns the theme into the style sheet for playing a scenario: the steps, their tasks and the
 * figures and phrases. The step views don't call createStyles themselves but get the finished
 * sheet through StepProps. Colours, gaps and fonts come from the theme, while fixed numbers stand
 * where a size has to agree with another one in the sheet.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/**
 * Derived from the sheet, so a key added or removed below changes the type with it, and a view
 * that uses a missing key no longer compiles.
 */
export type Styles = ReturnType<typeof createStyles>;

/**
 * Side of both the avatar's box and the picture in it, so the picture fills the box exactly. The
 * box hides what overflows, which is what rounds the picture's corners; the picture has no radius
 * of its own.
 */
const AVATAR = 36;

/**
 * Where a text style is spread, the overrides have to come after it, or the spread would win:
 * `prompt` takes the body style and then its own weight. Round buttons have a radius of half their
 * side, 22 for 44 and 24 for 48, so the two numbers change together. The send button's 48 is also
 * the least height of the input. As `inputRow` aligns to the end, the two are level for one line
 * of text, and the button stays at the bottom while the input grows to 80. `speech` takes the
 * width the avatar leaves, and its bubble is only as wide as its text.
 */
export const createStyles = perTheme(({ colors, spacing, typography, scale }) =>
  StyleSheet.create({
    column: { padding: spacing.lg, gap: spacing.lg },
    step: { gap: spacing.md },
    scene: {
      alignItems: 'center',
      gap: spacing.xs,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.tint,
    },
    sceneTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    text: { ...typography.textStyles.body, color: colors.text.primary },
    small: { ...typography.textStyles.caption, color: colors.text.secondary },

    narration: {
      gap: spacing.xs,
      paddingLeft: spacing.md,
      borderLeftWidth: 3,
      borderLeftColor: colors.border.dark,
    },
    narrationText: {
      ...typography.textStyles.body,
      fontStyle: 'italic',
      color: colors.text.primary,
    },
    picture: { height: scale(180), borderRadius: spacing.borderRadius.lg },
    caption: {
      ...typography.textStyles.caption,
      textAlign: 'center',
      color: colors.text.secondary,
    },

    speaker: { flexDirection: 'row', gap: spacing.spacing[3] },
    avatar: {
      width: AVATAR,
      height: AVATAR,
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.tint,
    },
    avatarPicture: { width: AVATAR, height: AVATAR },
    initial: { ...typography.textStyles.h4, color: colors.primary },
    speech: { flex: 1, alignItems: 'flex-start', gap: spacing.xs },
    name: { ...typography.textStyles.small, color: colors.text.secondary },
    bubble: {
      maxWidth: '100%',
      gap: spacing.xs,
      paddingVertical: spacing.spacing[3],
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
      borderTopLeftRadius: spacing.xs,
      backgroundColor: colors.surface,
    },
    actions: { flexDirection: 'row', gap: spacing.sm },
    action: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },

    question: { gap: spacing.sm },
    prompt: {
      ...typography.textStyles.body,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    listening: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      backgroundColor: colors.tint,
    },
    listeningTexts: { flex: 1, gap: spacing.xs },
    speakerDisc: {
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 22,
      backgroundColor: colors.action,
    },
    tapToListen: {
      ...typography.textStyles.body,
      fontStyle: 'italic',
      color: colors.text.secondary,
    },

    task: {
      gap: spacing.sm,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    centred: { alignItems: 'center' },
    label: {
      ...typography.textStyles.small,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.secondary,
    },
    sentence: { ...typography.textStyles.h3, textAlign: 'center', color: colors.text.primary },
    done: { ...typography.textStyles.bodyMedium, color: colors.right.text },
    buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: spacing.spacing[3] },
    button: { flex: 1 },
    inputRow: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.sm },
    input: {
      ...typography.textStyles.body,
      flex: 1,
      minHeight: 48,
      maxHeight: 80,
      paddingVertical: 11,
      paddingHorizontal: spacing.md,
      borderWidth: 1,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.md,
      color: colors.text.primary,
      backgroundColor: colors.card,
      // Browsers would draw a second border.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    send: {
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 24,
      backgroundColor: colors.action,
    },
    sendDisabled: { backgroundColor: colors.text.disabled },
    hintToggle: { alignSelf: 'flex-start' },

    figures: {
      flexDirection: 'row',
      paddingVertical: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    figure: { flex: 1, alignItems: 'center', gap: spacing.xxs },
    figureValue: {
      ...typography.textStyles.h1,
      fontVariant: ['tabular-nums'],
      color: colors.text.primary,
    },
    phrases: { gap: spacing.md },
    sectionTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    phrase: { gap: spacing.xxs },
    phraseText: {
      ...typography.textStyles.body,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    example: {
      ...typography.textStyles.caption,
      fontStyle: 'italic',
      color: colors.text.primary,
    },
  }),
);
