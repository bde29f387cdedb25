import type { QueryClient, QueryKey } from '@tanstack/react-query';

/**
 * Changes what is known under all keys that begin so, also in replies that are still on their way: they may have
 * been written before the change. The change must do nothing more when it comes a second time.
 */
export function changeCached<Data>(
  queryClient: QueryClient,
  queryKey: QueryKey,
  change: (data: Data) => Data,
): void {
  const apply = (key: QueryKey) =>
    queryClient.setQueryData<Data>(key, (data) => (data === undefined ? data : change(data)));
  for (const query of queryClient.getQueryCache().findAll({ queryKey })) {
    apply(query.queryKey);
    if (query.state.fetchStatus !== 'fetching') continue;
    const applyAgain = () => void apply(query.queryKey);
    query.promise?.then(applyAgain, applyAgain);
  }
}
