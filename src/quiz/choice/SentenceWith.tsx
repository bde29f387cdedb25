import { Text } from '@/components/text';
import { findWord } from '@/services/quiz';

import type { QuestionStyles } from '../questionStyles';

interface SentenceWithProps {
  sentence: string;
  /** Its first occurrence stands out; without one the sentence is plain. */
  part?: string;
  /** Takes the part's place. */
  instead?: string;
  styles: QuestionStyles;
}

/** A sentence with one part of it highlighted. */
export function SentenceWith({ sentence, part, instead, styles }: SentenceWithProps) {
  const at = part ? findWord(sentence, part) : -1;
  if (!part || at < 0) return <Text style={styles.promptText}>{sentence}</Text>;
  const end = at + part.length;
  return (
    <Text style={styles.promptText}>
      {sentence.slice(0, at)}
      <Text style={styles.highlightWord}>{instead ?? sentence.slice(at, end)}</Text>
      {sentence.slice(end)}
    </Text>
  );
}
