import type { WordId } from '@/ids';

/** A word that the learner learned lately, to be underlined where it is met again. */
export interface LearnedWordRef {
  wordId: WordId;
  word: string;
  /** Whole days. */
  learnedDaysAgo?: number;
}

export interface TextSegment {
  text: string;
  matchedWord: LearnedWordRef | null;
}

/** By the word in small letters, in the order of the list. */
export type LearnedWordIndex = ReadonlyMap<string, LearnedWordRef>;

const SHORTEST_STEM = 3;
const SUFFIXES: ReadonlySet<string> = new Set([
  ...['s', 'es', 'ed', 'ing', 'ly', 'er', 'est', 'ness', 'ment', 'tion', 'sion'],
  ...['able', 'ible', 'ful', 'less', 'ous', 'ive', 'al', 'ity', 'ize', 'ise'],
]);

export const indexLearnedWords = (words: readonly LearnedWordRef[]): LearnedWordIndex =>
  new Map(words.map((word) => [word.word.toLowerCase(), word]));

const isInflected = (stem: string, form: string) =>
  stem.length >= SHORTEST_STEM && form.startsWith(stem) && SUFFIXES.has(form.slice(stem.length));

/** The learned word of which this is a form, or that is a form of this. */
export function findMatchedWord(candidate: string, index: LearnedWordIndex): LearnedWordRef | null {
  if (!candidate) return null;
  const form = candidate.toLowerCase();
  const exact = index.get(form);
  if (exact) return exact;
  for (const [learned, word] of index)
    if (isInflected(learned, form) || isInflected(form, learned)) return word;
  return null;
}

export const stripPunctuation = (text: string) => text.replace(/^[^A-Za-z]+|[^A-Za-z]+$/g, '');

/** Cuts a text at its learned words; the pieces joined give the text back. */
export function parseTextSegments(text: string, index: LearnedWordIndex): TextSegment[] {
  const segments: TextSegment[] = [];
  const add = (piece: string, matchedWord: LearnedWordRef | null) => {
    const last = segments.at(-1);
    if (!piece) return;
    if (!matchedWord && last && !last.matchedWord) last.text += piece;
    else segments.push({ text: piece, matchedWord });
  };
  for (const piece of text.split(/\b/)) {
    const candidate = stripPunctuation(piece);
    const word = findMatchedWord(candidate, index);
    const start = word ? piece.indexOf(candidate) : piece.length;
    add(piece.slice(0, start), null);
    if (!word) continue;
    add(candidate, word);
    add(piece.slice(start + candidate.length), null);
  }
  return segments;
}
