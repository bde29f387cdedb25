import { QueryClient } from '@tanstack/react-query';

/** A cache of what the server said, for queries that keep nothing on the device. */
export const createQueryClient = () =>
  new QueryClient({
    defaultOptions: {
      queries: {
        staleTime: 30_000,
        gcTime: 300_000,
        retry: 1,
        refetchOnWindowFocus: false,
        // Offline a query shall fail and say so; by default it would wait without a word.
        networkMode: 'always',
        // What failed comes by itself when the connection is back.
        refetchOnReconnect: true,
      },
      mutations: { networkMode: 'always' },
    },
  });

/** For the screens shown while nobody is signed in. */
export const FALLBACK_QUERY_CLIENT = createQueryClient();
