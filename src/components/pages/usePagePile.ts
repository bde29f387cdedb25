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

import { DOUBLE_TAP_MS } from '../createDoubleTapGuard';
import { getPageTurn, now } from './pageTurn';

/** Comes to rest quickly and without swinging past the page. */
const SETTLE: WithSpringConfig = {
  mass: 1,
  stiffness: 280,
  damping: 34,
  overshootClamping: true,
  energyThreshold: 1e-5,
};
/** Below this distance a touch is a tap. */
const DRAG_START = 8;
/** How much of a drag beyond the first or the last page is followed. */
const GIVE = 0.3;
/** In pages; with half of it seen, a page is the current one. */
const SLIDE = 0.4;
/** The buttons work again so long after a motion began, though the page may still be moving. */
const REST_AFTER_MS = {
  /** The finger was lifted. */
  settling: 100,
  /** The page came by a tap: a second one, made to be sure, must not press a button of the new page. */
  turning: DOUBLE_TAP_MS,
};

export interface PagePileInputs {
  count: number;
  initialIndex: number;
  onIndexChange?(index: number): void;
}

/**
 * Moves a pile of full-height pages with the finger: one page a swipe, however quickly they follow each other. It
 * is locked while a card shows its back or answers "mastered".
 */
export function usePagePile({ count, initialIndex, onIndexChange }: PagePileInputs) {
  const { height } = useWindowSize();
  const [pageHeight, setPageHeight] = useState(height);
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  const [motion, setMotion] = useState<'rest' | 'drag' | keyof typeof REST_AFTER_MS>('turning');
  const [isCardFlipped, setIsCardFlipped] = useState(false);
  const [isKnownAnimating, setIsKnownAnimating] = useState(false);
  // In pages, so that they hold for any height.
  const position = useSharedValue(initialIndex);
  /** Where the pile rests, or will when nobody touches it. */
  const target = useSharedValue(initialIndex);
  const drag = useSharedValue({ from: 0, y: 0, startedAt: 0 });
  // Beside the state, which counts only from the next drawing on.
  const isFlippedNow = useSharedValue(false);
  const isAnimatingNow = useSharedValue(false);

  useEffect(() => {
    if (motion === 'rest' || motion === 'drag') return;
    const timer = setTimeout(() => setMotion('rest'), REST_AFTER_MS[motion]);
    return () => clearTimeout(timer);
  }, [motion]);
  const handleScrollBeginDrag = () => setMotion('drag');
  const handleScrollEndDrag = () => setMotion('settling');
  const handleMomentumScrollEnd = () => setMotion((now) => (now === 'settling' ? 'rest' : now));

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

  const last = Math.max(0, count - 1);
  function settleOn(page: number, velocity = 0) {
    'worklet';
    const reached = Math.min(last, Math.max(0, page));
    target.set(reached);
    position.set(
      withSpring(reached, { ...SETTLE, velocity }, (isFinished) => {
        if (isFinished) scheduleOnRN(handleMomentumScrollEnd);
      }),
    );
  }

  function goTo(page: number) {
    if (isFlippedNow.get() || isAnimatingNow.get()) return;
    const way = page - target.get();
    if (way !== 0) setMotion('turning');
    // The cards between are left out, and so is their sound: the far page only slides into place.
    if (Math.abs(way) > 1) position.set(page - Math.sign(way) * SLIDE);
    settleOn(page);
  }

  const gesture = Gesture.Pan()
    .enabled(!isCardFlipped && !isKnownAnimating)
    .activeOffsetY([-DRAG_START, DRAG_START])
    .failOffsetX([-3 * DRAG_START, 3 * DRAG_START])
    .onBegin(({ absoluteY }) => {
      drag.set({ from: position.get(), y: absoluteY, startedAt: now() });
    })
    .onStart(() => {
      scheduleOnRN(handleScrollBeginDrag);
    })
    .onUpdate(({ absoluteY }) => {
      if (isFlippedNow.get() || isAnimatingNow.get()) return;
      const { from, y } = drag.get();
      const to = from - (absoluteY - y) / pageHeight;
      if (to < 0) position.set(to * GIVE);
      else if (to > last) position.set(last + (to - last) * GIVE);
      else position.set(to);
    })
    .onEnd(({ absoluteY, velocityY }, isLetGo) => {
      scheduleOnRN(handleScrollEndDrag);
      const { y, startedAt } = drag.get();
      const durationMs = now() - startedAt;
      const { turn, speed } = getPageTurn(
        { distance: absoluteY - y, durationMs, endSpeed: velocityY },
        pageHeight,
      );
      const isFree = isLetGo && !isFlippedNow.get() && !isAnimatingNow.get();
      settleOn(target.get() + (isFree ? turn : 0), speed);
    });

  return {
    gesture,
    pileStyle: useAnimatedStyle(() => ({
      transform: [{ translateY: -position.get() * pageHeight }],
    })),
    pageHeight,
    currentIndex,
    isScrolling: motion !== 'rest',
    handleLayout: ({ nativeEvent }: LayoutChangeEvent) => setPageHeight(nativeEvent.layout.height),
    /** For those who can't swipe. */
    handleNext() {
      if (motion !== 'turning') goTo(target.get() + 1);
    },
    goTo,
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
