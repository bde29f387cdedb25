import { apiClient, isAppError, isRequestCancelled, isRetryableError } from '@/api';
import { findOperation, type OutboxOpType } from '@/database/outboxOperations';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import { generateShortId } from '@/shortId';

import { isConnected } from './device';
import {
  getDelayedEntries,
  getPendingEntries,
  markFailed,
  markRefused,
  OUTBOX_BATCH,
  type OutboxEntry,
  removeDelivered,
} from './outbox';
import { createOutboxOrder, type OutboxOrder } from './outboxOrder';
import type { MayGoOn } from './types';

const log = createLog('OutboxProcessor');

/** Sends the user's due entries one after the other; gives the number that the server took, and names each. */
export async function processOutbox(
  userId: UserId,
  mayGoOn: MayGoOn = () => true,
  onDelivered: (opType: OutboxOpType) => void = () => {},
): Promise<number> {
  if (!userId) {
    log.warn('processOutbox 缺 userId，跳过');
    return 0;
  }
  if (!(await isConnected())) return 0;

  const { order, entries } = await takeBatch(userId);
  let delivered = 0;
  for (const entry of entries) {
    if (!mayGoOn()) break;
    if (order.isHeld(entry)) continue;
    try {
      await executeEntry(entry);
      await removeDelivered(entry);
      delivered++;
      onDelivered(entry.op_type);
    } catch (error) {
      // Cut off by the end of the session: that is no failed try.
      if (!mayGoOn() || isRequestCancelled(error)) break;
      const message = error instanceof Error ? error.message : String(error);
      const isRefused = isAppError(error) && error.response && !isRetryableError(error);
      await (isRefused ? markRefused : markFailed)(entry.id, message);
      order.hold(entry);
      log.warn(`条目 ${entry.id} (${entry.op_type}) 失败:`, message);
      // Out of reach: the others would each wait in vain, and use up a try.
      if (isAppError(error) && error.isNetworkError) break;
    }
  }
  return delivered;
}

/** Looks past the entries that have to wait for others, or they would fill every batch. */
async function takeBatch(userId: UserId): Promise<{ order: OutboxOrder; entries: OutboxEntry[] }> {
  const entries: OutboxEntry[] = [];
  let page = await getPendingEntries(userId);
  const order = createOutboxOrder(page.length > 0 ? await getDelayedEntries(userId) : []);
  while (page.length > 0) {
    entries.push(...page.filter((entry) => !order.isHeld(entry)));
    if (entries.length >= OUTBOX_BATCH || page.length < OUTBOX_BATCH) break;
    page = await getPendingEntries(userId, OUTBOX_BATCH, page.at(-1)!.id);
  }
  return { order, entries: entries.slice(0, OUTBOX_BATCH) };
}

/** Resolves when the server has accepted the entry; whatever else the reply says doesn't matter. */
export async function executeEntry({
  id,
  op_type,
  payload,
  created_at,
}: Pick<OutboxEntry, 'id' | 'op_type' | 'payload' | 'created_at'>): Promise<void> {
  const operation = findOperation(op_type);
  // The same at every try, and another for each entry of all the learner's devices.
  const requestId = `${id}_${created_at}_${generateShortId(op_type + payload, created_at)}`;
  if (operation) await apiClient.deliverOnce(requestId, () => operation.send(JSON.parse(payload)));
  else log.warn(`未知操作类型: ${op_type}`);
}
