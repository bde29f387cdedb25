/*
 * Draws a faint circle with a second one over it that grows from nothing to a full turn within
 * MAX_RECORDING_MS. The animation begins on mount, so a new recording needs a newly mounted ring.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { MAX_RECORDING_MS } from '../createPhonemePractice';

/**
 * With a stroke of 4, the outer edge lies at 46 + 2 = 48, inside the 50 units between centre and
 * edge of the viewBox.
 */
const RADIUS = 46;
/**
 * The circumference, about 289 units. It is the length of the single dash, so shifting the dash by
 * that much hides it entirely.
 */
const LENGTH = 2 * Math.PI * RADIUS;
const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Closes in the time that a recording may take. */
export function RecordingRing({ color }: { color: string }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    // Linear easing keeps the closed share of the ring equal to the share of time used. The shared
    // value keeps its identity between renders, so the effect doesn't run again.
    progress.set(withTiming(1, { duration: MAX_RECORDING_MS, easing: Easing.linear }));
  }, [progress]);
  // At progress 0 the offset is 289 and nothing shows; at 0.5 it is about 144.5, half the ring; at
  // 1 it is 0 and the ring is closed. The rotation by -90 degrees moves the start from the
  // right-hand side to the top.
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
