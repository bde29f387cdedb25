/*
 * Draws one card of the sound chart with a play button over its corner. It keeps no state: the
 * chart supplies stars, width, playback view and handlers, and both taps hand back the whole
 * phoneme.
 */
import { memo } from 'react';
import { View } from 'react-native';

import type { TTS } from '@/audio';
import { AudioButton } from '@/components/AudioButton';
import { Stars } from '@/components/Stars';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { Phoneme } from '@/data/phonemeRecords';
import type { Theme } from '@/theme';

import type { HomeStyles } from './styles';

interface PhonemeCardProps {
  phoneme: Phoneme;
  stars: number;
  width: number;
  /**
   * The live view for the card that is sounding, a still one for the others.
   */
  tts: TTS;
  onPress(phoneme: Phoneme): void;
  onPlay(phoneme: Phoneme): void;
  styles: HomeStyles;
  theme: Theme;
}

/** One sound of the chart: its symbol, its best known word, the learner's stars. */
export const PhonemeCard = memo(function PhonemeCard({
  phoneme,
  stars,
  width,
  tts,
  onPress,
  onPlay,
  styles,
  theme,
}: PhonemeCardProps) {
  // The symbol also makes the button's id, which must match the one that usePronunciationHome
  // plays under.
  const { symbol, name, words } = phoneme;
  // Keeps what stands before the first " /": "short vowel /ɪ/" would give "short vowel".
  const [kind] = name.split(' /');
  return (
    <View style={{ width }}>
      <Tappable onPress={() => onPress(phoneme)} style={styles.card}>
        <Text style={styles.symbol}>{`/${symbol}/`}</Text>
        <Text numberOfLines={1} style={styles.cardText}>
          {`${kind} · ${words[0]?.word ?? ''}`}
        </Text>
        <Stars rating={stars} size={14} theme={theme} />
      </Tappable>
      {/* Beside the card, not inside: a button in a button can't be reached by everybody. */}
      <View style={styles.speaker}>
        <AudioButton
          tts={tts}
          id={`phoneme_${symbol}`}
          text={`/${symbol}/`}
          size={30}
          onPress={() => onPlay(phoneme)}
        />
      </View>
    </View>
  );
});
