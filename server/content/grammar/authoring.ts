import { capitalize } from '../../capitalize';

/**
 * How grammar is written down. A gap stands in braces, the right answer first: "She {likes/like/liking} tea."
 * An error stands before its corrections: "She {like>likes/liking} tea."
 */

/** A title, what the use covers, an English sentence and its translation. */
export type Usage = readonly [title: string, description: string, en: string, cn: string];

/** An English sentence, its stretch of interest between stars, and its translation. */
export type Example = readonly [en: string, cn: string];

export interface PointContent {
  definition: string;
  structure: string;
  usages: readonly Usage[];
  examples: readonly Example[];
  tips: readonly string[];
  rules: readonly Rule[];
  practice: readonly Exercise[];
}

/** One thing to know, a typical error against it, and the questions that ask for it. */
export interface Rule {
  rule: string;
  wrong: string;
  correct: string;
  examples: readonly string[];
  questions: readonly Question[];
}

export type Question =
  Exercise | Judgement | Correction | Comparison | Table | Reordering | Assembly;

/** What a lesson and a practice set can both hold. */
export type Exercise = Choice | Blank;

interface Explained {
  /** Why the answer is right. */
  why: string;
}

interface Choice extends Explained {
  type: 'choice';
  question: string;
  /** The right one first. */
  options: readonly string[];
}

interface Blank extends Explained {
  type: 'fill_blank';
  sentence: string;
}

interface Judgement extends Explained {
  type: 'error_judgment';
  sentence: string;
}

interface Correction extends Explained {
  type: 'error_correction';
  sentence: string;
}

interface Comparison {
  type: 'dual_blank';
  first: Omit<Blank, 'type'>;
  second: Omit<Blank, 'type'>;
}

interface Table extends Explained {
  type: 'table_fill';
  question: string;
  headers: readonly string[];
  rows: readonly string[];
}

interface Ordering extends Explained {
  sentence: string;
  translation: string;
  hint: string;
  alsoRight: readonly string[];
}

interface Reordering extends Ordering {
  type: 'sentence_reorder';
}

interface Assembly extends Ordering {
  type: 'word_assembly';
}

export const choose = (question: string, options: readonly string[], why: string): Choice => ({
  type: 'choice',
  question,
  options,
  why,
});

export const fill = (sentence: string, why: string): Blank => ({
  type: 'fill_blank',
  sentence,
  why,
});

/** With a gap the sentence is shown right, with an error it is shown wrong. */
export const judge = (sentence: string, why: string): Judgement => ({
  type: 'error_judgment',
  sentence,
  why,
});

export const correct = (sentence: string, why: string): Correction => ({
  type: 'error_correction',
  sentence,
  why,
});

/** Two sentences that share one bank of words: all that stand in either gap. */
export const compare = (
  first: string,
  whyFirst: string,
  second: string,
  whySecond: string,
): Comparison => ({
  type: 'dual_blank',
  first: { sentence: first, why: whyFirst },
  second: { sentence: second, why: whySecond },
});

/** Cells are parted by "|", a gap fills a whole cell; the first line is the header. */
export const table = (
  question: string,
  [header = '', ...rows]: readonly string[],
  why: string,
): Table => ({ type: 'table_fill', question, headers: toCells(header), rows, why });

/**
 * Written as in the middle of a sentence, so that no capital gives the first word away; the last mark
 * comes from the translation.
 */
export const order = (
  sentence: string,
  translation: string,
  hint: string,
  why: string,
  ...alsoRight: string[]
): Reordering => ({ type: 'sentence_reorder', sentence, translation, hint, why, alsoRight });

/** As `order`; the wrong words of its gaps lie among the chips. */
export const build = (
  sentence: string,
  translation: string,
  hint: string,
  why: string,
  ...alsoRight: string[]
): Assembly => ({ type: 'word_assembly', sentence, translation, hint, why, alsoRight });

export const toCells = (row: string): string[] => row.split('|').map((cell) => cell.trim());

export interface Gap {
  before: string;
  after: string;
  /** What stands there in a sentence with an error. */
  error: string | null;
  /** The right one first. */
  options: string[];
}

const LAST_MARKS: Readonly<Record<string, string>> = { '？': '?', '！': '!' };

/** The whole sentence of an ordering question. */
export const toSentence = ({ sentence, translation }: Ordering): string =>
  capitalize(sentence) + (LAST_MARKS[translation.at(-1) ?? ''] ?? '.');

/** The first gap of a text; those after it are closed with their right answers. */
export function findGap(text: string): Gap | null {
  const [, before = '', inside, after = ''] = /^([^{]*)\{([^}]*)\}(.*)$/su.exec(text) ?? [];
  if (inside === undefined) return null;
  const [error, corrections] = inside.includes('>') ? inside.split('>') : [null, inside];
  const options = (corrections ?? '').split('/');
  const capital = before === '' ? capitalize : (option: string) => option;
  return {
    before,
    after: closeGaps(after),
    error: error === null || error === undefined ? null : capital(error),
    options: options.map(capital),
  };
}

/** The text as it is when all is right. */
export const closeGaps = (text: string): string =>
  text.replace(/\{(?:[^}>]*>)?([^/}]*)[^}]*\}/gu, '$1');
