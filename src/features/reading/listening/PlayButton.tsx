/*
 * Draws the large round button with its hint beneath; playing itself is left to the caller's
 * onPress.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { Theme } from '@/theme';

import type { ListeningStyles } from './styles';

interface PlayButtonProps {
  /**
   * Used twice: as the visible caption and as the button's label for screen readers, since the
   * button holds just an icon.
   */
  hint: string;
  isPlaying: boolean;
  onPress(): void;
  styles: ListeningStyles;
  theme: Theme;
}

/** Plays from the beginning, also while it plays. */
export const PlayButton = ({ hint, isPlaying, onPress, styles, theme }: PlayButtonProps) => (
  <View style={styles.player}>
    <Tappable
      aria-label={hint}
      aria-pressed={isPlaying}
      onPress={onPress}
      style={styles.playButton}
    >
      <Icon name={isPlaying ? 'pause' : 'play-arrow'} size={40} color={theme.colors.text.inverse} />
    </Tappable>
    <Text style={styles.caption}>{hint}</Text>
  </View>
);
