/*
 * Checks the figures of the book page: when a book counts as begun, the state of each chapter, and
 * the rounding of the totals.
 */
import type { BookProgress, ClassicsBook } from '@/api/classics';

import { getChapterState, getTotals, isStarted } from './bookFigures';

/**
 * The progress of a book that was opened but not read; each test changes just what it is about.
 */
const OPENED = { lastChapter: 1, lastParaIndex: 0, chapters: {} } as BookProgress;
const place = { lastParaIndex: 1, maxParaIndex: 1, lastSentenceIndex: 0 };

it('counts a book as begun once something of it was read', () => {
  expect([null, OPENED].map(isStarted)).toEqual([false, false]);
  expect(isStarted({ ...OPENED, lastChapter: 2 })).toBe(true);
  expect(isStarted({ ...OPENED, lastParaIndex: 1 })).toBe(true);
  expect(isStarted({ ...OPENED, chapters: { 1: { ...place, completed: false } } })).toBe(true);
});

it('tells finished chapters from those that are read', () => {
  const chapters = { 1: { ...place, completed: true }, 2: { ...place, completed: false } };
  const progress = { ...OPENED, lastChapter: 3, chapters };
  // Chapter 3 has no entry and is current only as the last one opened; chapter 4 is neither.
  expect([1, 2, 3, 4].map((chapter) => getChapterState(progress, chapter))).toEqual([
    ...['done', 'current', 'current', 'todo'],
  ]);
  expect(getChapterState(null, 1)).toBe('todo');
});

it('rounds the totals', () => {
  const book = { chapterCount: 3, wordCount: 1500, estMinutes: 95 } as ClassicsBook;
  // 1500 words round to 2 thousand, and 95 minutes to 1.6 hours.
  expect(getTotals(book)).toEqual({ chapters: 3, words: 2, hours: 1.6 });
});
