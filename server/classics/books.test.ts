/*
 * Holds the classics' content to its rules and checks the code that reads and judges it. The real
 * shelf must yield no findings and a cover with the author's name for each book. The chapter
 * parser and the sentence checks are then tried on small made-up texts, where one deliberate
 * mistake must give exactly one finding about that sentence.
 */
import { readdirSync } from 'node:fs';

import { BOOKS } from '../content/classics';
import { createServer } from '../createServer';
import { bookCover } from '../routes/pictures';
import { findProblems } from './findProblems';
import { type Book, CLASSICS_FOLDER, parseChapter, readBooks } from './readBooks';

it('has every book on the shelf, whole and without stumbling blocks', () => {
  const folders = readdirSync(CLASSICS_FOLDER).filter((name) => !name.includes('.'));
  expect(Object.keys(BOOKS).sort()).toEqual(folders.sort());
  expect(readBooks().flatMap(findProblems)).toEqual([]);
});

it('draws a cover for each book', async () => {
  const server = await createServer();
  const load = (slug: string) => fetch(bookCover(server.url, slug));
  for (const [slug, { author }] of Object.entries(BOOKS)) {
    const reply = await load(slug);
    expect(reply.headers.get('content-type')).toBe('image/svg+xml');
    expect(await reply.text()).toContain(author);
  }
  expect((await load('none')).status).toBe(404);
  await server.close();
});

const LINE = 'It was late.\t天晚了。';

it('reads paragraphs, sentences and remarks', () => {
  const text = `# Night\t夜\n${LINE}\t这是过去时。\nI slept.\t我睡了。\n\n\n${LINE}\n`;
  expect(parseChapter(text, 2)).toMatchObject({
    chapterNumber: 2,
    title: 'Night',
    titleZh: '夜',
    wordCount: 8,
    paragraphs: [
      { index: 1, sentences: [{ en: 'It was late.', zh: '天晚了。', note: '这是过去时。' }, {}] },
      { index: 2, sentences: [{ en: 'It was late.', note: undefined }] },
    ],
  });
  expect(() => parseChapter(LINE, 1)).toThrow('title');
});

it.each([
  ['It was late.', 'no translation'],
  ['“It was late.”\t天晚了。', 'curly quotes'],
  ['The zorp slept.\t他睡了。', '"zorp" isn\'t in the dictionary'],
  ["Zoe's cat couldn't sleep.\t佐伊的猫睡不着。", null],
  [`${'It was late, '.repeat(20)}so I slept.\t天晚了。`, '271 characters'],
  ['It was late.\t天晚了.', 'English marks in the Chinese'],
])('finds what is wrong with a sentence: %s', (line, problem) => {
  const facts = Object.values(BOOKS)[0]!;
  const chapters = [parseChapter(`# Night\t夜\n${line}`, 1)];
  const book: Book = { ...facts, slug: 'book', names: ['Zoe'], chapters };
  // A chapter of one sentence also breaks the rules on length and remarks, so only findings that
  // quote this sentence are kept.
  const found = findProblems(book).filter((text) => text.includes(line.split('\t')[0]!.trim()));
  expect(found).toEqual(problem ? [expect.stringContaining(problem)] : []);
});
