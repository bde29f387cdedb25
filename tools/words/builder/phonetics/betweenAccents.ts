// For words that only one of the two sources has.
import { SILENT_R } from './britishIpa';
import { tidyStress } from './stress';

export function americanToBritish(us: string, word: string): string {
  const longA = word.includes('o') ? 'ɒ' : 'ɑː';
  return tidyStress(
    us
      .replace(/oʊ/g, 'əʊ')
      .replace(/ɑː(?!r)/g, longA)
      .replace(/(ɪ|e|ʊ)r(?![ˈˌ]?[æɑɒɔəɜeɪiʊuʌa])/g, '$1ə')
      .replace(SILENT_R, ''),
  );
}

/** The r comes back where the spelling has one. */
export function britishToAmerican(uk: string, word: string): string {
  let us = uk
    .replace(/əʊ/g, 'oʊ')
    .replace(/ɒ/g, 'ɑː')
    .replace(/ɜː/g, 'ɜːr')
    .replace(/(?<![aeɔ])ɪə(?!r)/g, 'ɪr')
    .replace(/eə(?!r)/g, 'er')
    .replace(/ʊə(?!r)/g, 'ʊr');
  if (/ar(?![aeiouy])|ar$/.test(word) && !/are$/.test(word)) us = us.replace(/ɑː(?!r)/, 'ɑːr');
  if (/o[ou]?r(?![aeiouy])|ore/.test(word)) us = us.replace(/ɔː(?!r)/, 'ɔːr');
  if (/(er|or|ar|our|ure)s?$/.test(word)) us = us.replace(/ə(s|z)?$/, 'ər$1');
  return us.replace(/rr/g, 'r');
}
