import { Text } from '@/components/text';
import type { Theme } from '@/theme';

import type { SentencePart } from './sentenceParts';
import type { PracticeViewProps } from './types';

interface PromptSentenceProps {
  parts: readonly SentencePart[];
  styles: PracticeViewProps['styles'];
  theme: Theme;
}

/** A sentence whose blanks or words in question stand out. */
export const PromptSentence = ({ parts, styles, theme }: PromptSentenceProps) => (
  <Text style={styles.promptText}>
    {parts.map(({ text, isMarked }, at) =>
      isMarked ? (
        <Text key={at} style={{ fontWeight: '700', color: theme.colors.primary }}>
          {text}
        </Text>
      ) : (
        text
      ),
    )}
  </Text>
);
