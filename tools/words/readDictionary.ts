// The dictionary as learners get it: the built table with the sentences, definitions and collocations
// that the project writes itself.
import { shortMeaning } from './builder/chineseGlosses';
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

export function readDictionary(ids?: ReadonlySet<string>): WordWithSentences[] {
  const corrections = readCorrections();
  const written = groupByWord('meanings');
  const sentences = groupByWord('examples');
  const definitions = groupByWord('simple-definitions');
  const collocations = groupByWord('collocations');
  return readTable(ids).map((built) => {
    const entry = correctWord(built, corrections);
    const definition = definitions.get(entry.word)?.[0]?.[0];
    const meanings = written.get(entry.word)?.map(toMeaning) ?? entry.meanings;
    const [main, ...others] = meanings;
    return {
      ...entry,
      meaningCn: meanings === entry.meanings ? entry.meaningCn : shortMeaning(main!.cn.split('；')),
      meanings: definition ? [{ ...main!, en: definition }, ...others] : meanings,
      collocations:
        collocations.get(entry.word)?.map(([pattern, cn]) => ({ pattern: pattern!, cn: cn! })) ??
        entry.collocations,
      sentences:
        sentences.get(entry.word)?.map(([en, cn, pos]) => ({ en: en!, cn: cn!, pos })) ?? [],
    };
  });
}

/** "家伙（口语）": the note is the meaning's register. */
function toMeaning([pos, cn, en]: string[]): Meaning {
  const plain = cn!.replaceAll('（口语）', '');
  return { pos: pos!, cn: plain, en: en || null, register: plain === cn ? null : '口语' };
}

/** Word → its rows without the word. */
function groupByWord(folder: PartFolder): Map<string, string[][]> {
  const groups = new Map<string, string[][]>();
  for (const [word, ...cells] of partFiles(folder).flatMap(readTsv)) {
    groups.set(word!, [...(groups.get(word!) ?? []), cells]);
  }
  return groups;
}
