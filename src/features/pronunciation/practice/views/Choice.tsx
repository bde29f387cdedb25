/*
 * Shows one answer as a button and works out how it is marked. The mark doubles as the name of the
 * style to add, and null adds none.
 */
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';

import type { PracticeStyles } from '../styles';

interface ChoiceProps {
  text: string;
  phonetic?: string;
  /** Once the drill is answered. */
  mark: 'right' | 'wrong' | null;
  isDisabled: boolean;
  /** It can't be chosen yet. */
  isDim?: boolean;
  onPress(): void;
  styles: PracticeStyles;
}

/** One of two answers. */
export const Choice = ({
  text,
  phonetic,
  mark,
  isDisabled,
  isDim = false,
  onPress,
  styles,
}: ChoiceProps) => (
  <Tappable
    disabled={isDisabled}
    onPress={onPress}
    style={[styles.choice, isDim && styles.dim, mark && styles[mark]]}
  >
    <Text style={styles.choiceText}>{text}</Text>
    {phonetic ? <Text style={styles.phonetic}>{phonetic}</Text> : null}
  </Tappable>
);

export function getMark(
  isAnswer: boolean,
  isChosen: boolean,
  drillStep: string,
): ChoiceProps['mark'] {
  // No mark before feedback, so nothing gives the answer away. Then the right answer is marked
  // even if it wasn't chosen, and a wrong one only if it was.
  if (drillStep !== 'feedback') return null;
  if (isAnswer) return 'right';
  return isChosen ? 'wrong' : null;
}
