/*
 * Saves a learner's sentences with their scores, and reads them back as a word's history or as a
 * user's average. Records are only added here, not changed. A missing score is stored as null and
 * not as 0, which getSentenceStats needs to leave it out of the average.
 */
import type { SentenceEvaluation } from '@/api';
import type { UserId, WordId } from '@/ids';

import { type Alongside, readFirst, readRows, runWrite } from './query';
import { createRowIds } from './rowIds';

/** A sentence that the learner wrote with a word, and what the server thought of it. */
export interface SentenceChallengeRecord {
  id: string;
  userId: UserId;
  wordId: WordId;
  sentence: string;
  grammarScore: number | null;
  usageScore: number | null;
  naturalScore: number | null;
  overallScore: number | null;
  feedback: string | null;
  improvedSentence: string | null;
  createdAt: number;
}

/**
 * The names must match the table's columns, since SELECT * fills this type and nothing checks it
 * at run time.
 */
interface ChallengeRow {
  id: string;
  user_id: UserId;
  word_id: WordId;
  sentence: string;
  grammar_score: number | null;
  usage_score: number | null;
  natural_score: number | null;
  overall_score: number | null;
  feedback: string | null;
  improved_sentence: string | null;
  created_at: number;
}

/**
 * Shared by all saves: a generator made anew for each would start its counter at 1 again.
 */
const createId = createRowIds('sc');

/** Gives the new record's id. */
export async function saveSentenceChallenge(
  userId: UserId,
  wordId: WordId,
  sentence: string,
  evaluation?: Partial<SentenceEvaluation>,
  alongside: Alongside | null = null,
): Promise<string> {
  const id = createId();
  // `??` keeps a score of 0 and turns just the absent parts of an evaluation into null.
  await runWrite(
    `INSERT INTO sentence_challenges (id, user_id, word_id, sentence, grammar_score, usage_score,
       natural_score, overall_score, feedback, improved_sentence, created_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    [
      id,
      userId,
      wordId,
      sentence,
      evaluation?.grammarScore ?? null,
      evaluation?.usageScore ?? null,
      evaluation?.naturalScore ?? null,
      evaluation?.overallScore ?? null,
      evaluation?.feedback ?? null,
      evaluation?.improvedSentence ?? null,
      Date.now(),
    ],
    alongside,
  );
  return id;
}

/** What the user wrote with the word, the latest first. */
export async function getSentenceHistory(
  userId: UserId,
  wordId: WordId,
): Promise<SentenceChallengeRecord[]> {
  // The rowid settles ties: of two sentences saved in the same millisecond, the one inserted later
  // comes first.
  const rows = await readRows<ChallengeRow>(
    `SELECT * FROM sentence_challenges WHERE word_id = ? AND user_id = ?
     ORDER BY created_at DESC, rowid DESC`,
    [wordId, userId],
  );
  return rows.map((row) => ({
    id: row.id,
    userId: row.user_id,
    wordId: row.word_id,
    sentence: row.sentence,
    grammarScore: row.grammar_score,
    usageScore: row.usage_score,
    naturalScore: row.natural_score,
    overallScore: row.overall_score,
    feedback: row.feedback,
    improvedSentence: row.improved_sentence,
    createdAt: row.created_at,
  }));
}

/** Sentences without a score don't count. */
export async function getSentenceStats(
  userId: UserId,
): Promise<{ totalCount: number; avgScore: number }> {
  // An aggregate without GROUP BY gives one row even for a user without sentences, hence the `!`
  // below. COUNT and AVG of a column skip NULL: scores of 80, NULL and 91 give 2 and 85.5.
  const stats = await readFirst<{ count: number; average: number | null }>(
    `SELECT COUNT(overall_score) AS count, AVG(overall_score) AS average
     FROM sentence_challenges WHERE user_id = ?`,
    [userId],
  );
  // 85.5 becomes 86. AVG is null when there are no scores, and the result is then 0.
  return { totalCount: stats!.count, avgScore: Math.round(stats!.average ?? 0) };
}
