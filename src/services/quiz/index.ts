export { findWord } from './blankOut';
export { generateMeaningChoice, generateWordPuzzle, type QuizWord } from './generators';
export {
  generatePracticeQuestions,
  generateReviewQuestions,
  generateReviewSessionQuestions,
  generateStage2Questions,
  generateStage3Questions,
  generateWordTasks,
  type PracticeCategory,
} from './questionSets';
export {
  BLANK,
  type MatchingPair,
  type PuzzlePart,
  type QuestionBody,
  type QuestionType,
  type QuizQuestion,
} from './records';
