import { useCallback, useLayoutEffect, useRef } from 'react';

import { useEachVisit } from '@/navigation/useEachVisit';

/** Fetches again each time the calling screen comes back into view; the screen isn't drawn again for it. */
export function useRefreshOnFocus(refetch: () => unknown): void {
  const isFirstTime = useRef(true);
  // Only coming into view counts: a new `refetch` while the screen is shown must not fetch.
  const latest = useRef(refetch);
  useLayoutEffect(() => {
    latest.current = refetch;
  });

  useEachVisit(
    useCallback(() => {
      if (isFirstTime.current) isFirstTime.current = false;
      else void latest.current();
    }, []),
  );
}
