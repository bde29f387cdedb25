import { useEffect, useState } from 'react';

/** Becomes true so many milliseconds after `isStarted` has. */
export function useIsAfter(delayMs: number, isStarted: boolean): boolean {
  const [isAfter, setIsAfter] = useState(false);
  useEffect(() => {
    if (!isStarted) return;
    const timer = setTimeout(() => setIsAfter(true), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs, isStarted]);
  return isStarted && isAfter;
}
