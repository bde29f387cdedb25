/*
 * Turns the text files of the classics into books with chapters, paragraphs and sentences, and
 * joins them to the facts kept in code. Broken structure throws while reading, whereas weak
 * content is let through for findProblems to report. The result is kept for the life of the
 * process, so callers share the same objects and must not change them.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { BOOKS } from '../content/classics';
import type { BookFacts } from '../content/classics/types';

export interface Sentence {
  en: string;
  zh: string;
  /** What a teacher would say about it, in Chinese. */
  note?: string;
}

export interface Paragraph {
  /** From 1: a saved position of 0 means that there is none. */
  index: number;
  sentences: Sentence[];
}

export interface Chapter {
  chapterNumber: number;
  title: string;
  titleZh: string;
  wordCount: number;
  paragraphs: Paragraph[];
}

export interface Book extends BookFacts {
  slug: string;
  chapters: Chapter[];
}

export const CLASSICS_FOLDER = path.join(__dirname, '../content/classics');

function readSentence(line: string): Sentence {
  // A line without a tab gets an empty translation instead of an error.
  const [en = '', zh = '', note, ...rest] = line.split('\t');
  if (rest.length > 0) throw new Error(`More than three columns: ${line}`);
  return { en, zh, note };
}

export const countWords = (paragraphs: readonly Paragraph[]): number =>
  paragraphs
    .flatMap(({ sentences }) => sentences)
    .reduce((sum, { en }) => sum + en.split(/\s+/).length, 0);

export function parseChapter(text: string, chapterNumber: number): Chapter {
  // The heading gets a blank line after it, so that it becomes a part of its own even when the
  // first paragraph follows directly.
  const [heading = '', ...paragraphs] = text
    .replace(/^(# .*)\n/, '$1\n\n')
    .split(/\n\s*\n/)
    .filter((part) => part.trim());
  const [, title, titleZh] = /^# ([^\t]+)\t([^\t]+)$/.exec(heading) ?? [];
  if (!title || !titleZh) throw new Error(`Chapter ${chapterNumber} has no "# title <tab> 标题"`);
  // Without the trim, the newline at the end of a file would add an empty sentence to the last
  // paragraph.
  const read = paragraphs.map((part, i) => ({
    index: i + 1,
    sentences: part.trim().split('\n').map(readSentence),
  }));
  return { chapterNumber, title, titleZh, wordCount: countWords(read), paragraphs: read };
}

function readChapters(slug: string): Chapter[] {
  const folder = path.join(CLASSICS_FOLDER, slug);
  // Only the number of files matters here: three files are read as 1.txt, 2.txt and 3.txt, and a
  // gap in the numbers makes reading throw.
  const files = readdirSync(folder).filter((name) => name.endsWith('.txt'));
  return files.map((_, i) =>
    parseChapter(readFileSync(path.join(folder, `${i + 1}.txt`), 'utf8'), i + 1),
  );
}

let books: readonly Book[] | null = null;

/** The whole shelf in its order. The first call reads it. */
export const readBooks = (): readonly Book[] =>
  (books ??= Object.entries(BOOKS).map(([slug, facts]) => ({
    ...facts,
    slug,
    chapters: readChapters(slug),
  })));
