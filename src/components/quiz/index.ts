export type { QuestionBody, QuestionType, QuizQuestion } from '@/services/quiz';
export { AnswerFeedback } from './AnswerFeedback';
export type { SessionResult } from './createQuestionRun';
export {
  feedbackCelebration,
  feedbackCorrect,
  feedbackEnterQuiz,
  feedbackWrong,
  preloadQuizSounds,
} from './feedback';
export { getOptionMark, type OptionMark, OptionRow } from './OptionRow';
export { ProgressBar } from './ProgressBar';
export { QuestionRenderer } from './QuestionRenderer';
export { createStyles, type QuestionStyles } from './questionStyles';
export { type QuestionSession, useQuestionSession } from './useQuestionSession';
export type { CheckedViewProps, QuestionViewProps, SubmitRef } from './viewProps';
