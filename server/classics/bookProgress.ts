import type { BookProgress, BookProgressReport } from '@/api/classics';

import { slot } from '../store';
import { type Book, countWords } from './readBooks';

/** By the books' slugs; the one read last stands at the end. */
export const bookProgress = slot('bookProgress', (): Record<string, BookProgress> => ({}));

const LONGEST_REPORT_SECONDS = 3600;

const startBook = ({ slug }: Book): BookProgress => ({
  slug,
  status: 'reading',
  progressPercent: 0,
  lastChapter: 1,
  lastParaIndex: 0,
  readSeconds: 0,
  chapters: {},
});

/** The words up to the furthest paragraph of each chapter, as a part of all. */
function getPart({ chapters }: Book, progress: BookProgress): number {
  const count = (isCounted: (chapterNumber: number, index: number) => boolean) =>
    countWords(
      chapters.flatMap(({ chapterNumber, paragraphs }) =>
        paragraphs.filter(({ index }) => isCounted(chapterNumber, index)),
      ),
    );
  const read = count((chapter, index) => index <= (progress.chapters[chapter]?.maxParaIndex ?? 0));
  return read / count(() => true);
}

/**
 * The progress after a report. A position that the chapter doesn't have, such as the 0 of a chapter in which no page
 * was shown yet, adds only the time. What was read to the end stays so, also when it is read again.
 */
export function addReport(
  book: Book,
  before: BookProgress | undefined,
  { chapterNumber, paraIndex, sentenceIndex, addedSeconds }: BookProgressReport,
): BookProgress {
  const known = before ?? startBook(book);
  const seconds = Math.floor(Math.min(LONGEST_REPORT_SECONDS, Math.max(0, addedSeconds)));
  const progress = { ...known, readSeconds: known.readSeconds + seconds };
  const chapter = book.chapters.find((each) => each.chapterNumber === chapterNumber);
  const paragraph = chapter?.paragraphs.find(({ index }) => index === paraIndex);
  if (!chapter || !paragraph?.sentences[sentenceIndex]) return progress;

  const entry = known.chapters[chapterNumber];
  const isAtEnd =
    paragraph === chapter.paragraphs.at(-1) && sentenceIndex === paragraph.sentences.length - 1;
  progress.lastChapter = chapterNumber;
  progress.lastParaIndex = paraIndex;
  progress.chapters = {
    ...known.chapters,
    [chapterNumber]: {
      completed: isAtEnd || entry?.completed === true,
      lastParaIndex: paraIndex,
      maxParaIndex: Math.max(paraIndex, entry?.maxParaIndex ?? 0),
      lastSentenceIndex: sentenceIndex,
    },
  };
  if (book.chapters.every((each) => progress.chapters[each.chapterNumber]?.completed))
    progress.status = 'completed';
  progress.progressPercent = getPart(book, progress);
  return progress;
}
