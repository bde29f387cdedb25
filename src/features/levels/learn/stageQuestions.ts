import type { UserId, WordId } from '@/ids';
import { network } from '@/platform/network/network';
import {
  generateStage2Questions,
  generateStage3Questions,
  generateWordTasks,
  type QuizQuestion,
} from '@/services/quiz';

import { getWordsByIds } from '../levelRules';

/** With fewer whole sentences, tasks about single words fill the stage. */
const FEWEST_SENTENCES = 5;
const MOST_TASKS = 8;

/** Their details may have come only after the cards were shown, and the questions need them. */
export async function prepareStage2(
  userId: UserId,
  wordIds: readonly WordId[],
): Promise<QuizQuestion[]> {
  return generateStage2Questions(await getWordsByIds(wordIds, userId));
}

export async function prepareStage3(
  userId: UserId,
  wordIds: readonly WordId[],
  wrongWordIds: readonly WordId[],
): Promise<QuizQuestion[]> {
  const words = await getWordsByIds(wordIds, userId);
  const isOffline = !(await network.isConnected());
  const sentences = await generateStage3Questions(words, wrongWordIds, isOffline);
  if (sentences.length >= FEWEST_SENTENCES) return sentences;
  const asked = new Set(sentences.map(({ wordId }) => wordId));
  const others = words.filter(({ id }) => !asked.has(id));
  const tasks = await generateWordTasks(others, wrongWordIds, isOffline);
  return [...sentences, ...tasks].slice(0, MOST_TASKS);
}
