import type { Accounts } from './accounts';
import type { Faults } from './faults';
import type { Mind } from './mind';
import type { RequestLog } from './requestLog';
import type { Connections } from './sockets';
import type { Store } from './store';

/** What every handler of one server can reach. Two servers in one process share nothing. */
export interface ServerContext {
  readonly store: Store;
  readonly accounts: Accounts;
  readonly faults: Faults;
  readonly requests: RequestLog;
  readonly connections: Connections;
  /** Answers what needs understanding: chats, corrections, translations. */
  readonly mind: Mind;
  readonly production: boolean;
  /** Speech that nothing here can recognise is answered by fixed rules instead of refused; for tests only. */
  readonly ruledHearing: boolean;
  /** The time in milliseconds; a test may set its own. Never use `Date.now()` in a handler. */
  now(): number;
  /** 0 to 1, the same row of numbers for the same seed. Not for secrets. */
  random(): number;
  log(line: string): void;
}
