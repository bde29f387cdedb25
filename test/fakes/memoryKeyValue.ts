/*
 * Dresses a Map up as web storage, where a missing key reads as null, and builds the key-value
 * store on it. The same Map is handed out as `values`, so a test can look past the store's own
 * methods.
 */
import { createStorageKeyValue } from '@/platform/keyValue/createStorageKeyValue';
import type { KeyValue } from '@/platform/keyValue/types';

/** Fits `KeyValue` and `SecureStore`; `values` shows and changes what is stored. */
export function createMemoryKeyValue(
  initial: Record<string, string> = {},
): KeyValue & { values: Map<string, string> } {
  const values = new Map(Object.entries(initial));
  const storage = {
    getItem: (key: string) => values.get(key) ?? null,
    setItem: (key: string, value: string) => void values.set(key, value),
    removeItem: (key: string) => void values.delete(key),
  };
  return { values, ...createStorageKeyValue(() => storage) };
}
