import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { useTheme } from '@/theme';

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
      {HEIGHTS.map((height, bar) => (
        <Bar key={bar} {...{ isPlaying, height, backgroundColor }} stepMs={150 + 50 * bar} />
      ))}
    </View>
  );
});

interface BarProps {
  isPlaying: boolean;
  height: number;
  backgroundColor: string;
  stepMs: number;
}

function Bar({ isPlaying, height, backgroundColor, stepMs }: BarProps) {
  const size = useSharedValue(1);
  const motion = useAnimatedStyle(() => ({ transform: [{ scaleY: size.get() }] }));
  useEffect(() => {
    if (!isPlaying) return;
    const low = 0.5 + Math.random() / 2;
    const high = 1 + Math.random() / 2;
    const step = { duration: stepMs };
    size.set(withRepeat(withSequence(withTiming(low, step), withTiming(high, step)), -1));
    return () => {
      cancelAnimation(size);
      size.set(1);
    };
  }, [isPlaying, size, stepMs]);
  return <Animated.View style={[styles.bar, { height, backgroundColor }, motion]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  bar: { width: 3, borderRadius: 1.5, opacity: 0.8 },
});
