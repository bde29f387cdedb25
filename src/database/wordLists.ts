/*
 * Lists, searches and counts the words of libraries, a page at a time. The exported functions turn
 * a letter, a prefix, tags and a status into conditions, and most hand them to queryWordsByTags or
 * countWordsByTags, which build the same filters so that a count fits its pages. Pages are read by
 * listWords, in alphabetical order whatever the case. A condition is SQL text with its parameters,
 * and the two must stay in step; the SQL calls the words table `w`.
 */
import type { UserId } from '@/ids';

import { allOf, type Condition, hasTag, isNewTo, startsWith } from './wordConditions';
import { placeholders, readCount, readRows } from './query';
import type { LocalWord, WordStatus } from './records';
import { rowToLocalWord, type WordRow } from './rowMappers';

/** As the tabs of the word book call them: "learning" lists the words learned but not yet mastered. */
export type WordStatusFilter = 'all' | WordStatus;

export function getWordsByTag(tag: string, offset = 0, limit = 20): Promise<LocalWord[]> {
  return listWords([hasTag([tag])], offset, limit);
}

export function getWordCountByTag(tag: string): Promise<number> {
  // Counts rows, not different words, so it relies on a word standing in word_tags once for a tag.
  return readCount('SELECT COUNT(*) AS count FROM word_tags WHERE tag = ?', [tag]);
}

export function getWordsByTags(
  tags: readonly string[],
  offset = 0,
  limit = 20,
  userId?: UserId | null,
  statusFilter?: WordStatusFilter,
): Promise<LocalWord[]> {
  return queryWordsByTags(tags, [], offset, limit, userId, statusFilter);
}

export function getWordCountByTags(
  tags: readonly string[],
  userId?: UserId | null,
  statusFilter?: WordStatusFilter,
): Promise<number> {
  return countWordsByTags(tags, [], userId, statusFilter);
}

export function searchWordsInTags(
  prefix: string,
  tags: readonly string[],
  offset = 0,
  limit = 20,
  userId?: UserId | null,
  statusFilter?: WordStatusFilter,
): Promise<LocalWord[]> {
  return queryWordsByTags(tags, [startsWith(prefix)], offset, limit, userId, statusFilter);
}

export function searchWordCountInTags(
  prefix: string,
  tags: readonly string[],
  userId?: UserId | null,
  statusFilter?: WordStatusFilter,
): Promise<number> {
  return countWordsByTags(tags, [startsWith(prefix)], userId, statusFilter);
}

export function getWordsByLetter(
  letter: string,
  tags: readonly string[],
  offset = 0,
  limit = 30,
  userId?: UserId | null,
  statusFilter?: WordStatusFilter,
): Promise<LocalWord[]> {
  return queryWordsByTags(tags, [hasLetter(letter)], offset, limit, userId, statusFilter);
}

export function getWordCountByLetter(
  letter: string,
  tags: readonly string[],
  userId?: UserId | null,
  statusFilter?: WordStatusFilter,
): Promise<number> {
  return countWordsByTags(tags, [hasLetter(letter)], userId, statusFilter);
}

export function searchWordsByLetter(
  letter: string,
  prefix: string,
  tags: readonly string[],
  offset = 0,
  limit = 20,
  userId?: UserId | null,
  statusFilter?: WordStatusFilter,
): Promise<LocalWord[]> {
  // Both must hold: the letter "r" with the prefix "a" finds nothing.
  const conditions = [hasLetter(letter), startsWith(prefix)];
  return queryWordsByTags(tags, conditions, offset, limit, userId, statusFilter);
}

export function searchWordCountByLetter(
  letter: string,
  prefix: string,
  tags: readonly string[],
  userId?: UserId | null,
  statusFilter?: WordStatusFilter,
): Promise<number> {
  return countWordsByTags(tags, [hasLetter(letter), startsWith(prefix)], userId, statusFilter);
}

export interface LetterCount {
  letter: string;
  count: number;
}

/** The first letters of the libraries' words, in capitals. */
export async function getAvailableLetters(tags: readonly string[]): Promise<LetterCount[]> {
  if (tags.length === 0) return [];
  const { sql, params } = hasTag(tags);
  // Reads from words without joining the tags, so a word of two libraries adds 1 to its letter,
  // not 2.
  return readRows<LetterCount>(
    `SELECT UPPER(SUBSTR(w.word, 1, 1)) AS letter, COUNT(*) AS count
     FROM words w WHERE ${sql} GROUP BY letter ORDER BY letter`,
    params,
  );
}

