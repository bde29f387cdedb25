/*
 * Fills the gap in a sentence from a bank of word chips and judges the word on submit, not on tap.
 * A tap stores the word in local state and tells the host through onSubmitReady that there is
 * something to judge. The callback handed to useSubmit then reports through onAnswer whether the
 * word was right. Until isAnswered turns true, a further tap replaces the choice.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { BLANK } from '@/services/quiz';

import { OptionChip } from '../OptionChip';
import { getOptionMark } from '../OptionRow';
import { SentenceWith } from './SentenceWith';
import { useSubmit } from '../useSubmit';
import { Verdict } from '../Verdict';
import type { CheckedViewProps } from '../viewProps';

interface BlankChoiceProps extends Omit<CheckedViewProps, 'question'> {
  /** Its first blank shows the chosen word. */
  sentence: string;
  /** All different. */
  options: readonly string[];
  answer: string;
  /** Of the verdict, where it isn't in the learner's own language. */
  wording?: { correct: string; incorrect: string; answer: string };
  /** Shown with the verdict. */
  explanation?: string | undefined;
}

/** A sentence with a blank, and the words of which one fills it. */
export function BlankChoice({
  sentence,
  options,
  answer,
  wording,
  explanation,
  isAnswered,
  onAnswer,
  submitRef,
  onSubmitReady,
  styles,
}: BlankChoiceProps) {
  const [choice, setChoice] = useState<string | null>(null);
  // Kept from the first render. A view mounted after its question was answered has choice null,
  // which would compare as wrong, so the verdict stays away.
  const [wasAnsweredBefore] = useState(isAnswered);
  const isCorrect = choice === answer;
  useSubmit(submitRef, () => {
    if (choice !== null) onAnswer(isCorrect);
  });
  // An empty part makes SentenceWith draw the sentence untouched, blank included; once "went" is
  // chosen, it stands where BLANK was found.
  return (
    <>
      <View style={styles.promptCard}>
        <SentenceWith
          sentence={sentence}
          part={choice === null ? '' : BLANK}
          instead={choice ?? undefined}
          styles={styles}
        />
      </View>
      <View style={styles.wordBankContainer}>
        {options.map((option) => (
          <OptionChip
            key={option}
            text={option}
            mark={getOptionMark(option, choice, answer, isAnswered)}
            isChosen={option === choice}
            isLocked={isAnswered}
            onPress={() => {
              setChoice(option);
              onSubmitReady(true);
            }}
            styles={styles}
          />
        ))}
      </View>
      <Verdict
        isCorrect={isAnswered && !wasAnsweredBefore ? isCorrect : null}
        title={isCorrect ? wording?.correct : wording?.incorrect}
        answer={answer}
        answerLabel={wording?.answer}
        explanation={explanation}
      />
    </>
  );
}
