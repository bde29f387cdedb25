import { recordCorrectAnswer, recordWrongAnswer } from './difficultService';
import { addFavorite, removeFavorite } from './favoriteService';
import { learnWord, masterWord, skipWord } from './learningService';
import { saveVocabularyTestResult } from './saveVocabularyTestResult';
import type { LearningServices } from './types';

export { clearAllDifficultWords, removeDifficultWord } from './difficultService';
export { learnWord, masterWord, skipWord } from './learningService';

/** What a session needs of this folder. */
export const learningServices: LearningServices = {
  learnWord,
  masterWord,
  skipWord,
  addFavorite,
  removeFavorite,
  recordWrongAnswer,
  recordCorrectAnswer,
  saveVocabularyTestResult,
};
