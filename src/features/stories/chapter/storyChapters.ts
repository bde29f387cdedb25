/*
 * Joins a story's episodes with the learner's progress and works out what the chapter screen
 * shows. toEpisodeItems comes first, giving each episode a status and stars; toChapterMetas then
 * counts over those items. None of these functions changes its input.
 */
import type { EpisodeProgress, StoryEpisode, StoryLine, StoryLineChapter } from '@/api/stories';

export type EpisodeStatus = 'completed' | 'current' | 'locked';

export interface EpisodeListItem extends StoryEpisode {
  status: EpisodeStatus;
  /** 0 to 3. */
  stars: number;
}

export interface ChapterMeta extends StoryLineChapter {
  completedCount: number;
  totalCount: number;
}

export function mapServerStatusToUI(status?: string): EpisodeStatus {
  if (status === 'completed') return 'completed';
  // A status that is missing or unknown counts as locked.
  return status === 'unlocked' || status === 'in_progress' ? 'current' : 'locked';
}

/** A later entry for the same episode replaces an earlier one. */
export const byEpisode = (entries: readonly EpisodeProgress[]) =>
  new Map(entries.map((entry) => [entry.episodeId, entry]));

export function toEpisodeItems(
  { episodes }: Pick<StoryLine, 'episodes'>,
  entries: readonly EpisodeProgress[],
): EpisodeListItem[] {
  const progress = byEpisode(entries);
  return episodes.map((episode, place) => {
    const entry = progress.get(episode.episodeId);
    // An entry decides even for the first episode. Only without one does the place in the list
    // matter, so a learner with no progress finds the first episode current and the rest locked.
    const status = entry
      ? mapServerStatusToUI(entry.status)
      : place === 0 // Something to begin with.
        ? 'current'
        : 'locked';
    return { ...episode, status, stars: entry?.stars ?? 0 };
  });
}

export const countCompleted = (items: readonly EpisodeListItem[]): number =>
  items.filter(({ status }) => status === 'completed').length;

/**
 * Both ends belong to the chapter: from 4 to 6 takes episodes 4, 5 and 6. The type parameter lets
 * items keep their status and stars.
 */
export const episodesOf = <Episode extends StoryEpisode>(
  { episodeFrom, episodeTo }: StoryLineChapter,
  episodes: readonly Episode[],
): Episode[] =>
  episodes.filter(
    ({ episodeNumber }) => episodeNumber >= episodeFrom && episodeNumber <= episodeTo,
  );

export const toChapterMetas = (
  { chapters = [] }: Pick<StoryLine, 'chapters'>,
  items: readonly EpisodeListItem[],
): ChapterMeta[] =>
  chapters.map((chapter) => {
    const own = episodesOf(chapter, items);
    // The total is the number of episodes found, not the width of the range: if a chapter spans 1
    // to 5 and three exist, it is 3.
    return { ...chapter, completedCount: countCompleted(own), totalCount: own.length };
  });

/** The chapter's own picture, or that of its first episode. */
export const getChapterCover = (
  chapter: StoryLineChapter,
  items: readonly EpisodeListItem[],
): string | null => chapter.imageUrl || episodesOf(chapter, items)[0]?.imageUrl || null;
