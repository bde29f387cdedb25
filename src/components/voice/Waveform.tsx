import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';

const BARS = 20;
const LOWEST = 0.15;

/** How high a bar stands for the levels so far: the newest is at the right once there are enough. */
export function barScale(history: readonly number[], bar: number, bars = BARS): number {
  'worklet';
  const level = history[Math.max(0, history.length - bars) + bar] ?? 0;
  return LOWEST + (1 - LOWEST) * level;
}

interface WaveformProps {
  history: SharedValue<number[]>;
  color: string;
  bars?: number;
}

export const Waveform = ({ bars = BARS, ...look }: WaveformProps) => (
  <View style={styles.row}>
    {Array.from({ length: bars }, (_, bar) => (
      <Bar key={bar} bar={bar} bars={bars} {...look} />
    ))}
  </View>
);

function Bar({ bar, bars, history, color }: WaveformProps & { bar: number }) {
  const height = useAnimatedStyle(() => ({
    transform: [{ scaleY: withTiming(barScale(history.get(), bar, bars), { duration: 50 }) }],
  }));
  return <Animated.View style={[styles.bar, { backgroundColor: color }, height]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  bar: { width: 3, height: 40, borderRadius: 1.5 },
});
