/*
 * Draws one episode as a row that can be pressed: a disc for its status, the two titles and, once
 * it is completed, its stars. An episode that is locked and one that is current look alike here,
 * with a pale empty disc, and both call onPress. What a press leads to is for the parent to
 * decide.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import type { EpisodeListItem } from './storyChapters';
import type { Styles } from './styles';

interface EpisodeRowProps {
  item: EpisodeListItem;
  color: string;
  onPress(): void;
  styles: Styles;
}

/**
 * Places of the stars, counted from 1 so that they compare directly with the stars earned: 2 stars
 * fill places 1 and 2 and leave 3 as an outline. The spoken label has its own 3, which has to
 * change along with this list.
 */
const MOST_STARS = [1, 2, 3];

export function EpisodeRow({ item, color, onPress, styles }: EpisodeRowProps) {
  const { colors } = useTheme().theme;
  const isCompleted = item.status === 'completed';
  return (
    <Tappable onPress={onPress} style={styles.episode}>
      <View style={[styles.status, { backgroundColor: isCompleted ? color : colors.border.light }]}>
        {isCompleted ? <Icon name="check" size={14} color="#FFFFFF" /> : null}
      </View>
      <View style={styles.episodeTexts}>
        <Text style={styles.title} numberOfLines={1}>
          {item.title}
        </Text>
        <Text style={styles.titleZh} numberOfLines={1}>
          {item.titleZh}
        </Text>
      </View>
      {isCompleted ? (
        <View style={styles.stars} role="img" aria-label={`${item.stars}/3`}>
          {MOST_STARS.map((star) => (
            <Icon
              key={star}
              name={star <= item.stars ? 'star' : 'star-border'}
              size={16}
              color={star <= item.stars ? colors.reward.icon : colors.border.medium}
            />
          ))}
        </View>
      ) : null}
    </Tappable>
  );
}
