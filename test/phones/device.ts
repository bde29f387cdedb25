import type { Network } from '@/platform/network/types';
import type { Connection, Databases } from '@/platform/sqlite/types';

import type { createMemoryKeyValue } from '../fakes/memoryKeyValue';

/** What of a phone outlives the application on it. */
export interface Storage {
  databases: Databases;
  keyValue: ReturnType<typeof createMemoryKeyValue>;
  secureStore: ReturnType<typeof createMemoryKeyValue>;
}

export interface Device extends Storage {
  network: Network;
  /** The application ends where it stands: nothing it waits for answers any more. */
  kill(): Promise<void>;
}

/** One for each caller: a shared one would keep all that ever waited for it. */
const never = () => new Promise<never>(() => undefined);

/** The device as one run of the application sees it. `onUse` hears of every statement before it runs. */
export function createDevice(storage: Storage, network: Network, onUse: () => void): Device {
  let isAlive = true;
  let opened: Connection | null = null;

  const whileAlive =
    <Args extends unknown[], Result>(operation: (...args: Args) => Promise<Result>) =>
    async (...args: Args): Promise<Result> => {
      if (!isAlive) return never();
      try {
        const result = await operation(...args);
        return isAlive ? result : await never();
      } catch (error) {
        if (isAlive) throw error;
        return never();
      }
    };

  /** Inside a transaction: its failure rolls it back. */
  const failIfKilled = () => {
    if (!isAlive) throw new Error('killed');
  };

  const watch = (connection: Connection): Connection => ({
    ...connection,
    execute: whileAlive((sql, params) => {
      onUse();
      return isAlive ? connection.execute(sql, params) : never();
    }),
    transaction: whileAlive((work) =>
      connection.transaction(async (execute) => {
        const result = await work((sql, params) => {
          failIfKilled();
          onUse();
          failIfKilled();
          return execute(sql, params);
        });
        failIfKilled();
        return result;
      }),
    ) as Connection['transaction'],
  });

  const keep = (store: Storage['keyValue']): Storage['keyValue'] => ({
    values: store.values,
    get: whileAlive(store.get),
    set: whileAlive(store.set),
    remove: whileAlive(store.remove),
    getMany: whileAlive(store.getMany),
    setMany: whileAlive(store.setMany),
    removeMany: whileAlive(store.removeMany),
  });

  return {
    databases: {
      ...storage.databases,
      open: whileAlive(async (name) => watch((opened = await storage.databases.open(name)))),
    },
    keyValue: keep(storage.keyValue),
    secureStore: keep(storage.secureStore),
    network: {
      isConnected: whileAlive(network.isConnected),
      onChange: (listener) => network.onChange((connected) => isAlive && listener(connected)),
    },
    async kill() {
      isAlive = false;
      await opened?.close();
    },
  };
}
