/*
 * Holds the styles that bubbles, their tails and the cards share, built from the theme. A
 * component takes the base bubble or text and lays the user's variant over it, so the variants
 * carry only colours.
 */
import { StyleSheet } from 'react-native';

import { perTheme, type Theme } from '@/theme';

import { AVATAR_SIZE } from './ChatAvatar';

/** Light green needs dark letters, whatever the rest of the screen has. */
export const getUserTextColor = ({ mode, colors }: Theme) =>
  mode === 'light' ? colors.text.primary : colors.text.inverse;

/** What all bubbles and the cards below them have in common. */
export const createBubbleStyles = perTheme((theme) => {
  const { colors, spacing, typography } = theme;
  // Transparent borders above and below a view without content; each side adds a coloured border,
  // which makes a triangle 6 wide and 12 high. The const assertion keeps 'absolute' a literal
  // type, which the style types demand.
  const tail = {
    position: 'absolute',
    top: 12,
    borderTopWidth: 6,
    borderBottomWidth: 6,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  } as const;
  // Each tail must have the background colour of its bubble and sticks out by its own width of 6.
  // The minHeight makes a bubble with one line as tall as an avatar.
  return StyleSheet.create({
    bubble: {
      minHeight: AVATAR_SIZE,
      maxWidth: '100%',
      justifyContent: 'center',
      paddingVertical: 8,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.background.primary,
    },
    userBubble: { backgroundColor: colors.accent.wechatGreen },
    text: { fontSize: typography.fontSize.base, lineHeight: 20, color: colors.text.primary },
    userText: { color: getUserTextColor(theme) },
    aiTail: { ...tail, left: -6, borderRightWidth: 6, borderRightColor: colors.background.primary },
    userTail: {
      ...tail,
      right: -6,
      borderLeftWidth: 6,
      borderLeftColor: colors.accent.wechatGreen,
    },
    card: {
      maxWidth: '100%',
      padding: spacing.sm,
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.background.primary,
    },
    small: {
      fontSize: typography.fontSize.sm,
      lineHeight: 1.5 * typography.fontSize.sm,
      color: colors.text.secondary,
    },
  });
});
