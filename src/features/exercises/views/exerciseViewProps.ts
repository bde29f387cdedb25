import type { FunctionComponent } from 'react';

import type { CheckedViewProps } from '@/quiz';

import type { ExerciseItem, ExerciseType } from '../bank';
import type { ExerciseStyles } from '../exerciseStyles';

/**
 * What every exercise view gets; the question views of the quizzes take it as it is. A view serves one question
 * once: also when the same item comes again, it is a new view.
 *
 * `onAnswer` is called when the learner's answer is final. Only its first call counts. A question that can't be
 * answered, without sound or microphone, is left through `SkipQuestion`, which answers it wrongly.
 */
export interface ExerciseViewProps<Type extends ExerciseType> extends Omit<
  CheckedViewProps,
  'question' | 'styles'
> {
  question: ExerciseItem<Type>;
  styles: ExerciseStyles;
}

export interface ExerciseView<Type extends ExerciseType = ExerciseType> {
  View: FunctionComponent<ExerciseViewProps<Type>>;
  /** The answer is judged with the session's check button, through `submitRef` and `onSubmitReady`. */
  isChecked?: true;
  /** It grows at its end, and the page follows: a conversation, a story. */
  followsEnd?: true;
}
