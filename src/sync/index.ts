export { connectSync } from './device';
export {
  enqueueOutbox,
  insertOutboxEntry,
  type OutboxEntry,
  type OutboxOpType,
  type OutboxPayloads,
} from './outbox';
export { executeEntry, processOutbox } from './outboxProcessor';
export { createSync, SyncManager } from './SyncManager';
export type { CreateSessionSync, MayGoOn, SessionSync, Syncer } from './types';
