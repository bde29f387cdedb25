import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Fetches again each time the calling screen comes back into view. */
export function useRefreshOnFocus(refetch: () => unknown): void {
  const isFocused = useIsFocused();
  const isFirstTime = useRef(true);
  // Only coming into view counts: a new `refetch` while the screen is shown must not fetch.
  const refresh = useEffectEvent(() => void refetch());

  useEffect(() => {
    if (!isFocused) return;
    if (isFirstTime.current) isFirstTime.current = false;
    else refresh();
  }, [isFocused]);
}
