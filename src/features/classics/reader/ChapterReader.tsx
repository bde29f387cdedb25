import { useDeferredValue } from 'react';
import { ScrollView, View } from 'react-native';

import { useTheme } from '@/theme';
import { WordLookupCard } from '@/wordViews/lookup/WordLookupCard';

import { ChapterHeading } from './ChapterHeading';
import { PageView } from './page/PageView';
import { PageTurnBar } from './PageTurnBar';
import { createStyles } from './styles';
import { type ChapterReaderInputs, useChapterReader } from './useChapterReader';

/** The pages of a chapter, and below them what turns them. */
export function ChapterReader(props: ChapterReaderInputs) {
  const { chapter, readMode } = props;
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const reader = useChapterReader(props);
  const { pages, currentPage, width, word } = reader;
  // The neighbours of a page are drawn when the page itself is seen.
  const settledPage = useDeferredValue(currentPage);
  const percent = pages.length > 0 ? Math.round(((currentPage + 1) / pages.length) * 100) : 0;
  const highlightBgColor = `${theme.colors.warning}33`;
  return (
    <View style={styles.fill}>
      <View
        style={styles.fill}
        onLayout={({ nativeEvent }) => reader.setListHeight(nativeEvent.layout.height)}
      >
        <ScrollView
          {...reader.listProps}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
        >
          {pages.map((page) => {
            const { pageIndex } = page;
            const isDrawn = pageIndex === currentPage || Math.abs(pageIndex - settledPage) <= 1;
            return (
              <View key={`page-${pageIndex}`} style={{ width }}>
                {isDrawn ? (
                  <PageView
                    page={page}
                    readMode={readMode}
                    width={width}
                    styles={styles}
                    highlightBgColor={highlightBgColor}
                    headerElement={
                      pageIndex === 0 ? (
                        <ChapterHeading chapter={chapter} readMode={readMode} styles={styles} />
                      ) : null
                    }
                    restorePos={reader.restorePos}
                    coveredHeight={0}
                    onWordTap={reader.lookUp}
                    onSentenceLongPress={reader.pressSentence}
                  />
                ) : null}
              </View>
            );
          })}
        </ScrollView>
        {word ? (
          <View style={styles.card}>
            <WordLookupCard word={word} onClose={reader.closeWord} variant="classics" />
          </View>
        ) : null}
      </View>
      <View style={styles.progressTrack}>
        <View style={[styles.progressFill, { width: `${percent}%` }]} />
      </View>
      <PageTurnBar
        previous={reader.previous}
        next={reader.next}
        chapterNumber={chapter.chapterNumber}
        currentPage={currentPage}
        pageCount={pages.length}
        styles={styles}
      />
    </View>
  );
}
