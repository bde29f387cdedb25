/*
 * Draws the controls for a sound: the times with a progress bar, and a play button between two
 * seek buttons. It keeps no playback time of its own: the bar and the icon follow from ttsState,
 * and presses go out through the two callbacks. Both seek buttons share one component that knows
 * no direction; the sign is set where they are placed.
 */
import { ActivityIndicator, View } from 'react-native';

import type { TTS } from '@/audio';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { formatTime } from './formatTime';
import type { ReadingStyles } from './styles';
import { useLongPressSeek } from './useLongPressSeek';

interface PlayerCardProps {
  ttsState: TTS;
  onTogglePlayPause(): void;
  /** Negative seconds go back. */
  onSeek(seconds: number): void;
  styles: ReadingStyles;
  theme: Theme;
}

export function PlayerCard({
  ttsState: { currentTime, duration, isPlaying, isLoading },
  onTogglePlayPause,
  onSeek,
  styles,
  theme,
}: PlayerCardProps) {
  const { t } = useI18n();
  const { text } = theme.colors;
  // The share stays at 0 until a duration is known, as a division by 0 would give no usable width,
  // and at 1 if the time runs past the end. With 30 of 120 seconds it is 0.25, a bar of 25%.
  const played = duration > 0 ? Math.min(1, currentTime / duration) : 0;
  // While loading, the play button is disabled and shows a spinner. The rewind button turns the
  // sign, so 5 seconds leave as -5.
  return (
    <View style={styles.player}>
      <View style={styles.timeRow}>
        <Text style={styles.time}>{formatTime(currentTime)}</Text>
        <View style={styles.track}>
          <View style={[styles.trackFill, { width: `${played * 100}%` }]} />
        </View>
        <Text style={styles.time}>{formatTime(duration)}</Text>
      </View>
      <View style={styles.controls}>
        <SeekButton
          icon="fast-rewind"
          label="-5s"
          name={t('intensiveReading.seekBackward')}
          onSeek={(seconds) => onSeek(-seconds)}
          styles={styles}
        />
        <Tappable
          aria-label={t('conversation.play')}
          aria-pressed={isPlaying}
          disabled={isLoading}
          onPress={onTogglePlayPause}
          style={styles.playButton}
        >
          {isLoading ? (
            <ActivityIndicator size="small" color={text.inverse} />
          ) : (
            <Icon name={isPlaying ? 'pause' : 'play-arrow'} size={28} color={text.inverse} />
          )}
        </Tappable>
        <SeekButton
          icon="fast-forward"
          label="+5s"
          name={t('intensiveReading.seekForward')}
          onSeek={onSeek}
          styles={styles}
        />
      </View>
    </View>
  );
}

interface SeekButtonProps extends Pick<PlayerCardProps, 'onSeek' | 'styles'> {
  icon: IconName;
  label: string;
  name: string;
}

function SeekButton({ icon, label, name, onSeek, styles }: SeekButtonProps) {
  // The hook's props are spread last, so they win over a prop of the same name. Screen readers get
  // the full name, the eye the short label.
  return (
    <Tappable aria-label={name} style={styles.seekButton} {...useLongPressSeek(onSeek)}>
      <Icon name={icon} size={24} />
      <Text style={styles.time}>{label}</Text>
    </Tappable>
  );
}
