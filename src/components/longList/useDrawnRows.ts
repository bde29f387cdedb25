import { startTransition, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { chooseRows, type DrawnRows } from './chooseRows';

interface Measures {
  offset?: number;
  height?: number;
  contentHeight?: number;
}

/** In heights of the view. */
const NEAR_END = 0.3;

const isSame = (one: DrawnRows, other: DrawnRows): boolean =>
  one.first === other.first &&
  one.last === other.last &&
  one.above === other.above &&
  one.below === other.below;

/** Follows the scrolling of a list: which rows are to be drawn, and whether the end is near. */
export function useDrawnRows(keys: readonly string[], onNearEnd: () => void) {
  const [heights] = useState(() => new Map<string, number>());
  const [drawn, setDrawn] = useState<DrawnRows | null>(null);
  const view = useRef({ offset: 0, height: 0, contentHeight: 0 });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ keys, onNearEnd });
  useLayoutEffect(() => {
    latest.current = { keys, onNearEnd };
  });

  const follow = useCallback(
    (measures: Measures) => {
      Object.assign(view.current, measures);
      // Not in the time of the frame that is about to be shown.
      timer.current ??= setTimeout(() => {
        timer.current = undefined;
        const { offset, height, contentHeight } = view.current;
        if (height === 0) return; // a browser gives no size to what another screen covers
        const next = chooseRows(latest.current.keys, heights, view.current);
        startTransition(() => setDrawn((now) => (now && isSame(now, next) ? now : next)));
        if (contentHeight - offset - height < NEAR_END * height) latest.current.onNearEnd();
      });
    },
    [heights],
  );
  useEffect(() => follow({}), [keys, follow]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const measureRow = useCallback(
    (key: string, height: number) => {
      if (height > 0) heights.set(key, height);
    },
    [heights],
  );
  return { drawn, follow, measureRow };
}
