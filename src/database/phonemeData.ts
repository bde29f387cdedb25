/*
 * Keeps one copy of the server's phoneme categories in a local table, together with their version
 * number. A sync sends the stored version to the server and stores the categories that come back,
 * if there are some. Readers get the parsed copy, or null while nothing is stored.
 */
import { apiClient } from '@/api';
import type { PhonemeCategory } from '@/data/phonemeRecords';
import { createLog } from '@/log';
import { safeJsonParse } from '@/safeJsonParse';

import { readCount, readFirst, runWrite } from './query';

const log = createLog('PhonemeDataDB');

export interface CachedPhonemeData {
  version: number;
  categories: PhonemeCategory[];
}

/** The server's phoneme reference, if it ever sent one. */
export async function getCachedPhonemeData(): Promise<CachedPhonemeData | null> {
  const row = await readFirst<{ version: number; data_json: string }>(
    'SELECT version, data_json FROM phoneme_data_cache',
  );
  const categories = safeJsonParse<PhonemeCategory[] | null>(row?.data_json, null);
  return row && categories && { version: row.version, categories };
}

/**
 * Gives 0 while the table is empty, so that is the version a first sync sends.
 */
export function getCachedPhonemeVersion(): Promise<number> {
  return readCount('SELECT version AS count FROM phoneme_data_cache');
}

export async function cachePhonemeData(
  version: number,
  categories: readonly PhonemeCategory[],
): Promise<void> {
  // The fixed id 1 makes a new reference replace the old row. The table holds one row, which is
  // why the reads need no WHERE.
  await runWrite(
    'INSERT OR REPLACE INTO phoneme_data_cache (id, version, data_json, cached_at) VALUES (1, ?, ?, ?)',
    [version, JSON.stringify(categories), Date.now()],
  );
}

/** Fetches a newer reference, if there is one. Never fails: the old one will do. */
export async function syncPhonemeData(): Promise<void> {
  try {
    const { success, data } = await apiClient.getPhonemeData(await getCachedPhonemeVersion());
    // An answer without categories writes nothing, so the stored version stays and the next sync
    // asks with it again.
    if (success && data?.categories) await cachePhonemeData(data.version, data.categories);
  } catch (error) {
    log.error('同步音素数据失败:', error);
  }
}
