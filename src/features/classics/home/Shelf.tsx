/*
 * Draws one level as a heading and a row of books that scrolls sideways. Shelf looks up each
 * book's progress by slug in the shared map and gives Book only that entry, so a book without one
 * is drawn with neither a filled bar nor a read line. Taps go up as plain values, a slug from a
 * book and a level from the heading, and the parent decides where they lead.
 */
import { ScrollView, View } from 'react-native';

import type { BookProgress, ClassicsBook } from '@/api/classics';
import type { ContentLevel } from '@/api/reading';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { CLASSICS } from '@/data/classics';

import { BookCover } from '../BookCover';
import type { ProgressOfBooks } from '../mapProgress';
import { getReadPart } from '../readPart';
import { ReadLine } from '../ReadLine';
import { useBookTexts } from '../useBookTexts';
import type { HomeStyles } from './styles';

/**
 * Typed as a full Record, so a level added to ContentLevel doesn't compile until it has a range
 * here.
 */
const RANGES: Record<ContentLevel, string> = {
  beginner: 'A2-B1',
  intermediate: 'B1-B2',
  advanced: 'C1+',
};

interface ShelfProps {
  level: ContentLevel;
  books: readonly ClassicsBook[];
  progress: ProgressOfBooks;
  onOpenBook(slug: string): void;
  onSeeAll(level: ContentLevel): void;
  styles: HomeStyles;
}

export function Shelf({ level, books, progress, onOpenBook, onSeeAll, styles }: ShelfProps) {
  const { t, pick } = useBookTexts();
  const { label, labelEn, color } = CLASSICS.levels[level];
  // Also part of the label of "see all", because several shelves stand on one screen and the bare
  // words would sound the same for each.
  const name = pick(labelEn, label);
  return (
    <View>
      <View style={styles.shelfHeader}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text style={styles.shelfTitle} role="heading" numberOfLines={1}>
          {name}
          <Text style={styles.range}>{`  · ${RANGES[level]}`}</Text>
        </Text>
        <Tappable
          style={styles.seeAll}
          aria-label={`${t('classics.home.seeAll')} · ${name}`}
          onPress={() => onSeeAll(level)}
        >
          <Text style={styles.seeAllText}>{t('classics.home.seeAll')}</Text>
          <Icon name="chevron-right" size={18} color={CLASSICS.inkMuted} />
        </Tappable>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.books}
      >
        {books.map((book) => (
          <Book
            key={book.id}
            book={book}
            progress={progress.get(book.slug)}
            onOpen={onOpenBook}
            styles={styles}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface BookProps {
  book: ClassicsBook;
  /**
   * Undefined when the map has no entry for the book's slug.
   */
  progress: BookProgress | undefined;
  onOpen(slug: string): void;
  styles: HomeStyles;
}

/**
 * The fill stays undefined without progress instead of becoming 0, because getReadPart would lift
 * even a 0 to its least fill of 3 and the book would look begun.
 */
function Book({ book, progress, onOpen, styles }: BookProps) {
  const { pick } = useBookTexts();
  return (
    <Tappable style={styles.book} onPress={() => onOpen(book.slug)}>
      <BookCover
        url={book.coverUrl}
        fill={progress && getReadPart(progress).fill}
        style={styles.bookCover}
      />
      <Text style={styles.bookTitle} numberOfLines={2}>
        {pick(book.title, book.titleZh)}
      </Text>
      <Text style={styles.author} numberOfLines={1}>
        {pick(book.author, book.authorZh)}
      </Text>
      {progress ? <ReadLine progress={progress} /> : null}
    </Tappable>
  );
}
