/*
 * Sets the scene for a run with several phones and moves it as one. The clock is installed first
 * because the server takes its time from it, and the server has the accounts and the first
 * learner's earlier progress before a phone starts. `settle` brings the phones to rest one by one,
 * and `wait` builds on it to let time pass.
 */
import { createServer, type RunningServer } from '../../server/createServer';
import { nextChangeTime } from '../../server/changes';
import { wordProgress } from '../../server/learning';

import type { WordId } from '@/ids';

import { installVirtualClock, type VirtualClock } from './clock';
import { type Account, type LoadApp, Phone } from './Phone';

const EVENING = Date.parse('2026-03-01T23:50:00+08:00');
/** More than one page of a pull. */
const EARLIER_WORDS = 1100;
const WORDS = 8;

/** Two phones of one learner and one of another, with one server between them and one clock for all. */
export class Household {
  private constructor(
    readonly clock: VirtualClock,
    readonly server: RunningServer,
    readonly learners: readonly [Account, Account],
    readonly phones: readonly [Phone, Phone, Phone],
  ) {}

  static async create(seed: number, loadApp: LoadApp): Promise<Household> {
    const clock = installVirtualClock(EVENING);
    const server = await createServer({ seed, now: clock.now });
    const addLearner = (name: string, phone: string): Account => ({
      name,
      phone,
      id: server.accounts.create({ phone }).id,
    });
    // The checks look for `anna-` and `ben-` in texts to tell whose they are, so neither name may
    // end with the other.
    const learners = [addLearner('anna', '13800000001'), addLearner('ben', '13800000002')] as const;
    const progress = server.store.ofUser(learners[0].id, wordProgress);
    for (let i = 0; i < EARLIER_WORDS; i++) {
      const wordId = `anna-earlier${i}`;
      // From 1100 ms to 1 ms before now: each word has its own time and none lies in the future.
      const at = clock.now() - EARLIER_WORDS + i;
      progress[wordId] = {
        id: wordId,
        wordId,
        status: 'learned',
        learnedAt: at,
        masteredAt: null,
        isSkipped: false,
        updatedAt: at,
        changedAt: nextChangeTime(server),
      };
    }
    const phones = [
      await Phone.create('first', server, loadApp),
      await Phone.create('second', server, loadApp),
      await Phone.create('third', server, loadApp),
    ] as const;
    for (const phone of phones) await phone.start();
    return new Household(clock, server, learners, phones);
  }

  /** Whose phone it is; the other learner borrows it now and then. */
  ownerOf(phone: Phone): Account {
    return this.learners[phone === this.phones[2] ? 1 : 0];
  }

  learnerOf(phone: Phone): Account | null {
    // Null when nobody is signed in or the application isn't running.
    return this.learners.find(({ id }) => id === phone.userId) ?? null;
  }

  /** The words that a learner works with. Their names tell whose they are. */
  wordsOf({ name }: Account): WordId[] {
    // `compareWithServer` calls this without its household, so it can't use `this`.
    return Array.from({ length: WORDS }, (_, i) => `${name}-w${i}` as WordId);
  }

  async settle(): Promise<void> {
    for (const phone of this.phones) await phone.settle();
  }

  async wait(ms: number): Promise<void> {
    // Work that is under way ends before the time moves on.
    await this.settle();
    await this.clock.advance(ms, () => this.settle());
  }

  async close(): Promise<void> {
    // The phones go first, since their applications still use the server and the clock.
    for (const phone of this.phones) await phone.kill();
    await this.server.close();
    this.clock.remove();
  }
}
