/*
 * Holds the state of the archive and prepares everything its screen shows. The three selections
 * feed the article query; its pages are joined into one list, combined with the learner's progress
 * and turned into rows. With any selection set, no article is featured.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { ReadingArticle } from '@/api/reading';
import type { AppNavigation } from '@/navigation/types';
import {
  useArticleList,
  useArticleMonths,
  useReadingProgress,
} from '@/session/queries/readingQueries';

import { addProgress, listRows } from './articleRows';

/** An empty text stands for all of them. */
export const levels = ['', 'beginner', 'intermediate', 'advanced'] as const;
export const categories = [
  ...['', 'science', 'culture', 'travel', 'food', 'health', 'education', 'general'],
] as const;

/** The archive of articles, narrowed by level, subject and month. */
export function useReadingList() {
  const navigation = useNavigation<AppNavigation>();
  const [selectedLevel, setSelectedLevel] = useState('');
  const [selectedCategory, setSelectedCategory] = useState('');
  const [selectedMonth, setSelectedMonth] = useState('');
  // The empty text means "all" only on this side, so it is turned into undefined for the query.
  const query = useArticleList({
    level: selectedLevel || undefined,
    category: selectedCategory || undefined,
    yearMonth: selectedMonth || undefined,
  });
  const { data, isLoading, error, fetchStatus, refetch, hasNextPage, isFetchingNextPage } = query;
  // Empty until it arrives, so the articles can be listed without waiting for it; till then each
  // counts as unfinished.
  const { data: progress = [] } = useReadingProgress();
  const { data: monthsData = [] } = useArticleMonths();
  const isFiltered = !!(selectedLevel || selectedCategory || selectedMonth);
  // Stays undefined until there is data, which keeps "not loaded yet" apart from an empty list.
  const articles =
    data &&
    addProgress(
      data.pages.flatMap((page) => page.articles),
      progress,
    );

  return {
    selectedLevel,
    setSelectedLevel,
    selectedCategory,
    setSelectedCategory,
    selectedMonth,
    setSelectedMonth,
    monthsData,
    isFiltered,
    loader: {
      data: articles && listRows(articles, isFiltered),
      isLoading,
      error,
      fetchStatus,
      refetch,
    },
    isFetchingMore: isFetchingNextPage,
    hasMore: hasNextPage,
    // The list can reach its end repeatedly, so nothing is asked for while a page is on its way or
    // when none is left.
    loadMore() {
      if (hasNextPage && !isFetchingNextPage) void query.fetchNextPage();
    },
    handleArticlePress: ({ id }: ReadingArticle) =>
      navigation.navigate('IntensiveReading', { articleId: id }),
  };
}
