import { useNavigation } from '@react-navigation/native';

import type { ContentLevel } from '@/api/reading';
import { CLASSICS } from '@/data/classics';
import type { AppNavigation } from '@/navigation/types';
import {
  useAllBookProgress,
  useClassicsBooks,
  useRecentReadings,
} from '@/session/queries/classicsQueries';

import { mapProgress } from '../mapProgress';

const BOOKS_A_SHELF = 10;
const LEVELS = Object.keys(CLASSICS.levels) as ContentLevel[];

/** What stands in the library: the book to go on with, and a shelf for each level that has books. */
export function useClassicsHome() {
  const navigation = useNavigation<AppNavigation>();
  const queries = [
    useClassicsBooks('beginner', BOOKS_A_SHELF),
    useClassicsBooks('intermediate', BOOKS_A_SHELF),
    useClassicsBooks('advanced', BOOKS_A_SHELF),
  ];
  const recent = useRecentReadings(5);
  const progress = useAllBookProgress();
  const isLoading = queries.some((query) => query.isLoading);
  const failed = queries.filter(({ error, data }) => error && !data);
  return {
    loader: {
      // One shelf that can't be shown hides nothing else; the next visit asks for it again.
      data:
        isLoading || failed.length === queries.length
          ? undefined
          : LEVELS.map((level, i) => ({
              level,
              books: queries[i]!.data?.pages[0]?.books ?? [],
            })).filter(({ books }) => books.length > 0),
      isLoading,
      error: failed[0]?.error ?? null,
      refetch: () => [...queries, recent, progress].forEach((query) => void query.refetch()),
    },
    lastRead: recent.data?.books[0],
    progress: mapProgress(progress.data?.progress),
    openBook: (slug: string) => navigation.navigate('ClassicsBookDetail', { slug }),
    openShelf: (level: ContentLevel) => navigation.navigate('ClassicsBookshelf', { level }),
    openChapter: (slug: string, chapterNumber: number) =>
      navigation.navigate('ClassicsReader', { slug, chapterNumber }),
  };
}
