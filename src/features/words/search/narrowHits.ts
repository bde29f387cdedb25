import type { WordWithProgress } from '@/database';

export const MAX_HITS = 50;

export interface Hits {
  /** What was searched for, trimmed. */
  text: string;
  words: readonly WordWithProgress[];
}

/**
 * What the hits say about a text typed since: those of them that it has too, and, where there are none,
 * whether that is certain before it has been searched for.
 */
export function narrowHits({ text, words }: Hits, searchText: string) {
  const beginsWith = (whole: string, start: string) =>
    whole.toLowerCase().startsWith(start.toLowerCase());
  const wanted = searchText.trim();
  const narrowed = words.filter(({ word }) => beginsWith(word, wanted));
  const isNone = narrowed.length === 0 && words.length < MAX_HITS && beginsWith(wanted, text);
  return { text, words: narrowed, isNone };
}