/** Searches the whole dictionary. */
export function searchAllWords(prefix: string, limit = 50): Promise<LocalWord[]> {
  return listWords([startsWith(prefix)], 0, limit);
}

export function searchWords(prefix: string, tag?: string | null, limit = 50): Promise<LocalWord[]> {
  // An empty tag counts as none and searches the whole dictionary.
  return listWords([startsWith(prefix), ...(tag ? [hasTag([tag])] : [])], 0, limit);
}

async function queryWordsByTags(
  tags: readonly string[],
  conditions: readonly Condition[],
  offset: number,
  limit: number,
  userId?: UserId | null,
  statusFilter?: WordStatusFilter,
): Promise<LocalWord[]> {
  // No libraries means no words, rather than no restriction.
  if (tags.length === 0) return [];
  const filter = buildStatusFilter(userId, statusFilter);
  return listWords([hasTag(tags), ...conditions, ...filter], offset, limit);
}

async function countWordsByTags(
  tags: readonly string[],
  conditions: readonly Condition[],
  userId?: UserId | null,
  statusFilter?: WordStatusFilter,
): Promise<number> {
  if (tags.length === 0) return 0;
  const filters = [...conditions, ...buildStatusFilter(userId, statusFilter)];
  // Without further filters the tag table alone can answer. A word with two of the tags has two
  // rows there, hence the DISTINCT.
  if (filters.length === 0) {
    return readCount(
      `SELECT COUNT(DISTINCT word_id) AS count FROM word_tags WHERE tag IN (${placeholders(tags)})`,
      [...tags],
    );
  }
  // From here on the rows come from words, one for a word, so a plain COUNT(*) is enough.
  const { sql, params } = allOf([hasTag(tags), ...filters]);
  return readCount(`SELECT COUNT(*) AS count FROM words w WHERE ${sql}`, params);
}

/** The rows of one page are read only after the page has been found. */
async function listWords(
  conditions: readonly Condition[],
  offset: number,
  limit: number,
): Promise<LocalWord[]> {
  const { sql, params } = allOf(conditions);
  // The order is given twice: the inner one decides which words are on the page, the outer one
  // sorts them again, as IN keeps no order. The word itself is the second key, so that "Polish"
  // and "polish", equal under NOCASE, don't change places between two pages. The limit comes
  // before the offset in the parameters, as in the SQL.
  const rows = await readRows<WordRow>(
    `SELECT * FROM words WHERE rowid IN
       (SELECT w.rowid FROM words w WHERE ${sql} ORDER BY w.word COLLATE NOCASE, w.word LIMIT ? OFFSET ?)
     ORDER BY word COLLATE NOCASE, word`,
    [...params, limit, offset],
  );
  return rows.map(rowToLocalWord);
}

/** SQLite knows the case of ASCII letters only. */
function hasLetter(letter: string): Condition {
  // For "é" this looks for "É" and "é", which SQLite wouldn't match with each other. For "a" both
  // halves find the same words, and OR still gives them once.
  const [upper, lower] = [startsWith(letter.toUpperCase()), startsWith(letter.toLowerCase())];
  // The OR stands at the top level, so this needs brackets around it wherever it is joined with
  // AND.
  return { sql: `(${upper.sql}) OR (${lower.sql})`, params: [...upper.params, ...lower.params] };
}

function buildStatusFilter(userId?: UserId | null, statusFilter?: WordStatusFilter): Condition[] {
  // A status means nothing without a user, so it is ignored then and all words pass.
  if (!userId || !statusFilter || statusFilter === 'all') return [];
  // Has a condition of its own because a word without progress has no row in which a status could
  // be looked up.
  if (statusFilter === 'new') return [isNewTo(userId)];
  // The tab "learning" looks for the status "learned". Rows whose status is really "learning"
  // therefore show up under "all" only.
  return [
    {
      sql: 'w.id IN (SELECT word_id FROM word_progress WHERE user_id = ? AND status = ?)',
      params: [userId, statusFilter === 'learning' ? 'learned' : statusFilter],
    },
  ];
}
