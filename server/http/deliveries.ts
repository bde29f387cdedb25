import type { UserId } from '@/ids';

import { slot, type Store } from '../store';
import { Refusal, type Reply } from './reply';

/** As many as a device sends while one of them waits for its next try. */
const KEPT = 1000;
const LONGEST_ID = 100;

/** The ids of what was done for a user, the latest last. */
const done = slot('deliveries', (): string[] => []);

/** Does what a request asks for once, however often the request arrives: its sender may have missed the reply. */
export class Deliveries {
  private readonly running = new Map<string, Promise<Reply>>();

  constructor(private readonly store: Store) {}

  async once(
    userId: UserId,
    requestId: string,
    act: () => Promise<Reply>,
    repeat: () => Promise<Reply>,
  ): Promise<Reply> {
    if (requestId.length > LONGEST_ID)
      throw new Refusal(400, 'INVALID_REQUEST', 'The request id is too long');
    const ids = this.store.ofUser(userId, done);
    if (ids.includes(requestId)) return repeat();
    const key = `${userId} ${requestId}`;
    const same = this.running.get(key);
    if (same) return same;
    const reply = act();
    this.running.set(key, reply);
    try {
      const { status } = await reply;
      if (status < 300 && ids.push(requestId) > KEPT) ids.shift();
      return await reply;
    } finally {
      this.running.delete(key);
    }
  }
}
