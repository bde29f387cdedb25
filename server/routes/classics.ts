/*
 * Serves the shelf of classic books, their chapters and each learner's reading progress. Books
 * come from `readBooks` and are found by slug; summaries and sums are worked out for each reply.
 * Progress is kept in one record for each learner, keyed by slug, and the order of its keys has a
 * meaning: the book read last stands last. The route that takes reports keeps that order, and the
 * list of recent books depends on it.
 */
import type {
  BookProgress,
  ClassicsBook,
  ClassicsChapter,
  ClassicsChapterSummary,
  RecentReading,
} from '@/api/classics';
import { ENDPOINTS } from '@/api/endpoints';
import { DAY_MS, getLocalDateString, parseLocalDate } from '@/localDate';

import { addReport, bookProgress } from '../classics/bookProgress';
import { type Book, type Chapter, readBooks } from '../classics/readBooks';
import { cutPage } from '../http/page';
import { notFound, ok } from '../http/reply';
import { type Call, route, type Route } from '../http/route';
import { bookCover } from './pictures';

/** A learner's pace, with a word looked up now and then. */
const WORDS_A_MINUTE = 80;

/**
 * Minutes are rounded up: 1000 words at 80 a minute are 12.5, shown as 13.
 */
const summarize = ({
  chapterNumber,
  title,
  titleZh,
  wordCount,
}: Chapter): ClassicsChapterSummary => ({
  chapterNumber,
  title,
  titleZh,
  wordCount,
  estMinutes: Math.ceil(wordCount / WORDS_A_MINUTE),
});

function describe({ origin }: Call, book: Book): ClassicsBook {
  const { slug, title, titleZh, author, authorZh, publishedYear, level, cefr, description } = book;
  const chapters = book.chapters.map(summarize);
  // Adds up the chapters as they are shown, so the book agrees with its list. Two chapters of 100
  // words make 2 + 2 = 4 minutes, though 200 words at once would be 3.
  const add = (field: 'wordCount' | 'estMinutes') =>
    chapters.reduce((sum, chapter) => sum + chapter[field], 0);
  return {
    ...{ id: slug, slug, title, titleZh, author, authorZh, publishedYear, level, cefr },
    ...{ description, coverUrl: bookCover(origin, slug), chapterCount: chapters.length },
    wordCount: add('wordCount'),
    estMinutes: add('estMinutes'),
  };
}

function findBook({ params: { slug } }: Call<'slug'>): Book {
  const book = readBooks().find((each) => each.slug === slug);
  if (!book) throw notFound('Book');
  return book;
}

/**
 * Chapter numbers start at 1 and the array at 0. Zero, a number past the end, or text that became
 * NaN finds no entry and ends as not found.
 */
function toChapter(book: Book, chapterNumber: number): ClassicsChapter {
  // Gives the number back if such a chapter exists, else null, so the first chapter has no
  // previous one and the last no next.
  const has = (number: number) => (book.chapters[number - 1] ? number : null);
  const chapter = book.chapters[chapterNumber - 1];
  if (!chapter) throw notFound('Chapter');
  // English sentences are joined with a space, Chinese ones without, as Chinese sets none between
  // sentences. The two sentence lists run in parallel: the same index means the same sentence.
  return {
    chapterNumber,
    title: chapter.title,
    titleZh: chapter.titleZh,
    bookTitle: book.title,
    bookTitleZh: book.titleZh,
    prevChapter: has(chapterNumber - 1),
    nextChapter: has(chapterNumber + 1),
    paragraphs: chapter.paragraphs.map(({ index, sentences }) => ({
      index,
      text: sentences.map(({ en }) => en).join(' '),
      translationZh: sentences.map(({ zh }) => zh).join(''),
      englishSentences: sentences.map(({ en }) => en),
      sentenceTranslations: sentences.map(({ zh }) => zh),
    })),
  };
}

