import { escapePattern } from '@/escapePattern';

export interface SentencePart {
  text: string;
  isMarked: boolean;
}

const BLANK_RUN = /(_{5,})/;
const MARK = /(\*\*[^*]+\*\*)/;

/** Matches stand at the odd places of a text split at a group. */
const splitAt = (text: string, group: RegExp, draw: (match: string) => string): SentencePart[] =>
  text
    .split(group)
    .map((part, at) =>
      at % 2 ? { text: draw(part), isMarked: true } : { text: part, isMarked: false },
    )
    .filter((part) => part.text !== '');

/** Every blank is drawn equally long, so that it doesn't tell the answer's length. */
export const splitAtBlanks = (sentence: string) => splitAt(sentence, BLANK_RUN, () => '______');

/** Marked words stand between two pairs of asterisks. */
export const splitAtMarks = (sentence: string) =>
  splitAt(sentence, MARK, (mark) => mark.slice(2, -2));

export const splitAtWord = (sentence: string, word: string) =>
  splitAt(sentence, new RegExp(`(\\b${escapePattern(word)}\\b)`, 'gi'), (match) => match);
