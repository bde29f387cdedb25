/*
 * Shows one recent reading as a card that leads back into its last chapter. The texts go through
 * pick, which gets both languages, and the bar and the number beside it both come from
 * getReadPart. The card keeps no state; a tap hands the slug and the chapter number to onOpen.
 */
import { View } from 'react-native';

import type { RecentReading } from '@/api/classics';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';

import { BookCover } from '../BookCover';
import { getReadPart } from '../readPart';
import { useBookTexts } from '../useBookTexts';
import type { HomeStyles } from './styles';

interface ContinueCardProps {
  book: RecentReading;
  onOpen(slug: string, chapterNumber: number): void;
  styles: HomeStyles;
}

/** The book that was read last, open where it was left. */
export function ContinueCard({ book, onOpen, styles }: ContinueCardProps) {
  const { t, pick } = useBookTexts();
  const { slug, lastChapter, lastChapterTitle, lastChapterTitleZh } = book;
  // The number is honest and the bar is not quite: a progressPercent of 0.01 gives "1%" but a bar
  // filled to 3, and 0.42 gives 42 for both.
  const { pct, fill } = getReadPart(book);
  return (
    <Tappable style={styles.card} onPress={() => onOpen(slug, lastChapter)}>
      <BookCover url={book.coverUrl} style={styles.cardCover} />
      <View style={styles.cardTexts}>
        <Text style={styles.kicker}>{t('classics.home.continueReading')}</Text>
        <Text style={styles.cardTitle} numberOfLines={1}>
          {pick(book.title, book.titleZh)}
        </Text>
        <Text style={styles.chapter} numberOfLines={1}>
          {t('classics.home.heroChapter', {
            chapter: lastChapter,
            title: pick(lastChapterTitle ?? '', lastChapterTitleZh),
          })}
        </Text>
        <View style={styles.progress}>
          <View style={styles.track}>
            <View style={[styles.fill, { width: `${fill}%` }]} />
          </View>
          <Text style={styles.percent}>{pct}%</Text>
        </View>
      </View>
    </Tappable>
  );
}
