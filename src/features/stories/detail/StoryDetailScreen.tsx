/*
 * Lays out the page before an episode: titles, learning points and a fixed button that starts the
 * story. The data and the navigation come from useStoryDetail.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { LoadingView } from '@/components/states/LoadingView';
import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import { LearningPoints } from './LearningPoints';
import { createStyles } from './styles';
import { useStoryDetail } from './useStoryDetail';

/** What an episode teaches, and the way into it. */
export function StoryDetailScreen() {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // While the episode loads, points is empty, so the list draws nothing beneath the loading view.
  // The titles and the button don't wait for it.
  const { title, titleZh, points, isLoading, ...detail } = useStoryDetail();
  return (
    <Screen
      title=""
      scrolls
      footer={<Button label="Start Story" icon="play-arrow" onPress={detail.handleStart} />}
    >
      <View style={styles.titles}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.titleZh}>{titleZh}</Text>
      </View>
      {isLoading ? <LoadingView size="small" /> : null}
      <LearningPoints points={points} />
    </Screen>
  );
}
