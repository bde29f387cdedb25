import { type DependencyList, useCallback, useLayoutEffect, useRef, useState } from 'react';

import type { ApiResponse } from '@/api/http';
import { isAppError } from '@/api/errors';
import { unwrapReply } from '@/api/unwrapReply';

/** What a load function gives; of a server's reply its data. */
export type Loaded<T> = T extends ApiResponse<infer Data> ? Data : T;

export interface DataLoader<T> {
  /** The result of the last load that succeeded. */
  data: T | undefined;
  /** Set until the first load is over. */
  isLoading: boolean;
  error: string | null;
  /** The last load failed because the server could not be reached. */
  isOffline: boolean;
  /** Runs one load; never fails, and stays the same until a dependency changes. */
  reload: () => Promise<void>;
}

interface Failure {
  message: string;
  isOffline: boolean;
}

const isReply = (result: unknown): result is ApiResponse =>
  typeof result === 'object' &&
  result !== null &&
  'success' in result &&
  typeof result.success === 'boolean';

/** A reply that says no is a failure like any other. */
function unwrap<T>(result: T): Loaded<T> {
  if (!isReply(result)) return result as Loaded<T>;
  return unwrapReply({ ...result, message: result.message || result.error }) as Loaded<T>;
}

/**
 * What a screen loads with one function: its data, a loading flag and an error text. The function may
 * hand on a server's reply as it comes: `data` is then the reply's data.
 * The answer of a load whose dependencies have changed meanwhile is dropped.
 */
export function useDataLoader<T>(
  load: () => Promise<T>,
  dependencies: DependencyList = [],
): DataLoader<Loaded<T>> {
  const [data, setData] = useState<Loaded<T>>();
  const [isLoading, setIsLoading] = useState(true);
  const [failure, setFailure] = useState<Failure | null>(null);
  const current = useRef<() => Promise<void>>(undefined);

  const reload = useCallback(async function reloadOfTheseDependencies(): Promise<void> {
    const isReplaced = () => current.current !== reloadOfTheseDependencies;
    setIsLoading(true);
    setFailure(null);
    try {
      const result = unwrap(await load());
      if (isReplaced()) return;
      setData(() => result);
    } catch (error) {
      if (isReplaced()) return;
      setFailure({
        message: error instanceof Error ? error.message : '加载失败',
        isOffline: isAppError(error) && error.isNetworkError === true,
      });
    }
    setIsLoading(false);
    // The caller lists what its load function reads.
    // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo
  }, dependencies);

  useLayoutEffect(() => {
    current.current = reload;
  }, [reload]);

  return {
    data,
    isLoading,
    error: failure?.message ?? null,
    isOffline: failure?.isOffline ?? false,
    reload,
  };
}
