/*
 * Draws a voice message as a row of play button, waveform and duration, with a bulb when there are
 * tips. The parent owns playback: a press on the button only calls onPlayPress, and isPlaying
 * coming back changes the icon, its label and the waveform. The outer Pressable handles just the
 * long press, which it reports with page coordinates.
 */
import { Pressable, StyleSheet } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { perTheme, useTheme } from '@/theme';

import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';
import { createBubbleStyles, getUserTextColor } from './bubbleStyles';
import { formatVoiceDuration } from './labels';
import { TipsBulb } from './TipsBulb';
import { VoiceWaveform } from './VoiceWaveform';

interface VoiceMessageBubbleProps {
  /** Milliseconds. */
  duration: number;
  /**
   * Must follow the real playback, since nothing here notices that a recording has ended.
   */
  isPlaying: boolean;
  /**
   * The same callback serves play and stop, so the parent has to tell them apart.
   */
  onPlayPress?: () => void;
  /** Gets the point of the window that is held. */
  onLongPress?: (pageX: number, pageY: number) => void;
  hasTips?: boolean;
  onTipsPress?: () => void;
  tipsColor?: string;
}

export function VoiceMessageBubble({
  duration,
  isPlaying,
  onPlayPress,
  onLongPress,
  hasTips,
  onTipsPress,
  tipsColor,
}: VoiceMessageBubbleProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const bubble = createBubbleStyles(theme);
  const styles = createStyles(theme);
  // Icon and waveform get their colour as a prop. The duration takes it from the same function in
  // createStyles, so all three stay alike on the bubble's background.
  const color = getUserTextColor(theme);
  return (
    <Pressable
      delayLongPress={300}
      onLongPress={({ nativeEvent }) => onLongPress?.(nativeEvent.pageX, nativeEvent.pageY)}
      style={[bubble.bubble, bubble.userBubble, styles.row]}
    >
      <Tappable
        aria-label={t(isPlaying ? 'conversation.stopPlaying' : 'conversation.play')}
        onPress={onPlayPress}
        hitSlop={12}
      >
        <Icon name={isPlaying ? IconNames.pause : IconNames.play} size={16} color={color} />
      </Tappable>
      <VoiceWaveform isPlaying={isPlaying} color={color} />
      <Text style={styles.duration}>{formatVoiceDuration(duration)}</Text>
      {hasTips ? <TipsBulb color={tipsColor} onPress={onTipsPress} /> : null}
    </Pressable>
  );
}

/**
 * The row's minWidth keeps short recordings easy to hold, and the automatic margin pushes the
 * duration to the right end of whatever space is left.
 */
const createStyles = perTheme((theme) =>
  StyleSheet.create({
    row: { minWidth: 120, flexDirection: 'row', alignItems: 'center', gap: 8 },
    duration: {
      marginLeft: 'auto',
      fontSize: theme.typography.fontSize.xs,
      color: getUserTextColor(theme),
    },
  }),
);
