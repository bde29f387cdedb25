/*
 * Draws one paragraph as running text with tappable words, at most one lit piece, and the
 * translation beneath on request. It also reports its own top and its text lines to the parent,
 * which passes in both callbacks from useSentenceScroll. Both reports carry the paragraph's own
 * index, not its place in the list.
 */
import { memo } from 'react';
import { View } from 'react-native';

import type { IntensiveParagraph } from '@/api/reading';
import { Text } from '@/components/text';
import { reportTextLines } from '@/platform/textLines/textLines';
import type { TextLine } from '@/platform/textLines/types';

import { splitAtSentence } from './articleTokens';
import type { ReadingStyles } from './styles';
import { type WordPress, WordTokens } from './WordTokens';

interface ParagraphCardProps extends WordPress {
  paragraph: IntensiveParagraph;
  /** The sentence that is spoken; null when it stands in another paragraph. */
  sentence: string | null;
  showTranslation: boolean;
  /**
   * The top is measured from the parent view, here the content of the ScrollView in ReadingStep.
   */
  onTop(paragraphIndex: number, top: number): void;
  onLines(paragraphIndex: number, lines: TextLine[]): void;
  styles: ReadingStyles;
}

/** Drawn again only when something in it changes: a sentence is lit every few seconds. */
export const ParagraphCard = memo(function ParagraphCard({
  paragraph: { index, en, zh },
  sentence,
  showTranslation,
  onTop,
  onLines,
  styles,
  ...press
}: ParagraphCardProps) {
  // Piece keys lead the word keys: in paragraph 3 the lit piece is 3-hl and its first token
  // 3-hl-0. ReadingStep relies on the opening "3-" to tell which paragraph holds the marked word.
  return (
    <View
      style={styles.paragraph}
      onLayout={({ nativeEvent }) => onTop(index, nativeEvent.layout.y)}
    >
      <Text style={styles.english} {...reportTextLines((lines) => onLines(index, lines))}>
        {splitAtSentence(String(index), en, sentence).map(({ key, text, isLit }) => (
          <Text key={key} style={isLit ? styles.litSentence : undefined}>
            <WordTokens text={text} keyPrefix={key} styles={styles} {...press} />
          </Text>
        ))}
      </Text>
      {showTranslation && zh ? <Text style={styles.translation}>{zh}</Text> : null}
    </View>
  );
});
