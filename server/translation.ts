/*
 * Translates between Chinese and English sentence by sentence. Each sentence is taken apart into
 * leading blanks, core and end marks. The core is looked up as a whole first, and goes word by
 * word only if that finds nothing; there the longest match at each place wins. End marks are
 * converted on their own. For English, the dictionary is turned round once, on first use, and then
 * kept.
 */
import { capitalize } from './capitalize';
import { SMALL_CHINESE_WORDS, SMALL_WORDS } from './content/phrases';
import { findPhrase, findWord, loadDictionary } from './dictionary';
import { findSentence } from './sentences';

/**
 * A translation without a language model: known sentences as people say them, all others word by word
 * from the dictionary, in the order of the original.
 */
export function translate(text: string, to: 'zh' | 'en'): string {
  const toChinese = to === 'zh';
  return splitSentences(text, to)
    .map((sentence) => {
      const { before, core, end } = partsOf(sentence);
      // Nothing but blanks and marks: passed on as it is.
      if (!core) return sentence;
      const known = findKnown(core, to);
      // Chinese is written without blanks between sentences, so `before` is kept for English
      // alone.
      return toChinese
        ? (known ?? toChineseWords(core)) + toChineseEnd(end)
        : before + (known ?? toEnglishWords(core)) + toEnglishEnd(end);
    })
    .join('')
    .trim();
}

/** Whether the translation of the whole text is one that people say. */
export const isKnownPhrase = (text: string, to: 'zh' | 'en'): boolean =>
  splitSentences(text, to).every((sentence) => {
    const { core } = partsOf(sentence);
    // A piece without words counts as known, so stray marks don't spoil the answer.
    return !core || findKnown(core, to) !== undefined;
  });

/** Some were translated together. */
const splitSentences = (text: string, to: 'zh' | 'en'): string[] =>
  findSentence(text, OTHER[to]) ? [text] : text.split(/(?<=[.!?。！？\n])/);

function partsOf(sentence: string): { before: string; core: string; end: string } {
  // The core matches as little as it can, which leaves all closing marks and blanks to the end: "
  // Hello there!? " gives " ", "Hello there" and "!? ". The s flag lets a core run across line
  // breaks.
  const [, before = '', core = '', end = ''] = /^(\s*)(.*?)([\s.!?。！？]*)$/s.exec(sentence) ?? [];
  return { before, core, end };
}

const OTHER = { zh: 'en', en: 'zh' } as const;

const findKnown = (core: string, to: 'zh' | 'en'): string | undefined => {
  const sentence = findSentence(core, OTHER[to]);
  // The stored translation loses its own end mark, since translate appends the converted mark of
  // the input.
  return sentence ? partsOf(sentence[to]).core : findTerm(core, to);
};

/** A single word or a phrase of the dictionary. */
function findTerm(text: string, to: 'zh' | 'en'): string | undefined {
  const term = normalize(text.trim());
  if (to === 'en') return smallChineseWords.get(term) || getEnglishWords().get(term);
  const meaning = findPhrase(term)?.meaningCn ?? findWord(term)?.entry.meaningCn;
  // With `||` an empty sense counts as not found, so the caller falls back to translating word by
  // word.
  return smallWords.get(term) || mainSense(meaning ?? '') || undefined;
}

const normalize = (text: string): string => text.toLowerCase().replaceAll('’', "'");

const ENDS = [
  ['.', '。'],
  ['!', '！'],
  ['?', '？'],
  [',', '，'],
] as const;

/**
 * Removes blanks but keeps line breaks, so "? " becomes "？" and a new line stays one.
 */
const toChineseEnd = (end: string): string =>
  ENDS.reduce((text, [en, zh]) => text.replaceAll(en, zh), end.replace(/[^\S\n]+/g, ''));

/**
 * Chinese marks carry no blank after them, so one is added; a surplus at the very end is trimmed
 * by translate.
 */
