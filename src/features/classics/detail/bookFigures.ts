/*
 * Derives what the book page shows from a book and the learner's progress, without changing
 * either.
 */
import type { BookProgress, ClassicsBook } from '@/api/classics';

export type ChapterState = 'done' | 'current' | 'todo';

export function getChapterState(
  progress: BookProgress | null | undefined,
  chapterNumber: number,
): ChapterState {
  const entry = progress?.chapters[chapterNumber];
  // An entry outranks lastChapter, so a finished chapter stays done even if it was the last one
  // opened.
  if (entry) return entry.completed ? 'done' : 'current';
  return progress?.lastChapter === chapterNumber ? 'current' : 'todo';
}

/** A book that was only opened isn't begun. */
export const isStarted = (progress: BookProgress | null | undefined): boolean =>
  !!progress &&
  (Object.keys(progress.chapters).length > 0 ||
    progress.lastChapter > 1 ||
    progress.lastParaIndex > 0);

/**
 * Words are in thousands. Dividing minutes by 6 gives tenths of an hour: 95 becomes 16, then 1.6.
 */
export const getTotals = ({ chapterCount, wordCount, estMinutes }: ClassicsBook) => ({
  chapters: chapterCount,
  words: Math.round(wordCount / 1000),
  hours: Math.round(estMinutes / 6) / 10,
});
