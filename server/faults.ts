import type { LoggedRequest } from './requestLog';

/**
 * What can go wrong with a request, each for one path:
 * - late: answered `ms` later than usual
 * - stalled: never answered; the connection stays open
 * - cut: the connection is closed before anything is done, at once or after `ms`
 * - lostReply: done as usual, then the connection is closed instead of the reply
 * - expiredToken: 401, as if the access token had run out
 * - status: refused with `status` (429, 500, 400 …), `error` and `errorCode`
 * - unsuccessful: 200 with `success` false, `error` and `errorCode`
 * and with a socket:
 * - rejectedToken: the authentication frame is answered with INVALID_TOKEN, and the socket closed
 * - cut, late: as above, when the socket opens
 * - closed: closed with `code` right after authentication
 * - custom: only the route that knows `name` reacts (`hasCustom`)
 */
export type FaultKind =
  | { kind: 'late'; ms: number }
  | { kind: 'stalled' }
  | { kind: 'cut'; ms?: number }
  | { kind: 'lostReply' }
  | { kind: 'expiredToken' }
  | { kind: 'status'; status: number; error?: string; errorCode?: string }
  | { kind: 'unsuccessful'; error?: string; errorCode?: string }
  | { kind: 'rejectedToken' }
  | { kind: 'closed'; code: number }
  | { kind: 'custom'; name: string };

export const REQUEST_FAULTS = [
  'late',
  'stalled',
  'cut',
  'lostReply',
  'expiredToken',
  'status',
  'unsuccessful',
] as const;
/** When a socket opens, and once its user is known. */
export const OPENING_FAULTS = ['late', 'cut'] as const;
export const SOCKET_FAULTS = ['rejectedToken', 'closed'] as const;
export const FAULT_KINDS = [...REQUEST_FAULTS, ...SOCKET_FAULTS, 'custom'] as const;

export interface FaultTarget {
  method?: string;
  path: string;
  userId: string | null;
}

export type Fault = FaultKind & {
  /** A path without its query; "*" at the end stands for any rest. */
  path: string;
  method?: string;
  /** Strikes only this user, so that tests on one server leave each other alone. */
  userId?: string;
  /** How many requests get through first: 1 cuts a pull after its first page. */
  after?: number;
  /** How often it strikes: once, unless said otherwise. */
  times?: number | 'always';
};

export class Faults {
  /** Requests that are kept waiting now. */
  readonly held = new Set<LoggedRequest>();
  private faults: { fault: Fault; skipped: number; struck: number }[] = [];

  add(fault: Fault): void {
    this.faults.push({ fault, skipped: 0, struck: 0 });
  }

  /** Takes back the faults of one path, or all. */
  clear(path?: string): void {
    this.faults = path === undefined ? [] : this.faults.filter(({ fault }) => fault.path !== path);
  }

  /** The fault of one of these kinds that strikes this request, if any. Asking counts as the request. */
  next(kinds: readonly FaultKind['kind'][], request: FaultTarget): Fault | null {
    return this.take(request, ({ kind }) => kinds.includes(kind));
  }

  hasCustom(name: string, request: FaultTarget): boolean {
    return this.take(request, (fault) => fault.kind === 'custom' && fault.name === name) !== null;
  }

  private take(request: FaultTarget, fits: (fault: Fault) => boolean): Fault | null {
    for (const entry of this.faults) {
      const { fault } = entry;
      if (!fits(fault) || !coversPath(fault.path, request.path)) continue;
      if (fault.method && fault.method !== request.method) continue;
      if (fault.userId && fault.userId !== request.userId) continue;
      if (fault.times !== 'always' && entry.struck >= (fault.times ?? 1)) continue;
      if (entry.skipped < (fault.after ?? 0)) {
        entry.skipped += 1;
        continue;
      }
      entry.struck += 1;
      return fault;
    }
    return null;
  }
}

const coversPath = (pattern: string, path: string): boolean =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : pattern === path;
