import type { AssessedWord } from '@/api';
import { alignSpokenToReference } from '@/audio';
import { Text } from '@/components/text';
import { getWordScoreColor, useTheme } from '@/theme';

import { createStyles } from './styles';

interface ReadSentenceProps {
  sentence: string;
  /** What was heard of it; null before it was read. */
  words: readonly AssessedWord[] | null;
}

/** The sentence, once it was read with each word in the colour of its score. */
export function ReadSentence({ sentence, words }: ReadSentenceProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  if (!words) return <Text style={styles.sentence}>{sentence}</Text>;
  return (
    <Text style={styles.sentence}>
      {alignSpokenToReference(sentence, words).map(({ word, accuracyScore, errorType }, i) => (
        <Text
          key={i}
          style={
            errorType === 'Omission'
              ? styles.omitted
              : { color: getWordScoreColor(accuracyScore, theme) }
          }
        >
          {i > 0 ? ` ${word}` : word}
        </Text>
      ))}
    </Text>
  );
}
