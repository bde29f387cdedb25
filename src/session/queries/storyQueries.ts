import { useQuery } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';
import type { EpisodeProgress, StoryLine, StoryProgress } from '@/api/stories';

import { useRefreshOnFocus } from './useRefreshOnFocus';

/** Invalidating a key covers all that begin with it. */
export const storyKeys = {
  all: ['stories'],
  lines: () => ['stories', 'lines'],
  progress: () => ['stories', 'progress'],
  episode: (episodeId: string) => ['stories', 'episode', episodeId],
} as const;

/** These exchanges complete without data when the server refuses them. */
const demand = <Data>(data: Data | null | undefined): Data => {
  if (data === undefined || data === null) throw new Error();
  return data;
};

/** Fails without a toast: some screens have more to show than the stories. */
export function useStoryLines() {
  const query = useQuery({
    queryKey: storyKeys.lines(),
    queryFn: async () => demand(await apiClient.getStoryList({ skipErrorToast: true })),
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

export function useStoryProgress() {
  const query = useQuery({
    queryKey: storyKeys.progress(),
    queryFn: async () => demand(await apiClient.getStoryProgress()),
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

/** Also lets the server make the episode's sounds, so that they are there when it begins. */
export const useEpisode = (episodeId: string) =>
  useQuery({
    queryKey: storyKeys.episode(episodeId),
    queryFn: async () => demand(await apiClient.getEpisodeConfig(episodeId)),
    staleTime: 600_000,
    enabled: episodeId !== '',
  });

const NO_ENTRIES: readonly EpisodeProgress[] = [];

/** What the learner has done of a story. */
export const entriesOf = (
  line: Pick<StoryLine, 'id'>,
  progress: StoryProgress,
): readonly EpisodeProgress[] => progress[line.id] ?? NO_ENTRIES;
