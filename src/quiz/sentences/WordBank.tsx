/*
 * Draws the two halves of a word bank: the sentence so far and the words still to be used. A tap
 * on a chip calls `choose` or `putBack` of the shared `input`, which moves the word to the end of
 * the other list, and both halves are drawn from the new lists. Nothing is stored here.
 */
import { memo } from 'react';
import { type TextStyle, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { QuestionStyles } from '../questionStyles';
import type { BankWord, SentenceInput } from './useSentenceInput';

interface WordBankProps {
  input: SentenceInput;
  /** Stands where the sentence will be. */
  placeholder: string;
  /**
   * Disables the chips of both halves, so the sentence stays as it was answered.
   */
  isLocked: boolean;
  styles: QuestionStyles;
  theme: Theme;
}

/** Words to tap into a sentence; a tap on one in the sentence takes it out again. */
export function WordBank({ input, placeholder, isLocked, styles, theme }: WordBankProps) {
  const { t } = useI18n();
  return (
    <>
      <View
        role="group"
        aria-label={t('diary.yourAnswer')}
        style={[styles.answerSlot, input.chosen.length > 0 && styles.answerSlotFilled]}
      >
        {input.chosen.length === 0 ? (
          <Text style={[styles.promptSubText, { color: theme.colors.text.disabled }]}>
            {placeholder}
          </Text>
        ) : null}
        {input.chosen.map((word) => (
          <Chip
            key={word.id}
            word={word}
            isLocked={isLocked}
            onTake={input.putBack}
            style={styles.answerWord}
            textStyle={styles.answerWordText}
          />
        ))}
      </View>
      <View
        role="group"
        aria-label={t('exercise.translation.modeWordbank')}
        style={styles.wordBankContainer}
      >
        {input.bank.map((word) => (
          <Chip
            key={word.id}
            word={word}
            isLocked={isLocked}
            onTake={input.choose}
            style={styles.wordChip}
            textStyle={styles.wordChipText}
          />
        ))}
      </View>
    </>
  );
}

interface ChipProps {
  word: BankWord;
  isLocked: boolean;
  /**
   * Gets the word as an argument so that one function can serve all chips of a half. A closure
   * made for each word would be a new prop on each render and defeat the memo.
   */
  onTake(word: BankWord): void;
  style: TextStyle;
  textStyle: TextStyle;
}

/**
 * Memo compares props by identity. It pays off because useSentenceInput moves the same BankWord
 * objects between the lists instead of copying them, so a chip whose handler and styles are
 * unchanged too is skipped when another word moves.
 */
const Chip = memo(function Chip({ word, isLocked, onTake, style, textStyle }: ChipProps) {
  return (
    <Tappable disabled={isLocked} onPress={() => onTake(word)} style={style}>
      <Text style={textStyle}>{word.text}</Text>
    </Tappable>
  );
});
