/*
 * Shows the archive as a single scrolling list of mixed rows, with filter chips above it and a
 * month picker beside it. useReadingList owns the filters, the loading and the paging, and this
 * screen only keeps whether the picker is open. A changed filter goes into that hook, which
 * returns new rows through its loader; Screen hands them to the list. Reaching the end of the list
 * asks the hook for the next page.
 */
import { useState } from 'react';
import { FlatList, ScrollView, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Screen } from '@/components/Screen';
import { LoadingView } from '@/components/states/LoadingView';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { Chip } from '@/components/Chip';
import { getCategoryKey, getLevelKey } from '../levelLook';
import { ArticleCard } from './ArticleCard';
import { getRowKey, type ReadingListRow } from './articleRows';
import { FeaturedCard } from './FeaturedCard';
import { MonthPicker } from './MonthPicker';
import { formatMonth, parseMonth } from './monthNames';
import { type ArchiveStyles, createStyles } from './styles';
import { categories, levels, useReadingList } from './useReadingList';

/**
 * Measured in visible lengths of the list: loadMore is called once the end is less than 0.3 of a
 * screenful away.
 */
const END_THRESHOLD = 0.3;

/** All articles so far, month by month. */
export function ReadingListScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const list = useReadingList();
  // Set by the date button and cleared by the picker's onClose, which the picker also calls after
  // a choice.
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const { selectedMonth, monthsData, handleArticlePress, isFetchingMore, hasMore } = list;

  // Headings are dealt with first, so that the rows left over all carry an article. Both cards
  // take the same props, which lets one element serve for either; the capital in Card is needed
  // for JSX to treat it as a component.
  const renderRow = ({ item: row }: { item: ReadingListRow }) => {
    if (row.type === 'header') return <MonthHeader section={row.section} styles={styles} />;
    const Card = row.type === 'featured' ? FeaturedCard : ArticleCard;
    return (
      <Card article={row.article} onPress={handleArticlePress} styles={styles} theme={theme} />
    );
  };

  // The date button appears only from two months on, as with one there is nothing to choose
  // between. The count above the rows leaves out headings: 2 headings and 5 articles give 5. The
  // footer has three states: a spinner while a page is being fetched, an empty space while more
  // can come, and the closing text when the last page is in.
  return (
    <>
      <Screen
        title={t('reading.title')}
        right={
          monthsData.length > 1 ? (
            <DateButton selectedMonth={selectedMonth} onPress={() => setIsPickerOpen(true)} />
          ) : null
        }
        top={<Filters list={list} styles={styles} />}
        loader={list.loader}
        empty={{ icon: 'menu-book', title: t('reading.noArticles') }}
      >
        {(rows) => (
          <FlatList
            data={rows}
            keyExtractor={getRowKey}
            renderItem={renderRow}
            contentContainerStyle={styles.rows}
            showsVerticalScrollIndicator={false}
            onEndReached={list.loadMore}
            onEndReachedThreshold={END_THRESHOLD}
            ListHeaderComponent={
              list.isFiltered ? (
                <Text style={styles.hint}>
                  {t('reading.totalArticles', {
                    count: rows.filter(({ type }) => type !== 'header').length,
                  })}
                </Text>
              ) : null
            }
            ListFooterComponent={
              isFetchingMore ? (
                <LoadingView size="small" />
              ) : hasMore ? (
                <View style={styles.footer} />
              ) : (
                <Text style={styles.footerText}>{t('reading.noMore')}</Text>
              )
            }
          />
        )}
      </Screen>
      <MonthPicker
        isOpen={isPickerOpen}
        onClose={() => setIsPickerOpen(false)}
        monthsData={monthsData}
        selectedMonth={selectedMonth}
        onSelect={list.setSelectedMonth}
        styles={styles}
        theme={theme}
      />
    </>
  );
}

function MonthHeader({
  section,
  styles,
}: {
  /**
   * Taken out of the row union, so the type follows whatever a header row carries.
   */
  section: Extract<ReadingListRow, { type: 'header' }>['section'];
  styles: ArchiveStyles;
}) {
  const { t, effectiveLanguage } = useI18n();
  // The number counts the articles in this section, so a featured article, which listRows takes
  // out of its month, isn't part of it.
  return (
    <View style={styles.monthRow}>
      <Text style={styles.month} role="heading">
        {formatMonth(section, effectiveLanguage)}
      </Text>
      <Text style={styles.metaText}>
        {t('reading.articleCount', { count: section.data.length })}
      </Text>
    </View>
  );
}

function DateButton({ selectedMonth, onPress }: { selectedMonth: string; onPress(): void }) {
  const { t, effectiveLanguage } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // The primary colour shows that a month is chosen; the icon and the text share it.
  const color = selectedMonth ? theme.colors.primary : theme.colors.text.secondary;
  // An empty selectedMonth must not reach parseMonth, which would make year 0 and month 0 of it. A
  // chosen "2026-03" reads "Mar 2026" in its short form, or "2026年3月" in Chinese.
  return (
    <Tappable style={styles.dateButton} onPress={onPress}>
      <Icon name="date-range" size={18} color={color} />
      <Text style={[styles.dateText, { color }]}>
        {selectedMonth
          ? formatMonth(parseMonth(selectedMonth), effectiveLanguage, true)
          : t('reading.allTime')}
      </Text>
    </Tappable>
  );
}

interface FiltersProps {
  /**
   * The whole result of the hook, of which only the level and category values with their setters
   * are used here.
   */
  list: ReturnType<typeof useReadingList>;
  styles: ArchiveStyles;
}

function Filters({ list, styles }: FiltersProps) {
  const { t, lookup } = useI18n();
  // Describes the two rows of chips as data so that one piece of markup draws both. The order is
  // fixed, which is why the place can serve as the key further down.
  const rows = [
    {
      values: levels,
      selected: list.selectedLevel,
      onSelect: list.setSelectedLevel,
      // The empty value stands first in the list and has no key of its own, so it gets the "all"
      // text instead of a look-up.
      nameOf: (level: string) =>
        level ? lookup(getLevelKey(level), level) : t('reading.allLevels'),
    },
    {
      values: categories,
      selected: list.selectedCategory,
      onSelect: list.setSelectedCategory,
      nameOf: (category: string) =>
        category ? lookup(getCategoryKey(category), category) : t('reading.allCategories'),
    },
  ];
  // Each row scrolls sideways by itself. The chip whose value equals the selected one is marked,
  // so with an empty selection that is the "all" chip.
  return (
    <View style={styles.filters}>
      {rows.map(({ values, selected, onSelect, nameOf }, place) => (
        <View key={place}>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.chips}
          >
            {values.map((value) => (
              <Chip
                key={value}
                label={nameOf(value)}
                isSelected={value === selected}
                onPress={() => onSelect(value)}
              />
            ))}
          </ScrollView>
        </View>
      ))}
    </View>
  );
}
