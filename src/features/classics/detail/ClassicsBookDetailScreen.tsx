/*
 * Puts together the page of a book from what useBookDetail delivers: the book through the loader,
 * the learner's progress beside it, and openChapter, which the button and the chapter rows share.
 * Progress may be missing, and the page then offers to start at chapter 1. Hero shows the facts
 * about the book, and Progress the part that is read.
 */
import { View } from 'react-native';

import type { BookProgress, ClassicsBook } from '@/api/classics';
import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { CLASSICS } from '@/data/classics';
import { useTheme } from '@/theme';

import { BookCover } from '../BookCover';
import { LevelBadge } from '../LevelBadge';
import { getReadPart } from '../readPart';
import { useBookTexts } from '../useBookTexts';
import { getChapterState, getTotals, isStarted } from './bookFigures';
import { ChapterRow } from './ChapterRow';
import { createStyles, type DetailStyles } from './styles';
import { useBookDetail } from './useBookDetail';

/** One book: what it is, how much of it is read, and its chapters. */
export function ClassicsBookDetailScreen() {
  const { t } = useBookTexts();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { loader, progress, openChapter } = useBookDetail();
  // Asked apart from isStarted, so that a completed book shows its progress whatever places are
  // stored with it. It also comes first in choosing the button's label.
  const isCompleted = progress?.status === 'completed';
  // The button opens this chapter and names it in its label when the book is begun. Without
  // progress it is the first.
  const chapter = progress?.lastChapter ?? 1;
  return (
    <Screen
      title={loader.data?.title ?? ''}
      font={CLASSICS.serifBold}
      scrolls
      loader={loader}
      empty={null}
    >
      {(book) => (
        <>
          <Hero book={book} styles={styles} />
          {progress && (isCompleted || isStarted(progress)) ? (
            <Progress progress={progress} styles={styles} />
          ) : null}
          {book.description ? <Text style={styles.description}>{book.description}</Text> : null}
          <Button
            icon="play-arrow"
            label={
              isCompleted
                ? t('classics.detail.readAgain')
                : isStarted(progress)
                  ? t('classics.detail.continueChapter', { chapter })
                  : t('classics.detail.startReading')
            }
            onPress={() => openChapter(chapter)}
          />
          <View>
            <Text style={styles.section} role="heading">
              {t('classics.detail.chapters')}{' '}
              <Text style={styles.count}>{book.chapters?.length ?? 0}</Text>
            </Text>
            {book.chapters?.map((each) => (
              <ChapterRow
                key={each.chapterNumber}
                chapter={each}
                state={getChapterState(progress, each.chapterNumber)}
                onOpen={openChapter}
                styles={styles}
              />
            ))}
          </View>
        </>
      )}
    </Screen>
  );
}

/**
 * The title always stands as it is, with the Chinese one below if there is one; only the author
 * goes through pick. An empty author or year is filtered out, so no lone dot remains. The totals
 * go to the text as its parameters, so the keys of getTotals must fit the names used there.
 */
function Hero({ book, styles }: { book: ClassicsBook; styles: DetailStyles }) {
  const { t, pick } = useBookTexts();
  const { title, titleZh, author, authorZh, publishedYear, level, cefr } = book;
  return (
    <View style={styles.hero}>
      <BookCover url={book.coverUrl} style={styles.cover} />
      <Text style={styles.title}>{title}</Text>
      {titleZh ? <Text style={styles.titleZh}>{titleZh}</Text> : null}
      <Text style={styles.author}>
        {[pick(author, authorZh), publishedYear].filter(Boolean).join('  ·  ')}
      </Text>
      <LevelBadge level={level} cefr={cefr} />
      <Text style={styles.totals}>{t('classics.detail.totalLabelZh', getTotals(book))}</Text>
    </View>
  );
}

/**
 * Rendered only for a book that is begun or completed. The bar is at least 2 percent wide, so that
 * a sliver shows even at 0, while the text gives the real figure.
 */
function Progress({ progress, styles }: { progress: BookProgress; styles: DetailStyles }) {
  const { t, isChinese } = useBookTexts();
  const { isCompleted, pct } = getReadPart(progress);
  // Full minutes only: 119 seconds count as 1, and less than a minute as 0.
  const minutes = Math.floor(progress.readSeconds / 60);
  // Used only while the book is unfinished; a completed one shows its minutes without a
  // percentage.
  const inParts = isChinese
    ? t('classics.detail.progressMin', { pct, minutes })
    : `${pct}% · ${minutes} min read`;
  return (
    <View style={styles.progress}>
      <View style={styles.track}>
        <View
          style={[
            styles.fill,
            { width: `${Math.max(2, pct)}%` },
            isCompleted && styles.completedFill,
          ]}
        />
      </View>
      <Text style={styles.totals}>
        {isCompleted ? t('classics.detail.completedMin', { minutes }) : inParts}
      </Text>
    </View>
  );
}
