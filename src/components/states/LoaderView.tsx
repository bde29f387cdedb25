import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';

import { isAppError } from '@/api/errors';
import { useI18n } from '@/i18n';
import { network } from '@/platform/network/network';

import type { IconName } from '../icons/Icon';
import { EmptyView } from './EmptyView';
import { ErrorView } from './ErrorView';
import { LoadingView } from './LoadingView';

/** The result of `useFocusLoader` and `useDataLoader`, or of a query from `@/session/queries`. */
export interface LoaderResult<T> {
  data: T | undefined;
  isLoading: boolean;
  error: unknown;
  isOffline?: boolean;
  /** A query that waits for a connection is "paused". */
  fetchStatus?: string;
  reload?(): unknown;
  refetch?(): unknown;
}

export interface EmptyState<T> {
  icon: IconName;
  title: string;
  message?: string;
  /** What the learner can do about it, usually a `Button`. */
  action?: ReactNode;
  /** Tells data that has nothing to show; left out: null, and a list without entries. */
  isEmpty?(data: T): boolean;
}

interface LoaderViewProps<T> {
  loader: LoaderResult<T>;
  /** In place of data that has nothing to show; null where there always is something. */
  empty: EmptyState<T> | null;
  children(data: T): ReactNode;
}

const hasNothing = (data: unknown) => data === null || (Array.isArray(data) && data.length === 0);

/**
 * What was loaded, or in its place: that it is loading, that there is nothing, that it failed or that there is
 * no connection, with a way to try again. What was loaded before stays while it is loaded anew, also when that fails.
 */
export function LoaderView<T>({ loader, empty, children }: LoaderViewProps<T>) {
  const { t } = useI18n();
  const { data, error, isLoading } = loader;
  const isOffline =
    loader.isOffline ||
    (isAppError(error) && error.isNetworkError === true) ||
    (!isLoading && !error && loader.fetchStatus === 'paused');
  const isEmpty = data !== undefined && empty !== null && (empty.isEmpty ?? hasNothing)(data);
  const hasFailed = (data === undefined || isEmpty) && !isLoading && (isOffline || !!error);
  const retry = () => void (loader.reload ?? loader.refetch)?.();
  useReconnection(hasFailed && isOffline, retry);

  if (hasFailed) {
    const text = error instanceof Error ? error.message : typeof error === 'string' ? error : '';
    return isOffline ? (
      <ErrorView icon="cloud-off" message={t('common.networkError')} onRetry={retry} />
    ) : (
      <ErrorView message={text || t('words.loadFailed')} onRetry={retry} />
    );
  }
  if (data === undefined) return <LoadingView />;
  if (isEmpty) return <EmptyView {...empty} />;
  return children(data);
}

/** Tries again by itself once there is a connection. */
function useReconnection(isWaiting: boolean, retry: () => void) {
  const latest = useRef(retry);
  useLayoutEffect(() => {
    latest.current = retry;
  });
  useEffect(() => {
    if (!isWaiting) return;
    return network.onChange((isConnected) => {
      if (isConnected) latest.current();
    });
  }, [isWaiting]);
}
