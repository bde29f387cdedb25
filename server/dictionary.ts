import type { WordDetails } from '@/api/words';
import type { WordId } from '@/ids';

import type { FormType } from '../tools/words/dictionaryWord';
import { placeSentences } from '../tools/words/placeSentences';
import { readDictionary, type WordWithSentences } from '../tools/words/readDictionary';

const INFLECTIONS: Record<FormType, string> = {
  plural: '复数',
  third_person: '第三人称单数',
  past: '过去式',
  past_participle: '过去分词',
  present_participle: '现在分词',
  comparative: '比较级',
  superlative: '最高级',
};

export interface DictionaryHit {
  entry: WordWithSentences;
  /** How the text that was looked up belongs to the word; none for the word itself. */
  note: string | null;
}

export interface Phrase {
  pattern: string;
  meaningCn: string;
}

interface Index {
  words: ReadonlyMap<string, WordWithSentences>;
  /** Inflected form to its word. */
  forms: ReadonlyMap<string, DictionaryHit>;
  phrases: ReadonlyMap<string, Phrase>;
}

let index: Index | null = null;

/** The whole dictionary. The first call reads it, which takes about a second. */
export function loadDictionary(): Index {
  if (index) return index;
  const words = new Map<string, WordWithSentences>();
  const forms = new Map<string, DictionaryHit>();
  const phrases = new Map<string, Phrase>();
  for (const entry of readDictionary()) {
    words.set(entry.id, entry);
    // A word tapped in a text comes without its marks: "mr", "oclock".
    if (/[.']/.test(entry.id)) forms.set(entry.id.replace(/[.']/g, ''), { entry, note: null });
    for (const { text, type } of entry.forms)
      if (!forms.has(text))
        forms.set(text, { entry, note: `${entry.word} 的${INFLECTIONS[type]}` });
    for (const { pattern, cn } of entry.collocations)
      phrases.set(pattern.toLowerCase(), { pattern, meaningCn: cn });
  }
  index = { words, forms, phrases };
  return index;
}

/** The word itself before one that it is only a form of: "saw" is a tool first. */
export function findWord(text: string): DictionaryHit | null {
  const { words, forms } = loadDictionary();
  const wanted = text.trim().toLowerCase().replaceAll('’', "'").replace(/'s$/, '');
  const entry = words.get(wanted);
  return entry ? { entry, note: null } : (forms.get(wanted) ?? null);
}

const PLURALS: [ending: RegExp, singular: string][] = [
  [/ies$/, 'y'],
  [/(?<=[sxzoi]|ch|sh)es$/, ''],
  [/s$/, ''],
];

/** The regular plurals that no word lists among its forms: "others", "thousands", "Fridays". */
export function findPlural(text: string): DictionaryHit | null {
  for (const [ending, singular] of PLURALS) {
    const entry = ending.test(text) ? findWord(text.replace(ending, singular))?.entry : undefined;
    if (entry?.meanings.some(({ pos }) => /^(?:n|num|pron)\.$/.test(pos)))
      return { entry, note: `${entry.word} 的${INFLECTIONS.plural}` };
  }
  return null;
}

export const findPhrase = (text: string): Phrase | null =>
  loadDictionary().phrases.get(text.trim().toLowerCase()) ?? null;

export const toWordDetails = (entry: WordWithSentences): WordDetails => {
  const { id } = entry;
  return {
    id: id as WordId,
    phoneticUs: entry.phoneticUs,
    phoneticUk: entry.phoneticUk,
    audioUsUrl: null,
    audioUkUrl: null,
    audioAiExplanationUrl: null,
    meanings: placeSentences(entry).map(({ pos, cn, en, register, sentence }, i) => ({
      id: `${id}:${i + 1}`,
      pos,
      meaningCn: cn,
      meaningEn: en,
      exampleEn: sentence?.en ?? null,
      exampleCn: sentence?.cn ?? null,
      orderIndex: i,
      register,
    })),
    examples: unlessEmpty(entry.sentences),
    etymology: entry.etymology,
    collocations: unlessEmpty(
      entry.collocations.map(({ pattern, cn }, i) => ({
        id: `${id}:p${i + 1}`,
        pattern,
        meaningCn: cn,
      })),
    ),
    inflections: unlessEmpty(
      entry.forms.map(({ text, type }) => ({ id: `${id}:${type}`, inflection: text, type })),
    ),
    tags: entry.libraries,
  };
};

/** Left out when empty: a list that is sent hides the one on the device. */
const unlessEmpty = <T>(list: T[]): T[] | undefined => (list.length > 0 ? list : undefined);
