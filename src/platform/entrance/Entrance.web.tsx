import { View, type ViewStyle } from 'react-native';

import type { EntranceProps } from './types';

/** The browser's own animation: it stays smooth while the page's code is being loaded. */
export function Entrance({ from, durationMs, delayMs = 0, style, children }: EntranceProps) {
  const { opacity = 1, scale = 1, translateY = 0 } = from;
  const motion = {
    animationKeyframes: {
      from: { opacity, transform: [{ scale }, { translateY }] },
      to: { opacity: 1, transform: [{ scale: 1 }, { translateY: 0 }] },
    },
    animationDuration: `${durationMs}ms`,
    animationDelay: `${delayMs}ms`,
    animationFillMode: 'both',
    animationTimingFunction: 'ease-in-out',
  };
  // React Native's types don't know the browser's styles.
  return <View style={[style, motion as ViewStyle]}>{children}</View>;
}
