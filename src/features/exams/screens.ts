export { ExamListScreen } from './list/ExamListScreen';
export { ExamPracticeScreen } from './practice/ExamPracticeScreen';
