import { useNavigation } from '@react-navigation/native';

import type { ReadingArticle } from '@/api/reading';
import { useI18n } from '@/i18n';
import { canOpenServerRoute } from '@/navigation/handle';
import type { AppNavigation } from '@/navigation/types';
import { useEachVisit } from '@/navigation/useEachVisit';
import { useCurrentUser, useUserStore } from '@/session';
import { useArticleList, useDailyReading } from '@/session/queries/readingQueries';

const HERO_COUNT = 3;
const LATEST_COUNT = 8;
const NO_FILTERS = {};

/** What the first tab shows: the learner, the streak and what there is to read today. */
export function useHome() {
  const navigation = useNavigation<AppNavigation>();
  const user = useCurrentUser();
  const { t } = useI18n();
  const streakDays = useUserStore((state) => state.overviewStats.streakDays);
  const refresh = useUserStore((state) => state.refresh);
  useEachVisit(refresh);

  const daily = useDailyReading();
  const latest = useArticleList(NO_FILTERS);
  const heroReadings = (daily.data ?? []).slice(0, HERO_COUNT);
  const heroIds = new Set(heroReadings.map(({ article }) => article.id));
  const articleList: ReadingArticle[] = (latest.data?.pages ?? [])
    .flatMap(({ articles }) => articles)
    .filter(({ id }) => !heroIds.has(id))
    .slice(0, LATEST_COUNT);

  return {
    navigation,
    user,
    t,
    streakDays,
    /** Left out while there is no such screen. */
    openStudyStats: canOpenServerRoute('StudyStats')
      ? () => navigation.navigate('StudyStats')
      : undefined,
    /** Whether it isn't known yet what there is to read today. */
    isReadingLoading: daily.isLoading,
    daily,
    reloadReading: () => {
      void daily.refetch();
      void latest.refetch();
    },
    heroReadings,
    articleList,
    handleReadingPress: (articleId: ReadingArticle['id']) =>
      navigation.navigate('IntensiveReading', { articleId }),
  };
}
