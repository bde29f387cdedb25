import { View } from 'react-native';

import { getOptionMark, OptionRow } from '@/quiz';

import type { GrammarQuizProps } from './quizProps';

/** The question's options one below the other; the choice can be changed until it is judged. */
export const ChoiceOptions = ({
  question: { options = [], answer = '' },
  selectedAnswer,
  isAnswered,
  onSelect,
  styles,
  theme,
}: GrammarQuizProps) => (
  <View style={styles.optionList}>
    {options.map((option) => (
      <OptionRow
        key={option}
        text={option}
        mark={getOptionMark(option, selectedAnswer, answer, isAnswered)}
        isLocked={isAnswered}
        onPress={() => onSelect(option)}
        styles={styles}
        theme={theme}
      />
    ))}
  </View>
);