const toEnglishEnd = (end: string): string =>
  ENDS.reduce((text, [en, zh]) => text.replaceAll(zh, `${en} `), end);

const LONGEST_PHRASE = 4;

const smallWords = new Map(Object.entries(SMALL_WORDS));
const smallChineseWords = new Map(Object.entries(SMALL_CHINESE_WORDS));

/** The first sense without its bracketed remarks: "跑；经营" gives "跑". */
const mainSense = (meaning: string): string =>
  meaning
    .replace(/（.*?）/g, '')
    .split(/[；，、;,]/)[0]
    ?.trim() ?? '';

function toChineseWords(sentence: string): string {
  // Apostrophes and hyphens stay inside a word, and any other mark is a piece of its own: "Don't
  // stop, Ann" gives "don't", "stop", "," and "ann".
  const words = normalize(sentence).match(/[\p{L}\p{N}'-]+|[^\s\p{L}\p{N}]/gu) ?? [];
  const translated: string[] = [];
  for (let start = 0; start < words.length;) {
    const phrase = phraseAt(words, start);
    if (phrase) {
      translated.push(mainSense(phrase.meaningCn));
      start += phrase.length;
      continue;
    }
    const word = words[start] ?? '';
    translated.push(
      smallWords.get(word) ?? (mainSense(findWord(word)?.entry.meaningCn ?? '') || word),
    );
    start += 1;
  }
  return toChineseEnd(translated.join(''));
}

function phraseAt(words: readonly string[], start: number) {
  // Tries four words, then three, then two, so a longer phrase wins over a shorter one inside it.
  // Near the end the slice may hold fewer words than `length`; the caller then steps past the end,
  // which just ends its loop.
  for (let length = LONGEST_PHRASE; length > 1; length -= 1) {
    const phrase = findPhrase(words.slice(start, start + length).join(' '));
    if (phrase) return { ...phrase, length };
  }
  return null;
}

let englishWords: ReadonlyMap<string, string> | null = null;

/** Rarer words would only hide what people say: "methinks" for 我想. */
const RAREST_BAND = 10;

/** Chinese sense to the most frequent English word that has it. */
function getEnglishWords(): ReadonlyMap<string, string> {
  if (englishWords) return englishWords;
  const found = new Map<string, { word: string; band: number }>();
  for (const { word, band, meaningCn } of loadDictionary().words.values()) {
    if (band > RAREST_BAND) continue;
    for (const sense of meaningCn.split(/[；，]/)) {
      const known = found.get(sense);
      // A lower band wins; with equal bands the word that comes first in the dictionary stays.
      if (!known || band < known.band) found.set(sense, { word, band });
    }
  }
  englishWords = new Map([...found].map(([sense, { word }]) => [sense, word]));
  return englishWords;
}

const LONGEST_CHINESE_WORD = 6;

function toEnglishWords(sentence: string): string {
  const dictionary = getEnglishWords();
  // Latin words and numbers stay whole.
  const characters = sentence.match(/[\p{Script=Latin}\p{N}]+|\S/gu) ?? [];
  const translated: string[] = [];
  for (let start = 0; start < characters.length;) {
    let length = Math.min(LONGEST_CHINESE_WORD, characters.length - start);
    let word: string | undefined;
    // Shortens the piece until something matches. Without a match `length` ends at 0, so the
    // single character is kept and the step below is forced to 1, or the loop would never end.
    for (; length > 0; length -= 1) {
      const piece = characters.slice(start, start + length).join('');
      word = smallChineseWords.get(piece) ?? dictionary.get(piece);
      if (word !== undefined) break;
    }
    translated.push(word ?? characters[start] ?? '');
    start += Math.max(length, 1);
  }
  // Joining puts a blank before marks too: "yes ， I" turns into "yes ,  I", then "yes,  I", then
  // "yes, I".
  const text = toEnglishEnd(translated.filter(Boolean).join(' '))
    .replace(/ +([,.!?])/g, '$1')
    .replace(/ +/g, ' ');
  return capitalize(text);
}
