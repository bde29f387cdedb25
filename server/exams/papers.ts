/*
 * Builds exam papers of three sections: words drawn from the dictionary, grammar questions drawn
 * from the grammar content, and the exam's own written sentences. Each section first yields items
 * whose answer is a text; `spread` then fixes the order of the options and turns the answer into
 * an index. All chance comes from seeded generators, so a paper comes out the same after a restart
 * as long as the content and the order of `EXAMS` stay the same.
 */
import type { ExamPaper, ExamQuestion } from '@/api/exams';
import { GRAMMAR_CATEGORIES } from '@/data/grammarCatalogue';
import { shuffleArray } from '@/shuffleArray';

import type { WordWithSentences } from '../../tools/words/readDictionary';
import { EXAMS } from '../content/exams';
import type { ExamContent } from '../content/exams/authoring';
import { GRAMMAR_CONTENT } from '../content/grammar';
import { fill, type PointContent } from '../content/grammar/authoring';
import { toPracticeQuestion } from '../content/grammar/questions';
import { createRandom } from '../random';
import { findOthers, groupWords } from '../wordPractices';

const SECTIONS = {
  vocabulary: { name: 'Part I · Vocabulary', count: 12 },
  grammar: { name: 'Part II · Grammar', count: 8 },
  usage: { name: 'Part III · Usage', count: 10 },
};
type Section = keyof typeof SECTIONS;

export const QUESTION_COUNT = Object.values(SECTIONS).reduce((sum, { count }) => sum + count, 0);

/** What everybody knows from school is no question in an exam. */
const SCHOOLS = ['小学', '初中', '高中'];
/**
 * At least four small letters and nothing else: leaves out short words, names with a capital, and
 * anything with a hyphen, dot or space.
 */
const ORDINARY_WORD = /^[a-z]{4,}$/;
/** Wrong answers come from the same group. */
const SMALLEST_GROUP = 100;

interface Item {
  section: Section;
  question: string;
  options: readonly string[];
  answer: string;
}

/**
 * Kept as long as the process runs. Callers get the same object each time, so they must not change
 * it.
 */
const papers = new Map<string, ExamPaper>();

/** A paper of an exam, from 0; it is the same each time, and shares no question with the exam's others. */
export function getPaper(exam: ExamContent, place: number): ExamPaper {
  const id = `${exam.id}-${place + 1}`;
  const paper = papers.get(id) ?? makePaper(exam, place, id);
  papers.set(id, paper);
  return paper;
}

function makePaper(exam: ExamContent, place: number, id: string): ExamPaper {
  const { name, nameZh, description, descriptionZh, timeLimit } = exam;
  // The exam must be an object out of `EXAMS`, as it is found by identity. The second one has seed
  // 100 for what its papers share, and 101 and 102 for the papers themselves.
  const seed = EXAMS.indexOf(exam) * 100;
  const random = createRandom(seed + place + 1);
  // The sections use up one row of random numbers in turn, so an extra draw in one changes those
  // that follow.
  const questions = [
    ...spread(askWords(exam, place, seed, random), random),
    ...spread(askGrammar(exam, place, seed, random), random),
    ...spread(
      exam.papers[place]!.map((sentence) => toItem('usage', sentence, random)),
      random,
    ),
  ].map((question, index) => ({ id: `${id}-${index + 1}`, ...question }));
  return {
    examType: { name, nameZh, description, descriptionZh, sections: Object.keys(SECTIONS) },
    totalQuestions: questions.length,
    timeLimit,
    questions,
  };
}

/** Lets each place hold the right answer about as often as the others. */
function spread(items: readonly Item[], random: () => number): Omit<ExamQuestion, 'id'>[] {
  // Shuffles 0 to n-1 and takes the remainder, instead of drawing a place for each item. With four
  // options, 12 items put 3 answers in each place, 8 put 2, and 10 put 3 or 2: at most 8 per place
  // in a paper.
  const places = shuffleArray([...items.keys()], random);
  return items.map(({ section, question, options, answer }, index) => {
    const place = places[index]! % options.length;
    const wrong = options.filter((option) => option !== answer);
    return {
      section: SECTIONS[section].name,
      type: section,
      question,
      options: wrong.toSpliced(place, 0, answer),
      answer: place,
    };
  });
}

function askWords(exam: ExamContent, place: number, seed: number, random: () => number): Item[] {
  const groups = groupWords(
    ({ word, libraries, spellingOf }) =>
      libraries.includes(exam.library) &&
      !libraries.some((library) => SCHOOLS.includes(library)) &&
      ORDINARY_WORD.test(word) &&
      !spellingOf,
  );
  const words = [...groups.values()].filter(({ length }) => length >= SMALLEST_GROUP).flat();
  // The seed is that of the exam, not of the paper, so each paper cuts its part from the same
  // shuffled list: place 0 takes words 0 to 11, place 1 takes 12 to 23. A list that is too short
  // gives fewer questions.
  return drawFor(place, words, SECTIONS.vocabulary.count, seed).map(
    (entry: WordWithSentences): Item => {
      const others = findOthers(entry, random, undefined, groups);
      return {
        section: 'vocabulary',
        question: entry.word,
        options: [entry, ...others].map(({ meaningCn }) => meaningCn),
        answer: entry.meaningCn,
      };
    },
  );
}

/** From each point one question at most, and from exam to exam another one. */
function askGrammar(exam: ExamContent, place: number, seed: number, random: () => number): Item[] {
  const codes = GRAMMAR_CATEGORIES.filter(({ level }) =>
    exam.grammarLevels.includes(level),
  ).flatMap(({ points }) => points.map(({ code }) => code));
  // A code without content adds nothing.
  const points = codes.flatMap((code) => GRAMMAR_CONTENT.get(code) ?? []);
  return drawFor(place, points, SECTIONS.grammar.count, seed).map((point) => {
    const blanks = listBlanks(point);
    // The exam's index picks the blank and starts over at the end: with two blanks, the third exam
    // gets the first one again. A point needs at least one `fill_blank` question for this.
    return toItem('grammar', blanks[EXAMS.indexOf(exam) % blanks.length]!, random);
  });
}

/**
 * Practice comes before the questions of the rules; adding or moving one changes which blank an
 * exam picks. Other types of question are dropped.
 */
const listBlanks = ({ practice, rules }: PointContent): string[] =>
  [...practice, ...rules.flatMap(({ questions }) => questions)].flatMap((question) =>
    question.type === 'fill_blank' ? question.sentence : [],
  );

/** What is drawn for one paper is drawn for no other of the exam. */
const drawFor = <Part>(place: number, parts: readonly Part[], count: number, seed: number) =>
  shuffleArray(parts, createRandom(seed)).slice(place * count, (place + 1) * count);

function toItem(section: Section, sentence: string, random: () => number): Item {
  const { question, options, answer } = toPracticeQuestion(fill(sentence, ''), random);
  return { section, question, options: options ?? [], answer };
}
