/**
 * What a learner does to words, sounds, grammar and tests. Each action changes the local rows and queues the
 * server's copy in one transaction: an application killed at any moment has both or neither. Screens go through
 * the user store.
 */
export {
  clearAllDifficultWords,
  recordCorrectAnswer,
  recordWrongAnswer,
  removeDifficultWord,
  removeDifficultWords,
} from './difficultService';
export { addFavorite, removeFavorite } from './favoriteService';
export { learnWord, masterWord, skipWord, skipWords } from './learningService';
export { type GrammarResultKind, saveGrammarResult } from './saveGrammarResult';
export { savePhonemePractice } from './savePhonemePractice';
export { saveVocabularyTestResult } from './saveVocabularyTestResult';
