/*
 * Draws a message's text in the shared bubble, with the user's colours laid over the common ones
 * when isUser is set. It keeps no state: a press on the bulb goes straight to the parent's
 * handler.
 */
import { View } from 'react-native';

import { useTheme } from '@/theme';

import { createBubbleStyles } from './bubbleStyles';
import { CopyableText } from './CopyableText';
import { TipsBulb } from './TipsBulb';

interface TextMessageBubbleProps {
  text: string;
  isUser: boolean;
  /**
   * Has an effect only together with isUser.
   */
  hasTips?: boolean;
  onTipsPress?: () => void;
  tipsColor?: string;
}

export function TextMessageBubble({
  text,
  isUser,
  hasTips,
  onTipsPress,
  tipsColor,
}: TextMessageBubbleProps) {
  const { theme } = useTheme();
  const styles = createBubbleStyles(theme);
  return (
    <View style={[styles.bubble, isUser && styles.userBubble]}>
      <CopyableText text={text} style={[styles.text, isUser && styles.userText]} />
      {isUser && hasTips ? <TipsBulb color={tipsColor} onPress={onTipsPress} /> : null}
    </View>
  );
}
