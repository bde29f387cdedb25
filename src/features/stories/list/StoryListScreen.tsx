/*
 * Shows the stories as a column of cards beneath a subtitle. Screen receives the loader and calls
 * the child function with its data, so the cards are built only from loaded stories.
 */
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { StoryCard } from './StoryCard';
import { createStyles } from './styles';
import { useStoryList } from './useStoryList';

/** All stories that can be played, a card for each. */
export function StoryListScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  // Each entry pairs a story with its summary. A press passes on the characterId rather than the
  // id of the line, since the chapter screen is opened by character.
  const { loader, handleStoryPress } = useStoryList();
  const styles = createStyles(theme);
  return (
    <Screen title={t('story.title')} loader={loader} empty={null} scrolls>
      {(stories) => (
        <>
          <Text style={styles.subtitle}>{t('story.subtitle')}</Text>
          {stories.map(({ line, summary }) => (
            <StoryCard
              key={line.id}
              line={line}
              summary={summary}
              onPress={() => handleStoryPress(line.characterId)}
              styles={styles}
            />
          ))}
        </>
      )}
    </Screen>
  );
}
