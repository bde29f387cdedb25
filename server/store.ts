import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';

import type { UserId } from '@/ids';

/** Names one value of the state and says what it is at first. Values must survive JSON: no Map, Set or Date. */
export interface Slot<T> {
  readonly name: string;
  readonly create: () => T;
}

export const slot = <T extends object>(name: string, create: () => T): Slot<T> => ({
  name,
  create,
});

interface State {
  shared: Record<string, unknown>;
  users: Record<string, Record<string, unknown>>;
}

/** All state of one server: what everybody shares, and what belongs to one user alone. */
export class Store {
  private state: State = { shared: {}, users: {} };
  private saveTimer: ReturnType<typeof setTimeout> | null = null;

  constructor(private readonly file?: string) {
    if (file && existsSync(file)) this.state = parse(readFileSync(file, 'utf8')) as State;
  }

  shared<T>(wanted: Slot<T>): T {
    return valueIn(this.state.shared, wanted);
  }

  ofUser<T>(userId: UserId, wanted: Slot<T>): T {
    return valueIn((this.state.users[userId] ??= {}), wanted);
  }

  saveSoon(): void {
    if (this.file) this.saveTimer ??= setTimeout(() => this.save(), 200);
  }

  save(): void {
    if (this.saveTimer) clearTimeout(this.saveTimer);
    this.saveTimer = null;
    if (!this.file) return;
    // Renamed into place, so that a server killed while it writes leaves the old state whole.
    writeFileSync(`${this.file}.new`, JSON.stringify(this.state), { mode: 0o600 });
    renameSync(`${this.file}.new`, this.file);
  }
}

const valueIn = <T>(values: Record<string, unknown>, wanted: Slot<T>): T =>
  (values[wanted.name] ??= parse(JSON.stringify(wanted.create()))) as T;

/** Objects without a prototype, so that a word such as "constructor" is found only when it was put there. */
const parse = (json: string): unknown =>
  JSON.parse(json, (_, value: unknown) =>
    typeof value === 'object' && value !== null && !Array.isArray(value)
      ? Object.assign(Object.create(null) as object, value)
      : value,
  );
