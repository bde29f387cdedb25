// The dictionary as learners get it: the built table with the sentences, definitions and collocations
// that the project writes itself.
import type { WordCollocation, WordExample, WordMeaning } from '@/database/records';
import { partFiles, type PartFolder } from './inputs';
import { readTable, type TableRow } from './table';
import { readTsv } from './tsv';

export function readDictionary(wanted?: (id: string) => boolean): TableRow[] {
  const examples = groupByWord('examples');
  const definitions = groupByWord('simple-definitions');
  const collocations = groupByWord('collocations');
  return readTable(wanted).map((row) => {
    const word = row.word!;
    const meanings = JSON.parse(row.meanings!) as WordMeaning[];
    const sentences = (examples.get(word) ?? []).map(([en, cn]): WordExample => ({
      en: en!,
      cn: cn!,
    }));
    const definition = definitions.get(word)?.[0]?.[0];
    const phrases = (collocations.get(word) ?? []).map(
      ([pattern, meaningCn], i): WordCollocation => ({
        id: `${row.id}:p${i + 1}`,
        pattern: pattern!,
        meaningCn: meaningCn!,
        examples: [],
      }),
    );
    if (sentences[0]) {
      meanings[0]!.exampleEn = sentences[0].en;
      meanings[0]!.exampleCn = sentences[0].cn;
    }
    if (definition) meanings[0]!.meaningEn = definition;
    return {
      ...row,
      meaning_en: definition ?? row.meaning_en!,
      meanings: JSON.stringify(meanings),
      examples: JSON.stringify(sentences),
      collocations: phrases.length ? JSON.stringify(phrases) : row.collocations!,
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
