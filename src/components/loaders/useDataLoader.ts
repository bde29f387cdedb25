import { type DependencyList, useCallback, useLayoutEffect, useRef, useState } from 'react';

export interface DataLoader<T> {
  /** The result of the last load that succeeded. */
  data: T | undefined;
  /** Set until the first load is over. */
  isLoading: boolean;
  error: string | null;
  /** Runs one load; never fails, and stays the same until a dependency changes. */
  reload: () => Promise<void>;
}

/**
 * What a screen loads with one function: its data, a loading flag and an error text.
 * The answer of a load whose dependencies have changed meanwhile is dropped.
 */
export function useDataLoader<T>(
  load: () => Promise<T>,
  dependencies: DependencyList = [],
): DataLoader<T> {
  const [data, setData] = useState<T>();
  const [isLoading, setIsLoading] = useState(true);
  const [error, setError] = useState<string | null>(null);
  const current = useRef<() => Promise<void>>(undefined);

  const reload = useCallback(async function reloadOfTheseDependencies(): Promise<void> {
    const isReplaced = () => current.current !== reloadOfTheseDependencies;
    setIsLoading(true);
    setError(null);
    try {
      const result = await load();
      if (isReplaced()) return;
      setData(result);
    } catch (failure) {
      if (isReplaced()) return;
      setError(failure instanceof Error ? failure.message : '加载失败');
    }
    setIsLoading(false);
    // The caller lists what its load function reads.
    // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo
  }, dependencies);

  useLayoutEffect(() => {
    current.current = reload;
  }, [reload]);

  return { data, isLoading, error, reload };
}
