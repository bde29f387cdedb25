/*
 * Keeps a log of meetings with words and reads back what one user has learned. The encounter
 * functions work on encountered_words alone, while the two readers of learned words go to
 * word_progress joined to words, so recording an encounter changes nothing in their lists. Times
 * are stored in milliseconds, and the day counts of the callers are turned into them with DAY_MS.
 */
import type { UserId, WordId } from '@/ids';
import { DAY_MS } from '@/localDate';

import { readFirst, readRows, runWrite } from './query';
import { createRowIds } from './rowIds';

export interface RecentLearnedWord {
  wordId: WordId;
  word: string;
  learnedAt: number;
}

export interface LearnedWordWithExamples {
  wordId: WordId;
  word: string;
  /** JSON text: a list of `WordExample`. */
  examples: string;
}

const createId = createRowIds('enc');

/** A word met again in a message the learner sent, or tapped in an article. */
export async function recordEncounter(
  userId: UserId,
  wordId: WordId,
  source: 'conversation' | 'reading',
  contextSentence?: string | null,
): Promise<void> {
  // Nothing here merges meetings with the same word: the statistics count them all and the
  // different words apart. An empty sentence is stored as NULL, like a missing one.
  await runWrite(
    `INSERT INTO encountered_words (id, user_id, word_id, source, context_sentence, encountered_at)
     VALUES (?, ?, ?, ?, ?, ?)`,
    [createId(), userId, wordId, source, contextSentence || null, Date.now()],
  );
}

export async function getEncounterStats(
  userId: UserId,
): Promise<{ totalEncounters: number; uniqueWords: number }> {
  const stats = await readFirst<{ totalEncounters: number; uniqueWords: number }>(
    `SELECT COUNT(*) AS totalEncounters, COUNT(DISTINCT word_id) AS uniqueWords
     FROM encountered_words WHERE user_id = ?`,
    [userId],
  );
  // A COUNT without GROUP BY gives one row even for a user without encounters, who gets 0 and 0.
  return stats!;
}

/** Words learned in the last days, the latest first. */
export function getRecentLearnedWords(
  userId: UserId,
  days = 7,
  limit = 10,
): Promise<RecentLearnedWord[]> {
  // Words marked as skipped without ever being learned have no learned_at, so the comparison
  // leaves them out.
  return readRows<RecentLearnedWord>(
    `SELECT p.word_id AS wordId, w.word, p.learned_at AS learnedAt
     FROM word_progress p JOIN words w ON w.id = p.word_id
     WHERE p.user_id = ? AND p.status IN ('learned', 'mastered') AND p.learned_at >= ?
     ORDER BY p.learned_at DESC LIMIT ?`,
    [userId, Date.now() - days * DAY_MS, limit],
  );
}

/** Words learned some days ago that have example sentences, in random order. */
export function getLearnedWordsWithExamples(
  userId: UserId,
  fromDays = 3,
  toDays = 7,
  limit = 20,
): Promise<LearnedWordWithExamples[]> {
  const now = Date.now();
  // With the defaults, day 10 asks for words learned from day 3 to day 7. Where both example
  // columns are NULL, NOT IN isn't true either, so the word drops out.
  return readRows<LearnedWordWithExamples>(
    `SELECT p.word_id AS wordId, w.word, COALESCE(c.examples, w.examples) AS examples
     FROM word_progress p JOIN words w ON w.id = p.word_id
       LEFT JOIN word_details_cache c ON c.word_id = p.word_id
     WHERE p.user_id = ? AND p.status IN ('learned', 'mastered') AND p.learned_at BETWEEN ? AND ?
       AND COALESCE(c.examples, w.examples) NOT IN ('', '[]')
     ORDER BY RANDOM() LIMIT ?`,
    [userId, now - toDays * DAY_MS, now - fromDays * DAY_MS, limit],
  );
}
