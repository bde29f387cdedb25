/*
 * Lays out one library's word book: header buttons, search, figures, filters, a page of words and
 * the sheets above them. All its state and actions come from useWordBook; this component only maps
 * them to views. Filters, search and page turns call back into the hook, whose new values then
 * arrive here with the next render. Batch mode adds a bar for the selected words and changes how
 * each row behaves.
 */
import { View } from 'react-native';

import { HeaderButton } from '@/components/HeaderButton';
import { BatchBar } from '@/components/lists/BatchBar';
import { Pager } from '@/components/lists/Pager';
import { SearchField } from '@/components/lists/SearchField';
import { Screen } from '@/components/Screen';
import { EmptyView } from '@/components/states/EmptyView';
import { LoadingView } from '@/components/states/LoadingView';
import { Text } from '@/components/text';
import { getLibraryColor, getLibraryIcon } from '@/wordViews/libraries';
import { createRowStyles } from '@/wordViews/rowStyles';
import { WordDetailSheet } from '@/wordViews/sheet/WordDetailSheet';
import { WordList } from '@/wordViews/WordList';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { LetterFilterBar } from './LetterFilterBar';
import { PagePicker } from './PagePicker';
import { createStyles } from './styles';
import { useWordBook } from './useWordBook';
import { WordListItem } from './WordListItem';

/** All words of one library. */
export function WordBookScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  // Called once here and handed down in pieces. A second call in a child would not be sure to
  // share this selection and page.
  const book = useWordBook();
  // `stats` and `shown` can be absent. Figures without stats show a space, which keeps their
  // height, and without `shown` neither list nor pager is drawn.
  const { tag, stats, selection, shown, batchMode, selectedIds, selectedWord } = book;
  const styles = createStyles(theme);
  // Made once per render and shared by the rows, instead of each row making its own.
  const rowStyles = createRowStyles(theme);
  const { primary, warning, success } = theme.colors;
  // The library's colour, with the primary colour passed along as the second argument. It runs
  // through the header, the total, the filters, the pager and the page picker, while the batch
  // controls use the primary colour itself.
  const themeColor = getLibraryColor(tag, primary);
  // The label serves as the key of each figure, so the three translations must differ.
  const figures = [
    { label: t('wordBook.statTotal'), count: stats?.total, color: themeColor },
    { label: t('wordBook.statLearning'), count: stats?.learned, color: warning },
    { label: t('wordBook.statMastered'), count: stats?.mastered, color: success },
  ];
  // While the book is slow the spinner replaces list and pager, even if older words are at hand;
  // the figures and filters stay usable above it. An empty list tells a search without matches
  // from a book without words. The batch button is disabled until at least one word is selected.
  // The page picker is mounted only while it is needed and leaves through `onClosed`, so each
  // opening starts at the current page. The detail sheet instead stays mounted, and is visible as
  // long as a word is selected.
  return (
    <Screen
      title={tag}
      icon={getLibraryIcon(tag)}
      color={themeColor}
      right={
        <>
          <HeaderButton
            icon={book.showSearch ? 'close' : 'search'}
            label={t(book.showSearch ? 'wordBook.closeSearch' : 'wordBook.openSearch')}
            onPress={book.toggleSearch}
          />
          <HeaderButton
            icon={batchMode ? 'close' : 'checklist'}
            label={t(batchMode ? 'wordBook.endSelection' : 'wordBook.selectWords')}
            color={batchMode ? primary : undefined}
            onPress={book.toggleBatchMode}
          />
        </>
      }
    >
      {book.showSearch ? (
        <View style={styles.search}>
          <SearchField
            autoFocus
            text={selection.text}
            placeholder={t('wordBook.searchPlaceholder')}
            onChangeText={book.setSearchText}
          />
        </View>
      ) : null}
      <View style={styles.stats}>
        {figures.map(({ label, count, color }) => (
          <View key={label} style={styles.stat}>
            <Text style={[styles.statNumber, { color }]}>{count ?? ' '}</Text>
            <Text style={styles.statLabel}>{label}</Text>
          </View>
        ))}
      </View>
      <LetterFilterBar
        selection={selection}
        letterCounts={book.letterCounts}
        currentLetterCount={book.currentLetterCount}
        onLetterPress={book.handleLetterPress}
        onFilterChange={book.setActiveFilter}
        themeColor={themeColor}
        styles={styles}
      />
      <View style={styles.content}>
        {book.isSlow ? <LoadingView color={themeColor} /> : null}
        {shown && !book.isSlow ? (
          <>
            <WordList
              id={shown.key}
              words={shown.words}
              renderRow={(word) => (
                <WordListItem
                  item={word}
                  styles={rowStyles}
                  batchMode={batchMode}
                  isSelected={selectedIds.has(word.id)}
                  onOpen={book.selectWord}
                  onSelect={book.toggleSelectWord}
                />
              )}
              empty={
                <EmptyView
                  icon="inbox"
                  title={t(selection.text ? 'wordBook.noSearchResult' : 'wordBook.noWords')}
                />
              }
            />
            <Pager
              page={book.currentPage}
              pageTotal={book.totalPages}
              color={themeColor}
              onTurn={book.turnTo}
              onPressPage={() => book.setShowPagePicker(true)}
            />
          </>
        ) : null}
      </View>
      {batchMode ? (
        <BatchBar
          count={t('wordBook.selectedCount', { count: selectedIds.size })}
          label={t('wordBook.markMastered')}
          color={primary}
          isDisabled={selectedIds.size === 0}
          onPress={book.handleBatchSkip}
        />
      ) : null}
      {book.showPagePicker ? (
        <PagePicker
          currentPage={book.currentPage}
          totalPages={book.totalPages}
          color={themeColor}
          onJump={book.turnTo}
          onClosed={() => book.setShowPagePicker(false)}
        />
      ) : null}
      <WordDetailSheet
        visible={selectedWord !== null}
        word={selectedWord}
        progress={selectedWord?.progress}
        currentTag={tag}
        onClose={book.closeWordDetail}
      />
    </Screen>
  );
}
