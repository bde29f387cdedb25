import { useFocusEffect } from '@react-navigation/native';
import { type DependencyList, useCallback } from 'react';

import { type DataLoader, type Loaded, useDataLoader } from './useDataLoader';

/** Loads every time the screen comes into view, and when a dependency changes while it is. */
export function useFocusLoader<T>(
  load: () => Promise<T>,
  dependencies: DependencyList = [],
): DataLoader<Loaded<T>> {
  const loader = useDataLoader(load, dependencies);
  const { reload } = loader;
  useFocusEffect(
    useCallback(() => {
      void reload();
    }, [reload]),
  );
  return loader;
}
