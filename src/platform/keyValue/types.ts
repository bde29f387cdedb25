/** Persistent texts by key. Every call may fail; a missing key reads as null. */
export interface KeyValue {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  getMany(keys: readonly string[]): Promise<Record<string, string | null>>;
  setMany(values: Record<string, string>): Promise<void>;
  removeMany(keys: readonly string[]): Promise<void>;
}
