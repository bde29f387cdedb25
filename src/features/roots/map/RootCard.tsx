/*
 * Draws one root as a tile of the map, with its meaning, a progress bar and a count, and reports a
 * tap with the whole root. The number of words comes from the root itself, while the learned count
 * and the lit state come from the separate progress entry.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { RootCounts, RootEntry } from '@/database';
import type { Theme } from '@/theme';

import type { RootMapStyles } from './styles';

interface RootCardProps {
  root: RootEntry;
  progress: RootCounts | undefined;
  onPress(root: RootEntry): void;
  theme: Theme;
  styles: RootMapStyles;
}

export function RootCard({ root, progress, onPress, theme, styles }: RootCardProps) {
  // A root without a progress entry is drawn as untouched: count 0 and not lit.
  const { learnedCount = 0, isLit = false } = progress ?? {};
  // A root with no words gets an empty bar instead of NaN from 0 / 0. Three of four gives a width
  // of 75%.
  const share = root.wordCount > 0 ? learnedCount / root.wordCount : 0;
  return (
    <Tappable onPress={() => onPress(root)} style={[styles.card, isLit && styles.litCard]}>
      {isLit ? (
        <View style={styles.star}>
          <Icon name="star" size={16} color={theme.colors.warning} />
        </View>
      ) : null}
      <Text style={[styles.root, isLit && styles.litRoot]} numberOfLines={1}>
        {root.root}
      </Text>
      <Text style={styles.meaning} numberOfLines={1}>
        {root.rootMeaning}
      </Text>
      <View style={styles.track}>
        <View style={[styles.fill, isLit && styles.litFill, { width: `${share * 100}%` }]} />
      </View>
      <Text style={styles.count}>{`${learnedCount}/${root.wordCount}`}</Text>
    </Tappable>
  );
}
