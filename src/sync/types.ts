import type { OutboxOpType } from '@/database/outboxOperations';
import type { UserId } from '@/ids';

/** Keeps one user's learning data in step with the server while that user is signed in. */
export interface SessionSync {
  /** Resolves when the first pull of every kind has ended; never fails. */
  start(): Promise<void>;
  /** Sends at once what waits, as far as that is possible now; never fails. */
  triggerPush(): Promise<void>;
  /** For good: nothing of it runs afterwards, and nothing more is sent. */
  stop(): void;
}

export interface SyncEvents {
  /** What the first pull could not get has been asked for again. */
  onLatePull?(): void;
  /** The server has taken a change that had waited on the device. */
  onDelivered?(opType: OutboxOpType): void;
}

export type CreateSessionSync = (userId: UserId, events: SyncEvents) => SessionSync;

/** Whether the session that asked for the work still runs. Whoever waits for something asks again. */
export type MayGoOn = () => boolean;

/** One kind of learning data that phone and server share. */
export interface Syncer {
  name: string;
  /** Lower numbers go first. */
  priority: number;
  /** How the storage merges what is pulled. */
  strategy: 'local-first' | 'merge';
  /** Local changes travel as outbox entries, by `push`, or with another kind. */
  pushMode: 'outbox' | 'push-loop' | 'pull-only';
  /** Gets what has changed on the server since the last complete pull. */
  initSync(userId: UserId, mayGoOn?: MayGoOn): Promise<void>;
  push?(userId: UserId, mayGoOn?: MayGoOn): Promise<void>;
}
