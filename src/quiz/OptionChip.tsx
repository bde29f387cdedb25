/*
 * Draws one short answer as a pressable chip and keeps no state. `mark` alone decides the look,
 * `isChosen` only what a screen reader is told, so the caller must keep the two in agreement.
 */
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';

import type { OptionMark } from './OptionRow';
import type { QuestionStyles } from './questionStyles';

interface OptionChipProps {
  text: string;
  mark?: OptionMark;
  isChosen: boolean;
  isLocked: boolean;
  onPress(): void;
  styles: QuestionStyles;
}

/**
 * Gives the style key for each mark; without a mark the chip stays plain.
 */
const LOOKS = {
  selected: 'wordChipSelected',
  correct: 'wordChipCorrect',
  incorrect: 'wordChipIncorrect',
  passed: 'wordChipPassed',
} as const;

/** An answer to choose that is as short as a word; longer ones are an `OptionRow`. */
export const OptionChip = ({
  text,
  mark,
  isChosen,
  isLocked,
  onPress,
  styles,
}: OptionChipProps) => (
  <Tappable
    aria-pressed={isChosen}
    disabled={isLocked}
    onPress={onPress}
    style={[styles.wordChip, mark && styles[LOOKS[mark]]]}
  >
    <Text style={[styles.wordChipText, mark === 'selected' && styles.wordChipTextSelected]}>
      {text}
    </Text>
  </Tappable>
);
