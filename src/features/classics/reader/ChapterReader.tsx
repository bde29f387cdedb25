/*
 * Lays a chapter's pages side by side in a paging list, with the progress line and either the page
 * buttons or the player below. useChapterPlayer makes the player and useChapterReader takes it in,
 * so the pages can follow the sentence being played; the reader returns the pages, the current
 * page and the handlers wired up here. Heights flow back up through onLayout: the list's to the
 * reader, and the player's into the space the pages must treat as covered.
 */
import { useDeferredValue, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useTheme } from '@/theme';
import { WordLookupCard } from '@/wordViews/lookup/WordLookupCard';

import { ChapterHeading } from './ChapterHeading';
import { PageView } from './page/PageView';
import { PageTurnBar } from './PageTurnBar';
import { MiniPlayer } from './player/MiniPlayer';
import { SentenceActions } from './player/SentenceActions';
import { useChapterPlayer } from './player/useChapterPlayer';
import { BELOW_PAGES, createStyles } from './styles';
import { type ChapterReaderInputs, useChapterReader } from './useChapterReader';

/** The pages of a chapter, and below them what turns them. */
export function ChapterReader(props: Omit<ChapterReaderInputs, 'player'>) {
  const { slug, chapter, readMode } = props;
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // Has to come before useChapterReader, which takes the player as an input; the props leave it
  // out because it is made here.
  const player = useChapterPlayer(slug, chapter);
  const reader = useChapterReader({ ...props, player });
  const { pages, currentPage, width, word } = reader;
  // The neighbours of a page are drawn when the page itself is seen.
  const settledPage = useDeferredValue(currentPage);
  // Counts the current page as read: index 2 of 8 pages gives 3/8, shown as 38%. Without pages it
  // is 0, which avoids dividing by zero.
  const percent = pages.length > 0 ? Math.round(((currentPage + 1) / pages.length) * 100) : 0;
  // Measured only while the player is mounted, and kept after it closes, which is why
  // coveredHeight also asks isListening.
  const [playerHeight, setPlayerHeight] = useState(0);
  // A paused player still has its track and so stays on screen; only an idle one gives way to the
  // buttons. While it shows, an empty bar holds their place, so the list isn't resized.
  const isListening = player.track !== null;
  // The player is higher than the bar in whose place it comes; the pages keep their height.
  const coveredHeight = isListening ? Math.max(0, playerHeight - BELOW_PAGES) : 0;
  // The two digits added are the alpha, hex 33 or 20%, so the theme's warning colour has to be
  // written as #rrggbb.
  const highlightBgColor = `${theme.colors.warning}33`;
  const heading = <ChapterHeading chapter={chapter} readMode={readMode} styles={styles} />;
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
            // The current page is tested by itself because settledPage may lag behind. On a jump
            // from page 2 to 7, the first pass draws 7 along with 1 to 3, and the deferred one
            // then draws 6 to 8.
            const isDrawn = pageIndex === currentPage || Math.abs(pageIndex - settledPage) <= 1;
            // Each page keeps its box at full width even when it isn't drawn; without it the pages
            // after it would shift and scroll offsets would lead to the wrong page.
            return (
              <View key={`page-${pageIndex}`} style={{ width, height: reader.listHeight }}>
                {isDrawn ? (
                  <PageView
                    page={page}
                    readMode={readMode}
                    width={width}
                    styles={styles}
                    highlightBgColor={highlightBgColor}
                    headerElement={pageIndex === 0 ? heading : null}
                    restorePos={reader.restorePos}
                    coveredHeight={coveredHeight}
                    onWordTap={reader.lookUp}
                    onSentenceLongPress={reader.pressSentence}
                  />
                ) : null}
              </View>
            );
          })}
        </ScrollView>
        {word ? (
          <View style={[styles.card, { bottom: coveredHeight }]}>
            <WordLookupCard word={word} onClose={reader.closeWord} variant="classics" />
          </View>
        ) : null}
      </View>
      <View style={styles.progressTrack}>
        <View style={[styles.progressFill, { width: `${percent}%` }]} />
      </View>
      {isListening ? (
        <View style={styles.bar} />
      ) : (
        <PageTurnBar
          previous={reader.previous}
          next={reader.next}
          chapterNumber={chapter.chapterNumber}
          currentPage={currentPage}
          pageCount={pages.length}
          styles={styles}
        />
      )}
      {isListening ? (
        <View
          style={styles.player}
          onLayout={({ nativeEvent }) => setPlayerHeight(nativeEvent.layout.height)}
        >
          <MiniPlayer player={player} chapter={chapter} />
        </View>
      ) : null}
      <SentenceActions
        chapter={chapter}
        player={player}
        pressed={reader.pressedSentence}
        onDismiss={reader.releaseSentence}
      />
    </View>
  );
}
