import type { Alongside } from '@/database/query';
import type { UserId } from '@/ids';
import type { Log } from '@/log';
import { insertOutboxEntry, type OutboxOpType, type OutboxPayloads } from '@/sync';

/**
 * Queues the server's copy of a local change, in the transaction that holds the change: an application
 * killed at any moment has both or neither. The change stays even if the entry can't be written.
 */
export const tellServer =
  <Op extends OutboxOpType>(
    { log, failure = 'Outbox 入队失败:' }: { log: Log; failure?: string },
    userId: UserId,
    opType: Op,
    payload: OutboxPayloads[Op],
  ): Alongside =>
  async (execute) => {
    try {
      await insertOutboxEntry(execute, userId, opType, payload);
    } catch (error) {
      log.error(failure, error);
    }
  };
