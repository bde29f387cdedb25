/*
 * Moves a view from its starting look to its final one by running a single value from 0 to 1;
 * opacity, scale and offset are all interpolated from it.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import type { EntranceProps } from './types';

export function Entrance({ from, durationMs, delayMs = 0, style, children }: EntranceProps) {
  // Kept in state so that a new render doesn't start again from 0.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: durationMs,
      delay: delayMs,
      useNativeDriver: true,
    });
    animation.start();
    return () => animation.stop();
  }, [delayMs, durationMs, progress]);
  // A left-out opacity or scale runs from 1 to 1 and so stays still.
  const between = (start = 1, end = 1) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  const motion = {
    opacity: between(from.opacity),
    transform: [{ scale: between(from.scale) }, { translateY: between(from.translateY ?? 0, 0) }],
  };
  return <Animated.View style={[style, motion]}>{children}</Animated.View>;
}