const progressOf = ({ server, userId }: Call) => server.store.ofUser(userId, bookProgress);

/**
 * Returns a list of one or none, so that `flatMap` drops progress whose book or chapter isn't on
 * the shelf.
 */
function toRecent({ origin }: Call, progress: BookProgress): RecentReading[] {
  const { slug, lastChapter, progressPercent } = progress;
  const book = readBooks().find((each) => each.slug === slug);
  const chapter = book?.chapters[lastChapter - 1];
  if (!book || !chapter) return [];
  return [
    {
      ...{ slug, lastChapter, progressPercent, title: book.title, titleZh: book.titleZh },
      coverUrl: bookCover(origin, slug),
      lastChapterTitle: chapter.title,
      lastChapterTitleZh: chapter.titleZh,
    },
  ];
}

const BOOK = `${ENDPOINTS.CLASSICS_BOOKS}/:slug` as const;

export const classicsRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.CLASSICS_BOOKS, (call) => {
    const level = call.query.get('level');
    // Without a level the whole shelf is shown; a level that no book has gives an empty page.
    const shelf = readBooks().filter((book) => !level || book.level === level);
    const { items, nextCursor } = cutPage(shelf, call.query);
    return ok({ books: items.map((book) => describe(call, book)), nextCursor });
  }),
  // Another book leads the selection each day.
  route('GET', ENDPOINTS.CLASSICS_BOOKS_DAILY, (call) => {
    const shelf = readBooks();
    const today = parseLocalDate(getLocalDateString(call.server.now()));
    // The number of the day, modulo the shelf, picks the leader. On day 20003 with 10 books that
    // is index 3; the three before it move to the end, so no book is lost.
    const first = Math.floor(today.getTime() / DAY_MS) % shelf.length;
    const { items } = cutPage([...shelf.slice(first), ...shelf.slice(0, first)], call.query);
    return ok({ books: items.map((book) => describe(call, book)) });
  }),
  route('GET', BOOK, (call) => {
    const book = findBook(call);
    return ok({ ...describe(call, book), chapters: book.chapters.map(summarize) });
  }),
  route('GET', `${BOOK}/chapters/:chapterNumber`, (call) =>
    ok(toChapter(findBook(call), Number(call.params.chapterNumber))),
  ),
  route('GET', `${BOOK}/progress`, (call) => ok(progressOf(call)[findBook(call).slug] ?? null)),
  route('PUT', `${BOOK}/progress`, (call) => {
    const { body } = call;
    const book = findBook(call);
    const all = progressOf(call);
    const before = all[book.slug];
    const after = addReport(book, before, {
      chapterNumber: body.number('chapterNumber'),
      paraIndex: body.number('paraIndex'),
      sentenceIndex: body.number('sentenceIndex'),
      addedSeconds: body.number('addedSeconds'),
    });
    // Compares the objects themselves, so `addReport` has to hand back the same `chapters` when a
    // report changes nothing in them. An object keeps a key's place when it is overwritten, so the
    // key must be deleted first to move to the end.
    if (after.chapters !== before?.chapters) delete all[book.slug]; // It becomes the last one.
    all[book.slug] = after;
    return ok(after);
  }),
  route('GET', ENDPOINTS.CLASSICS_PROGRESS_ALL, (call) =>
    ok({ progress: Object.values(progressOf(call)) }),
  ),
  // To go on with: what was opened only for a moment or read to its end isn't among them.
  route('GET', ENDPOINTS.CLASSICS_PROGRESS_RECENT, (call) => {
    const underWay = Object.values(progressOf(call)).filter(
      ({ status, chapters }) => status !== 'completed' && Object.keys(chapters).length > 0,
    );
    // The newest stands last in the record, hence the reversal. `filter` has made a new array, so
    // turning it round in place leaves the store alone.
    const { items } = cutPage(underWay.reverse(), call.query);
    return ok({ books: items.flatMap((progress) => toRecent(call, progress)) });
  }),
];
