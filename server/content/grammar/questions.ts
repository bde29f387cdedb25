/*
 * Builds the questions of a grammar point in two shapes: lesson questions, which carry their rule
 * as a tip, and plainer practice questions. A lesson question goes through toLessonQuestion and
 * toFields, which picks the fields that its type needs. For practice, listExercises first gathers
 * the written exercises and the blanks made from other questions, and toPracticeQuestion then
 * shapes one at a time. Both ways lean on one convention of the content: the first option is the
 * right answer. It has to be taken from the written order, since a shuffled list no longer tells
 * which one is right.
 */
import type { GrammarPracticeQuestion, GrammarQuestion } from '@/api/grammar';
import { shuffleArray } from '@/shuffleArray';

import { capitalize } from '../../capitalize';
import {
  closeGaps,
  fill,
  findGap,
  toCells,
  toSentence,
  type Exercise,
  type Gap,
  type PointContent,
  type Question,
  type Rule,
} from './authoring';

/** Turns what is written down into what the application is sent. Right answers and chips are mixed each time. */

const LEVELS = {
  choice: 'recognition',
  error_judgment: 'recognition',
  fill_blank: 'understanding',
  error_correction: 'understanding',
  dual_blank: 'understanding',
  table_fill: 'understanding',
  sentence_reorder: 'production',
  word_assembly: 'production',
} as const satisfies Record<Question['type'], GrammarQuestion['cognitiveLevel']>;

/**
 * Some choice questions have the same three underscores typed into their text, such as "— ___
 * Please sit down.", so a new mark here has to be carried into the content too.
 */
const BLANK = '___';

type Random = () => number;

/**
 * The fields from toFields are spread last, so they replace the empty question. Two compared
 * sentences have no question of their own: there it stays empty, the texts travel as sentence1 and
 * sentence2, and both reasons are joined with a line break.
 */
export function toLessonQuestion(question: Question, rule: Rule, random: Random): GrammarQuestion {
  const { rule: text, wrong, correct, examples } = rule;
  return {
    type: question.type,
    cognitiveLevel: LEVELS[question.type],
    question: '',
    explanation:
      question.type === 'dual_blank'
        ? `${question.first.why}\n${question.second.why}`
        : question.why,
    smartTip: { rule: text, wrong, correct, examples: [...examples] },
    ...toFields(question, random),
  };
}

function toFields(question: Question, random: Random): Partial<GrammarQuestion> {
  switch (question.type) {
    case 'choice':
    case 'fill_blank':
      return toPracticeQuestion(question, random);
    case 'error_judgment': {
      const { before, error, options, after } = gapOf(question.sentence);
      const [right = ''] = options;
      // With no error in the gap, the right form is filled in and there is nothing to find:
      // {basketball/the basketball/a basketball} shows "plays basketball". The wrong forms go
      // unused here and serve toBlanks.
      if (error === null) return { question: before + right + after, answer: 'correct' };
      return {
        question: before + error + after,
        answer: 'incorrect',
        errorPart: error,
        correctVersion: before + right + after,
      };
    }
    case 'error_correction': {
      const { before, error, options, after } = gapOf(question.sentence);
      // options[0] is read after the shuffle call, so shuffleArray has to return a new list and
      // leave this one in its written order. The error is not offered as a choice:
      // {will>would/is/can} gives would, is and can.
      return {
        question: before + (error ?? '') + after,
        errorPart: error ?? '',
        options: shuffleArray(options, random),
        answer: options[0],
        correctVersion: before + (options[0] ?? '') + after,
      };
    }
    case 'dual_blank': {
      const first = gapOf(question.first.sentence);
      const second = gapOf(question.second.sentence);
      // Both blanks draw on one list, and the Set drops a word that both gaps name. {Italy/the
      // Italy} and {the United States} give three choices, with Italy and the United States as the
      // two answers.
      return {
        sentence1: first.before + BLANK + first.after,
        sentence2: second.before + BLANK + second.after,
        options: shuffleArray([...new Set([...first.options, ...second.options])], random),
        answer: first.options[0],
        answer2: second.options[0],
      };
    }
    case 'table_fill': {
      const rows = question.rows.map(toCells);
      // row and col count from zero within the rows alone; the headings are not counted.
      const blanks = rows.flatMap((cells, row) =>
        cells.flatMap((cell, col) => {
          // The braces have to enclose the whole cell, because slice cuts one character off each
          // end. {chess/the chess/a chess} gives the answer chess and three options, and the cell
          // itself is sent as an empty string.
          const options = cell.startsWith('{') ? cell.slice(1, -1).split('/') : null;
          if (!options) return [];
          const [answer = ''] = options;
          return [{ row, col, answer, options: shuffleArray(options, random) }];
        }),
      );
      return {
        question: question.question,
        tableData: {
          headers: [...question.headers],
          rows: rows.map((cells) => cells.map((cell) => (cell.startsWith('{') ? '' : cell))),
          blanks,
        },
      };
    }
    case 'sentence_reorder':
    case 'word_assembly': {
      const { translation, hint, alsoRight } = question;
      const { words, distractors } = toChips(question.sentence);
      // Spreading false adds no field, so the wrong words go out for word_assembly and not for
      // sentence_reorder. Gaps are closed in the answer but not in alsoRight, which therefore has
      // to be written without braces.
      return {
        question: translation,
        chineseTranslation: translation,
        structureHint: hint,
        words: mixWords(words, random),
        ...(question.type === 'word_assembly' && { distractors }),
        answer: capitalize(closeGaps(toSentence(question))), // the first word may stand in a gap
        acceptableAnswers: alsoRight.map(capitalize),
      };
    }
  }
}

