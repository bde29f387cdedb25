import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '@/components/text';

import type { GrammarStyles } from '../styles';

interface SentenceWithSlotProps {
  /** Its blank is a run of three or more underscores. */
  sentence: string;
  word: string | null;
  style: StyleProp<TextStyle>;
  styles: GrammarStyles;
}

const GAP = '\u00A0'.repeat(10);

/** A sentence with the learner's word in its blank. */
export function SentenceWithSlot({ sentence, word, style, styles }: SentenceWithSlotProps) {
  const [before, after = ''] = sentence.split(/_{3,}/);
  return (
    <Text style={style}>
      {before}
      <Text style={styles.slot}>{word ?? GAP}</Text>
      {after}
    </Text>
  );
}
