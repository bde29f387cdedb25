import { appState } from '@/platform/appState/appState';

/** Runs something again and again until the way back that it gives is called. */
export type Tick = (tick: () => void) => () => void;

/**
 * Calls `tick` each second, and at once when the application comes back into view: a sleeping phone keeps no time, so
 * whoever shows a clock reads it anew each time.
 */
export const everySecond: Tick = (tick) => {
  const timer = setInterval(tick, 1000);
  const stopWatching = appState.onChange((state) => {
    if (state === 'active') tick();
  });
  return () => {
    clearInterval(timer);
    stopWatching();
  };
};
