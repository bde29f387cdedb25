/*
 * Checks books against the rules for their level and gives the findings as readable lines. The
 * work goes down from the book to its chapters and their sentences; each step returns plain
 * strings, and the book level puts the slug and chapter number in front. Nothing is thrown for bad
 * content, so one run shows every finding.
 */
import { lookUp } from '../lookUp';
import type { Book, Chapter, Sentence } from './readBooks';

/** More doesn't fit on a phone's page together with its translation. */
const LONGEST_SENTENCE = 220;

/** Chapters a book, and words a chapter. */
const LENGTHS = {
  beginner: { chapters: 3, words: [340, 520] },
  intermediate: { chapters: 4, words: [600, 880] },
  advanced: { chapters: 4, words: [850, 1250] },
} as const;

const isChinese = (text: string) => /\p{Script=Han}/u.test(text);
/**
 * Apostrophes and hyphens inside a word hold it together: "couldn't" is one word, while a quote at
 * its edge falls away.
 */
const listWords = (text: string) => text.match(/[\p{L}\d]+(?:['-][\p{L}\d]+)*/gu) ?? [];

function findSentenceProblems({ en, zh, note }: Sentence, names: ReadonlySet<string>): string[] {
  const problems: string[] = [];
  const expect = (isFine: boolean, problem: string) => {
    if (!isFine) problems.push(problem);
  };
  expect(en.length <= LONGEST_SENTENCE, `${en.length} characters`);
  expect(!/[‘’“”]/.test(en), 'curly quotes');
  expect(!isChinese(en), 'Chinese in the English column');
  expect(isChinese(zh), 'no translation');
  expect(!/["']/.test(zh), 'straight quotes in the Chinese');
  expect(!/\p{Script=Han}[,.!?;:]/u.test(zh), 'English marks in the Chinese');
  // A line that ends in a tab has a remark of '', which is reported; a line without a third column
  // has undefined, which is fine.
  expect(note === undefined || isChinese(note), 'an empty remark');
  expect(
    [en, zh, note ?? ''].every((cell) => cell === cell.trim()),
    'spaces at an edge',
  );
  // Numbers pass, and names pass also with 's, as "Zoe's" does for Zoe. Other words are looked up
  // whole, with their ending.
  for (const word of listWords(en))
    expect(
      /^\d+$/.test(word) || names.has(word.replace(/'s$/, '')) || lookUp(word).found,
      `"${word}" isn't in the dictionary`,
    );
  return problems.map((problem) => `${problem}: ${en}`);
}

function findChapterProblems(chapter: Chapter, { level, names }: Book): string[] {
  const { wordCount, paragraphs } = chapter;
  const sentences = paragraphs.flatMap((paragraph) => paragraph.sentences);
  const [fewest, most] = LENGTHS[level].words;
  const remarks = sentences.filter(({ note }) => note).length / sentences.length;
  const known = new Set(names);
  // The limits themselves are allowed: 2 remarks in 10 sentences pass, while 3 in 20 give "15 %
  // with remarks".
  return [
    ...(wordCount < fewest || wordCount > most ? [`${wordCount} words`] : []),
    ...(remarks < 0.2 || remarks > 0.6 ? [`${Math.round(remarks * 100)} % with remarks`] : []),
    ...sentences.flatMap((sentence) => findSentenceProblems(sentence, known)),
  ];
}

/** What a learner would stumble over in a book; empty when all is well. */
export function findProblems(book: Book): string[] {
  const { chapters, level, slug } = book;
  const wanted = LENGTHS[level].chapters;
  return [
    ...(chapters.length === wanted ? [] : [`${slug}: ${chapters.length} chapters`]),
    ...chapters.flatMap((chapter) =>
      findChapterProblems(chapter, book).map(
        (problem) => `${slug} ${chapter.chapterNumber}: ${problem}`,
      ),
    ),
  ];
}
