import { useEffect, useRef, useState } from 'react';
import { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { spring } from '@/components/motion';

const FLIP = spring(10, 8);
const PERSPECTIVE = 1000;

interface CardFlipInputs {
  isActive: boolean;
  /** A flip has begun, or the card has left with its back shown. */
  onFlipChange(isFlipped: boolean): void;
}

/** Turns a card between its two faces; one that leaves the screen lies on its front again. */
export function useCardFlip({ isActive, onFlipChange }: CardFlipInputs) {
  const flip = useSharedValue(0);
  const [isFlipped, setIsFlipped] = useState(false);
  const isFlipAnimating = useRef(false);
  const latest = useRef({ isFlipped, onFlipChange });
  useEffect(() => {
    latest.current = { isFlipped, onFlipChange };
  });

  useEffect(() => {
    if (!isActive) return;
    return () => {
      if (!latest.current.isFlipped) return;
      flip.set(0);
      isFlipAnimating.current = false;
      setIsFlipped(false);
      latest.current.onFlipChange(false);
    };
  }, [isActive, flip]);

  return {
    isFlipped,
    /** Does nothing before the last flip has ended. */
    turn(onTurned: () => void) {
      if (isFlipAnimating.current) return;
      const target = !isFlipped;
      const end = () => {
        isFlipAnimating.current = false;
        onTurned();
      };
      isFlipAnimating.current = true;
      flip.set(
        withSpring(target ? 1 : 0, FLIP, (isFinished) => {
          if (isFinished) scheduleOnRN(end);
        }),
      );
      setIsFlipped(target);
      onFlipChange(target);
    },
    frontAnimatedStyle: useAnimatedStyle(() => ({
      opacity: interpolate(flip.get(), [0, 0.5, 1], [1, 0, 0]),
      transform: [{ perspective: PERSPECTIVE }, { rotateY: `${180 * flip.get()}deg` }],
    })),
    backAnimatedStyle: useAnimatedStyle(() => ({
      opacity: interpolate(flip.get(), [0, 0.5, 1], [0, 0, 1]),
      transform: [{ perspective: PERSPECTIVE }, { rotateY: `${180 + 180 * flip.get()}deg` }],
    })),
    /** For what belongs to the front beside the face itself. */
    fadeOutStyle: useAnimatedStyle(() => ({
      opacity: interpolate(flip.get(), [0, 0.6, 1], [1, 0, 0]),
    })),
  };
}
