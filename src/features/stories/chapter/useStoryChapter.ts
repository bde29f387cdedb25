/*
 * Joins two queries, the story lines and the learner's progress, into what a chapter view needs
 * for the character named in the route. The episode items are derived anew on each render, and the
 * chapter metas, the episodes on view and the completed count all follow from them. The only state
 * held here is the number of the active chapter.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import type { StoryLineChapter } from '@/api/stories';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { entriesOf, useStoryLines, useStoryProgress } from '@/session/queries/storyQueries';

import {
  countCompleted,
  type EpisodeListItem,
  episodesOf,
  getChapterCover,
  toChapterMetas,
  toEpisodeItems,
} from './storyChapters';

/** One character's story: its chapters, and the episodes of one of them. */
export function useStoryChapter() {
  // An address or the server can open it without any.
  const { characterId = '' } = useRoute<RouteProp<AppScreens, 'StoryChapter'>>().params ?? {};
  const navigation = useNavigation<AppNavigation>();
  const lines = useStoryLines();
  const progress = useStoryProgress();
  const [activeChapterNumber, setActiveChapterNumber] = useState(1);

  // An id that no line carries gives null, and then both the items and the chapter metas are
  // empty.
  const storyLine = lines.data?.find((line) => line.characterId === characterId) ?? null;
  const items =
    storyLine && progress.data
      ? toEpisodeItems(storyLine, entriesOf(storyLine, progress.data))
      : [];
  const chapterMetas = storyLine ? toChapterMetas(storyLine, items) : [];
  // If no chapter bears the active number, say 1 where they start at 2, this is undefined and the
  // list below falls back to the items of the whole story.
  const activeChapter = chapterMetas.find(
    ({ chapterNumber }) => chapterNumber === activeChapterNumber,
  );

  // The completed count covers the whole story, whichever chapter is on view.
  return {
    characterId,
    storyLine,
    /** The episodes on view. */
    chapters: activeChapter ? episodesOf(activeChapter, items) : items,
    chapterMetas,
    activeChapterNumber,
    completedCount: countCompleted(items),
    /** Both together: without the progress every episode would look untouched. */
    loader: {
      data: lines.data && progress.data && { storyLine },
      isLoading: lines.isLoading || progress.isLoading,
      error: lines.error ?? progress.error,
      refetch: () => Promise.all([lines.refetch(), progress.refetch()]),
    },
    handleEpisodePress(item: EpisodeListItem) {
      // An unpublished episode stays in the list, but pressing it leads nowhere.
      if (!item.isPublished) return;
      const { episodeId, title, titleZh, episodeNumber, imageUrl } = item;
      navigation.navigate('StoryDetail', {
        characterId,
        episodeId,
        title,
        titleZh,
        episodeNumber,
        imageUrl,
      });
    },
    handleChapterChange: setActiveChapterNumber,
    getChapterCover: (chapter: StoryLineChapter) => getChapterCover(chapter, items),
  };
}
