/*
 * Draws a sentence as one bold text with a nested text for each word, so the words wrap as a
 * paragraph while each keeps its own colour.
 */
import type { StyleProp, TextStyle } from 'react-native';

import type { AlignedWord } from '@/audio';
import { Text } from '@/components/text';
import { useTheme } from '@/theme';

interface ScoredWordsProps {
  words: readonly AlignedWord[];
  getColor(score: number): string;
  style: StyleProp<TextStyle>;
}

/** A sentence that was read aloud, each word in the colour of its score. */
export function ScoredWords({ words, getColor, style }: ScoredWordsProps) {
  // A word marked Omission takes this colour, and its score is then never passed to getColor.
  const { disabled } = useTheme().theme.colors.text;
  return (
    <Text style={[style, { fontWeight: '600' }]}>
      {words.map(({ word, accuracyScore, errorType }, i) => (
        <Text
          key={i}
          style={{ color: errorType === 'Omission' ? disabled : getColor(accuracyScore) }}
        >
          {`${word} `}
        </Text>
      ))}
    </Text>
  );
}
