import { View } from 'react-native';

import { getOptionMark } from '@/quiz';

import type { GrammarQuizProps } from './quizProps';
import { WordChip } from './WordChip';

/** The question's options as words of which one fits. */
export const ChipBank = ({
  question: { options = [], answer = '' },
  selectedAnswer,
  isAnswered,
  onSelect,
  styles,
}: GrammarQuizProps) => (
  <View style={styles.wordBankContainer}>
    {options.map((option) => (
      <WordChip
        key={option}
        text={option}
        mark={getOptionMark(option, selectedAnswer, answer, isAnswered)}
        isLocked={isAnswered}
        onPress={() => onSelect(option)}
        styles={styles}
      />
    ))}
  </View>
);
