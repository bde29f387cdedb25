/*
 * Gathers what the bookshelf needs: the level from the route, the pages of books joined into one
 * list, the reader's progress, and the handlers for loading more and opening a book.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteProp } from '@react-navigation/native';

import { CLASSICS } from '@/data/classics';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useAllBookProgress, useClassicsBooks } from '@/session/queries/classicsQueries';

import { mapProgress } from '../mapProgress';

export function useBookshelf() {
  const navigation = useNavigation<AppNavigation>();
  const level = useRoute<RouteProp<AppScreens, 'ClassicsBookshelf'>>().params?.level;
  const query = useClassicsBooks(level);
  const { data, isLoading, error, refetch, hasNextPage, isFetchingNextPage } = query;
  const progress = useAllBookProgress();
  // The list stays undefined until a first page is there, while an empty shelf gives [], so the
  // two can be told apart.
  return {
    level: level && CLASSICS.levels[level],
    loader: { data: data?.pages.flatMap(({ books }) => books), isLoading, error, refetch },
    progress: mapProgress(progress.data?.progress),
    isFetchingMore: isFetchingNextPage,
    // A list can report its end repeatedly; the guard drops calls made after the last page or
    // while the next is loading.
    loadMore() {
      if (hasNextPage && !isFetchingNextPage) void query.fetchNextPage();
    },
    openBook: (slug: string) => navigation.navigate('ClassicsBookDetail', { slug }),
  };
}
