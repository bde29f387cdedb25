import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  useAnimatedStyle,
  useSharedValue,
  type WithSpringConfig,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useWindowSize } from '@/platform/windowSize/windowSize';

import { createDoubleTapGuard } from '../createDoubleTapGuard';

const SPRING: WithSpringConfig = { mass: 1, damping: 20, stiffness: 200 };
/** A sheet let go further down than this closes. */
const DRAG_THRESHOLD = 50;
/** Points a second: a quick flick closes the sheet, however short it is. */
const FLICK_SPEED = 500;
/** Below the distance at which a scroll view takes a touch for itself. */
const DRAG_START = 7;

/** Lets a sheet rise from the bottom edge, follow a finger downwards and leave again. */
export function useSheetMotion() {
  const { height } = useWindowSize();
  const translateY = useSharedValue(height);
  const backdropOpacity = useSharedValue(0);
  const [{ noteChange, isSecondTap }] = useState(createDoubleTapGuard);
  return {
    sheetStyle: useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] })),
    backdropStyle: useAnimatedStyle(() => ({ opacity: backdropOpacity.get() })),
    /** Whether a tap was meant for what the sheet has just covered. */
    isStrayTap: isSecondTap,
    enter() {
      noteChange();
      backdropOpacity.set(withTiming(1, { duration: 200 }));
    },
    /** Follows `enter` as soon as the sheet has its content. */
    rise() {
      translateY.set(withSpring(0, SPRING));
    },
    leave(onGone: () => void) {
      backdropOpacity.set(withTiming(0, { duration: 200 }));
      translateY.set(withTiming(height, { duration: 250 }, () => scheduleOnRN(onGone)));
    },
    /** A drag that begins downwards; one that the system takes away springs back. */
    createDrag: (onLetGo: () => void) =>
      Gesture.Pan()
        .activeOffsetY(DRAG_START)
        .failOffsetY(-DRAG_START)
        .failOffsetX([-2 * DRAG_START, 2 * DRAG_START])
        .onUpdate(({ translationY }) => {
          translateY.set(Math.max(0, translationY));
        })
        .onEnd(({ translationY, velocityY }, isLetGo) => {
          if (isLetGo && (translationY > DRAG_THRESHOLD || velocityY > FLICK_SPEED))
            scheduleOnRN(onLetGo);
          else translateY.set(withSpring(0, SPRING));
        }),
  };
}
