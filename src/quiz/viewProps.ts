import type { RefObject } from 'react';

import type { QuestionBody, QuestionType } from '@/services/quiz';
import type { Theme } from '@/theme';

import type { QuestionStyles } from './questionStyles';

/** What every question view gets. A view serves one question: draw it with the question's id as key. */
export interface QuestionViewProps<Type extends QuestionType = QuestionType> {
  question: QuestionBody<Type>;
  /** The answer was taken: the view is locked and shows what was right. */
  isAnswered: boolean;
  onAnswer(isCorrect: boolean): void;
  /** `createStyles(theme)` of this folder, or a table with the same entries. */
  styles: QuestionStyles;
  theme: Theme;
}

/** Judges what the learner has entered and reports it through `onAnswer`. */
export type SubmitRef = RefObject<(() => void) | null>;

/** Views whose answer is judged only when the host's check button is pressed. */
export interface CheckedViewProps<
  Type extends QuestionType = QuestionType,
> extends QuestionViewProps<Type> {
  submitRef: SubmitRef;
  /** Whether there is something to judge now. */
  onSubmitReady(canSubmit: boolean): void;
}
