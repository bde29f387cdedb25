import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  type WithSpringConfig,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useWindowSize } from '@/platform/windowSize/windowSize';

/** Comes to rest quickly and without swinging past the page. */
const SETTLE: WithSpringConfig = { mass: 1, stiffness: 280, damping: 34, overshootClamping: true };
/** Below the distance at which a touch counts as a tap no more. */
const DRAG_START = 8;
/** A page is turned when the finger, going on for this time, would have moved it this far. */
const LOOK_AHEAD_S = 0.4;
const TURNS_FROM = 0.3;
/** How much of a drag beyond the first or the last page is followed. */
const GIVE = 0.3;
/** The buttons work again so long after a drag, though the page may still be moving. */
const SCROLL_END_MS = 100;

interface CardPagerInputs {
  count: number;
  initialIndex: number;
  onIndexChange?(index: number): void;
}

/**
 * Moves a pile of full-height pages with the finger, one page at a swipe. It can be caught and moved on before
 * it has come to rest, and is locked while a card shows its back or answers "mastered".
 */
export function useCardPager({ count, initialIndex, onIndexChange }: CardPagerInputs) {
  const { height } = useWindowSize();
  const [cardHeight, setCardHeight] = useState(height);
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  const [motion, setMotion] = useState<'rest' | 'drag' | 'settling'>('rest');
  const [isCardFlipped, setIsCardFlipped] = useState(false);
  const [isKnownAnimating, setIsKnownAnimating] = useState(false);
  // In pages, so that they hold for any height.
  const position = useSharedValue(initialIndex);
  const dragStart = useSharedValue(initialIndex);
  /** Where the pile rests, or will when nobody touches it. */
  const target = useSharedValue(initialIndex);
  // Beside the state, which counts only from the next drawing on.
  const isFlippedNow = useSharedValue(false);
  const isAnimatingNow = useSharedValue(false);

  useEffect(() => {
    if (motion !== 'settling') return;
    const timer = setTimeout(() => setMotion('rest'), SCROLL_END_MS);
    return () => clearTimeout(timer);
  }, [motion]);
  const handleScrollBeginDrag = () => setMotion('drag');
  const handleScrollEndDrag = () => setMotion('settling');
  const handleMomentumScrollEnd = () => setMotion((now) => (now === 'drag' ? now : 'rest'));

  const handlePage = (index: number) => {
    setCurrentIndex(index);
    onIndexChange?.(index);
  };
  // The first page of which at least half is seen.
  useAnimatedReaction(
    () => Math.max(0, Math.ceil(position.get() - 0.5)),
    (index, previous) => {
      if (previous !== null && index !== previous) scheduleOnRN(handlePage, index);
    },
  );

  function settleOn(page: number, velocity = 0) {
    'worklet';
    target.set(page);
    position.set(
      withSpring(page, { ...SETTLE, velocity }, (isFinished) => {
        if (isFinished) scheduleOnRN(handleMomentumScrollEnd);
      }),
    );
  }

  const last = Math.max(0, count - 1);
  const gesture = Gesture.Pan()
    .enabled(!isCardFlipped && !isKnownAnimating)
    .activeOffsetY([-DRAG_START, DRAG_START])
    .failOffsetX([-3 * DRAG_START, 3 * DRAG_START])
    .onStart(() => {
      dragStart.set(position.get());
      scheduleOnRN(handleScrollBeginDrag);
    })
    .onUpdate(({ translationY }) => {
      if (isFlippedNow.get() || isAnimatingNow.get()) return;
      const to = dragStart.get() - translationY / cardHeight;
      if (to < 0) position.set(to * GIVE);
      else if (to > last) position.set(last + (to - last) * GIVE);
      else position.set(to);
    })
    .onEnd(({ translationY, velocityY }, isLetGo) => {
      scheduleOnRN(handleScrollEndDrag);
      const isLocked = isFlippedNow.get() || isAnimatingNow.get();
      const aim = -(translationY + velocityY * LOOK_AHEAD_S) / cardHeight;
      const turn = !isLetGo || isLocked || Math.abs(aim) < TURNS_FROM ? 0 : Math.sign(aim);
      settleOn(Math.min(last, Math.max(0, target.get() + turn)), -velocityY / cardHeight);
    });

  return {
    gesture,
    pileStyle: useAnimatedStyle(() => ({
      transform: [{ translateY: -position.get() * cardHeight }],
    })),
    cardHeight,
    currentIndex,
    isScrolling: motion !== 'rest',
    handleLayout: ({ nativeEvent }: LayoutChangeEvent) => setCardHeight(nativeEvent.layout.height),
    /** For those who can't swipe. */
    handleNext() {
      if (isCardFlipped || isKnownAnimating || target.get() >= last) return;
      settleOn(target.get() + 1);
    },
    handleFlipChange(isFlipped: boolean) {
      isFlippedNow.set(isFlipped);
      setIsCardFlipped(isFlipped);
    },
    handleKnownAnimatingChange(isAnimating: boolean) {
      isAnimatingNow.set(isAnimating);
      setIsKnownAnimating(isAnimating);
    },
  };
}
