import type { EpisodeProgress, StoryProgress } from '@/api/stories';

import { STORY_LINES } from '../content/stories';
import { slot } from '../store';
import { listEpisodes } from './config';

/** By the id of the episode. */
export const storyProgress = slot(
  'storyProgress',
  (): Record<string, EpisodeProgress & { stars: number }> => ({}),
);

type Progress = ReturnType<typeof storyProgress.create>;

export const listProgress = (progress: Progress): StoryProgress =>
  Object.fromEntries(
    STORY_LINES.map((line) => [
      line.id,
      listEpisodes(line).flatMap(({ id }) => progress[id] ?? []),
    ]),
  );

/** A worse run later takes nothing away, and the same report twice changes nothing. */
export const keepBest = (progress: Progress, episodeId: string, stars: number): EpisodeProgress =>
  (progress[episodeId] = {
    episodeId,
    status: 'completed',
    stars: Math.max(stars, progress[episodeId]?.stars ?? 0),
  });
