import type { WordId } from '@/ids';

import type { Account, Phone } from './Phone';

export type WordList = 'favorite' | 'difficult';

/** What the learners did, as far as the checks at the end need it. */
export class Journal {
  private readonly touched = new Map<string, Set<Phone>>();
  private readonly listed = new Map<string, boolean>();
  private readonly runs = new Map<string, number>();
  private readonly kept = new Map<string, ReadonlyMap<string, number>>();

  /** The learner does something to these words; how it ends is not known yet. */
  begin(phone: Phone, list: WordList, wordIds: readonly WordId[]): void {
    for (const wordId of wordIds) {
      const key = `${list} ${wordId}`;
      this.touched.set(key, (this.touched.get(key) ?? new Set()).add(phone));
      this.listed.delete(key);
    }
  }

  /** It is done, and this is how the learner sees the list now. */
  end(list: WordList, wordIds: readonly WordId[], listed: ReadonlySet<WordId>): void {
    for (const wordId of wordIds) this.listed.set(`${list} ${wordId}`, listed.has(wordId));
  }

  /** Of the learner's own sound, as a phone counted them. */
  noteRuns({ name }: Pick<Account, 'name'>, count: number): void {
    this.runs.set(name, Math.max(count, this.mostRuns({ name })));
  }

  mostRuns({ name }: Pick<Account, 'name'>): number {
    return this.runs.get(name) ?? 0;
  }

  /** What only this phone has of the learner, and how much of each. */
  noteKept(phone: Phone, { name }: Account, records: ReadonlyMap<string, number>): void {
    this.kept.set(`${phone.name} ${name}`, records);
  }

  keptOn(phone: Phone, { name }: Account): ReadonlyMap<string, number> {
    return this.kept.get(`${phone.name} ${name}`) ?? new Map();
  }

  isOnlyFrom(phone: Phone, list: WordList, wordId: WordId): boolean {
    const phones = this.touched.get(`${list} ${wordId}`);
    return phones?.size === 1 && phones.has(phone);
  }

  /** Whether the learner last saw the word on the list; unknown when the phone died on the way. */
  wasListed(list: WordList, wordId: WordId): boolean | undefined {
    return this.listed.get(`${list} ${wordId}`);
  }
}
