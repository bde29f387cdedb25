/** All that can be asked and told about words, whichever file of the data layer does it. */
export { parseLocalWord, rowToLocalProgress, rowToLocalWord } from './rowMappers';
export { getAllAvailableLibraries, initWordDatabase } from './libraries';
export { getWordAudioByTexts, getWordById, getWordByText } from './wordLookups';
export {
  getAvailableLetters,
  getWordCountByLetter,
  getWordCountByTag,
  getWordCountByTags,
  getWordsByLetter,
  getWordsByTag,
  getWordsByTags,
  searchAllWords,
  searchWordCountByLetter,
  searchWordCountInTags,
  searchWords,
  searchWordsByLetter,
  searchWordsInTags,
} from './wordLists';
export { getUnlearnedWordIds } from './unlearnedWords';
export {
  getRandomMeanings,
  getRandomWords,
  getSmartDistractorMeanings,
  getSmartDistractorWords,
} from './distractors';
export {
  getLibraryStats,
  getLibraryStatsByTags,
  getUnsyncedProgress,
  getWordProgress,
  getWordProgressBatch,
  getWordProgressLastSyncTime,
  markProgressSynced,
  markWordAsLearned,
  markWordAsMastered,
  updateWordProgress,
  upsertWordProgressFromServer,
} from './wordProgress';
export {
  addFavorite,
  getFavoriteCount,
  getFavoriteWords,
  getFavoriteWordsPaged,
  getFavoritedWordIds,
  getFavoritesLastSyncTime,
  getUnsyncedFavorites,
  importFavorites,
  isFavorited,
  markFavoritesSynced,
  removeFavorite,
  upsertFavoritesFromServer,
} from './favorites';
export {
  clearAllDifficultWords,
  getDifficultCount,
  getDifficultLastSyncTime,
  getDifficultWords,
  getDifficultWordsPaged,
  getUnsyncedDifficultWords,
  importDifficultWords,
  isInDifficultList,
  markDifficultWordsSynced,
  recordCorrectAnswer,
  recordWrongAnswer,
  removeDifficultWord,
  upsertDifficultFromServer,
} from './difficultWords';
export {
  addLearningSessionWords,
  resetLearningSessionWords,
  selectWordsForLearning,
} from './learningSession';
export {
  getDifficultReviewCandidates,
  getPracticeWordCount,
  getReviewCandidates,
  getReviewWordCount,
} from './reviewWords';
export {
  cacheWordDetails,
  ensureWordDetails,
  getCachedWordDetails,
  getFullWords,
  refreshWordDetails,
} from './wordDetails';
export {
  generateLevelsForTag,
  getBossLevelWordIds,
  getLevelByIndex,
  getLevelCountForTag,
  getLevelsForTag,
  getWordsByIds,
} from './levels';
export {
  getCurrentLevelIndex,
  getKnownWordIds,
  getTotalStarsForTag,
  getUserLevelProgress,
  getUserLevelProgressForTag,
  saveUserLevelProgress,
} from './levelProgress';
export {
  buildAllRootIndexes,
  buildRootIndex,
  getAllRoots,
  getRootById,
  getRootWords,
  searchRoots,
} from './rootIndex';
export {
  countRootProgress,
  getUserRootProgressList,
  updateAllRootProgress,
  updateUserRootProgress,
} from './rootProgress';
export { getSentenceHistory, getSentenceStats, saveSentenceChallenge } from './sentenceChallenges';
export {
  getEncounterStats,
  getLearnedWordsWithExamples,
  getRecentLearnedWords,
  recordEncounter,
} from './wordEncounters';
export {
  getDistractorMeanings,
  getHeadwordCountByLevel,
  getWordForVocabularyTest,
  getWordsByBncCocaLevel,
} from './vocabularyTestWords';
export {
  deleteVocabularyTestResult,
  getUnsyncedVocabularyTests,
  getVocabularyTestLastSyncTime,
  getVocabularyTestResult,
  insertVocabularyTestsFromServer,
  markVocabularyTestsSynced,
  saveVocabularyTestResult,
} from './vocabularyTestResults';
