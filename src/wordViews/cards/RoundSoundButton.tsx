/*
 * Draws a round button as a spinner, a stop sign on a solid disc, or the given icon on a faint
 * one. Loading takes precedence over playing for what is inside and blocks presses. Starting and
 * stopping share one callback, so the caller has to tell them apart.
 */
import { ActivityIndicator } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import type { Theme } from '@/theme';

interface RoundSoundButtonProps {
  label: string;
  icon: IconName;
  /**
   * The diameter. A disc below 48 gets a wider touch area, such as 6 more on each side for 36.
   */
  size: number;
  isLoading: boolean;
  isPlaying: boolean;
  onPress(): void;
  theme: Theme;
}

/** A disc that starts a sound, shows that it comes, and stops it. */
export function RoundSoundButton({ label, icon, size, theme, ...props }: RoundSoundButtonProps) {
  const { isLoading, isPlaying, onPress } = props;
  // The faint disc appends two hex digits of opacity, so primary must have exactly six.
  const { primary, text } = theme.colors;
  return (
    <Tappable
      aria-label={label}
      aria-busy={isLoading}
      aria-pressed={isPlaying}
      disabled={isLoading}
      hitSlop={Math.max(0, (48 - size) / 2)}
      onPress={onPress}
      style={{
        width: size,
        height: size,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: size / 2,
        backgroundColor: isPlaying ? primary : `${primary}18`,
      }}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={primary} />
      ) : (
        <Icon
          name={isPlaying ? 'stop' : icon}
          size={size * 0.5}
          color={isPlaying ? text.inverse : primary}
        />
      )}
    </Tappable>
  );
}
