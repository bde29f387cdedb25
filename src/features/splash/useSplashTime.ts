import { useEffect, useRef } from 'react';

import { statusBar } from '@/platform/statusBar/statusBar';

/** Hides the status bar while the splash shows; completes once, unless the splash is removed before. */
export function useSplashTime(onComplete: () => void, duration: number): void {
  const complete = useRef(onComplete);
  useEffect(() => {
    complete.current = onComplete;
  });
  useEffect(() => {
    statusBar.setHidden(true);
    const timer = setTimeout(() => {
      statusBar.setHidden(false);
      complete.current();
    }, duration);
    return () => {
      clearTimeout(timer);
      statusBar.setHidden(false);
    };
  }, [duration]);
}
