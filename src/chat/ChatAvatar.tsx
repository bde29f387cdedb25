/*
 * Draws a rounded square with a picture, or in its place an icon for the AI and a letter for a
 * learner.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';

/**
 * `AIMessageBubble` also reckons its right margin from this, so a change here moves the bubbles
 * too.
 */
export const AVATAR_SIZE = 36;

interface ChatAvatarProps {
  type: 'ai' | 'user';
  /**
   * Null, undefined and an empty string all count as no picture; a given one wins for both types.
   */
  avatarUrl?: string | null;
  /** The names give the letter in place of a learner's missing picture. */
  nickname?: string | null;
  /**
   * Stands in when the nickname is missing or empty; without either, the letter is a question
   * mark. Spreading the name takes a whole code point, so an emoji at its start isn't cut in half.
   */
  username?: string | null;
  /**
   * The icon and the letter scale with it: at 36 they measure 19.8 and 15.84.
   */
  size?: number;
}

export function ChatAvatar({
  type,
  avatarUrl,
  nickname,
  username,
  size = AVATAR_SIZE,
}: ChatAvatarProps) {
  const { colors, spacing } = useTheme().theme;
  const isAi = type === 'ai';
  return (
    <View
      aria-hidden
      style={[
        styles.box,
        {
          width: size,
          height: size,
          borderRadius: spacing.borderRadius.sm,
          backgroundColor: isAi ? colors.background.primary : colors.primary,
        },
      ]}
    >
      {avatarUrl ? (
        <Image source={avatarUrl} contentFit="cover" style={{ width: size, height: size }} />
      ) : isAi ? (
        <Icon name={IconNames.school} size={0.55 * size} color={colors.primary} />
      ) : (
        <Text style={[styles.letter, { fontSize: 0.44 * size, color: colors.text.inverse }]}>
          {[...(nickname || username || '?')][0]}
        </Text>
      )}
    </View>
  );
}

/**
 * Without the hidden overflow a picture's square corners would cover the rounded ones of the box.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  letter: { fontWeight: '700' },
});
