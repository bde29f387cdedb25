/*
 * Lists the learning points of an episode under a heading and lets each be heard. One player
 * serves all rows, and a row counts as playing when the player's current address is its own.
 */
import { View } from 'react-native';

import type { LearningPoint } from '@/api/stories';
import { useAudioPlayer } from '@/audio';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { LearningPointRow } from './LearningPointRow';
import { createStyles } from './styles';

/** What an episode teaches, to be heard one by one; nothing when there is nothing. */
export function LearningPoints({ points }: { points: readonly LearningPoint[] }) {
  const { t } = useI18n();
  const styles = createStyles(useTheme().theme);
  // Called before the early return below, because React needs the same hooks in the same order
  // when points go from none to some.
  const player = useAudioPlayer();
  if (points.length === 0) return null;
  return (
    <View>
      <Text role="heading" style={styles.section}>
        {t('story.detail.knowledgePoints')}
      </Text>
      {points.map((point) => (
        <LearningPointRow
          key={point.id}
          point={point}
          isPlaying={player.isPlaying && player.currentUri === point.audioUrl}
          onListen={() => point.audioUrl && void player.play(point.audioUrl)}
          styles={styles}
        />
      ))}
    </View>
  );
}
