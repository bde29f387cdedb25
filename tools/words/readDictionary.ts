// The dictionary as learners get it: the built table with the meanings, sentences, definitions and collocations
// that the project writes itself.
import { contentCharacters, shortMeaning } from './builder/chineseGlosses';
import { findCoarse } from './coarseLanguage';
import { correctWord, readCorrections } from './corrections';
import type { DictionaryWord, Meaning } from './dictionaryWord';
import { partFiles, type PartFolder } from './inputs';
import { readTable } from './table';
import { readTsv } from './tsv';

export interface Sentence {
  en: string;
  cn: string;
  /** Said where the translation does not tell which meaning the sentence shows. */
  pos?: string | undefined;
}

export interface WordWithSentences extends DictionaryWord {
  sentences: Sentence[];
}

/** The definitions of the sources are too hard for learners before this level. */
const FIRST_HARD_LEVEL = 5;

export function readDictionary(ids?: ReadonlySet<string>): WordWithSentences[] {
  const corrections = readCorrections();
  const written = groupByWord('meanings');
  const sentences = groupByWord('examples');
  const definitions = groupByWord('simple-definitions');
  const collocations = groupByWord('collocations');
  const words = readTable(ids).flatMap((built): WordWithSentences[] => {
    const entry = correctWord(built, corrections);
    /** A British spelling has the meanings and the definition of the American one. */
    const rowsOf = (groups: ReadonlyMap<string, string[][]>) =>
      groups.get(entry.spellingOf ?? '') ?? groups.get(entry.word);
    const meanings =
      rowsOf(written)?.map((row) => defineBy(entry, toMeaning(row))) ??
      leaveOutCoarse(entry.meanings);
    const [main, ...others] = meanings;
    if (!main || findCoarse(entry.word)) return [];
    const definition = rowsOf(definitions)?.[0]?.[0];
    return [
      {
        ...entry,
        meaningCn: shortMeaning(main.cn.split('；')),
        meanings: definition ? [{ ...main, en: definition }, ...others] : meanings,
        collocations:
          collocations.get(entry.word)?.map(([pattern, cn]) => ({ pattern: pattern!, cn: cn! })) ??
          entry.collocations.filter(({ pattern, cn }) => !findCoarse(pattern) && !findCoarse(cn)),
        sentences:
          sentences.get(entry.word)?.map(([en, cn, pos]) => ({ en: en!, cn: cn!, pos })) ?? [],
      },
    ];
  });
  const held = new Set(words.map(({ id }) => id));
  return words.map((word) =>
    word.head && !ids && !held.has(word.head) ? { ...word, head: null } : word,
  );
}

/** "家伙（口语）": the note is the meaning's register. */
function toMeaning([pos, cn, en]: string[]): Meaning {
  const plain = cn!.replaceAll('（口语）', '');
  return { pos: pos!, cn: plain, en: en || null, register: plain === cn ? null : '口语' };
}

/** The built table's definition, where it belongs to the same sense. */
function defineBy({ level, meanings }: DictionaryWord, meaning: Meaning): Meaning {
  if (meaning.en || level < FIRST_HARD_LEVEL) return meaning;
  const built = meanings.find(({ pos }) => pos === meaning.pos);
  const [wanted, known] = [meaning, built].map((one) =>
    contentCharacters(one?.cn.split('；')[0] ?? ''),
  );
  const shared = [...wanted!].filter((char) => known!.has(char)).length;
  const isSame = shared >= Math.max(wanted!.size, known!.size) / 2;
  return built?.en && isSame && !findCoarse(built.en) ? { ...meaning, en: built.en } : meaning;
}

/** What nobody has read yet: without coarse senses and definitions, and without what is left of nothing. */
const leaveOutCoarse = (meanings: readonly Meaning[]): Meaning[] =>
  meanings.flatMap((meaning) => {
    const senses = meaning.cn.split('；').filter((sense) => !findCoarse(sense));
    if (!senses.length) return [];
    return { ...meaning, cn: senses.join('；'), en: unlessCoarse(meaning.en) };
  });

const unlessCoarse = (text: string | null) => (text && findCoarse(text) ? null : text);

/** Word → its rows without the word. */
function groupByWord(folder: PartFolder): Map<string, string[][]> {
  const groups = new Map<string, string[][]>();
  for (const [word, ...cells] of partFiles(folder).flatMap(readTsv)) {
    groups.set(word!, [...(groups.get(word!) ?? []), cells]);
  }
  return groups;
}
