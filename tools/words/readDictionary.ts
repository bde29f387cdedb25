// The dictionary as learners get it: the built table with the sentences, definitions and collocations
// that the project writes itself.
import type { DictionaryWord } from './dictionaryWord';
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
  const sentences = groupByWord('examples');
  const definitions = groupByWord('simple-definitions');
  const collocations = groupByWord('collocations');
  return readTable(ids).map((entry) => {
    const definition = definitions.get(entry.word)?.[0]?.[0];
    const [main, ...others] = entry.meanings;
    return {
      ...entry,
      meanings: definition ? [{ ...main!, en: definition }, ...others] : entry.meanings,
      collocations:
        collocations.get(entry.word)?.map(([pattern, cn]) => ({ pattern: pattern!, cn: cn! })) ??
        entry.collocations,
      sentences:
        sentences.get(entry.word)?.map(([en, cn, pos]) => ({ en: en!, cn: cn!, pos })) ?? [],
    };
  });
}

/** Word → its rows without the word. */
function groupByWord(folder: PartFolder): Map<string, string[][]> {
  const groups = new Map<string, string[][]>();
  for (const [word, ...cells] of partFiles(folder).flatMap(readTsv)) {
    groups.set(word!, [...(groups.get(word!) ?? []), cells]);
  }
  return groups;
}
