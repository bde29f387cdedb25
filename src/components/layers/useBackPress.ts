import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';

import { backButton } from '@/platform/backButton/backButton';

/** Gives a function that begins to answer the system's back button and returns what ends it. */
export function useBackListener(onBack: () => void): () => () => void {
  const latest = useRef(onBack);
  useLayoutEffect(() => {
    latest.current = onBack;
  });
  return useCallback(
    () =>
      backButton.onPress(() => {
        latest.current();
        return true;
      }),
    [],
  );
}

/** Answers the system's back button while the calling view is there. */
export function useBackPress(onBack: () => void): void {
  const listen = useBackListener(onBack);
  useEffect(listen, [listen]);
}
