import type { SessionSync } from '@/sync';

/** A synchronisation with nothing to do. */
export const createIdleSync = (): SessionSync => ({
  start: async () => undefined,
  triggerPush: async () => undefined,
  stop: () => undefined,
});
