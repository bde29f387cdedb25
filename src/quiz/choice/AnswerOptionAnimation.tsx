/*
 * Wraps an answer option and moves it once the question is answered, through two shared values
 * that feed one transform. The right option swells even if it was not chosen; a wrong one shakes
 * only if it was.
 */
import { type ReactNode, useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { spring } from '@/components/motion';

interface AnswerOptionAnimationProps {
  /** The question is answered. */
  isRevealed: boolean;
  isCorrectAnswer: boolean;
  isSelected: boolean;
  children: ReactNode;
}

/**
 * Six steps of 50 ms, 300 ms in all. The last has to be 0, or the option would stay displaced.
 */
const SHAKE = [-8, 8, -6, 6, -4, 0].map((offset) => withTiming(offset, { duration: 50 }));

/** Lets the right option swell for a moment, and shakes a wrong choice. */
export function AnswerOptionAnimation({
  isRevealed,
  isCorrectAnswer,
  isSelected,
  children,
}: AnswerOptionAnimationProps) {
  const size = useSharedValue(1);
  const offset = useSharedValue(0);
  useEffect(() => {
    // Nothing moves before the answer; an option first drawn when already revealed moves at once.
    if (!isRevealed) return;
    if (isCorrectAnswer)
      size.set(
        withSequence(
          withTiming(1.06, { duration: 120, easing: Easing.out(Easing.quad) }),
          withSpring(1, spring(80, 4)),
        ),
      );
    else if (isSelected) offset.set(withSequence(...SHAKE));
  }, [isRevealed, isCorrectAnswer, isSelected, size, offset]);
  const motion = useAnimatedStyle(() => ({
    transform: [{ translateX: offset.get() }, { scale: size.get() }],
  }));
  return <Animated.View style={motion}>{children}</Animated.View>;
}
