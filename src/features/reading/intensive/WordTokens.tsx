import { cleanWord } from '@/wordViews/lookup/useWordLookup';
import { Text } from '@/components/text';

import { splitTokens } from './articleTokens';
import type { ReadingStyles } from './styles';

export interface WordPress {
  /** The word that was tapped last; it is marked. */
  markedKey: string | null;
  onPressWord(key: string, text: string): void;
}

interface WordTokensProps extends WordPress {
  text: string;
  keyPrefix: string;
  styles: ReadingStyles;
}

/** A text of which every word can be tapped; it stands inside a text view. */
export const WordTokens = ({ text, keyPrefix, markedKey, onPressWord, styles }: WordTokensProps) =>
  splitTokens(text).map((token, position) => {
    const key = `${keyPrefix}-${position}`;
    if (!cleanWord(token)) return token;
    return (
      <Text
        key={key}
        suppressHighlighting
        onPress={() => onPressWord(key, token)}
        style={key === markedKey ? styles.markedWord : undefined}
      >
        {token}
      </Text>
    );
  });
