import { memo, useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { Bird } from '@/components/brand/Bird';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { getLettersOn, type Theme } from '@/theme';

import type { LevelNode } from './levelNodes';
import { BIRD, type MapStyles } from './styles';

const STARS = [0, 1, 2];

interface LevelStopProps {
  node: LevelNode;
  /** The one to play next. */
  isNext: boolean;
  /** Whether anybody sees what moves. */
  isInView: boolean;
  /** So far it hangs below the first of its row. */
  dip: number;
  libraryColor: string;
  onPress(node: LevelNode): void;
  theme: Theme;
  styles: MapStyles;
}

/** One level on the path: its number or a lock, its stars, and the crown of a boss. */
export const LevelStop = memo(function LevelStop({
  node,
  isNext,
  isInView,
  dip,
  libraryColor,
  onPress,
  theme,
  styles,
}: LevelStopProps) {
  const { colors } = theme;
  const { level, progress, status } = node;
  const isLocked = status === 'locked';
  const isCompleted = status === 'completed';
  const fill = isCompleted ? libraryColor : colors.primary;
  const number = level.levelIndex + 1;
  return (
    <View style={[styles.cell, { marginTop: dip }]}>
      {isNext && isInView ? <Pulse color={fill} styles={styles} /> : null}
      {isNext ? (
        <View style={styles.bird} pointerEvents="none">
          <Bird mood="perched" size={BIRD} />
        </View>
      ) : null}
      <Tappable
        aria-label={level.isBoss ? `${number} BOSS` : String(number)}
        disabled={isLocked}
        onPress={() => onPress(node)}
        style={[styles.node, !isLocked && { backgroundColor: fill, borderColor: fill }]}
      >
        {isLocked ? (
          <Icon name="lock" size={20} color={colors.text.disabled} />
        ) : (
          <Text style={[styles.number, { color: getLettersOn(fill, colors) }]}>{number}</Text>
        )}
      </Tappable>
      {level.isBoss ? (
        <Text style={styles.crown} aria-hidden>
          👑
        </Text>
      ) : null}
      {isCompleted && progress ? (
        <View style={styles.stars} aria-label={`${progress.stars} ★`}>
          {STARS.map((place) => (
            <Icon
              key={place}
              name={place < progress.stars ? 'star' : 'star-border'}
              size={14}
              color={place < progress.stars ? colors.warning : colors.border.dark}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
});

/** Draws the eye to where the learner goes on. */
function Pulse({ color, styles }: { color: string; styles: MapStyles }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    const wave = withTiming(1, { duration: 1600, easing: Easing.out(Easing.quad) });
    progress.set(withRepeat(wave, -1));
  }, [progress]);
  const wave = useAnimatedStyle(() => ({
    opacity: 0.45 * (1 - progress.get()),
    transform: [{ scale: 1 + 0.45 * progress.get() }],
  }));
  return <Animated.View style={[styles.pulse, { backgroundColor: color }, wave]} />;
}
