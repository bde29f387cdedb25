import { apiClient, type WordExplanationReply, type WordExplanationRequest } from '@/api';
import { createLog } from '@/log';

/** What the word screens take from the words database, and the server's explanation of a word. */
export {
  clearAllDifficultWords,
  getAllAvailableLibraries,
  getAvailableLetters,
  getDifficultCount,
  getDifficultWords,
  getDifficultWordsPaged,
  getFavoriteCount,
  getFavoriteWords,
  getFavoriteWordsPaged,
  getLibraryStats,
  getLibraryStatsByTags,
  getPracticeWordCount,
  getRandomMeanings,
  getUnlearnedWordIds,
  getWordById,
  getWordCountByLetter,
  getWordCountByTags,
  getWordProgressBatch,
  getWordsByLetter,
  getWordsByTags,
  isFavorited,
  parseLocalWord,
  removeDifficultWord,
  resetLearningSessionWords,
  searchAllWords,
  searchWordCountByLetter,
  searchWordCountInTags,
  searchWordsByLetter,
  searchWordsInTags,
  selectWordsForLearning,
  updateWordProgress,
} from '@/database';

const log = createLog('WordService');

export async function generateWordExplanation(
  request: WordExplanationRequest,
): Promise<WordExplanationReply> {
  try {
    return await apiClient.generateWordExplanation(request);
  } catch (error) {
    log.error('生成AI讲解失败:', error instanceof Error ? error.message : error);
    throw error;
  }
}
