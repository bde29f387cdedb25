/*
 * Renders the options of a choice question under whatever prompt the caller passes as children. A
 * tap is stored here for marking and judged against the answer, and the result goes out through
 * onAnswer. Whether the question is answered comes back as a prop, which locks the options and
 * reveals the verdict.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { getOptionMark, OptionChip, OptionRow, Verdict } from '@/quiz';
import { useI18n } from '@/i18n';

import type { PracticeViewProps } from './types';

type ChoiceKind = 'fill_blank' | 'read_respond' | 'scene_choice' | 'collocation_choice';

interface ChoicePracticeProps extends PracticeViewProps<ChoiceKind> {
  /** Words side by side instead of a row for each. */
  asChips?: boolean;
  /** What is asked. */
  children: ReactNode;
}

/** Options below a prompt; the first one tapped is the answer. */
export function ChoicePractice({
  question,
  asChips = false,
  children,
  ...rest
}: ChoicePracticeProps) {
  const { isAnswered, isCorrect, onAnswer, styles, theme } = rest;
  const { t } = useI18n();
  // Null until a tap, also for a question answered earlier. Nothing here resets it, so another
  // question needs a new mount.
  const [chosen, setChosen] = useState<string | null>(null);
  const { options, answer, explanation } = question;
  // The comparison is exact, including case. Options also serve as React keys, so their texts have
  // to differ within a question.
  const handleSelect = (option: string) => {
    setChosen((first) => first ?? option); // two fingers at once
    onAnswer(option === answer);
  };
  // Both components take the same props, so the layout is the only thing asChips changes.
  const Option = asChips ? OptionChip : OptionRow;
  return (
    <View style={styles.puzzleContainer}>
      {children}
      <View style={asChips ? styles.wordBankContainer : ROWS}>
        {options.map((option) => (
          <Option
            key={option}
            text={option}
            mark={getOptionMark(option, chosen, answer, isAnswered)}
            isChosen={option === chosen}
            isLocked={isAnswered}
            onPress={() => handleSelect(option)}
            styles={styles}
            theme={theme}
          />
        ))}
      </View>
      <Verdict
        isCorrect={isAnswered ? isCorrect : null}
        title={isCorrect ? t('wordPractice.correct') : t('wordPractice.correctAnswer', { answer })}
        explanation={explanation}
      />
    </View>
  );
}

/**
 * One object outside the component, as it depends on neither theme nor props.
 */
const ROWS = { gap: 10 };
