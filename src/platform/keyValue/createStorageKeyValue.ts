import type { KeyValue } from './types';

/** Texts in a web storage; the prefix keeps two stores in the same one apart. */
export function createStorageKeyValue(
  storage: () => Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>,
  prefix = '',
): KeyValue {
  // The storage is asked for at each call: a browser that forbids it throws right there.
  const read = (key: string) => storage().getItem(prefix + key);
  const write = (key: string, value: string) => storage().setItem(prefix + key, value);
  const drop = (key: string) => storage().removeItem(prefix + key);
  return {
    get: async (key) => read(key),
    set: async (key, value) => write(key, value),
    remove: async (key) => drop(key),
    getMany: async (keys) => Object.fromEntries(keys.map((key) => [key, read(key)])),
    setMany: async (values) => Object.entries(values).forEach(([key, value]) => write(key, value)),
    removeMany: async (keys) => keys.forEach(drop),
  };
}
