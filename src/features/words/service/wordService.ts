/*
 * Re-exports word queries for the word screens and adds two calls of its own that treat failure in
 * opposite ways. The explanation request goes to the server and passes an error on to the caller
 * after logging it. The encounter reminder goes from learned words to one random word to its first
 * usable example, and a failure there ends in a warning in the log.
 */
import { apiClient, type WordExplanationReply, type WordExplanationRequest } from '@/api';
import { getLearnedWordsWithExamples, type WordExample } from '@/database';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import { safeJsonParse } from '@/safeJsonParse';
import { scheduleEncounterNotification } from '@/services/reminders';

/** What the word screens take from the words database, and the server's explanation of a word. */
export {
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
  getWordByText,
  getWordCountByLetter,
  getWordCountByTags,
  getWordProgressBatch,
  getWordsByLetter,
  getWordsByTags,
  isFavorited,
  parseLocalWord,
  resetLearningSessionWords,
  searchAllWords,
  searchWordCountByLetter,
  searchWordCountInTags,
  searchWordsByLetter,
  searchWordsInTags,
  selectWordsForLearning,
} from '@/database';

const log = createLog('WordService');

export async function generateWordExplanation(
  request: WordExplanationRequest,
): Promise<WordExplanationReply> {
  try {
    // The await keeps a rejected request inside this try; returning the bare promise would bypass
    // the log below.
    return await apiClient.generateWordExplanation(request);
  } catch (error) {
    log.error('生成AI讲解失败:', error instanceof Error ? error.message : error);
    throw error;
  }
}

/** Has the learner meet a word again, in a sentence, some days after learning it. Never fails. */
export async function scheduleWordEncounterNotification(userId: UserId): Promise<void> {
  try {
    const words = await getLearnedWordsWithExamples(userId, 3, 7, 20);
    // With five words and a random value of 0.5, the index is floor(2.5) = 2. An empty list gives
    // index 0 and so undefined, which the next line catches.
    const chosen = words[Math.floor(Math.random() * words.length)];
    if (!chosen) return;
    const examples = safeJsonParse<WordExample[]>(chosen.examples, []);
    // Entries with an empty or absent `en` are passed over. If none is left, nothing is scheduled
    // and nothing is logged.
    const example = examples.find(({ en }) => en)?.en;
    if (example) await scheduleEncounterNotification({ word: chosen.word, example });
  } catch (error) {
    log.warn('调度遭遇通知失败:', error);
  }
}
