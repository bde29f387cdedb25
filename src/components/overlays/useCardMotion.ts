import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { spring } from '../motion';

export interface CardMotionOptions {
  from?: number;
  tension?: number;
  friction?: number;
  fadeInMs?: number;
  leaveTo?: number;
  leaveMs?: number;
}

/** The way all dialog cards come and go: the dimmed layer fades while the card springs to its size. */
export function useCardMotion({
  from = 0,
  tension = 150,
  friction = 6,
  fadeInMs = 200,
  leaveTo = 0.8,
  leaveMs = 150,
}: CardMotionOptions = {}) {
  const size = useSharedValue(from);
  const opacity = useSharedValue(0);
  return {
    overlayStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    cardStyle: useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] })),
    /** Starts over, also while the card is leaving. */
    enter() {
      cancelAnimation(size);
      cancelAnimation(opacity);
      size.set(from);
      opacity.set(0);
      size.set(withSpring(1, spring(tension, friction)));
      opacity.set(withTiming(1, { duration: fadeInMs }));
    },
    /** `onGone` runs once, when the card has left or a new entrance has cut it short. */
    leave(onGone: () => void) {
      const timing = { duration: leaveMs, easing: Easing.out(Easing.quad) };
      size.set(withTiming(leaveTo, timing));
      opacity.set(
        withTiming(0, timing, () => {
          scheduleOnRN(onGone);
        }),
      );
    },
  };
}
