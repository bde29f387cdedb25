// How many words have the sentences and definitions that they need.
import type { DictionaryWord } from '../dictionaryWord';
import type { Vocabulary } from './vocabulary';

const SCHOOL_LIBRARIES = ['小学', '初中'];
const FULL_BANDS = 2;
const LAST_BAND = 3;

/**
 * The school libraries are asked first, so their words need two sentences even with a head or in a
 * high band. Otherwise bands 1 and 2 need two, band 3 needs one, and higher bands or words with a
 * head need none.
 */
export function sentencesNeeded({ band, head, libraries }: DictionaryWord): number {
  if (SCHOOL_LIBRARIES.some((tag) => libraries.includes(tag))) return 2;
  if (head || band > LAST_BAND) return 0;
  return band <= FULL_BANDS ? 2 : 1;
}

export interface Coverage {
  /** Such as "band 1" or "小学". */
  group: string;
  /**
   * All words of the group, the missing ones included.
   */
  total: number;
  /** Words that lack something. */
  missing: string[];
}

/** Sentences by band and by school library, then definitions by band. */
export function measureCoverage(
  vocabulary: Vocabulary,
  sentences: ReadonlyMap<string, number>,
  definitions: ReadonlyMap<string, number>,
): Coverage[] {
  const words = [...vocabulary.byWord.values()];
  const measure = (
    group: string,
    members: DictionaryWord[],
    isDone: (word: DictionaryWord) => boolean,
  ): Coverage => ({
    group,
    total: members.length,
    missing: members.filter((word) => !isDone(word)).map(({ word }) => word),
  });
  // More sentences than needed do no harm. A word without any is absent from the map and counts as
  // zero.
  const hasSentences = (word: DictionaryWord) =>
    (sentences.get(word.word) ?? 0) >= sentencesNeeded(word);
  const heads = (band: number) => words.filter((word) => !word.head && word.band === band);
  // The groups overlap: a word of band 1 that is also in 小学 counts in both, so their totals must
  // not be added up.
  return [
    ...[1, 2, 3].map((band) => measure(`sentences, band ${band}`, heads(band), hasSentences)),
    ...SCHOOL_LIBRARIES.map((tag) =>
      measure(
        `sentences, ${tag}`,
        words.filter(({ libraries }) => libraries.includes(tag)),
        hasSentences,
      ),
    ),
    measure(
      'definitions of words with sentences',
      words.filter((word) => sentencesNeeded(word) > 0),
      ({ word }) => definitions.has(word),
    ),
  ];
}
