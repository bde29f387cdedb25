import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import type { LearningPoint } from '@/api/stories';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useEpisode } from '@/session/queries/storyQueries';

const NO_POINTS: readonly LearningPoint[] = [];

export function useStoryDetail() {
  const { params } = useRoute<RouteProp<AppScreens, 'StoryDetail'>>();
  const navigation = useNavigation<AppNavigation>();
  const { characterId = '', episodeId = '', title, titleZh } = params ?? {};
  const { data: episode, isLoading } = useEpisode(episodeId);
  return {
    title,
    titleZh,
    /** None also when they can't be had: the story itself asks again, and says what is wrong. */
    points: episode?.learning_points ?? NO_POINTS,
    isLoading,
    /** In place of this screen: who leaves the story returns to the episodes. */
    handleStart: () => navigation.replace('StoryChat', { characterId, episodeId }),
  };
}
