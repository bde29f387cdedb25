import { shuffleArray } from '@/shuffleArray';

/** A part of a word to be spelled, or one that doesn't belong to it. */
export interface Fragment {
  /** Two fragments may read the same. */
  id: string;
  text: string;
  isDistractor: boolean;
}

const CONSONANTS = 'bcdfghlmnprst';
const VOWELS = 'aeiou';
const ONE_LETTER_WORDS = ['I', 'a', 'A'];
// prettier-ignore
const TWO_LETTER_WORDS = [
  'am', 'is', 'an', 'at', 'be', 'by', 'do', 'go', 'he', 'if', 'in', 'it',
  'me', 'my', 'no', 'of', 'on', 'or', 'so', 'to', 'up', 'us', 'we',
];

/** One to three parts; the last takes what the division leaves. */
function splitInto(text: string, parts: number): string[] {
  const size = Math.floor(text.length / parts);
  return Array.from({ length: parts }, (_, part) =>
    text.slice(part * size, part === parts - 1 ? undefined : (part + 1) * size),
  );
}

const splitWord = (answer: string): string[] =>
  splitInto(answer, answer.length <= 3 ? 1 : answer.length <= 8 ? 2 : 3);

/** For a word whose first letter is given. */
const splitRemainder = (rest: string): string[] =>
  splitInto(rest, rest.length <= 2 ? 1 : rest.length <= 7 ? 2 : 3);

const pick = (letters: string) => letters[Math.floor(Math.random() * letters.length)]!;

/** Up to two groups of letters that could be spoken and don't occur in the text; one for a short text. */
function generateDistractors(text: string, shortLength: number): string[] {
  const length = Math.max(2, Math.floor(text.length / 3));
  return Array.from({ length: text.length <= shortLength ? 1 : 2 }, () =>
    Array.from({ length }, (_, at) => pick(at % 2 === 0 ? CONSONANTS : VOWELS)).join(''),
  ).filter((group) => !text.toLowerCase().includes(group));
}

function generateWordDistractors(answer: string): string[] {
  const words = answer.length === 1 ? ONE_LETTER_WORDS : TWO_LETTER_WORDS;
  const others = words.filter((word) => word.toLowerCase() !== answer.toLowerCase());
  return shuffleArray(others).slice(0, answer.length === 1 ? 2 : 3);
}

/** A word to put together: what is given of it, its parts in order, and these mixed with wrong ones. */
export interface Puzzle {
  given: string;
  parts: readonly Fragment[];
  bank: readonly Fragment[];
}

function createPuzzle(given: string, texts: readonly string[], wrong: readonly string[]): Puzzle {
  const parts = texts.map((text, at) => ({ id: `p_${at}`, text, isDistractor: false }));
  const distractors = wrong.map((text, at) => ({ id: `d_${at}`, text, isDistractor: true }));
  return { given, parts, bank: shuffleArray([...parts, ...distractors]) };
}

export const createSpellingPuzzle = (answer: string): Puzzle =>
  createPuzzle('', splitWord(answer), generateDistractors(answer, 5));

/** The first letter of a longer word is given; a short one is chosen as a whole. */
export function createCompletionPuzzle(answer: string): Puzzle {
  if (answer.length <= 2) return createPuzzle('', [answer], generateWordDistractors(answer));
  const rest = answer.slice(1);
  return createPuzzle(answer.charAt(0), splitRemainder(rest), generateDistractors(rest, 4));
}
