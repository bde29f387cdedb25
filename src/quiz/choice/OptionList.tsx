/*
 * Lists options and answers the question on tap, with no separate submit. The tap is kept in local
 * state for the marks, while onAnswer tells the host, whose isAnswered then locks the rows and
 * reveals the verdict.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AnswerOptionAnimation } from './AnswerOptionAnimation';
import { getOptionMark, OptionRow } from '../OptionRow';
import { Verdict, type VerdictProps } from '../Verdict';
import type { QuestionViewProps } from '../viewProps';

interface OptionListProps
  extends Omit<QuestionViewProps, 'question'>, Pick<VerdictProps, 'explanation'> {
  /** All different. */
  options: readonly string[];
  answer: string;
  onChoose?(option: string): void;
}

/** Options of which the first one tapped is the answer. */
export function OptionList({
  options,
  answer,
  explanation,
  onChoose,
  isAnswered,
  onAnswer,
  styles,
  theme,
}: OptionListProps) {
  const [chosen, setChosen] = useState<string | null>(null);
  // On a view mounted already answered, chosen is null and would be judged wrong, so this first
  // value holds the verdict back.
  const [wasAnsweredBefore] = useState(isAnswered);
  // A second tap before the lock leaves chosen alone but still calls onChoose and onAnswer;
  // createQuestionRun ignores an answer that comes during its feedback phase.
  const handleSelect = (option: string) => {
    setChosen((first) => first ?? option); // two fingers at once
    onChoose?.(option);
    onAnswer(option === answer);
  };
  return (
    <>
      <View style={LIST}>
        {options.map((option) => (
          <AnswerOptionAnimation
            key={option}
            isRevealed={isAnswered}
            isCorrectAnswer={option === answer}
            isSelected={option === chosen}
          >
            <OptionRow
              text={option}
              mark={getOptionMark(option, chosen, answer, isAnswered)}
              isLocked={isAnswered}
              onPress={() => handleSelect(option)}
              styles={styles}
              theme={theme}
            />
          </AnswerOptionAnimation>
        ))}
      </View>
      <Verdict
        isCorrect={isAnswered && !wasAnsweredBefore ? chosen === answer : null}
        answer={answer}
        explanation={explanation}
      />
    </>
  );
}

/**
 * One object for all renders, so the list's style keeps its identity.
 */
const LIST = { gap: 10 };
