/*
 * Shows the chapters as a row of cards that snaps from one to the next, with a dot for each below.
 * The active chapter is not kept here: the scroll offset is turned into a place in the list,
 * onChange reports that chapter's number, and the parent sends it back as activeChapterNumber,
 * which lights the dot. Snapping, the first offset and the way back from offset to chapter all
 * rest on the same interval.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import { ProgressBar } from '../ProgressBar';
import type { ChapterMeta } from './storyChapters';
import type { Styles } from './styles';

interface ChapterCarouselProps {
  /**
   * A chapter may have a totalCount of 0. Its progress is then divided by 1, which gives an empty
   * bar instead of NaN.
   */
  chapters: readonly ChapterMeta[];
  activeChapterNumber: number;
  onChange(chapterNumber: number): void;
  coverOf(chapter: ChapterMeta): string | null;
  /** Where there is no cover. */
  emoji: string;
  /**
   * A hex colour of six digits, as Cover appends `20` to it for an alpha of 32 in 255, about 13%.
   */
  color: string;
  styles: Styles;
}

/** A card for each chapter; the one that has come to rest is the one whose episodes show. */
export function ChapterCarousel({
  chapters,
  activeChapterNumber,
  onChange,
  coverOf,
  emoji,
  color,
  styles,
}: ChapterCarouselProps) {
  const { screen, spacing } = useTheme().theme;
  // The screen less a margin on both sides. If the screen is 390 wide and `lg` is 24, a card is
  // 342.
  const cardWidth = screen.width - 2 * spacing.lg;
  // From the start of one card to the start of the next. The gap added has to be the one `cardRow`
  // uses, or the error grows with every card. With `sm` at 8 the interval is 350.
  const interval = cardWidth + spacing.sm;
  // Is -1 when no chapter has the active number. The row then starts at the first card and no dot
  // is lit.
  const active = chapters.findIndex(({ chapterNumber }) => chapterNumber === activeChapterNumber);
  return (
    <View style={styles.carousel}>
      <ScrollView
        horizontal
        // The browser snaps to pages only; elsewhere the interval counts.
        pagingEnabled
        snapToInterval={interval}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        contentOffset={{ x: Math.max(0, active) * interval, y: 0 }}
        // The browser reports no end of a fling, but every step of the way.
        onScroll={({ nativeEvent }) => {
          // Takes the nearest card, so the change comes once a swipe is past halfway. At an
          // interval of 350, an offset of 520 is still place 1 and 530 is place 2. Pulled beyond
          // either end, the place can fall outside the list, and the check below skips it.
          const chapter = chapters[Math.round(nativeEvent.contentOffset.x / interval)];
          // Scroll events keep coming while a card is in view; this lets only a change through.
          if (chapter && chapter.chapterNumber !== activeChapterNumber)
            onChange(chapter.chapterNumber);
        }}
        scrollEventThrottle={100}
        style={styles.cards}
        contentContainerStyle={styles.cardRow}
      >
        {chapters.map((chapter) => (
          <View key={chapter.id} style={[styles.card, { width: cardWidth }]}>
            <Cover
              uri={coverOf(chapter)}
              label={`CHAPTER ${chapter.chapterNumber}`}
              {...{ emoji, color, styles }}
            />
            <View style={styles.cardTexts}>
              <Text style={styles.title} numberOfLines={1}>
                {chapter.title}
              </Text>
              <Text style={styles.titleZh} numberOfLines={1}>
                {chapter.titleZh}
              </Text>
              <View style={styles.cardProgress}>
                <ProgressBar
                  share={chapter.completedCount / (chapter.totalCount || 1)}
                  color={color}
                />
                <Text style={styles.count}>
                  {`${chapter.completedCount}/${chapter.totalCount}`}
                </Text>
              </View>
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {chapters.map(({ id }, place) => (
          <View
            key={id}
            style={[styles.dot, place === active && [styles.activeDot, { backgroundColor: color }]]}
          />
        ))}
      </View>
    </View>
  );
}

interface CoverProps extends Pick<ChapterCarouselProps, 'emoji' | 'color' | 'styles'> {
  uri: string | null;
  label: string;
}

/**
 * An empty uri counts as no cover and shows the emoji. The label comes last so that it is drawn
 * over the picture and its shade, and it turns white there to stay readable.
 */
const Cover = ({ uri, emoji, color, styles, label }: CoverProps) => (
  <View style={[styles.cover, { backgroundColor: `${color}20` }]}>
    {uri ? (
      <>
        <Image source={uri} style={StyleSheet.absoluteFill} contentFit="cover" aria-hidden />
        {/* Of one colour: from "transparent" it would pass through grey. */}
        <LinearGradient colors={['rgba(12,10,30,0)', 'rgba(12,10,30,0.6)']} style={styles.shade} />
      </>
    ) : (
      <Text style={styles.coverEmoji} aria-hidden>
        {emoji}
      </Text>
    )}
    <Text style={[styles.chapterNumber, uri && styles.onPicture]}>{label}</Text>
  </View>
);
