import type { WordPractice } from '@/api';
import type { QuestionBody, QuestionStyles, QuizQuestion } from '@/quiz';

import type { Theme } from '@/theme';

/** An item from the server, or one made here about a word's meaning. */
export type PracticeQuestion =
  QuizQuestion<WordPractice> | QuizQuestion<QuestionBody<'meaning_choice'>>;

export type PracticeKind = WordPractice['type'];

export interface PracticeViewProps<Kind extends PracticeKind = PracticeKind> {
  question: Extract<WordPractice, { type: Kind }>;
  /** The answer was taken, maybe earlier: the learner can come back to a question. */
  isAnswered: boolean;
  isCorrect: boolean;
  onAnswer(isCorrect: boolean): void;
  styles: QuestionStyles;
  theme: Theme;
}
