import type { LocalWord } from '@/database';

import { getWordByText, searchAllWords } from '../service/wordService';

/**
 * Words that begin with the text. If none does: those that are written with a hyphen or a space where it has the
 * other or neither, and else the word of which it is a form ("went").
 */
export async function findWords(text: string, limit: number): Promise<LocalWord[]> {
  const spellings = ['-', ' ', ''].map((between) => text.replace(/[ -]/g, between));
  for (const spelling of new Set([text, ...spellings])) {
    const words = await searchAllWords(spelling, limit);
    if (words.length > 0) return words;
  }
  const word = await getWordByText(text);
  return word ? [word] : [];
}
