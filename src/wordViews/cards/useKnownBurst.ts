/*
 * Holds the state and the shared animation values for a mastered card, along with the `start` that
 * sets them off. Starting locks the host, makes new particles and runs the scale, color, icon and
 * particle animations side by side. When the particle run finishes, the flag falls, which releases
 * the host and lets the values settle on `isMastered` again.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Easing,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { spring } from '@/components/motion';
import { useWindowSize } from '@/platform/windowSize/windowSize';

import { ANIMATION_DURATION, generateParticles, type StarParticle } from './particles';

const EASING = Easing.inOut(Easing.ease);

/** The answer to "mastered": the button springs and turns green while stars rise. */
export function useKnownBurst(
  isMastered: boolean,
  onKnownAnimatingChange: (isAnimating: boolean) => void,
) {
  const { width } = useWindowSize();
  const [isKnownAnimating, setIsKnownAnimating] = useState(false);
  const [particles, setParticles] = useState<readonly StarParticle[]>([]);
  const particleAnim = useSharedValue(0);
  const buttonColorAnim = useSharedValue(isMastered ? 1 : 0);
  const buttonScaleAnim = useSharedValue(1);
  const iconAnim = useSharedValue(isMastered ? 1 : 0);

  // It may be mastered elsewhere, learned after all, or not have been stored.
  useEffect(() => {
    // While the burst runs, its timings own both values, and writing 1 here would cut the fade
    // short. The effect runs again once the flag falls, so a change made meanwhile is picked up
    // then.
    if (isKnownAnimating) return;
    buttonColorAnim.set(isMastered ? 1 : 0);
    iconAnim.set(isMastered ? 1 : 0);
  }, [isMastered, isKnownAnimating, buttonColorAnim, iconAnim]);

  // The ref lets the cleanup below call the newest callback without depending on it. As a
  // dependency, a callback made anew on each render would run that cleanup and report false in
  // mid-burst.
  const tellHost = useRef(onKnownAnimatingChange);
  useEffect(() => {
    tellHost.current = onKnownAnimatingChange;
  });
  // A card that is taken away in the middle leaves nothing locked.
  useEffect(() => {
    // The cleanup runs when the flag falls as well as on unmount, so `end` need not tell the host
    // itself.
    if (!isKnownAnimating) return;
    return () => tellHost.current(false);
  }, [isKnownAnimating]);

  const end = () => setIsKnownAnimating(false);

  return {
    isKnownAnimating,
    isMarkedKnown: isMastered && !isKnownAnimating,
    particles,
    particleAnim,
    buttonColorAnim,
    buttonScaleAnim,
    iconAnim,
    start() {
      setIsKnownAnimating(true);
      onKnownAnimatingChange(true);
      setParticles(generateParticles(width));
      const rise = (duration: number) => withTiming(1, { duration, easing: EASING });
      particleAnim.set(0);
      buttonColorAnim.set(0);
      iconAnim.set(0);
      buttonScaleAnim.set(
        withSequence(
          withTiming(0.9, { duration: 120 }),
          withSpring(1.05, spring(180, 5)),
          withTiming(1, { duration: 200 }),
        ),
      );
      buttonColorAnim.set(rise(800));
      iconAnim.set(rise(600));
      // The longest of the three.
      particleAnim.set(
        withTiming(1, { duration: ANIMATION_DURATION, easing: EASING }, (isFinished) => {
          // The callback runs on the UI thread, so the state change has to be sent over to the JS
          // thread. A cancelled animation reports false and leaves the flag alone.
          if (isFinished) scheduleOnRN(end);
        }),
      );
    },
  };
}
