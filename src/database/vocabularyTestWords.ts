/*
 * Draws the words to ask in a vocabulary test and the wrong meanings to set beside the right one,
 * both at random from the dictionary. Question words come from exactly one band. Wrong meanings
 * are gathered band by band, going outwards until there are enough, first with the part of speech
 * asked for and then without.
 */
import type { WordId } from '@/ids';

import { withoutSharedGlosses } from '@/sharesGloss';

import { placeholders, readCount, readRows } from './query';
import type { VocabTestWord } from './records';
import { rowToVocabTestWord, type VocabTestWordRow } from './rowMappers';
import { listBandsAround } from './vocabularyModel';
import { SUITS_EVERYBODY } from './wordConditions';

/**
 * Binds one value, the band, which must lead the parameters.
 */
const IS_TEST_WORD = "is_headword = 1 AND bnc_coca_level = ? AND meaning_cn <> ''";
/** How many bands away a wrong answer may come from. */
const DISTRACTOR_BANDS = 10;
/** Meanings drawn beyond the number asked for: some share a gloss with the answer. */
const SPARE = 5;

/**
 * Null tells that the band has no suitable word left outside the excluded ones.
 */
export async function getWordForVocabularyTest(
  level: number,
  excludeIds: readonly WordId[] = [],
): Promise<VocabTestWord | null> {
  return (await getWordsByBncCocaLevel(level, 1, excludeIds))[0] ?? null;
}

export async function getWordsByBncCocaLevel(
  level: number,
  count: number,
  excludeIds: readonly WordId[] = [],
): Promise<VocabTestWord[]> {
  const rows = await readRows<VocabTestWordRow>(
    `SELECT id, word, meaning_cn, pos, phonetic_us, bnc_coca_level FROM words
     WHERE ${IS_TEST_WORD} AND ${SUITS_EVERYBODY} AND id NOT IN (${placeholders(excludeIds)})
     ORDER BY RANDOM() LIMIT ?`,
    [level, ...excludeIds, count],
  );
  return rows.map(rowToVocabTestWord);
}

export function getHeadwordCountByLevel(level: number): Promise<number> {
  return readCount(`SELECT COUNT(*) AS count FROM words WHERE ${IS_TEST_WORD}`, [level]);
}

/** Wrong answers for a question: of the same part of speech where there are enough, from the nearest bands. */
export async function getDistractorMeanings(
  level: number,
  excludeIds: readonly WordId[],
  pos?: string,
  excludeMeaning?: string,
  count = 3,
): Promise<string[]> {
  // Shared by both passes: the second goes on from what the first found.
  let meanings: string[] = [];
  if (pos) await collect('AND pos = ?', [pos]);
  await collect('', []);
  return meanings;

  async function collect(condition: string, values: string[]): Promise<void> {
    for (const band of listBandsAround(level, DISTRACTOR_BANDS)) {
      // Once the list is full, the remaining bands and the second pass cost no query.
      if (meanings.length >= count) return;
      // Bars repeats across bands and passes; DISTINCT bars them only within one query.
      const taken = excludeMeaning ? [...meanings, excludeMeaning] : meanings;
      // With three wanted and one in hand, this draws up to 3 - 1 + 5 = 7.
      const rows = await readRows<{ meaning_cn: string }>(
        `SELECT DISTINCT meaning_cn FROM words
         WHERE bnc_coca_level = ? AND meaning_cn <> '' AND ${SUITS_EVERYBODY} ${condition}
           AND id NOT IN (${placeholders(excludeIds)}) AND meaning_cn NOT IN (${placeholders(taken)})
         ORDER BY RANDOM() LIMIT ?`,
        [band, ...values, ...excludeIds, ...taken, count - meanings.length + SPARE],
      );
      const drawn = rows.map((row) => row.meaning_cn);
      // Earlier finds go in front, so the cut falls on the spares of the farther band.
      meanings = withoutSharedGlosses(excludeMeaning ?? '', [...meanings, ...drawn]).slice(
        0,
        count,
      );
    }
  }
}
