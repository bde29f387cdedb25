/*
 * Finds the view for a question and connects it to the session. The view reports its verdict
 * through `onAnswer`; where a button checks the answer, `submitRef` and `onSubmitReady` link it
 * with the bar outside this component.
 */
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { QuestionScroll } from '@/quiz';
import type { Theme } from '@/theme';

import type { ExerciseQuestion } from '../bank';
import type { ExerciseStyles } from '../exerciseStyles';
import { findView } from '../views/viewTable';
import type { ExerciseSession } from './useExerciseSession';

interface QuestionProps {
  session: ExerciseSession;
  question: ExerciseQuestion;
  styles: ExerciseStyles;
  theme: Theme;
}

/** The question with the view of its own type, which in a review isn't the session's. */
export function Question({ session, question, styles, theme }: QuestionProps) {
  const { t } = useI18n();
  // The empty object lets a type without a view reach the text for unsupported types, where
  // destructuring undefined would throw.
  const { View: ExerciseView, followsEnd } = findView(question.type) ?? {};
  const isAnswered = session.phase === 'feedback';
  // The key changes with each serving, so React builds the view anew and nothing chosen or typed
  // for the last question survives, even when the same item comes again.
  return (
    <QuestionScroll
      key={session.serving}
      isAnswered={isAnswered}
      followsEnd={followsEnd}
      styles={styles}
    >
      {ExerciseView ? (
        <ExerciseView
          question={question}
          isAnswered={isAnswered}
          onAnswer={session.handleAnswer}
          submitRef={session.submitRef}
          onSubmitReady={session.onSubmitReady}
          styles={styles}
          theme={theme}
        />
      ) : (
        <Text style={styles.questionType}>{t('exercise.unsupportedType')}</Text>
      )}
    </QuestionScroll>
  );
}
