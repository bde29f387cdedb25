/*
 * Shows the books of one level, or of every level, as two columns of cards that grow as the reader
 * nears the end. The hook supplies the loader, the progress and the handlers; Screen takes the
 * loader and passes the books to the child function, which draws the list.
 */
import { FlatList } from 'react-native';

import { Screen } from '@/components/Screen';
import { LoadingView } from '@/components/states/LoadingView';
import { CLASSICS } from '@/data/classics';
import { useTheme } from '@/theme';

import { useBookTexts } from '../useBookTexts';
import { BookCard } from './BookCard';
import { createStyles } from './styles';
import { useBookshelf } from './useBookshelf';

/** All books of a level, or of every level. */
export function ClassicsBookshelfScreen() {
  const { t, pick } = useBookTexts();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { level, loader, progress, isFetchingMore, loadMore, openBook } = useBookshelf();
  // A missing level, or one without an entry in the levels table, leads to the title for all
  // books.
  const title = level
    ? pick(level.labelEn, t('classics.bookshelf.levelTitle', { label: level.label }))
    : t('classics.bookshelf.allTitle');
  // Rows are keyed by id, but progress is looked up by slug, and a slug without an entry gives the
  // card undefined. The card width in the styles is worked out for two columns, so numColumns
  // can't change alone.
  return (
    <Screen
      title={title}
      font={CLASSICS.serifBold}
      loader={loader}
      empty={{ icon: 'menu-book', title: t('classics.bookshelf.empty') }}
    >
      {(books) => (
        <FlatList
          data={books}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <BookCard
              book={item}
              progress={progress.get(item.slug)}
              onOpen={openBook}
              styles={styles}
            />
          )}
          numColumns={2}
          columnWrapperStyle={styles.row}
          contentContainerStyle={styles.rows}
          showsVerticalScrollIndicator={false}
          onEndReached={loadMore}
          onEndReachedThreshold={0.5}
          ListFooterComponent={isFetchingMore ? <LoadingView size="small" /> : null}
        />
      )}
    </Screen>
  );
}
