import { findWord } from '../../../dictionary';

const MOST_WORDS = 2;
const MOST_LINKS = 2;
/** Nobody stumbles over them, though some aren't among the very commonest. */
const SMALL = /^(?:does|did|has|have|had|was|were|been|with|this|that|from)$/;

const VOWEL = /(?:aɪ|aʊ|ɔɪ|oʊ|eɪ|[aeiouæɑɒɔəɛɜɪʊʌ])ː?/g;
const NUMBERS = ['一', '二', '三', '四', '五', '六'] as const;

/** "重音在第二个音节"; null for words of one syllable. */
export function describeStress(phonetic: string): string | null {
  const [before = '', after] = phonetic.split('ˈ');
  const place = before.match(VOWEL)?.length ?? 0;
  const count = place + (after?.match(VOWEL)?.length ?? 0);
  return after === undefined || count < 2 || !NUMBERS[place]
    ? null
    : `重音在第${NUMBERS[place]}个音节`;
}

/** The sounds of a word as it stands in the dictionary; none for its other forms. */
const soundOf = (word: string): string | null => {
  const hit = findWord(word);
  return hit && hit.note === null ? hit.entry.phoneticUs : null;
};

/** What to mind when the sentences are read aloud: rare words, and words that are spoken as one. */
export function hintAtReading(sentences: readonly string[]): string[] {
  const words = [...new Set(sentences.join(' ').match(/(?<![\p{L}'’])[a-z]{4,}(?![\p{L}'’])/gu))];
  const hard = words
    .flatMap((word) => {
      const entry = findWord(word)?.entry;
      const sound = soundOf(word);
      return entry && sound && !SMALL.test(word) ? [{ word, sound, band: entry.band }] : [];
    })
    .sort((a, b) => b.band - a.band || b.word.length - a.word.length)
    .slice(0, MOST_WORDS)
    .map(({ word, sound }) => [`${word} /${sound}/`, describeStress(sound)])
    .map((parts) => parts.filter(Boolean).join('，'));
  const links = [...new Set(sentences.flatMap(findLinks))].slice(0, MOST_LINKS);
  return [
    ...(hard.length > 0 ? [`留意 ${hard.join('；')}。`] : []),
    ...(links.length > 0 ? [`${links.join('、')} 要连起来读，中间不停顿。`] : []),
  ];
}

/** Where a word ends with a consonant and the next begins with a vowel: "get up". */
function findLinks(sentence: string): string[] {
  const words = sentence.split(' ');
  return words.flatMap((word, at) => {
    const next = words[at + 1]?.replace(/[.,!?]+$/, '');
    if (!next || !/^[a-z]+$/i.test(word) || !/^[a-z]+$/i.test(next)) return [];
    const isLinked =
      /[^aeiouæɑɒɔəɛɜɪʊʌːr]$/.test(soundOf(word) ?? '') &&
      /^ˈ?[aeiouæɑɒɔəɛɜɪʊʌ]/.test(soundOf(next) ?? '');
    return isLinked ? [`${word} ${next}`.toLowerCase().replace(/\bi\b/g, 'I')] : [];
  });
}
