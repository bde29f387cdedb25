/*
 * Imitates an incoming message, with avatar, tail and bubble, that says an answer is being typed.
 * It has no state or timer; the parent decides when it is mounted.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { createBubbleStyles } from './bubbleStyles';
import { ChatAvatar } from './ChatAvatar';

/** Stands below the last message while an answer is awaited. */
export function TypingIndicator({ avatarUrl }: { avatarUrl?: string | null }) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const bubble = createBubbleStyles(theme);
  return (
    <View style={styles.row}>
      <ChatAvatar type="ai" avatarUrl={avatarUrl} />
      <View style={[bubble.bubble, styles.bubble]}>
        <View style={bubble.aiTail} />
        <Text style={[bubble.text, styles.text]}>{t('conversation.typing')}</Text>
      </View>
    </View>
  );
}

/**
 * The bubble style here comes after the shared one in the style array, so its maxWidth of 70%
 * replaces the shared 100%.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  bubble: { maxWidth: '70%' },
  text: { fontStyle: 'italic', opacity: 0.7 },
});
