import {
  keepPreviousData,
  type QueryKey,
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect, useState } from 'react';

export interface NumberedPage<Item> {
  items: readonly Item[];
  hasMore?: boolean;
}

interface PagedList<Item> {
  queryKey: QueryKey;
  /** Counted from 1. */
  fetchPage(page: number): Promise<NumberedPage<Item>>;
  idOf(item: Item): string;
  /** Another list's items stay until the first page has come or failed. */
  keepsPrevious?: boolean;
}

/** By id, as entries move on to the next page when new ones come; the newest version of each counts. */
function join<Item>(
  pages: readonly NumberedPage<Item>[],
  idOf: (item: Item) => string,
): readonly Item[] {
  const known = new Map<string, Item>();
  for (const { items } of pages)
    for (const item of items) if (!known.has(idOf(item))) known.set(idOf(item), item);
  return [...known.values()];
}

/**
 * A list that the server gives page by page and that grows at its beginning. Replies belong to the list of their
 * `queryKey`, however late they come.
 */
export function useNumberedPages<Item>(list: PagedList<Item>) {
  const { queryKey, fetchPage, idOf, keepsPrevious = false } = list;
  const queryClient = useQueryClient();
  const options = {
    queryKey,
    queryFn: ({ pageParam }: { pageParam: number }) => fetchPage(pageParam),
    initialPageParam: 1,
    getNextPageParam: ({ hasMore }: NumberedPage<Item>, _: unknown, page: number) =>
      hasMore ? page + 1 : undefined,
    // What was added since the last visit stands on the first page again.
    getPreviousPageParam: () => 1,
    // All pages anew would be a request for each.
    staleTime: Infinity,
    structuralSharing: false,
  };
  const query = useInfiniteQuery({
    ...options,
    ...(keepsPrevious && { placeholderData: keepPreviousData }),
  });
  const { data, isFetching, isPlaceholderData, hasNextPage, fetchNextPage } = query;
  const items = data && join(data.pages, idOf);

  /** Begins again with the first page; the others are dropped. */
  async function reload(): Promise<void> {
    await queryClient.cancelQueries({ queryKey });
    // The query itself knows of a failure.
    await queryClient.infiniteQuery({ ...options, pages: 1, staleTime: 0 }).catch(() => undefined);
  }

  /** Adds what is new, and keeps all other items and so the place in the list. */
  async function refresh(): Promise<void> {
    if (!queryClient.getQueryData(queryKey)) return; // the first load is on its way
    const { pages = [], pageParams = [] } =
      (await query.fetchPreviousPage({ cancelRefetch: false })).data ?? {};
    const [latest, before] = pages;
    if (pageParams[1] !== 1 || !latest || !before || before.items.length === 0) return;
    const known = new Set(before.items.map(idOf));
    // More has come than a page holds: something would be missing in between.
    if (!latest.items.some((item) => known.has(idOf(item)))) await reload();
  }

  // The end may be reached while something else loads, and is told only once.
  const [endReachedAt, setEndReachedAt] = useState<number | null>(null);
  const length = items?.length ?? 0;
  const isMoreWanted =
    endReachedAt === length &&
    hasNextPage &&
    !isFetching &&
    !isPlaceholderData &&
    !query.isFetchNextPageError;
  useEffect(() => {
    if (isMoreWanted) void fetchNextPage();
  }, [isMoreWanted, fetchNextPage]);

  return {
    loader: {
      data: items,
      isLoading: query.isLoading,
      error: query.error,
      fetchStatus: query.fetchStatus,
      refetch: reload,
    },
    isPlaceholderData,
    reload,
    refresh,
    loadMore: () => setEndReachedAt(length),
    more: {
      isLoading: hasNextPage && !isPlaceholderData,
      hasFailed: query.isFetchNextPageError,
      retry: () => void fetchNextPage(),
    },
  };
}
