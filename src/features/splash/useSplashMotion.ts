/*
 * Runs the splash's motion on three animated values and hands them out for a view to bind to its
 * styles. Opacity and size run together for 800 ms, then the offset goes from 30 to 0 in 600, so
 * all is still after 1400 ms.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { appInfo } from '@/platform/appInfo/appInfo';

/** Everything fades in while the logo grows; then the names slide to their place. */
export function useSplashMotion() {
  // Kept in state with an initialiser, so the same values last through every render and the effect
  // below doesn't start again.
  const [values] = useState(() => ({
    opacity: new Animated.Value(0),
    size: new Animated.Value(0.8),
    offset: new Animated.Value(30),
  }));
  useEffect(() => {
    const to = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, {
        toValue,
        duration,
        useNativeDriver: appInfo.platform === 'android',
      });
    const animation = Animated.sequence([
      Animated.parallel([to(values.opacity, 1, 800), to(values.size, 1, 800)]),
      to(values.offset, 0, 600),
    ]);
    animation.start();
    // Stops the sequence when the component goes, wherever it has got to.
    return () => animation.stop();
  }, [values]);
  return values;
}
