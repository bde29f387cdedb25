/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export { LearnCenterScreen } from './LearnCenterScreen';
export { WordHomeScreen } from './home/WordHomeScreen';
export { LibrarySelectScreen } from './library/LibrarySelectScreen';
export { VocabularyTestScreen } from './vocabularyTest/VocabularyTestScreen';
export { WordBookScreen } from './book/WordBookScreen';
export { WordSearchScreen } from './search/WordSearchScreen';
export { FavoriteWordsScreen } from './favorites/FavoriteWordsScreen';
export { DifficultWordsScreen } from './difficult/DifficultWordsScreen';
