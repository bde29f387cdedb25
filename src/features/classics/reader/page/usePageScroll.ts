import { useEffect, useEffectEvent, useRef } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

import { useTextScale } from '@/components/text';

import { estimateFrameHeight, type ReaderPage, type ReadMode } from '../pagination';
import { useClassicsReaderStore } from '../readerStore';
import type { SavedPosition } from '../savedPosition';

interface PageScrollInputs {
  page: ReaderPage;
  readMode: ReadMode;
  width: number;
  restorePos: SavedPosition | null;
  /** How much of the page's lower end lies under something else. */
  coveredHeight: number;
}

const RESTORE_AFTER_MS = 100;
/** What stays in view above the sentence that was restored. */
const CONTEXT = 120;
/** Where the spoken sentence comes to stand, as a part of what is seen. */
const PLACE = 0.25;
const MARGINS = 48;

/** Brings a sentence of a page into view when the page is higher than what can be seen of it. */
export function usePageScroll({
  page,
  readMode,
  width,
  restorePos,
  coveredHeight,
}: PageScrollInputs) {
  const scroll = useRef<ScrollView>(null);
  const measures = useRef({ viewHeight: 0, contentHeight: 0, offset: 0 });
  const textScale = useTextScale();
  const heights = page.frames.map(
    (frame) => estimateFrameHeight(frame, readMode, (width - MARGINS) / textScale) * textScale,
  );
  const sumTo = (end?: number) => heights.slice(0, end).reduce((sum, height) => sum + height, 0);

  const restore = useEffectEvent(({ paraIndex, sentenceIndex }: SavedPosition) => {
    const found = page.frames.findIndex(
      (frame) =>
        frame.kind === 'sentence' &&
        frame.paraDbIndex === paraIndex &&
        frame.sentIdx === sentenceIndex,
    );
    if (found > 0)
      scroll.current?.scrollTo({ y: Math.max(0, sumTo(found) - CONTEXT), animated: false });
  });
  useEffect(() => {
    if (!restorePos) return;
    const timer = setTimeout(() => restore(restorePos), RESTORE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [restorePos, page, readMode, width]);

  const showSpoken = useEffectEvent(() => {
    const { activeParaArrayIdx, highlightSentence } = useClassicsReaderStore.getState();
    const spoken = page.frames.findIndex(
      (frame) => frame.paraArrayIdx === activeParaArrayIdx && frame.enText === highlightSentence,
    );
    const { viewHeight, contentHeight, offset } = measures.current;
    if (spoken < 0 || viewHeight === 0) return;
    // What was estimated, stretched to what was drawn.
    const stretch = (contentHeight - coveredHeight) / sumTo();
    const [top, bottom] = [sumTo(spoken) * stretch, sumTo(spoken + 1) * stretch];
    const seen = viewHeight - coveredHeight;
    if (top < offset || bottom > offset + seen)
      scroll.current?.scrollTo({ y: Math.max(0, top - seen * PLACE), animated: true });
  });
  useEffect(() => {
    showSpoken();
    return useClassicsReaderStore.subscribe(showSpoken);
  }, [page, coveredHeight]);

  return {
    ref: scroll,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      measures.current.viewHeight = nativeEvent.layout.height;
    },
    onContentSizeChange(_width: number, height: number) {
      measures.current.contentHeight = height;
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      measures.current.offset = nativeEvent.contentOffset.y;
    },
  };
}
