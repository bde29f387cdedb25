/*
 * Draws a small speaker icon that reports a press and shows whether its sound is playing. It holds
 * no state: the parent plays the sound and passes isPlaying back.
 */
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { createStyles } from './styles';

/**
 * A given color wins in both states, so on such a bubble only the icon's shape tells playing from
 * silent.
 */
interface SoundButtonProps {
  isPlaying: boolean;
  onPress(): void;
  /** On a coloured bubble. */
  color?: string;
}

/** Plays what stands beside it. */
export function SoundButton({ isPlaying, onPress, color }: SoundButtonProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const { primary, text } = theme.colors;
  return (
    <Tappable
      aria-label={t('conversation.play')}
      aria-pressed={isPlaying}
      hitSlop={10}
      onPress={onPress}
      style={createStyles(theme).sound}
    >
      <Icon
        name={isPlaying ? 'volume-up' : 'volume-down'}
        size={20}
        color={color ?? (isPlaying ? primary : text.secondary)}
      />
    </Tappable>
  );
}
