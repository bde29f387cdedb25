/*
 * Lets the learner type the missing part of an English sentence whose Chinese is shown above it.
 * Each change keeps the raw text and tells the host whether anything but spaces is there. The
 * host's submit and the input's onDone run the same function, so both judge alike.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { AnswerInput } from '../AnswerInput';
import { QuestionFrame } from '../QuestionFrame';
import { normalize } from '../sentences/judgeSentence';
import { useSubmit } from '../useSubmit';
import { Verdict } from '../Verdict';
import type { CheckedViewProps } from '../viewProps';

export function CompleteTranslationView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
  submitRef,
  onSubmitReady,
}: CheckedViewProps<'complete_translation'>) {
  const { t } = useI18n();
  const [text, setText] = useState('');
  const { sentenceCn, sentenceEn, answer, hint } = question;
  const given = text.trim();
  // Both sides pass through normalize, so the typed text has to equal the answer only in that
  // form.
  const isCorrect = normalize(given) === normalize(answer);
  const submit = () => {
    // onDone can fire on an empty input, which must not count as a wrong answer.
    if (given) onAnswer(isCorrect);
  };
  useSubmit(submitRef, submit);
  const handleChange = (changed: string) => {
    setText(changed);
    onSubmitReady(changed.trim() !== '');
  };
  // The verdict also needs typed text: a view mounted already answered starts empty and shows
  // none.
  return (
    <QuestionFrame task={t('exercise.completeTranslation.prompt')} styles={styles}>
      <View style={styles.promptCard}>
        <Text style={styles.promptText}>{sentenceCn}</Text>
      </View>
      <Text style={[styles.promptText, { fontSize: theme.fontScale(18) }]}>{sentenceEn}</Text>
      {hint ? (
        <Text style={styles.hintText}>{t('exercise.completeTranslation.hint', { hint })}</Text>
      ) : null}
      <AnswerInput
        value={text}
        placeholder={t('exercise.completeTranslation.placeholder')}
        isLocked={isAnswered}
        onChange={handleChange}
        onDone={submit}
        styles={styles}
        theme={theme}
      />
      <Verdict isCorrect={isAnswered && given ? isCorrect : null} answer={answer} />
    </QuestionFrame>
  );
}
