import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { getTrackColor, useTheme } from '@/theme';

interface ProgressBarProps {
  /** 0 to 1. */
  progress: number;
  height?: number;
  /** In place of the theme's primary colour. */
  color?: string;
  /** In place of the usual calm line, on a coloured ground. */
  trackColor?: string;
}

/** How far a run has come; it grows smoothly. */
export function ProgressBar({ progress, height = 8, color, trackColor }: ProgressBarProps) {
  const { colors } = useTheme().theme;
  const shown = useSharedValue(progress);
  useEffect(() => {
    shown.set(withTiming(progress, { duration: 250 }));
  }, [progress, shown]);
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: `${(shown.get() - 1) * 100}%` }],
  }));
  const rounded = { height, borderRadius: height / 2 };
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
      style={[styles.track, rounded, { backgroundColor: trackColor ?? getTrackColor(colors) }]}
    >
      <Animated.View style={[rounded, { backgroundColor: color ?? colors.primary }, place]} />
    </View>
  );
}

const styles = StyleSheet.create({ track: { overflow: 'hidden' } });
