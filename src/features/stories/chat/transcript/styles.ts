/*
 * Builds the styles of the transcript for a theme, joining bubble styles shared with the chat to
 * those that only stories need. Components call createStyles with the current theme and take
 * entries by name.
 */
import { StyleSheet } from 'react-native';

import { createBubbleStyles } from '@/chat/bubbleStyles';
import { perTheme } from '@/theme';

/**
 * The prompt's background appends 14 to the primary colour as a hex alpha: 0x14 is 20 of 255,
 * about 8% opaque. This works only while the primary colour is written with six hex digits.
 */
export const createStyles = perTheme((theme) => {
  const { colors, spacing, typography } = theme;
  // Only these seven entries are taken over. They are spread first in the result, so an entry
  // added below under one of these names would replace the shared one for the stories' transcript.
  const { bubble, userBubble, aiTail, userTail, text, userText, small } = createBubbleStyles(theme);
  return {
    ...{ bubble, userBubble, aiTail, userTail, text, userText, small },
    ...StyleSheet.create({
      translation: { marginTop: spacing.xs },
      line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
      lineText: { flexShrink: 1 },
      narrator: { alignSelf: 'center', maxWidth: '92%', paddingVertical: spacing.xs },
      narration: {
        ...typography.textStyles.body,
        fontStyle: 'italic',
        color: colors.text.secondary,
      },
      sound: { width: 24, height: 28, alignItems: 'center', justifyContent: 'center' },
      prompt: {
        flexDirection: 'row',
        gap: spacing.spacing[3],
        padding: spacing.spacing[3],
        borderRadius: spacing.borderRadius.md,
        backgroundColor: `${colors.primary}14`,
      },
      promptTexts: { flex: 1, gap: spacing.xs },
      promptText: { ...typography.textStyles.bodyMedium, color: colors.text.primary },
      hintToggle: {
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'flex-start',
        gap: spacing.xs,
        minHeight: 32,
      },
      hint: {
        ...typography.textStyles.body,
        padding: spacing.spacing[3],
        borderRadius: spacing.borderRadius.sm,
        overflow: 'hidden',
        color: colors.text.primary,
        backgroundColor: colors.background.primary,
      },
      card: {
        alignSelf: 'flex-end',
        maxWidth: '88%',
        minWidth: 150,
        gap: spacing.xs,
        paddingVertical: spacing.spacing[3],
        paddingHorizontal: spacing.md,
        borderLeftWidth: 4,
        borderRadius: spacing.borderRadius.sm,
        backgroundColor: colors.background.primary,
      },
      cardHead: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
      verdict: {
        flexGrow: 1,
        fontSize: typography.fontSize.base,
        fontWeight: typography.fontWeight.semibold,
      },
      wrong: { textDecorationLine: 'line-through' },
    }),
  };
});
