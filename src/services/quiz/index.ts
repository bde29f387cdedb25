export {
  BLANK,
  type MatchingPair,
  type PuzzlePart,
  type QuestionBody,
  type QuestionType,
  type QuizQuestion,
} from './records';
