import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated';

import { useTheme } from '@/theme';

import { Icon } from './icons/Icon';
import { spring } from './motion';

/** The middle one is the largest. Behind the earned stars lie the empty places of all three. */
const SIZES = [44, 56, 44];
const APART_MS = 300;
const UNEARNED = 0.3;

interface EarnedStarsProps {
  /** Of three. */
  count: number;
  /** They pop up one after another; before that, they are small and faint. */
  isEarned?: boolean;
  /** Before the first one. */
  delayMs?: number;
}

export const EarnedStars = ({ count, isEarned = true, delayMs = 0 }: EarnedStarsProps) => (
  <View style={styles.row} role="img" aria-label={`${count} ★`}>
    {SIZES.map((size, place) => (
      <Star
        key={place}
        size={size}
        delayMs={delayMs + place * APART_MS}
        isFilled={place < count}
        isEarned={isEarned && place < count}
      />
    ))}
  </View>
);

interface StarProps {
  size: number;
  delayMs: number;
  isFilled: boolean;
  isEarned: boolean;
}

function Star({ size, delayMs, isFilled, isEarned }: StarProps) {
  const { colors } = useTheme().theme;
  const shown = useSharedValue(0);
  useEffect(() => {
    if (isEarned) shown.set(withDelay(delayMs, withSpring(1, spring(80, 4))));
  }, [isEarned, delayMs, shown]);
  const pop = useAnimatedStyle(() => {
    const size = UNEARNED + (1 - UNEARNED) * shown.get();
    return { opacity: size, transform: [{ scale: size }] };
  });
  return (
    <View>
      <Icon name="star-border" size={size} color={colors.border.medium} />
      {isFilled ? (
        <Animated.View style={[StyleSheet.absoluteFill, pop]}>
          <Icon name="star" size={size} color={colors.reward.icon} />
        </Animated.View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end', gap: 8 },
});
