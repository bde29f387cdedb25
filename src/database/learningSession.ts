/*
 * Picks new words for a learning session and marks them, so that later selections pass them over.
 * Picking and marking happen in one write transaction; the full words and their progress are read
 * after it. Other code can set marks through addLearningSessionWords, and
 * resetLearningSessionWords clears them all. Marks are checked by word id alone, so they count for
 * whichever user asks.
 */
import type { UserId, WordId } from '@/ids';
import type { Execute } from '@/platform/sqlite/types';
import { shuffleArray } from '@/shuffleArray';

import { placeholders, runWrite, runWriteEach, runWriteTransaction } from './query';
import type { WordWithProgress } from './records';
import { allOf, type Condition, hasTag } from './wordConditions';
import { ensureWordDetails, getFullWords } from './wordDetails';
import { getWordProgressBatch } from './wordProgress';

export interface LearningSelection {
  userId: UserId;
  /** None means the whole dictionary. */
  tags?: readonly string[];
  /**
   * An upper bound: fewer words come back when not enough are eligible.
   */
  totalCount: number;
  /** The bounds of the frequency bands; they count only together. */
  bncLevelMin?: number;
  bncLevelMax?: number;
}

/**
 * OR IGNORE lets a word that is already marked pass without an error.
 */
const MARK_WORD = 'INSERT OR IGNORE INTO learning_session_words (word_id) VALUES (?)';

/** Random words that the user has never touched; each is handed out once until the marks are reset. */
export async function selectWordsForLearning(
  selection: LearningSelection,
): Promise<WordWithProgress[]> {
  // Were the marks written after the transaction, a second selection could pick the same words in
  // between.
  const ids = await runWriteTransaction(async (execute) => {
    const picked = await pickWords(execute, selection);
    for (const id of picked) await execute(MARK_WORD, [id]);
    return picked;
  });
  const [words, progress] = await Promise.all([
    getFullWords(ids),
    getWordProgressBatch(selection.userId, ids),
  ]);
  // Not awaited, so the selection does not wait for the details; the empty catch keeps a failure
  // from becoming an unhandled rejection.
  ensureWordDetails(ids).catch(() => {}); // the words are complete enough without
  // Also mixes in the words of other bands, which pickWords puts last.
  return shuffleArray(words.map((word) => ({ ...word, progress: progress.get(word.id) ?? null })));
}

export async function addLearningSessionWords(wordIds: readonly WordId[]): Promise<void> {
  await runWriteEach(
    MARK_WORD,
    wordIds.map((id) => [id]),
  );
}

export async function resetLearningSessionWords(): Promise<void> {
  await runWrite('DELETE FROM learning_session_words');
}

/** Words of the wanted bands first; when they are too few, words of any band. */
async function pickWords(execute: Execute, selection: LearningSelection): Promise<WordId[]> {
  const { userId, tags = [], totalCount, bncLevelMin, bncLevelMax } = selection;
  // Both picks below share these conditions, so words from other bands are also untouched,
  // unmarked and of the wanted tags.
  const eligible: Condition[] = [
    {
      sql: `NOT EXISTS (SELECT 1 FROM word_progress p WHERE p.word_id = w.id AND p.user_id = ?)
        AND NOT EXISTS (SELECT 1 FROM learning_session_words s WHERE s.word_id = w.id)`,
      params: [userId],
    },
    ...(tags.length > 0 ? [hasTag(tags)] : []),
  ];
  const pick = async (count: number, conditions: readonly Condition[]): Promise<WordId[]> => {
    const { sql, params } = allOf(conditions);
    const { rows } = await execute<{ id: WordId }>(
      `SELECT w.id FROM words w WHERE ${sql} ORDER BY RANDOM() LIMIT ?`,
      [...params, count],
    );
    return rows.map(({ id }) => id);
  };
  // Compared with undefined, so that a bound of 0 still counts.
  if (bncLevelMin === undefined || bncLevelMax === undefined) return pick(totalCount, eligible);
  // BETWEEN is never true for NULL, so words without a band can come only from the second pick.
  const inBands = await pick(totalCount, [
    ...eligible,
    { sql: 'w.bnc_coca_level BETWEEN ? AND ?', params: [bncLevelMin, bncLevelMax] },
  ]);
  if (inBands.length === totalCount) return inBands;
  // If 20 are wanted and the bands give 12, this asks for 8 more. The 12 are not marked yet at
  // this point, so they must be excluded by id or they could be drawn twice.
  const others = await pick(totalCount - inBands.length, [
    ...eligible,
    { sql: `w.id NOT IN (${placeholders(inBands)})`, params: inBands },
  ]);
  return [...inBands, ...others];
}
