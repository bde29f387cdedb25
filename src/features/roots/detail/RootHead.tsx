/*
 * Draws the top of a root's page: the root, its meaning, a progress bar and the learned count,
 * with a star and warning colours once it is lit. The parent supplies all its data; the one thing
 * kept here is the scale of the swell animation, which justLit sets off.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
} from 'react-native-reanimated';

import { Icon } from '@/components/icons/Icon';
import { spring } from '@/components/motion';
import { Text } from '@/components/text';
import type { RootEntry } from '@/database';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { RootDetailStyles } from './styles';

const SPRING = spring(80, 3);

interface RootHeadProps {
  root: RootEntry;
  learnedCount: number;
  /**
   * Comes from the stored progress and is not worked out here from learnedCount.
   */
  isLit: boolean;
  /** It has just begun to shine. */
  justLit: boolean;
  theme: Theme;
  styles: RootDetailStyles;
}

export function RootHead({ root, learnedCount, isLit, justLit, theme, styles }: RootHeadProps) {
  const { t } = useI18n();
  const scale = useSharedValue(1);
  // While justLit is false this does nothing, so a root that was lit on arrival stays still. When
  // it turns true, the card grows to 1.05 and springs back to 1.
  useEffect(() => {
    if (justLit) scale.set(withSequence(withSpring(1.05, SPRING), withSpring(1, SPRING)));
  }, [justLit, scale]);
  const swell = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  // The check avoids 0 / 0, whose NaN would end up in the width of the bar. Three of four words
  // give 0.75, drawn as 75%.
  const share = root.wordCount > 0 ? learnedCount / root.wordCount : 0;
  return (
    <Animated.View style={[styles.head, isLit && styles.litHead, swell]}>
      {isLit ? <Icon name="star" size={24} color={theme.colors.warning} /> : null}
      <Text style={[styles.root, isLit && styles.litRoot]}>{root.root}</Text>
      {root.rootMeaning ? <Text style={styles.rootMeaning}>{root.rootMeaning}</Text> : null}
      <View style={styles.track}>
        <View style={[styles.fill, isLit && styles.litFill, { width: `${share * 100}%` }]} />
      </View>
      <Text style={styles.count}>
        {`${learnedCount}/${root.wordCount} ${t('wordRoot.statusLearned')}`}
      </Text>
    </Animated.View>
  );
}
