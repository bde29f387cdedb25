import { useQuery } from '@tanstack/react-query';

import { apiClient } from '@/api/apiClient';
import type { EpisodeConfig, EpisodeProgress, StoryLine, StoryProgress } from '@/api/stories';
import { createLog } from '@/log';
import type { OutboxPayloads } from '@/sync';

import { getErrorMessage } from './apiQuery';
import { useRefreshOnFocus } from './useRefreshOnFocus';
import { withUnconfirmed } from './withUnconfirmed';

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
    ...withUnconfirmed(() => load(apiClient.getStoryProgress()), { episode_finished: addResult }),
  });
  useRefreshOnFocus(query.refetch);
  return query;
}

async function loadEpisode(episodeId: string): Promise<EpisodeConfig> {
  const episode = await apiClient.getEpisodeConfig(episodeId);
  if (!Array.isArray(episode?.script)) throw new Error('Failed to load episode');
  return episode;
}

/** Also lets the server make the episode's sounds, so that they are there when it begins. */
export const episodeQuery = (episodeId: string) => ({
  queryKey: storyKeys.episode(episodeId),
  queryFn: () => loadEpisode(episodeId),
  staleTime: 600_000,
});

export const useEpisode = (episodeId: string) =>
  useQuery({ ...episodeQuery(episodeId), enabled: episodeId !== '' });

/** In place of a story line's id: results of which the server hasn't said to which one they belong. */
const NEW = 'new';

/** As the server will: a weaker run takes nothing away. */
function addResult(
  progress: StoryProgress,
  { episodeId, stars }: OutboxPayloads['episode_finished'],
): StoryProgress {
  const isSame = (entry: EpisodeProgress) => entry.episodeId === episodeId;
  const lineId = Object.keys(progress).find((id) => progress[id]?.some(isSame)) ?? NEW;
  const entries = progress[lineId] ?? [];
  const best = Math.max(stars, entries.findLast(isSame)?.stars ?? 0);
  return {
    ...progress,
    [lineId]: [
      ...entries.filter((entry) => !isSame(entry)),
      { episodeId, status: 'completed', stars: best },
    ],
  };
}

/** What the learner has done of a story, also what the server hasn't heard of yet. */
export const entriesOf = (
  { id, episodes }: Pick<StoryLine, 'id' | 'episodes'>,
  progress: StoryProgress,
): readonly EpisodeProgress[] => [
  ...(progress[id] ?? []),
  ...(progress[NEW] ?? []).filter((entry) =>
    episodes.some(({ episodeId }) => episodeId === entry.episodeId),
  ),
];
