import { tryGetSession } from '../registry';

import { applyEntries, type Changes, readUnconfirmed } from './unconfirmed';

/**
 * For a query of server data that actions in the outbox change: what the learner did shows at once, and stays when the
 * data are fetched before the server has heard of it. Belongs into the options of `useQuery` or `useInfiniteQuery`,
 * where `fetch` gets the page's cursor and `changes` sees one page.
 */
export const withUnconfirmed = <Data>(
  fetch: (cursor: string | null) => Promise<Data>,
  changes: Changes<Data>,
) => ({
  meta: { changes },
  async queryFn({ pageParam = null }: { pageParam?: unknown }): Promise<Data> {
    const cursor = pageParam as string | null;
    const userId = tryGetSession()?.userId;
    if (!userId) return fetch(cursor);
    const before = await readUnconfirmed(userId, changes);
    const data = await fetch(cursor);
    const after = await readUnconfirmed(userId, changes);
    // One delivered meanwhile may have come too late for the reply.
    const known = new Set(before.map(({ id }) => id));
    return applyEntries(data, [...before, ...after.filter(({ id }) => !known.has(id))], changes);
  },
});
