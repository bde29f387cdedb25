/*
 * Gives a word its American and British transcription, each from its own source where possible and
 * otherwise derived from the other accent. Abbreviations read letter by letter and the fixed table
 * are answered first, without a look at the sources. After that the British text is read before
 * the American list, because its stress helps to choose among several American candidates. Both
 * fields are null only when neither source yields anything.
 */
import type { Pronunciations } from '../sources/readCmu';
import { arpabetToIpa } from './arpabetToIpa';
import { americanToBritish, britishToAmerican } from './betweenAccents';
import { readBritishIpa } from './britishIpa';
import { stressPosition } from './stress';

export interface Phonetics {
  us: string | null;
  uk: string | null;
}

/** Words with two pronunciations: the American and the British one of the main meaning. */
// prettier-ignore
const FIXED: Record<string, [us: string, uk: string]> = {
  bow: ['baʊ', 'baʊ'], live: ['lɪv', 'lɪv'], read: ['riːd', 'riːd'], lead: ['liːd', 'liːd'], wind: ['wɪnd', 'wɪnd'],
  tear: ['tɪr', 'tɪə'], close: ['kloʊz', 'kləʊz'], use: ['juːz', 'juːz'], record: ['ˈrekərd', 'ˈrekɔːd'],
  row: ['roʊ', 'rəʊ'], wound: ['wuːnd', 'wuːnd'], minute: ['ˈmɪnɪt', 'ˈmɪnɪt'], desert: ['ˈdezərt', 'ˈdezət'],
  object: ['ˈɑːbdʒekt', 'ˈɒbdʒɪkt'], project: ['ˈprɑːdʒekt', 'ˈprɒdʒekt'], content: ['ˈkɑːntent', 'ˈkɒntent'],
  contract: ['ˈkɑːntrækt', 'ˈkɒntrækt'], present: ['ˈpreznt', 'ˈpreznt'], August: ['ˈɔːɡəst', 'ˈɔːɡəst'],
  employee: ['ɪmˈplɔɪiː', 'ɪmˈplɔɪiː'], our: ['ˈaʊər', 'ˈaʊə'], export: ['ˈekspɔːrt', 'ˈekspɔːt'],
  sow: ['soʊ', 'səʊ'], sewer: ['ˈsuːər', 'ˈsuːə'], polish: ['ˈpɑːlɪʃ', 'ˈpɒlɪʃ'], a: ['ə', 'ə'], of: ['əv', 'əv'],
  often: ['ˈɔːfn', 'ˈɒfn'], separate: ['ˈseprət', 'ˈseprət'],
};
const LETTERS: Record<string, string> = {
  C: 'siː',
  D: 'diː',
  E: 'iː',
  P: 'piː',
  T: 'tiː',
  V: 'viː',
};

/** `british` is the source's transcription, in its older notation. */
export function phoneticsOf(
  word: string,
  british: string | null,
  american: Pronunciations,
): Phonetics {
  // Capitals only, and every letter must be in the table: "TV" gives "tiːˈviː", with the stress on
  // the last letter.
  const spelled = [...word].map((letter) => LETTERS[letter]);
  if (!spelled.includes(undefined)) {
    const text = `${spelled.slice(0, -1).join('')}ˈ${spelled.at(-1)}`;
    return { us: text, uk: text };
  }
  // The word keeps its case here, so "August" is fixed but "august" is not. hasOwn keeps a word
  // like "constructor" from finding an inherited property.
  const fixed = Object.hasOwn(FIXED, word) ? FIXED[word] : undefined;
  if (fixed) return { us: fixed[0], uk: fixed[1] };

  const lower = word.toLowerCase();
  const uk = readBritishIpa(british);
  const target = uk ? britishToAmerican(uk, lower) : null;
  const candidates = (american.get(lower) ?? []).map(arpabetToIpa);
  if (target) {
    // of several American pronunciations the first whose stress lies where the British has it
    const distance = (ipa: string) => Math.abs(stressPosition(ipa) - stressPosition(target));
    // The sort is stable, so equally distant candidates keep the source's order. With the target's
    // stress after one syllable, a candidate stressed there (distance 0) passes one stressed at
    // the start (distance 1).
    candidates.sort((a, b) => distance(a) - distance(b));
  }
  const us = candidates[0] ?? target;
  return { us, uk: uk ?? (us && americanToBritish(us, lower)) };
}
