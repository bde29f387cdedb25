import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

const RADIUS = 46;
const LENGTH = 2 * Math.PI * RADIUS;
const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface RecordingRingProps {
  color: string;
  /** So long a recording may take. */
  durationMs: number;
}

/** Closes while a recording runs; it fills the box around it. */
export function RecordingRing({ color, durationMs }: RecordingRingProps) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(1, { duration: durationMs, easing: Easing.linear }));
  }, [durationMs, progress]);
  const arc = useAnimatedProps(() => ({ strokeDashoffset: LENGTH * (1 - progress.get()) }));
  const circle = { cx: 50, cy: 50, r: RADIUS, strokeWidth: 4, fill: 'none' };
  return (
    <View style={StyleSheet.absoluteFill} aria-hidden>
      <Svg viewBox="0 0 100 100">
        <Circle {...circle} stroke={`${color}30`} />
        <AnimatedCircle
          {...circle}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={[LENGTH]}
          transform="rotate(-90 50 50)"
          animatedProps={arc}
        />
      </Svg>
    </View>
  );
}
