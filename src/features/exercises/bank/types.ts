import type { QuestionBody, QuestionType } from '@/services/quiz';

import type { ExerciseOnlyItem } from './exerciseOnlyTypes';

/** Nothing that a question view can do without is left out in the bank. */
type QuizItem<Type extends QuestionType> = Readonly<Required<QuestionBody<Type>>>;

/** One item of the bank, told from the others by its `type`. */
export type ExerciseQuestion =
  | QuizItem<Exclude<QuestionType, 'word_puzzle' | 'meaning_choice'>>
  | Readonly<Omit<QuestionBody<'meaning_choice'>, 'highlightWord'>>
  | ExerciseOnlyItem;

/** A kind of exercise that has items of its own; the review of mistakes has none. */
export type ExerciseType = ExerciseQuestion['type'];

/** The item of one type; `ExerciseItem<'dictation'>`. */
export type ExerciseItem<Type extends ExerciseType = ExerciseType> = Extract<
  ExerciseQuestion,
  { type: Type }
>;
