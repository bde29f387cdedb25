/*
 * Joins what an open chapter needs: it cuts the paragraphs into pages, follows the reading place,
 * and handles touched words and sentences. The measured list height comes in through
 * `setListHeight`; until then there are no pages. Frames and pages go to `useReadingPlace`, whose
 * results are passed on with the page turns added. The highlighted word and the spoken paragraph
 * go to the reader store, while the pressed sentence stays in local state.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';

import type { BookProgress, ClassicsChapter } from '@/api/classics';
import { useTextScale } from '@/components/text';
import type { AppNavigation } from '@/navigation/types';
import { useTheme } from '@/theme';
import { cleanWord, useWordLookup } from '@/wordViews/lookup/useWordLookup';

import { type ChapterPlayer, type PressedSentence } from './chapterPlayer';
import { expandToFrames, paginate, type ReadMode } from './pagination';
import { classicsReaderActions } from './readerStore';
import { useReadingPlace } from './useReadingPlace';

export interface ChapterReaderInputs {
  slug: string;
  chapter: ClassicsChapter;
  readMode: ReadMode;
  /**
   * Undefined while it is still loading, null for a book never read. The place is restored only
   * once it is known.
   */
  progress: BookProgress | null | undefined;
  player: ChapterPlayer;
}

const { reset, setActivePara, setHighlightKey } = classicsReaderActions;

/** One chapter while it is open: its pages, the current one, and what the learner touches on them. */
export function useChapterReader({
  slug,
  chapter,
  readMode,
  progress,
  player,
}: ChapterReaderInputs) {
  const navigation = useNavigation<AppNavigation>();
  const { screen, spacing } = useTheme().theme;
  const textScale = useTextScale();
  const [listHeight, setListHeight] = useState(0);
  const [pressedSentence, setPressedSentence] = useState<PressedSentence | null>(null);
  const { wordDetailData, setWordDetailData, handleWordPress } = useWordLookup();
  const { width } = screen;

  const frames = useMemo(() => expandToFrames(chapter.paragraphs), [chapter]);
  // Pages are cut in unscaled units, so the space inside the padding is divided by the text scale.
  // With a list of 700, `xl` of 32 and a scale of 1.25 that is (700 - 64) / 1.25 = 508.8. Before
  // the list is measured the height is negative and nothing is cut. The paddings must match
  // `scrollContent`.
  const textHeight = (listHeight - 2 * spacing.xl) / textScale;
  const textWidth = (width - 2 * spacing.lg) / textScale;
  const pages = useMemo(
    () => (textHeight > 0 ? paginate(frames, readMode, textHeight, textWidth) : []),
    [frames, readMode, textHeight, textWidth],
  );
  const place = useReadingPlace({ slug, chapter, pages, width, progress, player });
  const { currentPage, saveNow, turnTo } = place;

  // Clears what an earlier chapter left in the shared store. It must stand before the next effect:
  // effects run in order, and a later reset would wipe the paragraph just set.
  useEffect(() => reset(), []);
  const { currentParaIdx, currentHighlightSentence } = player;
  useEffect(
    () => setActivePara(currentParaIdx, currentHighlightSentence),
    [currentParaIdx, currentHighlightSentence],
  );

  // The place is saved before the screen is replaced. As a replacement, the new chapter adds no
  // step to the way back.
  function openChapter(chapterNumber: number) {
    player.stop();
    saveNow();
    navigation.replace('ClassicsReader', { slug, chapterNumber });
  }

  /** A turn of the page, or at the chapter's edge the way to its neighbour; null where neither is possible. */
  function getTurn(isPossible: boolean, page: number, neighbour: number | null | undefined) {
    if (isPossible) return { leadsToChapter: false, go: () => turnTo(page) };
    return neighbour ? { leadsToChapter: true, go: () => openChapter(neighbour) } : null;
  }

  // Each by itself: made within the result they would be new on every page, and all pages drawn again.
  const lookUp = (token: string, wordKey: string) => {
    // A token of which nothing is left after cleaning is no word: it gets neither highlight nor
    // lookup.
    if (!cleanWord(token)) return;
    setHighlightKey(wordKey);
    void handleWordPress(token);
  };
  const pressSentence = (paraIdx: number, sentIdx: number, y: number) =>
    setPressedSentence({ paraIdx, sentIdx, y });

  return {
    ...place,
    pages,
    width,
    listHeight,
    setListHeight,
    previous: getTurn(currentPage > 0, currentPage - 1, chapter.prevChapter),
    next: getTurn(currentPage < pages.length - 1, currentPage + 1, chapter.nextChapter),
    word: wordDetailData,
    lookUp,
    // Both go together, or the word would stay highlighted after its card has gone.
    closeWord() {
      setWordDetailData(null);
      setHighlightKey(null);
    },
    pressedSentence,
    pressSentence,
    releaseSentence: () => setPressedSentence(null),
  };
}
