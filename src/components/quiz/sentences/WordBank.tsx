/*
 * Draws the two halves of a word bank: the sentence so far on top and the words still free below.
 * A tap moves a word from one half to the other through `input.choose` and `input.putBack`, and
 * both add it at the end, so a word that is put back doesn't return to its old position. Items are
 * keyed by id because the same text may occur twice.
 */
import { View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { Theme } from '@/theme';

import type { QuestionStyles } from '../questionStyles';
import type { SentenceInput } from './useSentenceInput';

interface WordBankProps {
  input: SentenceInput;
  /** Stands where the sentence will be. */
  placeholder: string;
  /**
   * Stops taps in both halves, while the words stay visible.
   */
  isLocked: boolean;
  styles: QuestionStyles;
  theme: Theme;
}

/** Words to tap into a sentence; a tap on one in the sentence takes it out again. */
export const WordBank = ({ input, placeholder, isLocked, styles, theme }: WordBankProps) => (
  <>
    <View style={[styles.answerSlot, input.chosen.length > 0 && styles.answerSlotFilled]}>
      {input.chosen.length === 0 ? (
        <Text style={[styles.promptSubText, { color: theme.colors.text.disabled }]}>
          {placeholder}
        </Text>
      ) : null}
      {input.chosen.map((word) => (
        <Tappable
          key={word.id}
          disabled={isLocked}
          onPress={() => input.putBack(word)}
          style={[styles.answerWord]}
        >
          <Text style={styles.answerWordText}>{word.text}</Text>
        </Tappable>
      ))}
    </View>
    <View style={styles.wordBankContainer}>
      {input.bank.map((word) => (
        <Tappable
          key={word.id}
          disabled={isLocked}
          onPress={() => input.choose(word)}
          style={[styles.wordChip]}
        >
          <Text style={styles.wordChipText}>{word.text}</Text>
        </Tappable>
      ))}
    </View>
  </>
);
