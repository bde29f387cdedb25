import { apiClient } from '@/api';
import { wait } from '@/async';
import type { QuestionBody, QuizQuestion } from '@/quiz';
import {
  getFullWords,
  getSmartDistractorMeanings,
  getSmartDistractorWords,
  type LocalWord,
  parseLocalWord,
  refreshWordDetails,
  type ReviewCandidate,
} from '@/database';
import type { WordId } from '@/ids';
import { createLog } from '@/log';
import { generateMeaningChoice } from '@/services/quiz';
import { makeSentencePractices } from '@/services/quiz/sentencePractices';
import { shuffleArray } from '@/shuffleArray';

import {
  convertApiPracticesToQuestions,
  type PracticesByWord,
} from './convertApiPracticesToQuestions';
import type { PracticeQuestion } from './types';

const log = createLog('Practice');

const QUESTIONS_PER_WORD = 2;
/** A server that takes longer is done without. */
const PATIENCE_MS = 5000;

/** The words as they are asked about, and the questions: the server's, or else those made from the words' sentences. */
export async function prepareQuestions(
  selection: readonly ReviewCandidate[],
): Promise<{ words: LocalWord[]; questions: PracticeQuestion[] }> {
  const ids = selection.map(({ id }) => id);
  const fromServer = fetchPractices(ids);
  await refreshWordDetails(ids);
  const words = await getFullWords(ids);
  const practices = convertApiPracticesToQuestions(await fromServer, selection);
  const about =
    practices.length > 0
      ? practices
      : convertApiPracticesToQuestions(await makePractices(words), selection);
  const meanings: PracticeQuestion[] = [];
  for (const word of words)
    meanings.push(
      (await generateMeaningChoice(word)) as QuizQuestion<QuestionBody<'meaning_choice'>>,
    );
  return { words, questions: [...about, ...shuffleArray(meanings)] };
}

async function fetchPractices(ids: readonly WordId[]): Promise<PracticesByWord> {
  try {
    const reply = await Promise.race([
      apiClient.getWordPracticesBatch(ids, QUESTIONS_PER_WORD),
      wait(PATIENCE_MS).then(() => null),
    ]);
    return (reply?.success && reply.data) || {};
  } catch (error) {
    log.warn('No questions from the server:', error);
    return {};
  }
}

async function makePractices(words: readonly LocalWord[]): Promise<PracticesByWord> {
  const practices: PracticesByWord = {};
  for (const word of words) {
    const { meanings, collocations } = parseLocalWord(word);
    const allMeanings = [word, ...meanings].map(({ meaningCn }) => meaningCn).join('；');
    const wrong = {
      words: await getSmartDistractorWords(word.id, word.word),
      meanings: await getSmartDistractorMeanings(word.id, allMeanings),
    };
    const taught = { word: word.word, meaningCn: word.meaningCn, meanings, collocations };
    const possible = makeSentencePractices(taught, wrong);
    practices[word.id] = shuffleArray(possible).slice(0, QUESTIONS_PER_WORD);
  }
  return practices;
}
