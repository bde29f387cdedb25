/*
 * Splits a text into pieces by an index of the learned words, underlines the pieces that match and
 * opens a `MiniCard` where one is tapped. The card's state lives here, beside the text rather than
 * in it, and goes back to null when the card asks to be closed.
 */
import { useState } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';

import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import { indexLearnedWords, type LearnedWordRef, parseTextSegments } from './learnedWords';
import { MiniCard } from './MiniCard';
import type { PagePoint } from './PointedLayer';

interface HighlightedTextProps {
  text: string;
  learnedWords: readonly LearnedWordRef[];
  style?: StyleProp<TextStyle>;
  /** Whether it can be selected and copied. */
  selectable?: boolean;
  onWordPress?: (word: LearnedWordRef) => void;
}

/** A text with the words underlined that the learner has learned lately; a tap tells since when. */
export function HighlightedText({
  text,
  learnedWords,
  style,
  selectable = false,
  onWordPress,
}: HighlightedTextProps) {
  const { theme } = useTheme();
  // One slot for the whole text, so at most one card is open; word and point are set together and
  // spread into the card as its props.
  const [card, setCard] = useState<{ word: LearnedWordRef; point: PagePoint } | null>(null);
  const index = indexLearnedWords(learnedWords);
  // The pieces are drawn in this order inside one `Text`, so they flow as a single paragraph.
  // Their place can serve as key because they hold no state.
  const segments = parseTextSegments(text, index);
  // Takes the point relative to the page, not to the tapped piece, since the card is placed in a
  // layer of its own.
  const open = (word: LearnedWordRef, { nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    setCard({ word, point: { pageX, pageY } });
    onWordPress?.(word);
  };
  const { primary } = theme.colors;
  const learned = [styles.learned, { color: primary, textDecorationColor: primary }];
  return (
    <>
      <Text selectable={selectable} style={style}>
        {segments.map(({ text: piece, matchedWord }, place) =>
          matchedWord ? (
            <Text key={place} onPress={(event) => open(matchedWord, event)} style={learned}>
              {piece}
            </Text>
          ) : (
            piece
          ),
        )}
      </Text>
      {card ? <MiniCard {...card} onDismiss={() => setCard(null)} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ learned: { textDecorationLine: 'underline' } });
