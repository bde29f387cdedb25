import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import type { IntensiveParagraph } from '@/api/reading';
import type { TextLine } from '@/platform/textLines/types';

/** How far below the upper edge the spoken line comes to stand, as a part of the view's height. */
const PLACE = 0.3;

interface Measures {
  viewHeight: number;
  contentHeight: number;
  tops: Record<number, number>;
  lines: Record<number, Pick<TextLine, 'start' | 'end' | 'top'>[]>;
}

/** Where to scroll so that a sentence is well in view; null while too little is measured. */
export function findScrollTarget(
  { viewHeight, contentHeight, tops, lines }: Measures,
  { index, en }: IntensiveParagraph,
  sentence: string,
): number | null {
  const top = tops[index];
  const start = en.indexOf(sentence);
  if (top === undefined || viewHeight <= 0 || start < 0) return null;
  const line = lines[index]?.find(({ start: from, end }) => from <= start && start < end);
  const target = top + (line?.top ?? 0) - PLACE * viewHeight;
  return Math.max(0, Math.min(target, contentHeight - viewHeight));
}

/** Keeps the spoken sentence in view. */
export function useSentenceScroll(
  paragraphs: readonly IntensiveParagraph[],
  paragraphIndex: number | null,
  sentence: string | null,
) {
  const scroll = useRef<ScrollView>(null);
  const measures = useRef<Measures>({ viewHeight: 0, contentHeight: 0, tops: {}, lines: {} });

  useEffect(() => {
    const paragraph = paragraphs.find(({ index }) => index === paragraphIndex);
    if (!paragraph || !sentence) return;
    const y = findScrollTarget(measures.current, paragraph, sentence);
    if (y !== null) scroll.current?.scrollTo({ y, animated: true });
  }, [paragraphs, paragraphIndex, sentence]);

  return {
    scroll,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      measures.current.viewHeight = nativeEvent.layout.height;
    },
    onContentSizeChange(_width: number, height: number) {
      measures.current.contentHeight = height;
    },
    onTop(index: number, top: number) {
      measures.current.tops[index] = top;
    },
    onLines(index: number, lines: TextLine[]) {
      measures.current.lines[index] = lines;
    },
  };
}
