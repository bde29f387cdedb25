import { type ReactNode, useDeferredValue } from 'react';

/**
 * Draws its children right after what is around them, in small steps. So a tap is answered at once, however
 * much comes with it.
 */
export const Later = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) ? children : null;
