import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { LocalWord } from '@/database';

import type { RowStyles } from './rowStyles';

interface WordRowProps<Word extends LocalWord> {
  word: Word;
  styles: RowStyles;
  onPress(word: Word): void;
  /** The meaning alone, on one line. */
  isShort?: boolean;
  /** The word can be chosen: whether it is. */
  isChecked?: boolean;
  isDisabled?: boolean;
  before?: ReactNode;
  after?: ReactNode;
  /** A control of its own, at the end. */
  action?: ReactNode;
}

/** Longer words are drawn smaller, so that they stay on their line. */
const LONG_WORD = 12;

function PlainWordRow<Word extends LocalWord>({
  word,
  styles,
  onPress,
  isShort = false,
  isChecked,
  isDisabled,
  before,
  after,
  action,
}: WordRowProps<Word>) {
  const row = (
    <Tappable
      role={isChecked === undefined ? 'button' : 'checkbox'}
      aria-checked={isChecked}
      disabled={isDisabled}
      onPress={() => onPress(word)}
      style={[styles.row, action ? styles.besideControl : styles.line]}
    >
      {before}
      <View style={styles.texts}>
        <Text
          style={[styles.word, word.word.length > LONG_WORD && styles.longWord]}
          numberOfLines={1}
        >
          {word.word}
        </Text>
        <Text style={styles.meaning} numberOfLines={isShort ? 1 : 2}>
          {word.pos && !isShort ? <Text style={styles.pos}>{`${word.pos} `}</Text> : null}
          {word.meaningCn}
        </Text>
      </View>
      {after}
    </Tappable>
  );
  if (!action) return row;
  return (
    <View style={[styles.pair, styles.line]}>
      {row}
      {action}
    </View>
  );
}

/** One word of a list; drawn again only when something of it changes. */
export const WordRow = memo(PlainWordRow) as typeof PlainWordRow;
