import { apiClient, type WordDetails } from '@/api';
import { wait } from '@/async';
import type { WordId } from '@/ids';
import { createLog } from '@/log';

import { placeholders, readRows, runWriteTransaction } from './query';
import type { LocalWord } from './records';
import { rowToLocalWord, type WordRow } from './rowMappers';
import { DETAIL_COLUMNS, SELECT_FULL_WORDS } from './wordRows';

const log = createLog('WordDetailCache');

const FRESH_MS = 24 * 60 * 60 * 1000;
const BATCH_SIZE = 50;
const PATIENCE_MS = 1500;

/** A row of the cache; a value that is null leaves the dictionary's own. */
export type WordDetailsRow = { word_id: WordId; cached_at: number } & Record<
  (typeof DETAIL_COLUMNS)[number],
  string | null
>;

/** Fetches the details that are missing or a day old. Without the server the dictionary's own values stay. */
export async function ensureWordDetails(wordIds: readonly WordId[]): Promise<void> {
  if (wordIds.length === 0) return;
  const fresh = await readRows<{ word_id: WordId }>(
    `SELECT word_id FROM word_details_cache
     WHERE word_id IN (${placeholders(wordIds)}) AND cached_at > ?`,
    [...wordIds, Date.now() - FRESH_MS],
  );
  const freshIds = new Set(fresh.map(({ word_id }) => word_id));
  const missing = wordIds.filter((id) => !freshIds.has(id));
  try {
    for (let start = 0; start < missing.length; start += BATCH_SIZE) {
      const reply = await apiClient.getWordDetailsBatch(missing.slice(start, start + BATCH_SIZE));
      if (reply.success && reply.data) await cacheWordDetails(reply.data);
    }
  } catch (error) {
    log.warn('API 请求失败，使用离线降级:', error instanceof Error ? error.message : error);
  }
}

/**
 * For whoever shows the words next: a slow server keeps nobody waiting, and what comes later is there the next
 * time. The dictionary on the device has all that a card or a question needs.
 */
export const refreshWordDetails = (wordIds: readonly WordId[]): Promise<void> =>
  Promise.race([ensureWordDetails(wordIds).catch(() => {}), wait(PATIENCE_MS)]);

export async function cacheWordDetails(items: readonly WordDetails[]): Promise<void> {
  if (items.length === 0) return;
  const now = Date.now();
  await runWriteTransaction(async (execute) => {
    for (const item of items) {
      await execute(
        `INSERT OR REPLACE INTO word_details_cache (word_id, cached_at, ${DETAIL_COLUMNS.join(', ')})
         VALUES (?, ?, ${placeholders(DETAIL_COLUMNS)})`,
        [
          item.id,
          now,
          item.phoneticUs ?? null,
          item.phoneticUk ?? null,
          item.audioUsUrl ?? null,
          item.audioUkUrl ?? null,
          item.audioAiExplanationUrl ?? null,
          toJson(item.meanings),
          toJson(item.examples),
          toJson(item.etymology),
          toJson(item.collocations),
          toJson(item.inflections),
          toJson(item.tags),
        ],
      );
    }
  });
}

export async function getCachedWordDetails(
  wordIds: readonly WordId[],
): Promise<Map<WordId, WordDetailsRow>> {
  if (wordIds.length === 0) return new Map();
  const rows = await readRows<WordDetailsRow>(
    `SELECT * FROM word_details_cache WHERE word_id IN (${placeholders(wordIds)})`,
    [...wordIds],
  );
  return new Map(rows.map((row) => [row.word_id, row]));
}

/** The words with their cached details, in the order of the ids. */
export async function getFullWords(wordIds: readonly WordId[]): Promise<LocalWord[]> {
  if (wordIds.length === 0) return [];
  const rows = await readRows<WordRow>(
    `${SELECT_FULL_WORDS} WHERE w.id IN (${placeholders(wordIds)})`,
    [...wordIds],
  );
  const words = new Map(rows.map((row) => [row.id, rowToLocalWord(row)]));
  return wordIds.flatMap((id) => words.get(id) ?? []);
}

/** What the server left out is stored as NULL: an empty list would hide the dictionary's. */
function toJson(value: object | null | undefined): string | null {
  return value ? JSON.stringify(value) : null;
}
