import { escapePattern } from '@/escapePattern';

import { BLANK } from './records';

const wholeWord = (word: string) => new RegExp(`(?<!\\w)${escapePattern(word)}(?!\\w)`, 'i');

/** Puts a blank in place of the word's first occurrence as a whole word; null where it has none. */
export function blankOut(sentence: string, word: string): string | null {
  const pattern = wholeWord(word);
  return pattern.test(sentence) ? sentence.replace(pattern, () => BLANK) : null;
}

/** Where the word begins, rather as a whole word than inside another; -1 where it doesn't occur. */
export function findWord(sentence: string, word: string): number {
  const at = sentence.search(wholeWord(word));
  return at >= 0 ? at : sentence.toLowerCase().indexOf(word.toLowerCase());
}
