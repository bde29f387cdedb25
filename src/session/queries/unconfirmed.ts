import type { InfiniteData, QueryClient } from '@tanstack/react-query';

import type { OutboxOpType, OutboxPayloads } from '@/sync';
import { getUnconfirmedEntries } from '@/sync';
import type { UserId } from '@/ids';

/**
 * What each kind of outbox entry makes of fetched data. The data may know of the entry already: applied twice, it must
 * change nothing more.
 */
export type Changes<Data> = {
  [Op in OutboxOpType]?: (data: Data, payload: OutboxPayloads[Op]) => Data;
};

type Entries = Awaited<ReturnType<typeof getUnconfirmedEntries>>;

export const readUnconfirmed = (userId: UserId, changes: object): Promise<Entries> =>
  getUnconfirmedEntries(userId, Object.keys(changes));

export const applyEntries = <Data>(data: Data, entries: Entries, changes: Changes<Data>): Data =>
  entries.reduce((changed, { op_type, payload }) => {
    const change = changes[op_type] as ((data: Data, payload: unknown) => Data) | undefined;
    return change ? change(changed, JSON.parse(payload)) : changed;
  }, data);

const isPaged = (data: unknown): data is InfiniteData<unknown> =>
  typeof data === 'object' && data !== null && 'pages' in data && 'pageParams' in data;

/** Lets what the learner has just done show in everything that was fetched before. */
export async function showUnconfirmed(queryClient: QueryClient, userId: UserId): Promise<void> {
  for (const query of queryClient.getQueryCache().getAll()) {
    const changes = query.meta?.changes as Changes<unknown> | undefined;
    if (!changes || query.state.data === undefined) continue;
    const entries = await readUnconfirmed(userId, changes);
    if (entries.length === 0) continue;
    const { data, dataUpdatedAt: updatedAt } = query.state;
    const apply = (part: unknown) => applyEntries(part, entries, changes);
    const changed = isPaged(data) ? { ...data, pages: data.pages.map(apply) } : apply(data);
    queryClient.setQueryData(query.queryKey, changed, { updatedAt }); // no fresher than it was
  }
}
