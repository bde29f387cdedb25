import { Text } from '@/components/text';

import type { QuestionStyles } from '../questionStyles';

interface SentenceWithProps {
  sentence: string;
  /** Its first occurrence stands out; without one the sentence is plain. */
  part: string;
  /** Takes the part's place. */
  instead?: string;
  styles: QuestionStyles;
}

/** A sentence with one part of it highlighted. */
export function SentenceWith({ sentence, part, instead = part, styles }: SentenceWithProps) {
  const at = part ? sentence.indexOf(part) : -1;
  if (at < 0) return <Text style={styles.promptText}>{sentence}</Text>;
  return (
    <Text style={styles.promptText}>
      {sentence.slice(0, at)}
      <Text style={styles.highlightWord}>{instead}</Text>
      {sentence.slice(at + part.length)}
    </Text>
  );
}
