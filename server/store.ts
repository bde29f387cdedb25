import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import type { UserId } from '@/ids';

import { lockFolder } from './lockFolder';

/** Names one value of the state and says what it is at first. Values must survive JSON: no Map, Set or Date. */
export interface Slot<T> {
  readonly name: string;
  readonly create: () => T;
}

export const slot = <T extends object>(name: string, create: () => T): Slot<T> => ({
  name,
  create,
});

type Values = Record<string, unknown>;

const SAVE_DELAY_MS = 200;
const RETRY_MS = 5000;

/**
 * All state of one server: what everybody shares, and what belongs to one user alone. With a folder it outlives the
 * server: a file for each user and for each shared value, written when it has changed.
 */
export class Store {
  private readonly files = new Map<string, Values>();
  /** May differ from what is written. */
  private readonly touched = new Set<string>();
  /** The hash of what is written. */
  private readonly written = new Map<string, string>();
  private saveTimer: ReturnType<typeof setTimeout> | null = null;
  private readonly unlock: (() => void) | null = null;

  constructor(
    private readonly folder?: string,
    private readonly log: (line: string) => void = () => undefined,
  ) {
    if (!folder) return;
    try {
      this.unlock = lockFolder(folder);
      if (!this.unlock)
        log(`Another server keeps its state in ${folder}: this one will forget all`);
    } catch (error) {
      log(`No state can be kept in ${folder}: ${String(error)}`);
    }
  }

  shared<T>(wanted: Slot<T>): T {
    return valueIn(this.open(`shared/${wanted.name}`), wanted);
  }

  ofUser<T>(userId: UserId, wanted: Slot<T>): T {
    return valueIn(this.open(fileOf(userId)), wanted);
  }

  /** After every request that may have changed something, above all of the user who sent it. */
  saveSoon(userId: UserId | null): void {
    if (userId) this.open(fileOf(userId)); // a slow handler changes it long after it had asked for it
    this.saveIn(SAVE_DELAY_MS);
  }

  close(): void {
    this.save();
    if (this.saveTimer) clearTimeout(this.saveTimer);
    this.unlock?.();
  }

  private saveIn(ms: number): void {
    if (this.unlock) this.saveTimer ??= setTimeout(() => this.save(), ms);
  }

  private save(): void {
    if (this.saveTimer) clearTimeout(this.saveTimer);
    this.saveTimer = null;
    if (!this.unlock) return;
    for (const name of this.touched) {
      try {
        this.write(name);
        this.touched.delete(name);
      } catch (error) {
        this.log(`${name} could not be written and will be later: ${String(error)}`);
        this.saveIn(RETRY_MS);
      }
    }
  }

  private write(name: string): void {
    const text = JSON.stringify(this.files.get(name));
    const hash = createHash('sha1').update(text).digest('base64');
    if (this.written.get(name) === hash) return;
    const path = this.pathOf(name);
    mkdirSync(dirname(path), { recursive: true, mode: 0o700 });
    // Renamed into place, so that a server killed while it writes leaves the old state whole.
    writeFileSync(`${path}.new`, text, { mode: 0o600 });
    renameSync(`${path}.new`, path);
    this.written.set(name, hash);
  }

  private open(name: string): Values {
    this.touched.add(name);
    let values = this.files.get(name);
    if (!values) this.files.set(name, (values = this.unlock ? this.read(name) : {}));
    return values;
  }

  private read(name: string): Values {
    const path = this.pathOf(name);
    try {
      return parse(readFileSync(path, 'utf8')) as Values;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return {};
      this.log(`${path} can't be read and is put aside: ${String(error)}`);
      renameSync(path, `${path}.damaged`);
      return {};
    }
  }

  private readonly pathOf = (name: string) => join(this.folder!, `${name}.json`);
}

const fileOf = (userId: UserId) => `users/${encodeURIComponent(userId)}`;

const valueIn = <T>(values: Values, wanted: Slot<T>): T =>
  (values[wanted.name] ??= parse(JSON.stringify(wanted.create()))) as T;

/** Objects without a prototype, so that a word such as "constructor" is found only when it was put there. */
const parse = (json: string): unknown =>
  JSON.parse(json, (_, value: unknown) =>
    typeof value === 'object' && value !== null && !Array.isArray(value)
      ? Object.assign(Object.create(null) as object, value)
      : value,
  );
