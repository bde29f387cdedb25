import type { WordId } from '@/ids';
import { createLog } from '@/log';
import { withoutSharedGlosses } from '@/sharesGloss';

import { allOf, startsWith, SUITS_EVERYBODY } from './wordConditions';
import { readRows } from './query';

const log = createLog('Distractors');

/** A random text may be the answer in other words, or one of the two near ones again. */
const UNUSABLE = 3;
/** Common glosses stand at many words. */
const UNUSABLE_MEANINGS = 12;
/** Words drawn beyond the number asked for, since some may lack the text. */
const SPARE = 20;

export function getRandomWords(excludeWordId: WordId, count = 3): Promise<string[]> {
  return getRandomTexts('word', excludeWordId, count);
}

export function getRandomMeanings(excludeWordId: WordId, count = 3): Promise<string[]> {
  return getRandomTexts('meaning_cn', excludeWordId, count);
}

/** Wrong answers for a question whose answer is the word: of the same root, then alike, then any. */
export async function getSmartDistractorWords(
  wordId: WordId,
  wordText: string,
  count = 3,
): Promise<string[]> {
  const isAnswer = (word: string) => word.toLowerCase() === wordText.toLowerCase();
  const near = [
    ...(await orNothing(getSameRootWords(wordId, 1))),
    ...(await orNothing(getSimilarWords(wordText, wordId, 1))),
  ];
  const found = new Set(near.filter((word) => !isAnswer(word)));
  if (found.size < count) {
    const random = await getRandomWords(wordId, count + UNUSABLE);
    addUpTo(count, found, random.filter((word) => !isAnswer(word)));
  }
  return [...found].slice(0, count);
}

/** Wrong answers for a question whose answer is the word's Chinese meaning; no two of them are both true. */
export async function getSmartDistractorMeanings(
  wordId: WordId,
  meaningCn: string,
  count = 3,
): Promise<string[]> {
  const near = await orNothing(getSameRootMeanings(wordId, meaningCn));
  const random = await getRandomMeanings(wordId, count + UNUSABLE_MEANINGS);
  return withoutSharedGlosses(meaningCn, [...near, ...random]).slice(0, count);
}

function addUpTo(count: number, found: Set<string>, texts: readonly string[]): void {
  for (const text of texts) if (found.size < count) found.add(text);
}

/** Up to this frequency band, words suit every learner. */
const EASIEST_BANDS = 3;
const RAREST_BAND = 25;

/**
 * Rather words that are no rarer than the one asked. Draws from an index that holds no texts, so that the
 * whole dictionary isn't read for three words.
 */
async function getRandomTexts(
  column: 'word' | 'meaning_cn',
  excludeWordId: WordId,
  count: number,
): Promise<string[]> {
  const rows = await readRows<{ text: string }>(
    `SELECT ${column} AS text FROM words
     WHERE ${column} <> '' AND ${SUITS_EVERYBODY} AND rowid IN (
       SELECT rowid FROM words WHERE rowid IS NOT (SELECT rowid FROM words WHERE id = ?)
       ORDER BY IFNULL(bnc_coca_level > MAX(?, IFNULL(
         (SELECT bnc_coca_level FROM words WHERE id = ?), ?)), 1), RANDOM() LIMIT ?)
     ORDER BY RANDOM() LIMIT ?`,
    [excludeWordId, EASIEST_BANDS, excludeWordId, RAREST_BAND, count + SPARE, count],
  );
  return rows.map(({ text }) => text);
}

const SHARES_ROOT = `etymology_root = (SELECT NULLIF(etymology_root, '') FROM words WHERE id = ?) AND id <> ? AND ${SUITS_EVERYBODY}`;

async function getSameRootWords(wordId: WordId, count = 1): Promise<string[]> {
  const rows = await readRows<{ word: string }>(
    `SELECT word FROM words WHERE ${SHARES_ROOT} ORDER BY RANDOM() LIMIT ?`,
    [wordId, wordId, count],
  );
  return rows.map(({ word }) => word);
}

async function getSameRootMeanings(wordId: WordId, meaningCn: string): Promise<string[]> {
  const rows = await readRows<{ meaning_cn: string }>(
    `SELECT meaning_cn FROM words WHERE ${SHARES_ROOT} AND meaning_cn <> ? ORDER BY RANDOM() LIMIT 1`,
    [wordId, wordId, meaningCn],
  );
  return rows.map(({ meaning_cn }) => meaning_cn);
}

/** Words that begin with the same two letters and are about as long. */
async function getSimilarWords(
  wordText: string,
  excludeWordId: WordId,
  count = 1,
): Promise<string[]> {
  const letters = [...wordText];
  if (letters.length < 2) return [];
  const { sql, params } = allOf([
    startsWith(letters.slice(0, 2).join('')),
    {
      sql: 'LENGTH(w.word) BETWEEN ? AND ?',
      params: [Math.max(2, letters.length - 2), letters.length + 2],
    },
    { sql: 'w.id <> ? AND w.word <> ? COLLATE NOCASE', params: [excludeWordId, wordText] },
    { sql: SUITS_EVERYBODY, params: [] },
  ]);
  const rows = await readRows<{ word: string }>(
    `SELECT w.word FROM words w WHERE ${sql} ORDER BY RANDOM() LIMIT ?`,
    [...params, count],
  );
  return rows.map(({ word }) => word);
}

/** Random words still fill the answers when a look-up of near ones fails. */
async function orNothing(words: Promise<string[]>): Promise<string[]> {
  try {
    return await words;
  } catch (error) {
    log.warn('No near words:', error);
    return [];
  }
}
