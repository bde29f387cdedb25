import type { SyncPullPage, SyncPullReply } from '@/api';
import { getDatabase } from '@/database/databaseManager';
import type { UserId } from '@/ids';
import { createLog } from '@/log';

import { getSyncServerTime, saveSyncServerTime } from './syncMetadata';
import type { Syncer } from './types';

const PAGE_SIZE = 1000;

interface PullSettings<Kind extends string, Item> {
  name: string;
  /** Called at the beginning of every pull; gives what asks for each of its pages. */
  open(): (page: SyncPullPage) => Promise<SyncPullReply<Kind, Item>>;
  /** Where the items stand in a reply. */
  list: Kind;
  /** Without its list a page counts as empty. */
  isListOptional?: boolean;
  store(userId: UserId, items: Item[]): Promise<unknown>;
}

/** Gets everything that has changed since the last complete pull, page by page. */
export function createPull<Kind extends string, Item>({
  name,
  open,
  list,
  isListOptional,
  store,
}: PullSettings<Kind, Item>): Syncer['initSync'] {
  const log = createLog(`Sync:${name}`);
  return async (userId, mayGoOn = () => true) => {
    try {
      const database = await getDatabase();
      const getPage = open();
      const afterServerTime = (await getSyncServerTime(userId, name)) ?? undefined;
      if (!mayGoOn()) return;
      const ask = (cursor?: string) => getPage({ afterServerTime, cursor, limit: PAGE_SIZE });
      let serverTime = 0;
      let page: Promise<SyncPullReply<Kind, Item>> | null = ask();
      while (page) {
        const { success, data, error }: SyncPullReply<Kind, Item> = await page;
        if (!mayGoOn()) return;
        if (!success || !data) {
          log.error('拉取失败:', error);
          return; // without the server time: the next pull asks for these pages again
        }
        const items: Item[] | undefined = data[list];
        if (!items && !isListOptional) throw new Error(`A page has no "${list}"`);
        // The next page travels while this one is stored.
        page = data.nextCursor ? ask(data.nextCursor) : null;
        page?.catch(() => {}); // met by the next turn, unless storing fails first
        if (items && items.length > 0) await store(userId, items);
        serverTime = data.serverTime || serverTime;
      }
      // Damaged meanwhile and replaced, it may lack what earlier pulls had brought.
      const isComplete = (await getDatabase()) === database;
      if (serverTime && isComplete) await saveSyncServerTime(userId, name, serverTime);
    } catch (error) {
      if (!mayGoOn()) return; // the request was called off with the session
      log.error('拉取失败:', error);
      throw error;
    }
  };
}
