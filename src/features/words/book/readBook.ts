import type { LocalWord, WordWithProgress } from '@/database';
import type { UserId } from '@/ids';

import { PAGE_SIZE } from '../list/useWordPages';
import {
  getWordCountByLetter,
  getWordCountByTags,
  getWordProgressBatch,
  getWordsByLetter,
  getWordsByTags,
  searchWordCountByLetter,
  searchWordCountInTags,
  searchWordsByLetter,
  searchWordsInTags,
} from '../service/wordService';
import { toDictionaryForm } from '../search/toDictionaryForm';
import type { Filter } from './statusFilters';

/** Which words of a library the word book shows. */
export interface BookSelection {
  letter: string | null;
  /** As typed. */
  text: string;
  filter: Filter;
}

export function countWords(
  userId: UserId,
  tag: string,
  { letter, text, filter }: BookSelection,
): Promise<number> {
  const prefix = toDictionaryForm(text);
  if (prefix && letter) return searchWordCountByLetter(letter, prefix, [tag], userId, filter);
  if (prefix) return searchWordCountInTags(prefix, [tag], userId, filter);
  if (letter) return getWordCountByLetter(letter, [tag], userId, filter);
  return getWordCountByTags([tag], userId, filter);
}

export async function readPage(
  userId: UserId,
  tag: string,
  selection: BookSelection,
  page: number,
): Promise<WordWithProgress[]> {
  const words = await readWords(userId, tag, selection, (page - 1) * PAGE_SIZE);
  const progress = await getWordProgressBatch(
    userId,
    words.map(({ id }) => id),
  );
  return words.map((word) => ({ ...word, progress: progress.get(word.id) ?? null }));
}

function readWords(
  userId: UserId,
  tag: string,
  { letter, text, filter }: BookSelection,
  offset: number,
): Promise<LocalWord[]> {
  const prefix = toDictionaryForm(text);
  const page = [[tag], offset, PAGE_SIZE, userId, filter] as const;
  if (prefix && letter) return searchWordsByLetter(letter, prefix, ...page);
  if (prefix) return searchWordsInTags(prefix, ...page);
  return letter ? getWordsByLetter(letter, ...page) : getWordsByTags(...page);
}
