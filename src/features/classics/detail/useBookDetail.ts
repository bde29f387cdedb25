/*
 * Takes the slug from the route and queries the book and its progress with it; the caller gets the
 * book's whole query as loader, but of the progress only its data, undefined until there is some.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useBookProgress, useClassicsBook } from '@/session/queries/classicsQueries';

export function useBookDetail() {
  const navigation = useNavigation<AppNavigation>();
  const { slug } = useRoute<RouteProp<AppScreens, 'ClassicsBookDetail'>>().params;
  const loader = useClassicsBook(slug);
  const { data: progress } = useBookProgress(slug);
  return {
    loader,
    progress,
    openChapter: (chapterNumber: number) =>
      navigation.navigate('ClassicsReader', { slug, chapterNumber }),
  };
}
