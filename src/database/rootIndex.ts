import type { UserId, WordId } from '@/ids';
import type { Connection } from '@/platform/sqlite/types';
import { safeJsonParse } from '@/safeJsonParse';

import { getDatabase } from './databaseManager';
import { readCount, readFirst, readRows, runWrite } from './query';
import type { WordEtymology, WordStatus } from './records';
import { createRowIds } from './rowIds';

const FEWEST_WORDS = 3;
const SEARCH_LIMIT = 50;

/** A word root with the words made of it, in one library or in the whole dictionary. */
export interface RootEntry {
  id: string;
  /** In lower case. */
  root: string;
  rootMeaning: string | null;
  wordCount: number;
  wordIds: WordId[];
}

export interface RootWord {
  id: WordId;
  word: string;
  meaningCn: string;
  phoneticUs: string | null;
  status: WordStatus;
}

interface RootRow {
  id: string;
  root: string;
  root_meaning: string | null;
  word_count: number;
  word_ids: string;
}

interface Candidate {
  id: WordId;
  etymology_root: string | null;
  etymology: string | null;
}

export const createRootId = createRowIds('root');

/** What was built since the start of the application; a newly opened database starts with nothing. */
const builds = new WeakMap<Connection, Builds>();

/** An index is named by its library, that of all words by null. */
interface Builds {
  done: Set<string | null>;
  running: Map<string | null, Promise<number>>;
}

/** Builds the index of a library, or of all words, once; gives the number of its roots, 0 when repeated. */
export async function buildRootIndex(tag?: string): Promise<number> {
  const index = tag || null;
  const connection = await getDatabase();
  const { done, running } = builds.get(connection) ?? { done: new Set(), running: new Map() };
  builds.set(connection, { done, running });
  if (done.has(index)) return 0;
  // Two builds at once would write each root of all words twice: no unique key covers a missing tag.
  const build = running.get(index) ?? createIndex(index, done).finally(() => running.delete(index));
  running.set(index, build);
  return build;
}

export async function buildAllRootIndexes(): Promise<void> {
  await buildRootIndex();
  const libraries = await readRows<{ tag: string }>('SELECT tag FROM library_info');
  for (const { tag } of libraries) await buildRootIndex(tag);
}

async function createIndex(index: string | null, done: Set<string | null>): Promise<number> {
  const existing = await readCount('SELECT COUNT(*) AS count FROM root_index WHERE tag IS ?', [
    index,
  ]);
  const candidates = existing > 0 ? [] : await readCandidates(index);
  const roots = groupByRoot(candidates).filter(({ wordIds }) => wordIds.length >= FEWEST_WORDS);
  if (roots.length > 0) {
    // One statement: half an index would be taken for the whole one ever after.
    await runWrite(
      `INSERT OR IGNORE INTO root_index (id, tag, root, root_meaning, word_count, word_ids)
       SELECT value ->> 'id', ?, value ->> 'root', value ->> 'rootMeaning',
         json_array_length(value, '$.wordIds'), value -> 'wordIds' FROM json_each(?)`,
      [index, JSON.stringify(roots.map((root) => ({ id: createRootId(), ...root })))],
    );
  }
  // Without any candidate the dictionary may still be missing, and the index has to be built after its import.
  if (existing > 0 || candidates.length > 0) done.add(index);
  return existing || roots.length;
}

function readCandidates(index: string | null): Promise<Candidate[]> {
  const hasEtymology = "w.etymology_root <> '' OR w.etymology NOT IN ('', 'null')";
  return readRows<Candidate>(
    index === null
      ? `SELECT w.id, w.etymology_root, w.etymology FROM words w WHERE ${hasEtymology}`
      : `SELECT w.id, w.etymology_root, w.etymology FROM word_tags t JOIN words w ON w.id = t.word_id
         WHERE t.tag = ? AND (${hasEtymology})`,
    index === null ? [] : [index],
  );
}

function groupByRoot(
  candidates: readonly Candidate[],
): Pick<RootEntry, 'root' | 'rootMeaning' | 'wordIds'>[] {
  const roots = new Map<string, Pick<RootEntry, 'root' | 'rootMeaning' | 'wordIds'>>();
  for (const { id, etymology_root, etymology } of candidates) {
    const parsed = safeJsonParse<WordEtymology | null>(etymology, null);
    const root = normalizeRoot(etymology_root) || normalizeRoot(parsed?.root);
    if (!root) continue;
    const entry = roots.get(root);
    if (entry) entry.wordIds.push(id);
    else roots.set(root, { root, rootMeaning: parsed?.rootMeaning || null, wordIds: [id] });
  }
  return [...roots.values()];
}

function normalizeRoot(root: unknown): string {
  return typeof root === 'string' ? root.trim().toLowerCase() : '';
}

/** The roots with the most words first; no limit, or 0, gives them all. */
export async function getAllRoots(tag?: string, limit = 0): Promise<RootEntry[]> {
  const rows = await readRows<RootRow>(
    'SELECT * FROM root_index WHERE tag IS ? ORDER BY word_count DESC LIMIT ?',
    [tag || null, limit > 0 ? limit : -1],
  );
  return rows.map(rowToRoot);
}

export async function searchRoots(text: string, tag?: string): Promise<RootEntry[]> {
  const rows = await readRows<RootRow>(
    `SELECT * FROM root_index WHERE tag IS ? AND INSTR(root, LOWER(?)) > 0
     ORDER BY word_count DESC LIMIT ?`,
    [tag || null, text, SEARCH_LIMIT],
  );
  return rows.map(rowToRoot);
}

export async function getRootById(rootId: string): Promise<RootEntry | null> {
  const row = await readFirst<RootRow>('SELECT * FROM root_index WHERE id = ?', [rootId]);
  return row && rowToRoot(row);
}

export function getRootWords(rootId: string, userId: UserId): Promise<RootWord[]> {
  return readRows<RootWord>(
    `SELECT w.id, w.word, w.meaning_cn AS meaningCn, w.phonetic_us AS phoneticUs,
       COALESCE(p.status, 'new') AS status
     FROM root_index r, json_each(r.word_ids) j
       JOIN words w ON w.id = j.value
       LEFT JOIN word_progress p ON p.word_id = w.id AND p.user_id = ?
     WHERE r.id = ? ORDER BY w.word COLLATE NOCASE`,
    [userId, rootId],
  );
}

function rowToRoot(row: RootRow): RootEntry {
  return {
    id: row.id,
    root: row.root,
    rootMeaning: row.root_meaning,
    wordCount: row.word_count,
    wordIds: safeJsonParse(row.word_ids, []),
  };
}
