/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export { GrammarDetailScreen } from './detail/GrammarDetailScreen';
export { GrammarHomeScreen } from './home/GrammarHomeScreen';
export { GrammarLessonScreen } from './lesson/GrammarLessonScreen';
export { GrammarPracticeScreen } from './practice/GrammarPracticeScreen';
