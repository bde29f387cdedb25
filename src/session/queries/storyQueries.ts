import { useQuery } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';
import type { EpisodeProgress, StoryLine, StoryProgress } from '@/api/stories';
import { createLog } from '@/log';

import { getErrorMessage } from './apiQuery';
import { useRefreshOnFocus } from './useRefreshOnFocus';

/** Invalidating a key covers all that begin with it. */
export const storyKeys = {
  all: ['stories'],
  lines: () => ['stories', 'lines'],
  progress: () => ['stories', 'progress'],
  episode: (episodeId: string) => ['stories', 'episode', episodeId],
} as const;

const log = createLog('Stories');

/** These exchanges complete without data when the server refuses them. */
function demand<Data>(data: Data | null | undefined): Data {
  if (data === undefined || data === null) throw new Error();
  return data;
}

async function load<Data>(request: Promise<Data | undefined>): Promise<Data> {
  try {
    return demand(await request);
  } catch (error) {
    log.error('加载故事线失败:', getErrorMessage(error));
    throw error;
  }
}

/** Fails without a toast: some screens have more to show than the stories. */
export function useStoryLines() {
  const query = useQuery({
    queryKey: storyKeys.lines(),
    queryFn: () => load(apiClient.getStoryList({ skipErrorToast: true })),
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

export function useStoryProgress() {
  const query = useQuery({
    queryKey: storyKeys.progress(),
    queryFn: () => load(apiClient.getStoryProgress()),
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
