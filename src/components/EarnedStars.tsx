import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated';

import { Icon } from '@/components/icons/Icon';
import { spring } from '@/components/motion';
import type { Theme } from '@/theme';

import type { SummaryStyles } from './styles';

/** The middle one is the largest. Behind the earned stars lie the empty places of all three. */
const SIZES = [44, 56, 44];
const APART_MS = 300;
const UNEARNED = 0.3;

interface EarnedStarsProps {
  stars: number;
  /** They pop up one after another; before that, they are small and faint. */
  isEarned: boolean;
  theme: Theme;
  styles: SummaryStyles;
}

export const EarnedStars = ({ stars, isEarned, theme, styles }: EarnedStarsProps) => (
  <View style={styles.stars} aria-label={`${stars} ★`}>
    {SIZES.map((size, place) => (
      <Star
        key={place}
        size={size}
        place={place}
        isFilled={place < stars}
        isEarned={isEarned && place < stars}
        theme={theme}
      />
    ))}
  </View>
);

interface StarProps {
  size: number;
  place: number;
  isFilled: boolean;
  isEarned: boolean;
  theme: Theme;
}

function Star({ size, place, isFilled, isEarned, theme: { colors } }: StarProps) {
  const shown = useSharedValue(0);
  useEffect(() => {
    if (isEarned) shown.set(withDelay(place * APART_MS, withSpring(1, spring(80, 4))));
  }, [isEarned, place, shown]);
  const pop = useAnimatedStyle(() => {
    const size = UNEARNED + (1 - UNEARNED) * shown.get();
    return { opacity: size, transform: [{ scale: size }] };
  });
  return (
    <View>
      <Icon name="star-border" size={size} color={colors.border.medium} />
      {isFilled ? (
        <Animated.View style={[StyleSheet.absoluteFill, pop]}>
          <Icon name="star" size={size} color={colors.warning} />
        </Animated.View>
      ) : null}
    </View>
  );
}
