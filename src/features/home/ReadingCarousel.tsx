/*
 * Lays articles out as a horizontal strip of picture cards that stops one card at a time, with a
 * row of dots below it. The scroll position is what moves the page number: scrolling writes it and
 * the dots read it, so nothing else has to be kept in step. A tap leaves this state alone and
 * hands the article's id to the caller. Paging, the card width and the dot arithmetic all rely on
 * a card being exactly as wide as the scroll view.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ReadingArticle } from '@/api/reading';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { Theme } from '@/theme';

import { ArticlePicture } from '@/components/pictures/ArticlePicture';

interface ReadingCarouselProps {
  articles: readonly ReadingArticle[];
  onPress(articleId: ReadingArticle['id']): void;
  theme: Theme;
}

/** Today's reading, a card a page. */
export function ReadingCarousel({ articles, onPress, theme }: ReadingCarouselProps) {
  const styles = createStyles(theme);
  // Index of the card in view, found by rounding the offset over the card width. With cards 358
  // wide, an offset of 170 gives 0.47 and stays on page 0, while 190 gives 0.53 and lights the
  // second dot, so the dot changes halfway through a swipe.
  const [page, setPage] = useState(0);
  // What is left of the screen between the two side margins of `pages`: a screen of 390 with
  // margins of 16 leaves 358. Paging stops at multiples of the scroll view's own width, so
  // changing that margin without this sum would leave cards resting off centre.
  const cardWidth = theme.screen.width - theme.spacing.lg * 2;
  return (
    <>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.pages}
        // The browser reports no end of a fling, but every step of the way.
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / cardWidth))}
        scrollEventThrottle={100}
      >
        {articles.map((article) => (
          <Tappable
            key={article.id}
            onPress={() => onPress(article.id)}
            style={{ width: cardWidth }}
          >
            <ArticlePicture
              url={article.imageUrl}
              iconSize={40}
              theme={theme}
              style={styles.picture}
            />
            <LinearGradient
              // Of one colour: from "transparent" it would pass through grey.
              colors={['rgba(12,10,30,0)', 'rgba(12,10,30,0.55)', 'rgba(12,10,30,0.82)']}
              locations={[0, 0.45, 1]}
              style={styles.shade}
            >
              <Text style={styles.title} numberOfLines={2}>
                {article.title}
              </Text>
              {article.titleZh ? (
                <Text style={styles.titleZh} numberOfLines={1}>
                  {article.titleZh}
                </Text>
              ) : null}
            </LinearGradient>
          </Tappable>
        ))}
      </ScrollView>
      {articles.length > 1 ? (
        <View style={styles.dots} aria-hidden>
          {articles.map(({ id }, index) => (
            <View key={id} style={[styles.dot, index === page && styles.currentDot]} />
          ))}
        </View>
      ) : null}
    </>
  );
}

/**
 * The shade lies over the lower edge of the picture and repeats its corner radius, or its own
 * square corners would show. The current dot is 18 wide against 6 for the others, which keeps the
 * row's width constant as the page changes: three dots take 18 + 6 + 6 plus the gaps.
 */
const createStyles = ({ colors, spacing, typography, scale }: Theme) =>
  StyleSheet.create({
    pages: { marginHorizontal: spacing.lg, borderRadius: spacing.borderRadius.lg },
    picture: { height: scale(200), borderRadius: spacing.borderRadius.lg },
    shade: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      gap: spacing.xs,
      padding: spacing.md,
      paddingTop: spacing.xl,
      borderRadius: spacing.borderRadius.lg,
    },
    title: {
      fontSize: typography.fontSize.lg,
      fontWeight: typography.fontWeight.bold,
      color: '#FFFFFF',
    },
    titleZh: { fontSize: typography.fontSize.sm, color: 'rgba(255,255,255,0.8)' },
    dots: {
      flexDirection: 'row',
      justifyContent: 'center',
      gap: 6,
      marginTop: spacing.spacing[3],
    },
    dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.border.medium },
    currentDot: { width: 18, backgroundColor: colors.primary },
  });
