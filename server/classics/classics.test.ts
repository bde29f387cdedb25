/*
 * Runs the classics' HTTP endpoints against one real server that the tests share, with a clock
 * they can move. Before each test a new learner signs in, so saved progress starts empty although
 * the server goes on. Reading and saving go through two small helpers that unwrap the reply's data
 * and use whoever is signed in at that moment.
 */
import type { BookProgress, ClassicsBook, ClassicsChapter } from '@/api/classics';
import { ENDPOINTS } from '@/api/endpoints';
import { DAY_MS } from '@/localDate';

import { createServer, type RunningServer } from '../createServer';
import { signInTestUser, type TestUser } from '../testing/testUser';
import { readBooks } from './readBooks';

const { CLASSICS_BOOKS, CLASSICS_BOOKS_DAILY } = ENDPOINTS;
const { CLASSICS_PROGRESS_ALL, CLASSICS_PROGRESS_RECENT } = ENDPOINTS;
const BOOK = readBooks()[0]!;
const PROGRESS = `${CLASSICS_BOOKS}/${BOOK.slug}/progress`;

let server: RunningServer;
let ann: TestUser;
/**
 * The server asks for this value through a closure, so raising it in a test moves the server's
 * time at once.
 */
let now = Date.UTC(2027, 0, 5);

beforeAll(async () => {
  server = await createServer({ now: () => now });
});
afterAll(() => server.close());
/**
 * Counts up over the tests, because a number used twice would bring back a learner who may have
 * progress already.
 */
let learners = 0;
beforeEach(async () => {
  ann = await signInTestUser(server, `1380000000${learners++}`);
});

const get = async <T>(path: string) => (await ann.send('GET', path)).body.data as T;

async function save(
  [chapterNumber, paraIndex, sentenceIndex]: readonly [number, number, number],
  addedSeconds = 10,
  path = PROGRESS,
) {
  const report = { chapterNumber, paraIndex, sentenceIndex, addedSeconds };
  return (await ann.send('PUT', path, report)).body.data as unknown as BookProgress;
}

/**
 * Paragraphs count from 1 but sentences from 0, hence the last paragraph's own index beside a
 * length less one.
 */
const endOf = (chapterNumber: number) => {
  const last = BOOK.chapters[chapterNumber - 1]!.paragraphs.at(-1)!;
  return [chapterNumber, last.index, last.sentences.length - 1] as const;
};

it('hands out the shelf in pages, by level and one book first each day', async () => {
  type Page = { books: ClassicsBook[]; nextCursor: string | null };
  // Three beginner books at two a page: the first page holds two, and the second holds one and has
  // no cursor to go on.
  const first = await get<Page>(`${CLASSICS_BOOKS}?level=beginner&limit=2`);
  const rest = await get<Page>(
    `${CLASSICS_BOOKS}?level=beginner&limit=2&cursor=${first.nextCursor}`,
  );
  expect([...first.books, ...rest.books].map(({ level }) => level)).toEqual(
    Array(3).fill('beginner'),
  );
  expect(rest.nextCursor).toBeNull();
  expect((await get<Page>(CLASSICS_BOOKS)).books).toHaveLength(9);

  const today = await get<Page>(`${CLASSICS_BOOKS_DAILY}?limit=4`);
  now += DAY_MS;
  ann = await signInTestUser(server, '13900000000');
  const tomorrow = await get<Page>(`${CLASSICS_BOOKS_DAILY}?limit=4`);
  // The daily order moves on by one book a day, so today's second is tomorrow's first.
  expect(tomorrow.books[0]).toEqual(today.books[1]);
});

it('gives a book with its chapters, and each chapter by sentences', async () => {
  const path = `${CLASSICS_BOOKS}/${BOOK.slug}`;
  const book = await get<ClassicsBook>(path);
  expect(book.chapters).toHaveLength(book.chapterCount);
  const chapter = await get<ClassicsChapter>(`${path}/chapters/1`);
  expect(chapter).toMatchObject({ prevChapter: null, nextChapter: 2, bookTitle: BOOK.title });
  const [paragraph] = chapter.paragraphs;
  expect(paragraph).toMatchObject({ index: 1, text: paragraph!.englishSentences!.join(' ') });
  expect(paragraph!.sentenceTranslations).toHaveLength(paragraph!.englishSentences!.length);
  expect((await ann.send('GET', `${path}/chapters/9`)).status).toBe(404);
  expect((await ann.send('GET', `${CLASSICS_BOOKS}/constructor`)).status).toBe(404);
});

it('keeps how far a learner has come, and what was finished', async () => {
  expect(await get(PROGRESS)).toBeNull();
  // Paragraph 0 stands for no position: the 5 seconds count, but chapter 2 is not entered and the
  // book doesn't become a recent one.
  expect(await save([2, 0, 0], 5)).toMatchObject({ readSeconds: 5, lastChapter: 1, chapters: {} });
  expect(await get(CLASSICS_PROGRESS_RECENT)).toEqual({ books: [] });

  // One report adds at most 3600 seconds, so 5 and 9999 make 3605.
  const half = await save([1, 3, 0], 9999);
  expect(half).toMatchObject({ readSeconds: 3605, lastParaIndex: 3, status: 'reading' });
  expect(half.progressPercent).toBeGreaterThan(0);
  // Going back moves the last position to paragraph 1, while the furthest one stays 3 and holds
  // the percentage up.
  const back = await save([1, 1, 1]);
  expect(back.progressPercent).toBe(half.progressPercent);
  expect(back.chapters[1]).toEqual({
    ...{ completed: false, lastParaIndex: 1, maxParaIndex: 3, lastSentenceIndex: 1 },
  });
  expect(await save([1, 0, 0])).toMatchObject({ lastParaIndex: 1, chapters: back.chapters });

  const other = readBooks()[1]!;
  await save([1, 1, 0], 1, `${CLASSICS_BOOKS}/${other.slug}/progress`);
  await save(endOf(1));
  expect(await get(CLASSICS_PROGRESS_RECENT)).toMatchObject({
    books: [{ slug: BOOK.slug, lastChapterTitle: BOOK.chapters[0]!.title }, { slug: other.slug }],
  });
  // Once finished, a book stays completed when it is opened again at chapter 1. It leaves the
  // recent list, but the list of all progress still has both books.
  for (const { chapterNumber } of BOOK.chapters) await save(endOf(chapterNumber));
  const again = await save([1, 1, 0]);
  expect(again).toMatchObject({ status: 'completed', progressPercent: 1, lastChapter: 1 });
  expect(again.chapters[1]).toMatchObject({ completed: true, lastParaIndex: 1 });
  expect(await get(CLASSICS_PROGRESS_RECENT)).toMatchObject({ books: [{ slug: other.slug }] });
  expect(await get(CLASSICS_PROGRESS_ALL)).toMatchObject({ progress: [{}, {}] });
});
