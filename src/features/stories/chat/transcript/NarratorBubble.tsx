/*
 * Shows a narrator's text across the line, without avatar or name, with its translation handed to
 * Translatable and a sound button in front where there is something to play.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import { SoundButton } from './SoundButton';
import { createStyles } from './styles';
import { Translatable } from './Translatable';

interface NarratorBubbleProps {
  text: string;
  translation?: string | undefined;
  /**
   * Left out for a line without sound; then there is no button, and isTTSPlaying has no effect.
   */
  onPlayTTS?: (() => void) | undefined;
  isTTSPlaying: boolean;
}

export function NarratorBubble({
  text,
  translation,
  onPlayTTS,
  isTTSPlaying,
}: NarratorBubbleProps) {
  const styles = createStyles(useTheme().theme);
  return (
    <View style={[styles.line, styles.narrator]}>
      {onPlayTTS ? <SoundButton isPlaying={isTTSPlaying} onPress={onPlayTTS} /> : null}
      <Translatable
        translation={translation}
        translationStyle={[styles.small, styles.translation]}
        style={styles.lineText}
      >
        <Text style={styles.narration}>{text}</Text>
      </Translatable>
    </View>
  );
}
