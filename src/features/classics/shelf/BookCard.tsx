/*
 * Shows one book on the shelf as a card that opens it by its slug. Title and author come in the
 * language that `pick` chooses, and a book with progress also gets a fill on its cover and a line
 * about the reading.
 */
import { View } from 'react-native';

import type { BookProgress, ClassicsBook } from '@/api/classics';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';

import { BookCover } from '../BookCover';
import { LevelBadge } from '../LevelBadge';
import { getReadPart } from '../readPart';
import { ReadLine } from '../ReadLine';
import { useBookTexts } from '../useBookTexts';
import type { ShelfStyles } from './styles';

interface BookCardProps {
  book: ClassicsBook;
  /**
   * Undefined for a book without progress: the cover then gets no fill and the line is left out.
   */
  progress: BookProgress | undefined;
  onOpen(slug: string): void;
  styles: ShelfStyles;
}

/**
 * Exact below ten thousand, rounded to thousands from there on: 9999 gives `9999 words`, 10000
 * gives `10k words` and 12600 gives `13k words`.
 */
const formatWords = (count: number): string =>
  `${count >= 10_000 ? `${Math.round(count / 1000)}k` : count} words`;

export function BookCard({ book, progress, onOpen, styles }: BookCardProps) {
  const { pick } = useBookTexts();
  return (
    <Tappable style={styles.card} onPress={() => onOpen(book.slug)}>
      <BookCover
        url={book.coverUrl}
        fill={progress && getReadPart(progress).fill}
        style={styles.cover}
      />
      <Text style={styles.title} numberOfLines={2}>
        {pick(book.title, book.titleZh)}
      </Text>
      <Text style={styles.author} numberOfLines={1}>
        {pick(book.author, book.authorZh)}
      </Text>
      <View style={styles.meta}>
        <LevelBadge level={book.level} />
        <Text style={styles.words}>{formatWords(book.wordCount)}</Text>
      </View>
      {progress ? <ReadLine progress={progress} /> : null}
    </Tappable>
  );
}
