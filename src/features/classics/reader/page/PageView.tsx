import { memo, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import type { ReaderPage, ReadMode } from '../pagination';
import type { SavedPosition } from '../savedPosition';
import type { ReaderStyles } from '../styles';
import { groupFramesByParagraph } from './groupFrames';
import { type ParagraphActions, ParagraphSection } from './ParagraphSection';
import { usePageScroll } from './usePageScroll';

interface PageViewProps extends ParagraphActions {
  page: ReaderPage;
  readMode: ReadMode;
  width: number;
  styles: ReaderStyles;
  highlightBgColor: string;
  /** The chapter's heading, on the first page. */
  headerElement?: ReactNode;
  /** Where the chapter was left; the page that has the sentence scrolls to it. */
  restorePos: SavedPosition | null;
  /** How much of its lower end lies under the player. */
  coveredHeight: number;
}

/** One page of a chapter. It scrolls only when its text is higher than estimated. */
export const PageView = memo(function PageView({
  page,
  readMode,
  width,
  styles,
  headerElement,
  restorePos,
  coveredHeight,
  ...section
}: PageViewProps) {
  const scroll = usePageScroll({ page, readMode, width, restorePos, coveredHeight });
  return (
    <View style={[styles.fill, { width }]}>
      <ScrollView
        {...scroll}
        scrollEventThrottle={100}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.scrollContent}
      >
        {headerElement}
        {groupFramesByParagraph(page.frames).map((group) => (
          <ParagraphSection
            key={`page${page.pageIndex}-p${group.paraArrayIdx}`}
            group={group}
            readMode={readMode}
            styles={styles}
            {...section}
          />
        ))}
        <View style={{ height: coveredHeight }} />
      </ScrollView>
    </View>
  );
});
