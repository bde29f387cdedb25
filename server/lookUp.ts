/*
 * Turns a text that somebody looks up into one flat answer, found or not. The text is tried as a
 * word, a plural, a contraction and finally a phrase, and the first success decides. Each answer
 * starts from the one made by `nothing`, so fields that a source can't fill keep its empty values.
 */
import type { AiWordLookup } from '@/api/words';
import type { WordId } from '@/ids';

import { type DictionaryHit, findPhrase, findPlural, findWord } from './dictionary';

const ENDINGS: Record<string, string> = {
  "n't": 'not',
  "'ll": 'will',
  "'re": 'are',
  "'ve": 'have',
  "'m": 'am',
  "'d": 'would 或 had',
};
/** What is left of the verb before "n't". */
const SHORTENED: Record<string, string> = { wo: 'will', ca: 'can', sha: 'shall' };

/** "she'll" is found as "she", with the remark that it stands for "she will". */
function findContraction(text: string): DictionaryHit | null {
  // Curly apostrophes become straight before matching, as the keys of ENDINGS have straight ones.
  // "Won’t" gives the stem "wo" and the ending "n't".
  const [, stem = '', ending = ''] =
    /^([a-z]+?)(n't|'(?:ll|re|ve|m|d))$/.exec(text.trim().toLowerCase().replaceAll('’', "'")) ?? [];
  const word = SHORTENED[stem] ?? stem;
  const hit = findWord(word);
  if (!hit) return null;
  const { entry, note } = hit;
  return { entry, note: `${note ? word : entry.word} ${ENDINGS[ending]} 的缩写` };
}

const nothing = (text: string): AiWordLookup => ({
  text,
  found: false,
  lemma: null,
  phonetic: null,
  partOfSpeech: null,
  meaning: null,
  meanings: [],
  notes: null,
  source: 'none',
  wordId: null,
  audioUrlUs: null,
  audioUrlUk: null,
});

export function lookUp(text: string): AiWordLookup {
  const hit = findWord(text) ?? findPlural(text) ?? findContraction(text);
  const phrase = hit ? null : findPhrase(text);
  if (phrase)
    return {
      ...nothing(text),
      found: true,
      lemma: phrase.pattern,
      partOfSpeech: 'phr.',
      meaning: phrase.meaningCn,
      meanings: [{ pos: 'phr.', definition: phrase.meaningCn }],
      source: 'dictionary',
    };
  if (!hit) return nothing(text);
  const { entry, note } = hit;
  return {
    ...nothing(text),
    found: true,
    lemma: entry.word,
    phonetic: entry.phoneticUs ?? entry.phoneticUk,
    partOfSpeech: entry.meanings[0]?.pos ?? null,
    meaning: entry.meaningCn,
    meanings: entry.meanings.map(({ pos, cn }) => ({ pos, definition: cn })),
    notes: note,
    source: 'dictionary',
    wordId: entry.id as WordId,
  };
}
