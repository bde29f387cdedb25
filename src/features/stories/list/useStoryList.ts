import { useNavigation } from '@react-navigation/native';

import type { AppNavigation } from '@/navigation/types';
import { entriesOf, useStoryLines, useStoryProgress } from '@/session/queries/storyQueries';

import { summarizeStory } from './storySummary';

/** Every story, with what the learner has done of it. */
export function useStoryList() {
  const navigation = useNavigation<AppNavigation>();
  const lines = useStoryLines();
  // Without it the cards show the stories as new.
  const progress = useStoryProgress();
  const isLoading = lines.isLoading || progress.isLoading;
  return {
    loader: {
      ...lines,
      isLoading,
      data: isLoading
        ? undefined
        : lines.data?.map((line) => ({
            line,
            summary: summarizeStory(line, entriesOf(line, progress.data ?? {})),
          })),
    },
    handleStoryPress: (characterId: string) => navigation.navigate('StoryChapter', { characterId }),
  };
}
