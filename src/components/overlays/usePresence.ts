import { useEffect, useLayoutEffect, useRef, useState } from 'react';

/** Whether an overlay is drawn: from its opening until it has left the screen. */
export function usePresence(isOpen: boolean, onClosed: (() => void) | undefined) {
  const [isThere, setIsThere] = useState(isOpen);
  if (isOpen && !isThere) setIsThere(true);
  return {
    isThere,
    onGone() {
      setIsThere(false);
      onClosed?.();
    },
  };
}

interface Motion {
  enter(): void;
  leave(onGone: () => void): void;
}

/** Plays the entrance and the exit. `onGone` isn't called when the overlay is opened again or removed meanwhile. */
export function usePassage(isOpen: boolean, motion: Motion, onGone: () => void) {
  const latest = useRef(onGone);
  useLayoutEffect(() => {
    latest.current = onGone;
  });
  useEffect(() => {
    if (isOpen) return motion.enter();
    let isLeaving = true;
    motion.leave(() => {
      if (isLeaving) latest.current();
    });
    return () => {
      isLeaving = false;
    };
    // Only opening and closing move it.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isOpen]);
}
