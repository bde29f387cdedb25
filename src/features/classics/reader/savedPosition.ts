import type { BookProgress, ClassicsChapter } from '@/api/classics';

import type { ReaderPage } from './pagination';

/** As the server keeps it: the paragraph's own number, and the sentence's place in it. */
export interface SavedPosition {
  paraIndex: number;
  sentenceIndex: number;
}

/** Before any page was shown. */
export const NOWHERE: SavedPosition = { paraIndex: 0, sentenceIndex: 0 };

/** Where a chapter was left; null when it wasn't begun or no longer has that paragraph. */
export function findSavedPosition(
  progress: BookProgress | null,
  { chapterNumber, paragraphs }: Pick<ClassicsChapter, 'chapterNumber' | 'paragraphs'>,
): SavedPosition | null {
  const entry = progress?.chapters[chapterNumber];
  const ofBook = progress?.lastChapter === chapterNumber ? progress.lastParaIndex : 0;
  const paraIndex = entry?.lastParaIndex || entry?.maxParaIndex || ofBook;
  if (!(paraIndex > 0) || !paragraphs.some(({ index }) => index === paraIndex)) return null;
  return { paraIndex, sentenceIndex: entry?.lastSentenceIndex ?? 0 };
}

const compare = (one: SavedPosition, other: SavedPosition): number =>
  one.paraIndex - other.paraIndex || one.sentenceIndex - other.sentenceIndex;

/** The last sentence of a page: who sees the page has read up to there. */
export const getPagePosition = ({ frames }: ReaderPage): SavedPosition =>
  frames
    .map((frame) => ({
      paraIndex: frame.paraDbIndex,
      sentenceIndex: frame.kind === 'sentence' ? frame.sentIdx : 0,
    }))
    .reduce((last, each) => (compare(each, last) > 0 ? each : last));
