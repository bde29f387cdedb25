/*
 * Cuts the headwords of a tag into levels of ten and stores them in word_levels, then reads them
 * back as objects or as lists of word ids. generateLevelsForTag has to run before the readers find
 * anything, and once it has stored levels it doesn't cut that tag again. Word ids are kept as JSON
 * text in the order of the cut, and getWordsByIds turns such a list into full words with a user's
 * progress.
 */
import type { UserId, WordId } from '@/ids';
import { safeJsonParse } from '@/safeJsonParse';

import { readCount, readFirst, readRows, runWrite } from './query';
import type { WordWithProgress } from './records';
import { getFullWords, refreshWordDetails } from './wordDetails';
import { getWordProgressBatch } from './wordProgress';

const WORDS_PER_LEVEL = 10;
/** Fewer words at a library's end get no level. */
const FEWEST_WORDS = 3;
const LEVELS_PER_CHAPTER = 10;
const BOSS_EVERY = 5;

/** One level of a library's path. */
export interface WordLevel {
  id: string;
  tag: string;
  /** From 0. */
  levelIndex: number;
  /**
   * From 0: levels 0 to 9 are in chapter 0, level 10 opens chapter 1.
   */
  chapterIndex: number;
  isBoss: boolean;
  wordIds: WordId[];
}

/**
 * The insert takes its values out of JSON, where ->> turns true and false into 1 and 0, while ->
 * leaves wordIds as JSON text.
 */
interface LevelRow {
  id: string;
  tag: string;
  level_index: number;
  chapter_index: number;
  is_boss: 0 | 1;
  word_ids: string;
}

/** Cuts a library into levels, the most frequent words first. Done once; gives the number of levels. */
export async function generateLevelsForTag(tag: string): Promise<number> {
  // Stored levels are final: words that get the tag later don't change them, which keeps a user's
  // progress on the same words.
  const existing = await getLevelCountForTag(tag);
  if (existing > 0) return existing;
  // Words without a band come first, since SQLite sorts NULL before numbers. The last sort key
  // settles words that differ only in case, so the cut doesn't depend on chance.
  const rows = await readRows<{ id: WordId }>(
    `SELECT w.id FROM word_tags t JOIN words w ON w.id = t.word_id
     WHERE t.tag = ? AND w.is_headword = 1 ORDER BY w.bnc_coca_level, w.word COLLATE NOCASE, w.word`,
    [tag],
  );
  const levels = createLevels(
    tag,
    rows.map(({ id }) => id),
  );
  // Nothing is stored for a library that is still empty or too small, so a later call tries again.
  if (levels.length === 0) return 0;
  // One statement: a half-written path would be taken for the whole one ever after.
  await runWrite(
    `INSERT OR IGNORE INTO word_levels (id, tag, level_index, chapter_index, is_boss, word_ids)
     SELECT value ->> 'id', value ->> 'tag', value ->> 'levelIndex', value ->> 'chapterIndex',
       value ->> 'isBoss', value -> 'wordIds' FROM json_each(?)`,
    [JSON.stringify(levels)],
  );
  // The number that was cut, not the number of rows inserted: a call that another one overtook
  // inserts nothing but still gives the full count.
  return levels.length;
}

function createLevels(tag: string, wordIds: readonly WordId[]): WordLevel[] {
  const levels: WordLevel[] = [];
  // A level starts only if at least three words are left. With 23 words, 20 + 3 <= 23 allows a
  // level of three; with 22 the last two words are in no level.
  for (let start = 0; start + FEWEST_WORDS <= wordIds.length; start += WORDS_PER_LEVEL) {
    const levelIndex = levels.length;
    levels.push({
      id: `level_${tag}_${levelIndex}`,
      tag,
      levelIndex,
      chapterIndex: Math.floor(levelIndex / LEVELS_PER_CHAPTER),
      isBoss: (levelIndex + 1) % BOSS_EVERY === 0,
      wordIds: wordIds.slice(start, start + WORDS_PER_LEVEL),
    });
  }
  return levels;
}

export async function getLevelsForTag(tag: string): Promise<WordLevel[]> {
  const rows = await readRows<LevelRow>(
    'SELECT * FROM word_levels WHERE tag = ? ORDER BY level_index',
    [tag],
  );
  return rows.map(rowToLevel);
}

export async function getLevelByIndex(tag: string, levelIndex: number): Promise<WordLevel | null> {
  const row = await readFirst<LevelRow>(
    'SELECT * FROM word_levels WHERE tag = ? AND level_index = ?',
    [tag, levelIndex],
  );
  return row && rowToLevel(row);
}

export function getLevelCountForTag(tag: string): Promise<number> {
  return readCount('SELECT COUNT(*) AS count FROM word_levels WHERE tag = ?', [tag]);
}

/** A boss asks for the words of its own level and of all since the last boss. */
export async function getBossLevelWordIds(tag: string, levelIndex: number): Promise<WordId[]> {
  // For level 9 the range is 5 to 9. Near the start it reaches below 0, where there are no rows.
  // It is always five indexes wide, so for a level that is no boss it can reach back past the
  // previous boss.
  const rows = await readRows<Pick<LevelRow, 'word_ids'>>(
    `SELECT word_ids FROM word_levels WHERE tag = ? AND level_index BETWEEN ? AND ?
     ORDER BY level_index`,
    [tag, levelIndex - BOSS_EVERY + 1, levelIndex],
  );
  // A Set keeps the order of first appearance, so removing duplicates leaves the words in path
  // order.
  return [...new Set(rows.flatMap((row) => parseWordIds(row.word_ids)))];
}

/** The words with the user's progress and fresh details, in the order of the ids. */
export async function getWordsByIds(
  wordIds: readonly WordId[],
  userId: UserId,
): Promise<WordWithProgress[]> {
  if (wordIds.length === 0) return [];
  // Has to finish before getFullWords reads the words, or they could come without the refreshed
  // details.
  await refreshWordDetails(wordIds);
  const [words, progress] = await Promise.all([
    getFullWords(wordIds),
    getWordProgressBatch(userId, wordIds),
  ]);
  // Goes by the words that were found, so an unknown id leaves no gap. A word the user has no
  // record of gets null.
  return words.map((word) => ({ ...word, progress: progress.get(word.id) ?? null }));
}

function rowToLevel(row: LevelRow): WordLevel {
  return {
    id: row.id,
    tag: row.tag,
    levelIndex: row.level_index,
    chapterIndex: row.chapter_index,
    isBoss: row.is_boss === 1,
    wordIds: parseWordIds(row.word_ids),
  };
}

/**
 * Shared with the weak words of level progress. Text that can't be parsed gives an empty list, so
 * one bad row doesn't make a whole list of levels fail.
 */
export function parseWordIds(text: string): WordId[] {
  return safeJsonParse<WordId[]>(text, []);
}
