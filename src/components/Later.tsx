import { type ReactNode, useDeferredValue, useLayoutEffect } from 'react';

interface LaterProps {
  children: ReactNode;
  /** The children are there now; the function stays the same. */
  onDrawn?: () => void;
}

/**
 * Draws its children right after what is around them, in small steps. So a tap is answered at once, however
 * much comes with it.
 */
export function Later({ children, onDrawn }: LaterProps) {
  const isDue = useDeferredValue(true, false);
  useLayoutEffect(() => {
    if (isDue) onDrawn?.();
  }, [isDue, onDrawn]);
  return isDue ? children : null;
}
