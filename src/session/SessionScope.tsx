import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { FALLBACK_QUERY_CLIENT } from './queryClients';
import { useSession } from './useSession';

/** Gives the views below the query cache of whoever is signed in. */
export function SessionScope({ children }: { children: ReactNode }) {
  const session = useSession();
  return (
    <QueryClientProvider client={session?.queryClient ?? FALLBACK_QUERY_CLIENT}>
      {children}
    </QueryClientProvider>
  );
}
