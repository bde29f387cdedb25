import type { DependencyList } from 'react';

import { useEachVisit } from '@/navigation/useEachVisit';

import { type DataLoader, type Loaded, useDataLoader } from './useDataLoader';

/** Loads every time the screen comes into view, and when a dependency changes while it is. */
export function useFocusLoader<T>(
  load: () => Promise<T>,
  dependencies: DependencyList = [],
): DataLoader<Loaded<T>> {
  const loader = useDataLoader(load, dependencies);
  useEachVisit(loader.reload);
  return loader;
}
