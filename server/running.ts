import type { UserId } from '@/ids';

import type { ServerContext } from './context';
import type { Slot } from './store';

/**
 * What the records of one learner's table add up to, kept in step with them: a further record costs the same however
 * many there are. Only the first question after a start reads them all. Whoever changes such a table does it by `put`.
 */
export class Running<Item, Total> {
  private readonly totals = new WeakMap<object, Total>();

  constructor(
    private readonly table: Slot<Record<string, Item>>,
    private readonly create: () => Total,
    /** Adds a record, or takes it off. */
    private readonly count: (total: Total, item: NoInfer<Item>, by: 1 | -1) => void,
  ) {}

  of({ store }: ServerContext, userId: UserId): Total {
    const items = store.ofUser(userId, this.table);
    let total = this.totals.get(items);
    if (total === undefined) {
      total = this.create();
      for (const key in items) this.count(total, items[key]!, 1);
      this.totals.set(items, total);
    }
    return total;
  }

  put(server: ServerContext, userId: UserId, key: string, item: Item): void {
    const total = this.of(server, userId);
    const items = server.store.ofUser(userId, this.table);
    const before = items[key];
    if (before !== undefined) this.count(total, before, -1);
    items[key] = item;
    this.count(total, item, 1);
  }
}
