// Where the stress marks of an IPA transcription stand.

const NUCLEUS =
  /aɪ|aʊ|eɪ|ɔɪ|əʊ|oʊ|ɪə|eə|ʊə|[æɑɒɔəɜeɪiʊuʌ]ː?|(?<=[bdfɡkpstvzʃʒθðnm])[ln](?=[dtsz]?$)/g;

export const countSyllables = (ipa: string) => (ipa.match(NUCLEUS) ?? []).length;

/** The number of syllables before the main stress. */
export const stressPosition = (ipa: string) =>
  countSyllables(ipa.slice(0, Math.max(0, ipa.indexOf('ˈ'))));

/** No mark on one-syllable words, no second mark after the main stress. */
export function tidyStress(ipa: string): string {
  if (countSyllables(ipa) < 2) return ipa.replace(/[ˈˌ]/g, '');
  const main = ipa.indexOf('ˈ');
  if (main < 0) return ipa.replace('ˌ', 'ˈ');
  return ipa.slice(0, main + 1) + ipa.slice(main + 1).replace(/[ˈˌ]/g, '');
}