export function toPracticeQuestion(exercise: Exercise, random: Random): GrammarPracticeQuestion {
  const { type, why: explanation } = exercise;
  if (type === 'choice') {
    const { question, options } = exercise;
    const [answer = ''] = options;
    return { type, question, options: shuffleArray(options, random), answer, explanation };
  }
  const { before, options, after } = gapOf(exercise.sentence);
  const [answer = ''] = options;
  const question = before + BLANK + after;
  return { type, question, options: shuffleArray(options, random), answer, explanation };
}

/** Fewer wrong words than this are a coin to toss. */
const FEWEST_OPTIONS = 3;

/** The exercises written for practice, and those that the sentences of other questions give. */
export const listExercises = ({ practice, rules }: PointContent): Exercise[] => [
  ...practice,
  ...rules.flatMap(({ questions }) => questions.flatMap(toBlanks)),
];

function toBlanks(question: Question): Exercise[] {
  switch (question.type) {
    case 'error_judgment':
    case 'error_correction':
      return toBlank(question.sentence, question.why);
    case 'dual_blank': {
      const { first, second } = question;
      // Each sentence borrows the other's forms, as one gap alone may hold too few: {school/at
      // school} has two and {the school} has one, but together they reach three.
      return [
        ...toBlank(first.sentence, first.why, gapOf(second.sentence).options),
        ...toBlank(second.sentence, second.why, gapOf(first.sentence).options),
      ];
    }
    case 'sentence_reorder':
    case 'word_assembly':
      // The translation tells which time and person is meant.
      return toBlank(`${toSentence(question)}\n${question.translation}`, question.why);
    // Choice, fill and table questions of a lesson add nothing to practice.
    default:
      return [];
  }
}

function toBlank(sentence: string, why: string, moreWords: readonly string[] = []): Exercise[] {
  const { before, error, options, after } = gapOf(sentence);
  // The right word goes in first and a Set keeps that order, so the rebuilt gap still starts with
  // the answer. {are>were/will be/have been} becomes {were/will be/have been/are}: the error turns
  // into one more wrong choice. Doubles are gone before the words are counted.
  const words = new Set([...options, ...moreWords, ...(error === null ? [] : [error])]);
  if (words.size < FEWEST_OPTIONS) return [];
  return [fill(`${before}{${[...words].join('/')}}${after}`, why)];
}

/** A sentence without a gap is all "before". */
const gapOf = (sentence: string): Gap =>
  findGap(sentence) ?? { before: sentence, after: '', error: null, options: [] };

/** The right words in order, and the wrong ones. What stands in a gap stays together. */
export function toChips(sentence: string): { words: string[]; distractors: string[] } {
  const words: string[] = [];
  const distractors: string[] = [];
  // The capturing group makes split keep the gaps: "who {will/is/has} help me" falls into "who ",
  // the gap and " help me". The spaces at the edges leave empty strings, which the filter at the
  // end removes.
  for (const part of sentence.split(/(\{[^}]*\})/u)) {
    const [right, ...wrong] = part.startsWith('{') ? part.slice(1, -1).split('/') : [];
    words.push(...(right === undefined ? part.split(/\s+/u).map(withoutMarks) : [right]));
    distractors.push(...wrong);
  }
  return { words: words.filter(Boolean), distractors };
}

/**
 * Strips marks from both ends of a word, so "salt," becomes "salt" and gives no hint about its
 * place, while the apostrophe in "don't" stays. A piece made up of marks alone becomes empty and
 * is filtered out by toChips.
 */
const withoutMarks = (word: string): string => word.replace(/^[,.!?;]+|[,.!?;]+$/gu, '');

/** Never in the right order already. */
function mixWords(words: readonly string[], random: Random): string[] {
  const mixed = shuffleArray(words, random);
  // Reversing needs no second shuffle, so this ends even if random keeps giving the same order.
  // The texts are compared, so two equal words that changed places still count as the right order.
  return mixed.join(' ') === words.join(' ') ? mixed.reverse() : mixed;
}
