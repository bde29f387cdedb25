import type { ServerContext } from './context';
import { ok, type Reply } from './http/reply';
import type { Call } from './http/route';
import { slot } from './store';

/** A record that devices pull. */
export interface Changed {
  /** When the server changed it last, from `nextChangeTime`. */
  changedAt: number;
}

const lastChange = slot('lastChange', () => ({ time: 0 }));

/**
 * The server time of one change. No two changes share one and none goes back, even when the clock does:
 * a device that asks for everything after a server time misses nothing and gets nothing twice.
 */
export function nextChangeTime(server: ServerContext): number {
  const last = server.store.shared(lastChange);
  last.time = Math.max(server.now(), last.time + 1);
  return last.time;
}

const LARGEST_PAGE = 1000;

/**
 * One page of what changed since the device's last pull, oldest change first. A record that changes
 * while the device reads its pages moves to the end and is met again there.
 */
export function pullPage<T extends Changed>(
  call: Call,
  listName: string,
  records: Readonly<Record<string, T>> | readonly T[],
): Reply {
  const { server, body } = call;
  const limit = Math.min(Math.max(body.optionalNumber('limit') ?? LARGEST_PAGE, 1), LARGEST_PAGE);
  const after = Number(body.optionalText('cursor') ?? body.optionalNumber('afterServerTime') ?? 0);
  const rest = Object.values(records)
    .filter(({ changedAt }) => changedAt > after)
    .sort((first, second) => first.changedAt - second.changedAt);
  const page = rest.slice(0, limit);
  return ok({
    [listName]: page.map(({ changedAt, ...record }) => record),
    nextCursor: rest.length > page.length ? String(page.at(-1)?.changedAt) : null,
    serverTime: nextChangeTime(server),
  });
}
