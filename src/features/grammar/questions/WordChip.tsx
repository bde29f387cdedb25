/*
 * Draws one word of a bank as a button, styled by its mark and by whether it is used already.
 */
import type { OptionMark } from '@/quiz';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';

import type { GrammarStyles } from '../styles';

interface WordChipProps {
  text: string;
  mark?: OptionMark;
  /** It lies in the answer already. */
  isUsed?: boolean;
  /**
   * Meant for the whole bank once the question is judged, while `isUsed` concerns this chip;
   * either one disables the tap.
   */
  isLocked: boolean;
  onPress(): void;
  styles: GrammarStyles;
}

/**
 * For each mark, the style names of the chip and of its text.
 */
const LOOKS = {
  selected: ['wordChipSelected', 'wordChipTextSelected'],
  correct: ['wordChipCorrect', 'correctText'],
  incorrect: ['wordChipIncorrect', 'incorrectText'],
  passed: ['wordChipPassed', 'wordChipText'],
} as const;

/** A word of a bank. */
export function WordChip({ text, mark, isUsed, isLocked, onPress, styles }: WordChipProps) {
  // Without a mark both stay undefined, and React Native ignores such entries in a style list.
  const [box, letters] = mark ? LOOKS[mark] : [];
  return (
    <Tappable
      aria-pressed={mark === 'selected'}
      disabled={isLocked || isUsed}
      onPress={onPress}
      style={[styles.wordChip, box && styles[box], isUsed && styles.wordChipUsed]}
    >
      <Text style={[styles.wordChipText, letters && styles[letters]]}>{text}</Text>
    </Tappable>
  );
}
