import { createStyles as createQuestionStyles, type QuestionStyles } from '@/quiz';
import type { Theme } from '@/theme';

/** Every entry of the question views, so that these can be drawn with it too. */
export type ExerciseStyles = QuestionStyles;

/** The one table of a session, handed to each of its views. */
export const createStyles = (theme: Theme): ExerciseStyles => createQuestionStyles(theme);
