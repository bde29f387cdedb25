/*
 * Runs the entrance, swing, timed end and exit of a celebration for the component that draws it. A
 * new celebration in the store starts all of it over; close plays the exit, and the store is
 * emptied only after that.
 */
import { useEffect, useRef } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { useCelebrationStore } from '@/stores/celebrationStore';

import { useCardMotion } from './useCardMotion';

const SHOWN_MS = 5000;

/** Shows the newest celebration and ends it by itself. */
export function useLevelUpCelebration() {
  const celebration = useCelebrationStore((state) => state.current);
  const motion = useCardMotion({
    from: 0.5,
    tension: 80,
    friction: 6,
    fadeInMs: 250,
    leaveTo: 0.5,
    leaveMs: 200,
  });
  const swing = useSharedValue(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const closing = useRef<object>(undefined);

  function close() {
    // The timer and a tap may both ask to close. The first one wins, since closing stays set until
    // the effect clears it for the next celebration; a second leave would start the exit again.
    if (!celebration || closing.current) return;
    closing.current = celebration;
    clearTimeout(timer.current);
    motion.leave(() => {
      const store = useCelebrationStore.getState();
      // A celebration that arrived during the exit has its own entrance and end.
      if (store.current === celebration) store.dismiss();
    });
  }

  useEffect(() => {
    closing.current = undefined;
    if (!celebration) return;
    motion.enter();
    swing.set(0);
    const to = (side: number, duration: number) => withTiming(side, { duration });
    swing.set(withDelay(200, withSequence(to(1, 150), to(-1, 300), to(1, 300), to(0, 150))));
    timer.current = setTimeout(close, SHOWN_MS);
    return () => clearTimeout(timer.current);
    // Only a new celebration starts over.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [celebration]);

  const swingStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${swing.get() * 8}deg` }],
  }));
  return { celebration, motion, swingStyle, close };
}
