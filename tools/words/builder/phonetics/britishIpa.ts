// British pronunciation: the source's older notation → IPA as learners' dictionaries write it.
import { countSyllables, tidyStress } from './stress';

const VOWEL = /[æɑɒɔəɜeɪiʊuʌa]/;
const IPA_ONLY = /^[ˈˌæɑɒɔəɜeɪiʊuʌaːbdfhjklmnprstvwzðŋɡʃʒθ]+$/;
/** An r that no vowel follows is silent in British speech. */
export const SILENT_R = /r(?![ˈˌ]?[æɑɒɔəɜeɪiʊuʌa])/g;

const NOTATION: [RegExp, string][] = [
  [/\\:?/g, 'ə:'],
  [/\^/g, 'g'],
  [/[єεɛ]/g, 'e'],
  [/[ә@]/g, 'ə'],
  [/['ˊ]/g, 'ˈ'],
  [/[.,]/g, 'ˌ'],
  [/:/g, 'ː'],
  [/g/g, 'ɡ'],
  [/-/g, ''],
  [/\(r\)$/, ''],
  [/[()]/g, ''],
  [/ɒi|ɔi|ɔɪ/g, 'ɔɪ'],
  [/ɒː/g, 'ɔː'],
  [/ɔ(?![ːɪ])/g, 'ɒ'],
  [/aː/g, 'ɑː'],
  [/o(?!ʊ)/g, 'ɒ'],
  [/ɑ(?!ː)/g, 'ɑː'],
  [/əː/g, 'ɜː'],
  [/ɜ(?!ː)/g, 'ɜː'],
  [/ai/g, 'aɪ'],
  [/ei/g, 'eɪ'],
  [/au/g, 'aʊ'],
  [/əu/g, 'əʊ'],
  [/i(?!ː)/g, 'ɪ'],
  [/u(?!ː)/g, 'ʊ'],
  [/a(?![ɪʊ])/g, 'æ'],
  [SILENT_R, ''],
];

/** Null when the transcription can't be read. */
export function readBritishIpa(raw: string | null): string | null {
  const text = firstTranscription(raw ?? '');
  if (!text || /oʊ|ɚ|ɝ|-$|^-/.test(text)) return null;
  let ipa = NOTATION.reduce((s, [from, to]) => s.replace(from, to), text);
  ipa = weakenVowels(ipa).replace(/hw/g, 'w');
  if (!IPA_ONLY.test(ipa) || !VOWEL.test(ipa)) return null;
  if (/əj|j(?![ˈˌ]?[æɑɒɔəɜeɪiʊuʌa])/.test(ipa)) return null;
  // a long word without any mark tells too little
  return countSyllables(ipa) > 1 && !/[ˈˌ]/.test(ipa) ? null : tidyStress(ipa);
}

function firstTranscription(raw: string): string {
  const text = raw
    .trim()
    .split(/[;；]|,\s+/)[0]!
    .replace(/^(\S{5,})\s.*$/, '$1')
    .replace(/\s/g, '')
    .replace(/^\[|\]$/g, '')
    .replace(/,$/, '');
  // "bæθ,bɑ:θ": two transcriptions, not a stress mark
  const [first, second] = text.split(/[.,]/);
  const sound = (part: string) => part.replace(/'/, '')[0];
  const isSecondWhole = first && second && second.length >= first.length - 1;
  return isSecondWhole && sound(second) === sound(first) ? first : text;
}

/** Weak final and prevocalic [ɪ], [ʊ] are written i, u ("happy", "radio", "influence"). */
function weakenVowels(ipa: string): string {
  const final = ipa.replace(/ɪ$/, (vowel, at: number) =>
    /[aeɔ]/.test(ipa[at - 1] ?? '') ? vowel : 'i',
  );
  return final.replace(
    /([ˈˌ]?)([^ˈˌæɑɒɔəɜeɪiʊuʌaː]*)(ɪ|ʊ)(?=[əæɒeɑ])/g,
    (match, mark: string, onset: string, vowel: string, at: number) => {
      const before = final[at - 1];
      if (mark || at === 0 || (before && /[aeɔə]/.test(before) && !onset)) return match;
      return mark + onset + (vowel === 'ɪ' ? 'i' : 'u');
    },
  );
}
