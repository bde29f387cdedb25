import type { WordWithProgress } from '@/database';

import { toDictionaryForm } from './toDictionaryForm';

export const MAX_HITS = 50;

export interface Hits {
  /** What was searched for, in the dictionary's form. */
  text: string;
  words: readonly WordWithProgress[];
}

/** What the hits say about a text typed since: those of them that begin with it, too. */
export function narrowHits({ text, words }: Hits, searchText: string) {
  const wanted = toDictionaryForm(searchText).toLowerCase();
  if (wanted === text.toLowerCase()) return { text, words, isNone: words.length === 0 };
  const narrowed = words.filter(({ word }) => word.toLowerCase().startsWith(wanted));
  return { text, words: narrowed, isNone: false };
}
