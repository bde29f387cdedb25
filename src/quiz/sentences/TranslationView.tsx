/*
 * Shows a sentence and judges the learner's translation of it as a whole. SentenceAnswer edits the
 * text held by useSentenceInput; submit, called from the keyboard or through submitRef, checks it
 * with isTranslation, stores the outcome and reports it to onAnswer. The verdict shows that stored
 * outcome once isAnswered is set.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { shuffleArray } from '@/shuffleArray';

import { isTranslation } from './judgeSentence';
import { QuestionFrame } from '../QuestionFrame';
import { SentenceAnswer } from './SentenceAnswer';
import { useSentenceInput } from './useSentenceInput';
import { useSubmit } from '../useSubmit';
import { Verdict } from '../Verdict';
import type { CheckedViewProps } from '../viewProps';

export function TranslationView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
  submitRef,
  onSubmitReady,
}: CheckedViewProps<'translation'>) {
  const { t } = useI18n();
  const { sentenceCn, answer, acceptableAnswers } = question;
  // They may come in the order of the answer.
  const [words] = useState(() => shuffleArray(question.words ?? []));
  const input = useSentenceInput(words, onSubmitReady);
  // Null until something has been judged. It is stored rather than worked out while rendering, so
  // later changes to the input can't alter it.
  const [verdict, setVerdict] = useState<boolean | null>(null);
  const submit = () => {
    if (isAnswered || !input.text.trim()) return;
    // Right when it equals the answer or one of the acceptable ones after normalizing, so capitals
    // and punctuation don't count but a missing word does.
    const isCorrect = isTranslation(input.text, answer, acceptableAnswers);
    setVerdict(isCorrect);
    onAnswer(isCorrect);
  };
  useSubmit(submitRef, submit);
  return (
    <QuestionFrame task={t('exercise.translation.prompt')} styles={styles}>
      <View style={styles.promptCard}>
        <Text style={styles.promptText}>{sentenceCn}</Text>
      </View>
      <SentenceAnswer
        input={input}
        kind="translation"
        isLocked={isAnswered}
        onDone={submit}
        styles={styles}
        theme={theme}
      />
      <Verdict isCorrect={isAnswered ? verdict : null} answer={answer} />
    </QuestionFrame>
  );
}
