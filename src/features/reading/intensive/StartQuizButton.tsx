/*
 * Wraps the button in a view that shrinks to 96% on touch and springs back, while the press itself
 * stays with Button.
 */
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { Button } from '@/components/Button';
import { spring } from '@/components/motion';

interface StartQuizButtonProps {
  label: string;
  onPress(): void;
}

/** Gives way a little under the finger. */
export function StartQuizButton({ label, onPress }: StartQuizButtonProps) {
  const size = useSharedValue(1);
  const motion = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));
  // A touch that is cancelled sends no end event, so without onTouchCancel the button would stay
  // small.
  return (
    <Animated.View
      style={motion}
      onTouchStart={() => size.set(withSpring(0.96, spring(120, 6)))}
      onTouchEnd={() => size.set(withSpring(1, spring(80, 4)))}
      onTouchCancel={() => size.set(withSpring(1, spring(80, 4)))}
    >
      <Button label={label} onPress={onPress} />
    </Animated.View>
  );
}
