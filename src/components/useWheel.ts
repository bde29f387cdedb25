import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

/** A wheel that hasn't moved for this long stands still; a browser doesn't say so by itself. */
const REST_MS = 120;

interface WheelMotion {
  length: number;
  /** Below 0: none of the items. */
  index: number;
  rowHeight: number;
  onTurn?(index: number): void;
  onRest?(index: number): void;
  onTurningChange?(isTurning: boolean): void;
}

/** Keeps a scroll view on the chosen item, and tells which one the learner turns it to. */
export function useWheel(scroller: RefObject<ScrollView | null>, wheel: WheelMotion) {
  const { index, rowHeight } = wheel;
  const [start] = useState(Math.max(0, index) * rowHeight);
  const [middle, setMiddle] = useState(Math.max(0, index));
  const [followed, setFollowed] = useState(index);
  if (followed !== index) {
    setFollowed(index);
    if (index >= 0) setMiddle(index);
  }

  const latest = useRef(wheel);
  useLayoutEffect(() => {
    latest.current = wheel;
  });
  const offset = useRef(start);
  const isHeld = useRef(false);
  const isTurning = useRef(false);
  const isSnapping = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useLayoutEffect(() => () => clearTimeout(rest.current), []);

  // Whoever turns the wheel is not interrupted.
  useLayoutEffect(() => {
    if (index >= 0 && !isTurning.current)
      scroller.current?.scrollTo({ y: index * rowHeight, animated: false });
  }, [scroller, index, rowHeight]);

  const itemAt = (y: number) =>
    Math.min(latest.current.length - 1, Math.max(0, Math.round(y / rowHeight)));

  function stop() {
    const { index: chosen, onRest, onTurningChange } = latest.current;
    const item = itemAt(offset.current);
    if (item !== chosen) onRest?.(item);
    onTurningChange?.(false);
    const whole = item * rowHeight;
    // A browser stops between two items; this last piece of the way ends here as well.
    isSnapping.current = !isSnapping.current && Math.abs(whole - offset.current) >= 1;
    isTurning.current = isSnapping.current;
    if (!isSnapping.current) return;
    scroller.current?.scrollTo({ y: whole, animated: true });
    waitForRest();
  }
  function waitForRest() {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      if (isTurning.current && !isHeld.current) stop();
    }, REST_MS);
  }
  const hold = () => {
    isHeld.current = true;
    isSnapping.current = false;
  };
  const letGo = () => {
    isHeld.current = false;
    waitForRest();
  };

  return {
    start,
    middle: Math.min(middle, wheel.length - 1),
    touches: { onTouchStart: hold, onTouchEnd: letGo, onTouchCancel: letGo },
    // Android takes the touch away from the view when it begins to scroll, and tells of a drag instead.
    drags: { onScrollBeginDrag: hold, onScrollEndDrag: letGo },
    follow(y: number) {
      offset.current = y;
      const item = itemAt(y);
      // The wheel also comes by here when it follows its value.
      if (!isTurning.current && !isHeld.current && Math.abs(y - index * rowHeight) < 1) return;
      if (!isTurning.current) wheel.onTurningChange?.(true);
      isTurning.current = true;
      waitForRest();
      if (item === middle) return;
      setMiddle(item);
      wheel.onTurn?.(item);
    },
  };
}
