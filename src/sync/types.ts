import type { UserId } from '@/ids';

/** Keeps one user's learning data in step with the server while that user is signed in. */
export interface SessionSync {
  /** Resolves when the first pull of every kind has ended; never fails. */
  start(): Promise<void>;
  /** For good: nothing of it runs afterwards, and nothing more is sent. */
  stop(): void;
}

export type CreateSessionSync = (userId: UserId) => SessionSync;
