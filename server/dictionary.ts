import type { WordCollocation, WordDetails, WordInflection, WordMeaning } from '@/api/words';
import type { WordId } from '@/ids';

import { readDictionary } from '../tools/words/readDictionary';
import type { TableRow } from '../tools/words/table';

const INFLECTIONS: Record<string, string | undefined> = {
  plural: '复数',
  third_person: '第三人称单数',
  past: '过去式',
  past_participle: '过去分词',
  present_participle: '现在分词',
  comparative: '比较级',
  superlative: '最高级',
};

export interface DictionaryHit {
  row: TableRow;
  /** How the text that was looked up belongs to the word; none for the word itself. */
  note: string | null;
}

export interface Phrase {
  pattern: string;
  meaningCn: string;
  row: TableRow;
}

interface Index {
  words: ReadonlyMap<string, TableRow>;
  /** Inflected form to its word. */
  forms: ReadonlyMap<string, DictionaryHit>;
  phrases: ReadonlyMap<string, Phrase>;
}

let index: Index | null = null;

/** The whole dictionary. The first call reads it, which takes about a second. */
export function loadDictionary(): Index {
  if (index) return index;
  const words = new Map<string, TableRow>();
  const forms = new Map<string, DictionaryHit>();
  const phrases = new Map<string, Phrase>();
  for (const row of readDictionary()) {
    words.set(row.id ?? '', row);
    for (const { inflection, type } of parseList<WordInflection>(row.inflections)) {
      const kind = INFLECTIONS[type];
      if (!forms.has(inflection))
        forms.set(inflection, { row, note: `${row.word} 的${kind ?? '变化形式'}` });
    }
    for (const { pattern, meaningCn } of parseList<WordCollocation>(row.collocations))
      if (meaningCn) phrases.set(pattern.toLowerCase(), { pattern, meaningCn, row });
  }
  index = { words, forms, phrases };
  return index;
}

/** The word itself before one that it is only a form of: "saw" is a tool first. */
export function findWord(text: string): DictionaryHit | null {
  const { words, forms } = loadDictionary();
  const wanted = text.trim().toLowerCase().replaceAll('’', "'").replace(/'s$/, '');
  const row = words.get(wanted);
  return row ? { row, note: null } : (forms.get(wanted) ?? null);
}

export const findPhrase = (text: string): Phrase | null =>
  loadDictionary().phrases.get(text.trim().toLowerCase()) ?? null;

export const getMeanings = (row: TableRow): WordMeaning[] => parseList<WordMeaning>(row.meanings);

export const toWordDetails = (row: TableRow): WordDetails => ({
  id: row.id as WordId,
  phoneticUs: row.phonetic_us || null,
  phoneticUk: row.phonetic_uk || null,
  audioUsUrl: row.audio_url_us || null,
  audioUkUrl: row.audio_url_uk || null,
  audioAiExplanationUrl: row.audio_ai_explanation_url || null,
  meanings: getMeanings(row),
  examples: parseFilledList(row.examples),
  etymology: row.etymology ? (JSON.parse(row.etymology) as WordDetails['etymology']) : null,
  collocations: parseFilledList(row.collocations),
  inflections: parseFilledList(row.inflections),
  tags: parseList(row.tags),
});

const parseList = <T>(json: string | undefined): T[] => (json ? (JSON.parse(json) as T[]) : []);

/** Left out when empty: a list that is sent hides the one on the device. */
const parseFilledList = <T>(json: string | undefined): T[] | undefined => {
  const list = parseList<T>(json);
  return list.length > 0 ? list : undefined;
};
