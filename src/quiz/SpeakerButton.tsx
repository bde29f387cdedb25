/*
 * Draws a round-the-clock pressable speaker that asks `tts` to speak an English text, and shows a
 * spinner in place of the icon while the sound loads. A press makes the same `speak` call whether
 * or not sound is playing, so stopping is left to `tts`.
 */
import { ActivityIndicator } from 'react-native';

import type { TTS } from '@/audio';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { SYSTEM_VOICE } from '@/data/conversationOptions';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { QuestionStyles } from './questionStyles';

interface SpeakerButtonProps {
  /**
   * Its loading and playing flags are read without regard to `id`, so buttons that share one `tts`
   * change together.
   */
  tts: TTS;
  id: string;
  text: string;
  icon?: IconName;
  styles: QuestionStyles;
  theme: Theme;
}

/** The large button of the questions that are heard. A second tap stops the sound. */
export function SpeakerButton({
  tts,
  id,
  text,
  icon = 'volume-up',
  styles,
  theme,
}: SpeakerButtonProps) {
  const { t } = useI18n();
  const { primary } = theme.colors;
  return (
    <Tappable
      aria-label={t('dictionary.playPronunciation')}
      aria-busy={tts.isLoading}
      onPress={() => void tts.speak(id, text, SYSTEM_VOICE.EN)}
      style={[styles.ttsButton, tts.isPlaying && styles.ttsButtonPlaying]}
    >
      {tts.isLoading ? (
        <ActivityIndicator color={primary} />
      ) : (
        <Icon name={icon} size={36} color={primary} />
      )}
    </Tappable>
  );
}
