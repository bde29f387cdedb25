// What a word is made of, as learners see it.
import type { Etymology } from '../dictionaryWord';
import type { BandedEntry } from './assignBands';
import { contentCharacters } from './chineseGlosses';
import type { Entries, Entry } from './entry';
import { splitWord, type WordPart, type WordParts } from './wordParts';

/** Nobody has checked how rarer words are split. */
const LAST_BAND = 16;
/** Endings that plain words have by chance too often (teammate, mustard). */
// prettier-ignore
const CHANCE_ENDINGS = new Set(['ate', 'an', 'ar', 'il', 'id', 'us', 'um', 'ite', 'ine', 'ile', 'en', 'uate', 'iate']);

export function etymologyOf(
  { entry, band }: BandedEntry,
  entries: Entries,
  parts: WordParts,
): Etymology | null {
  if (band > LAST_BAND || entry.name || /\W/.test(entry.word)) return null;
  if (parts.unsplit.has(entry.key)) return null;
  const split = splitWord(entry.key, parts);
  const derived = split ? null : splitDerived(entry, entries, parts);
  if (!split && !derived) return null;
  const { prefix, suffixes } = (split ?? derived)!;
  const suffix = suffixes.at(-1); // the last one makes the part of speech
  const middle = split ? split.root.form : derived!.base.key;
  return {
    ...(prefix && {
      prefix: `${prefix.form}-`,
      prefixMeaning: prefixMeaning(entry, prefix, entries),
    }),
    ...(split && { root: split.root.name, rootMeaning: split.root.meaning }),
    ...(suffix && { suffix: `-${suffix.form}`, suffixMeaning: suffixMeaning(entry, suffix) }),
    analysis: [
      ...(prefix ? [`${prefix.form}-`] : []),
      middle,
      ...suffixes.map(({ form }) => `-${form}`),
    ].join(' + '),
  };
}

interface Derivation {
  prefix: WordPart | null;
  base: Entry;
  suffixes: WordPart[];
}

/** un + happy, care + ful: an affix on a better known word whose Chinese meaning overlaps. */
function splitDerived(entry: Entry, entries: Entries, parts: WordParts): Derivation | null {
  const word = entry.key;
  const findBase = (text: string) => {
    const base = text.length > 2 && text !== word ? entries.get(text) : undefined;
    return base && base.rank < entry.rank * 1.5 && shareMeaning(entry, base) ? base : undefined;
  };
  for (let n = Math.min(7, word.length - 3); n >= 2; n--) {
    const ending = word.slice(-n);
    const suffix = CHANCE_ENDINGS.has(ending) ? undefined : parts.suffixes.get(ending)?.[0];
    const stem = word.slice(0, -n);
    const stems = [stem, `${stem}e`, stem.replace(/i$/, 'y'), stem.replace(/(.)\1$/, '$1')];
    const stemBase = stems.map(findBase).find(Boolean);
    if (suffix && stemBase) return { prefix: null, base: stemBase, suffixes: [suffix] };
    const prefix = parts.prefixes.get(word.slice(0, n))?.[0];
    const base = findBase(word.slice(n));
    if (prefix && base) return { prefix, base, suffixes: [] };
  }
  return null;
}

function shareMeaning(a: Entry, b: Entry): boolean {
  const charactersOf = ({ meanings }: Entry) =>
    contentCharacters(meanings.flatMap(({ senses }) => senses).join(''));
  const others = charactersOf(b);
  return [...charactersOf(a)].some((char) => others.has(char));
}

/** in-, a-, an- say "not" in some words and a direction in others; the Chinese meaning or the rest of the word tells which. */
function prefixMeaning(entry: Entry, { form, meaning }: WordPart, entries: Entries): string {
  const rest = entry.key.slice(form.length);
  const denies = /^[不非无未没]/.test(entry.meanings[0]!.senses[0]!);
  const isAdjective = entries.get(rest)?.meanings[0]!.pos === 'adj.';
  if (['in', 'im', 'il', 'ir'].includes(form) && (denies || isAdjective)) return '不；非';
  if ((form === 'an' && /^[aeiou]/.test(rest)) || (form === 'a' && denies)) return '无；不';
  return form === 'a' && /^s[cpt]/.test(rest) ? '向；朝' : meaning;
}

/** "friendly" is an adjective, "slowly" an adverb. */
const suffixMeaning = (entry: Entry, { form, meaning }: WordPart) =>
  form === 'ly' && entry.meanings[0]!.pos === 'adj.' ? '像…的；有…性质的（形容词）' : meaning;
