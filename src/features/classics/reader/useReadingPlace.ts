import { useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import type { BookProgress, ClassicsChapter } from '@/api/classics';
import { appState } from '@/platform/appState/appState';
import { useUpdateBookProgress } from '@/session/queries/classicsQueries';

import type { ChapterPlayer } from './chapterPlayer';
import { createPager } from './createPager';
import { findPageIndexForPara, findPageIndexForSentence, type ReaderPage } from './pagination';
import { createReadingLog } from './readingLog';
import { findSavedPosition, getPagePosition, type SavedPosition } from './savedPosition';

const ANCHOR_AFTER_MS = 50;
const RESTORE_AFTER_MS = 150;

interface ReadingPlaceInputs {
  slug: string;
  chapter: ClassicsChapter;
  pages: readonly ReaderPage[];
  /** Of one page. */
  width: number;
  /** Null for a book that was never read, undefined until that is known. */
  progress: BookProgress | null | undefined;
  player: Pick<ChapterPlayer, 'currentParaIdx' | 'currentSentIdx'>;
}

/**
 * The current page. Besides the learner four things turn it: the place where the chapter was left, other pages after a
 * change of letters or languages, the sentence that is spoken, and the buttons through `pager`.
 */
export function useReadingPlace({
  slug,
  chapter,
  pages,
  width,
  progress,
  player,
}: ReadingPlaceInputs) {
  const { chapterNumber, paragraphs } = chapter;
  const scroll = useRef<ScrollView>(null);
  const [pager] = useState(createPager);
  const currentPage = useSyncExternalStore(pager.subscribe, pager.getPage);
  const { mutateAsync: send } = useUpdateBookProgress(slug);
  const [log] = useState(() => createReadingLog({ chapterNumber, appState, send }));
  /** Where the chapter was left, as it was known first: each save changes the progress. */
  const [restorePos, setRestorePos] = useState<SavedPosition | null>();
  const isRestored = useRef(false);
  /** The first paragraph of the page that was seen last. */
  const anchor = useRef(0);

  useLayoutEffect(() =>
    pager.setView({
      width,
      scrollTo: (x, animated) => scroll.current?.scrollTo({ x, animated }),
      onPage(index) {
        const page = pages[index];
        if (!page) return;
        anchor.current = page.startParaArrayIdx;
        log.setPosition(getPagePosition(page));
      },
    }),
  );
  useEffect(() => {
    log.start();
    return () => {
      log.stop();
      pager.stop();
    };
  }, [log, pager]);

  useEffect(() => {
    if (pages.length > 0)
      pager.turnTo(findPageIndexForPara(pages, anchor.current), { delayMs: ANCHOR_AFTER_MS });
  }, [pager, pages, width]);

  const { currentParaIdx, currentSentIdx } = player;
  if (restorePos === undefined && progress !== undefined)
    // Who already listens is where he wants to be.
    setRestorePos(currentParaIdx === null ? findSavedPosition(progress, chapter) : null);

  // Runs again when something changes before the list has moved: it would stay on its first page otherwise.
  useEffect(() => {
    if (isRestored.current || pages.length === 0 || restorePos === undefined) return;
    const finish = () => {
      isRestored.current = true;
    };
    log.allowSaves();
    if (!restorePos) return finish();
    const { paraIndex, sentenceIndex } = restorePos;
    const paragraph = paragraphs.findIndex(({ index }) => index === paraIndex);
    const target = findPageIndexForSentence(pages, paragraph, sentenceIndex);
    log.setPosition(restorePos);
    if (target === 0) finish();
    else pager.turnTo(target, { delayMs: RESTORE_AFTER_MS, onMove: finish });
  }, [log, pager, paragraphs, restorePos, pages, width]);

  useEffect(() => {
    if (currentParaIdx === null) return;
    const spoken = findPageIndexForSentence(pages, currentParaIdx, currentSentIdx ?? 0);
    if (spoken !== currentPage) pager.turnTo(spoken, { isAnimated: true });
  }, [pager, pages, currentPage, currentParaIdx, currentSentIdx]);

  return {
    currentPage,
    restorePos: restorePos ?? null,
    turnTo: (page: number) => pager.turnTo(page, { isAnimated: true }),
    saveNow: log.save,
    listProps: {
      ref: scroll,
      onTouchStart: pager.handleTouch,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        pager.handleScroll(nativeEvent.contentOffset.x),
    },
  };
}
