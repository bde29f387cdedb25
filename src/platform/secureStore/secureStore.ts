/*
 * Spreads each call over single keys, which run side by side. If one key fails the whole call
 * rejects, though others may have been written or removed by then.
 */
import * as SecureStorage from 'expo-secure-store';
import type { SecureStore } from './types';

export const secureStore: SecureStore = {
  getMany: async (keys) =>
    Object.fromEntries(
      await Promise.all(
        keys.map(async (key) => [key, await SecureStorage.getItemAsync(key)] as const),
      ),
    ),
  async setMany(values) {
    await Promise.all(
      Object.entries(values).map(([key, value]) => SecureStorage.setItemAsync(key, value)),
    );
  },
  async removeMany(keys) {
    await Promise.all(keys.map((key) => SecureStorage.deleteItemAsync(key)));
  },
};
