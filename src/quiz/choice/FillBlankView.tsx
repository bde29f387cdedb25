import { useState } from 'react';
import { View } from 'react-native';

import { useI18n } from '@/i18n';
import { BLANK } from '@/services/quiz';

import { OptionChip } from '../OptionChip';
import { getOptionMark } from '../OptionRow';
import { QuestionFrame } from '../QuestionFrame';
import { SentenceWith } from './SentenceWith';
import { useSubmit } from '../useSubmit';
import { Verdict } from '../Verdict';
import type { CheckedViewProps } from '../viewProps';

export function FillBlankView({
  question,
  isAnswered,
  onAnswer,
  styles,
  submitRef,
  onSubmitReady,
}: CheckedViewProps<'fill_blank'>) {
  const { t } = useI18n();
  const [choice, setChoice] = useState<string | null>(null);
  const { sentence, options, answer, explanation } = question;
  const isCorrect = choice === answer;
  useSubmit(submitRef, () => {
    if (choice !== null) onAnswer(isCorrect);
  });
  return (
    <QuestionFrame task={t('exercise.fillBlank.prompt')} styles={styles}>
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
        isCorrect={isAnswered && choice !== null ? isCorrect : null}
        answer={answer}
        explanation={explanation}
      />
    </QuestionFrame>
  );
}
