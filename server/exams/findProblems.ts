/*
 * Checks an exam in two passes and returns each problem as a line of text. The written sentences
 * are checked first, one by one and then together for doubles and unknown words. Then each paper
 * is built as a learner would get it, because too few questions or lopsided answers show only
 * there.
 */
import type { ExamContent } from '../content/exams/authoring';
import { closeGaps, findGap } from '../content/grammar/authoring';
import { findDoubles, findOptionProblems, findUnknownWords } from '../content/grammar/findProblems';

import { getPaper } from './papers';

const PAPERS = 2;
const SENTENCES = 10;
const OPTIONS = 4;
/**
 * Written out rather than taken from papers.ts: 12 words, 8 grammar questions and the 10
 * sentences. A paper for which too few words or points could be drawn is thus noticed.
 */
const PAPER = 30;
/** Whoever always taps the same place gets no more of a paper right than so many. */
const MOST_IN_PLACE = 10;

/** What a program can find wrong with an exam; nothing when all is well. */
export function findProblems(exam: ExamContent): string[] {
  const sentences = exam.papers.flat();
  const texts = sentences.map(closeGaps);
  return [
    ...(exam.papers.length === PAPERS ? [] : [`has ${exam.papers.length} papers`]),
    ...exam.papers
      .filter(({ length }) => length !== SENTENCES)
      .map(({ length }) => `has a paper with ${length} sentences`),
    ...sentences.flatMap((sentence) =>
      findSentenceProblems(sentence).map((problem) => `${closeGaps(sentence)}: ${problem}`),
    ),
    ...findDoubles(texts),
    ...findUnknownWords(texts),
    ...exam.papers.flatMap((_, place) => findPaperProblems(exam, place)),
  ];
}

function findSentenceProblems(sentence: string): string[] {
  // A sentence without a gap gives no options, so it is reported for that too.
  const options = findGap(sentence)?.options ?? [];
  return [
    ...(sentence.split('{').length === 2 ? [] : ['must have one gap']),
    ...(/[.?!]$/.test(sentence) ? [] : ['lacks a last mark']),
    ...(options.length === OPTIONS ? [] : [`has ${options.length} options`]),
    ...findOptionProblems(options),
  ];
}

function findPaperProblems(exam: ExamContent, place: number): string[] {
  const { questions } = getPaper(exam, place);
  const places = questions.map(({ answer }) => answer);
  // For each answer, counts how many share its place, and takes the highest count: places 0, 0, 1
  // give 2, 2, 1, so 2.
  const most = Math.max(
    ...places.map((answer) => places.filter((other) => other === answer).length),
  );
  return [
    ...(questions.length === PAPER ? [] : [`paper ${place} has ${questions.length} questions`]),
    ...(most <= MOST_IN_PLACE ? [] : [`paper ${place} has ${most} answers in one place`]),
    ...questions
      .filter(({ options }) => new Set(options).size < Math.max(3, options.length))
      .map(({ question }) => `${question}: lacks options, or has one twice`),
  ];
}
