/*
 * Draws a row of thin bars that stand still or, while isPlaying is set, stretch and shrink without
 * end. Switching isPlaying swaps plain views for DancingBars, so mounting starts the animations
 * and unmounting stops them.
 */
import { memo, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { useTheme } from '@/theme';

/**
 * Resting heights, one for each bar; a further entry adds a bar.
 */
const HEIGHTS = [10, 14, 8, 16, 12];

interface VoiceWaveformProps {
  isPlaying: boolean;
  color?: string;
}

/** Five bars that dance while a voice message plays. */
export const VoiceWaveform = memo(function VoiceWaveform({ isPlaying, color }: VoiceWaveformProps) {
  const { theme } = useTheme();
  const backgroundColor = color ?? theme.colors.text.inverse;
  return (
    <View style={styles.row} aria-hidden>
      {HEIGHTS.map((height, bar) => {
        const style = [styles.bar, { height, backgroundColor }];
        // A long chat holds many recordings: only the one that plays pays for animations.
        return isPlaying ? (
          <DancingBar key={bar} style={style} stepMs={150 + 50 * bar} />
        ) : (
          <View key={bar} style={style} />
        );
      })}
    </View>
  );
});

interface DancingBarProps {
  style: StyleProp<ViewStyle>;
  /**
   * Time for one stretch or one shrink. It grows from 150 for the first bar to 350 for the fifth,
   * so the bars drift out of step.
   */
  stepMs: number;
}

function DancingBar({ style, stepMs }: DancingBarProps) {
  const size = useSharedValue(1);
  const motion = useAnimatedStyle(() => ({ transform: [{ scaleY: size.get() }] }));
  useEffect(() => {
    // The low scale lies from 0.5 up to 1 and the high one from 1 up to 1.5, so a bar of 16 never
    // leaves the range from 8 to 24.
    const low = 0.5 + Math.random() / 2;
    const high = 1 + Math.random() / 2;
    const step = { duration: stepMs };
    // A count of -1 repeats forever, which is why the cleanup has to cancel the animation.
    size.set(withRepeat(withSequence(withTiming(low, step), withTiming(high, step)), -1));
    return () => cancelAnimation(size);
  }, [size, stepMs]);
  return <Animated.View style={[style, motion]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  bar: { width: 3, borderRadius: 1.5, opacity: 0.8 },
});
