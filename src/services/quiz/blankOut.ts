import { BLANK } from './records';

/** Puts a blank in place of the word's first occurrence as a whole word; null where it has none. */
export function blankOut(sentence: string, word: string): string | null {
  const literally = word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const wholeWord = new RegExp(`(?<!\\w)${literally}(?!\\w)`, 'i');
  return wholeWord.test(sentence) ? sentence.replace(wholeWord, () => BLANK) : null;
}
