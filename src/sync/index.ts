export { connectSync } from './device';
export type { OutboxOpType, OutboxPayloads } from '@/database/outboxOperations';
export {
  enqueueOutbox,
  getDeliveryState,
  getUnconfirmedEntries,
  insertOutboxEntry,
  type OutboxEntry,
} from './outbox';
export { executeEntry, processOutbox } from './outboxProcessor';
export { createSync, SyncManager } from './SyncManager';
export type { CreateSessionSync, MayGoOn, SessionSync, Syncer } from './types';
