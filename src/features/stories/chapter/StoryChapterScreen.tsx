/*
 * Puts a character's story together from what useStoryChapter supplies: the carousel of chapters
 * above and the rows of episodes below. Swiping the carousel calls the hook's handler, and the new
 * active chapter comes back through the same hook. Screen is given the loader, the rule for an
 * empty story and the content as a function. Colour and styles are worked out once here and handed
 * to both parts.
 */
import { View } from 'react-native';

import { HeaderCount } from '@/components/HeaderCount';
import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { getStoryColor } from '../storyColor';
import { ChapterCarousel } from './ChapterCarousel';
import { EpisodeRow } from './EpisodeRow';
import { createStyles } from './styles';
import { useStoryChapter } from './useStoryChapter';

/** One character's story, a chapter at a time. */
export function StoryChapterScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  // `chapters` holds the episodes to list, not chapters; those are in `chapterMetas`, which stays
  // in the rest object with the handlers. Without any the carousel is left out, and the episodes
  // still show.
  const { storyLine, characterId, loader, completedCount, chapters, ...chapter } =
    useStoryChapter();
  const color = getStoryColor(characterId, storyLine);
  const styles = createStyles(theme);
  return (
    <Screen
      title={storyLine?.title ?? ''}
      right={
        loader.data && storyLine ? (
          <HeaderCount text={`${completedCount}/${storyLine.totalEpisodes || 1}`} />
        ) : null
      }
      loader={loader}
      empty={{
        icon: 'theater-comedy',
        title: t('story.noStory'),
        // Loaded data without a story line counts as empty. Until there is one, the title is blank
        // and the header shows no count.
        isEmpty: (data) => data.storyLine === null,
      }}
      scrolls
      contentStyle={styles.page}
    >
      {() => (
        <>
          {chapter.chapterMetas.length > 0 ? (
            <ChapterCarousel
              chapters={chapter.chapterMetas}
              activeChapterNumber={chapter.activeChapterNumber}
              onChange={chapter.handleChapterChange}
              coverOf={chapter.getChapterCover}
              emoji={storyLine?.emoji || '📖'}
              color={color}
              styles={styles}
            />
          ) : null}
          <View style={styles.episodes}>
            {chapters.map((item) => (
              <EpisodeRow
                key={item.episodeId}
                item={item}
                color={color}
                onPress={() => chapter.handleEpisodePress(item)}
                styles={styles}
              />
            ))}
          </View>
        </>
      )}
    </Screen>
  );
}
