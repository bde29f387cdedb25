import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/**
 * Runs `visit` every time the calling screen comes into view, and when `visit` changes while it is. The screen
 * shows first: what is read and fetched for it must not hold it up.
 */
export function useEachVisit(visit: () => unknown): void {
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(visit);
      return () => clearTimeout(timer);
    }, [visit]),
  );
}
