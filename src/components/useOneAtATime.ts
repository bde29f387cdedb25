import { useRef, useState } from 'react';

/** Whether an action runs, and the way to run it; the guard holds before the next drawing, too. */
export function useOneAtATime() {
  const [isRunning, setIsRunning] = useState(false);
  const guard = useRef(false);
  const run = async (action: () => Promise<void>) => {
    if (guard.current) return;
    guard.current = true;
    setIsRunning(true);
    try {
      await action();
    } finally {
      guard.current = false;
      setIsRunning(false);
    }
  };
  return [isRunning, run] as const;
}
