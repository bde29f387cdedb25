import type { EpisodeProgress, StoryEpisode, StoryLine } from '@/api/stories';

import { byEpisode } from '../chapter/storyChapters';

const STARS_PER_EPISODE = 3;

/** The one begun, or else the first that isn't completed. */
export function getCurrentEpisode(
  { episodes }: Pick<StoryLine, 'episodes'>,
  entries: readonly EpisodeProgress[],
): StoryEpisode | undefined {
  const progress = byEpisode(entries);
  const statusOf = ({ episodeId }: StoryEpisode) => progress.get(episodeId)?.status;
  return (
    episodes.find((episode) => statusOf(episode) === 'in_progress') ??
    episodes.find((episode) => statusOf(episode) !== 'completed')
  );
}

/** What a card tells of a story. */
export function summarizeStory(line: StoryLine, entries: readonly EpisodeProgress[]) {
  const completed = entries.filter(({ status }) => status === 'completed').length;
  const total = line.totalEpisodes;
  return {
    completed,
    total,
    share: total === 0 ? 0 : completed / total,
    stars: entries.reduce((sum, { stars = 0 }) => sum + stars, 0),
    mostStars: total * STARS_PER_EPISODE,
    /** Missing before the first episode is completed, and after the last. */
    next: completed > 0 ? getCurrentEpisode(line, entries) : undefined,
  };
}
