// Which dictionary word a word of a text belongs to, and how early learners meet it.
import type { WordInflection } from '@/database/records';
import type { TableRow } from '../table';

export interface VocabularyWord {
  /** As the dictionary writes it. */
  word: string;
  band: number;
  libraries: string[];
  isHeadword: boolean;
  /** Its inflected forms in lower case. */
  forms: string[];
}

export interface Vocabulary {
  byWord: ReadonlyMap<string, VocabularyWord>;
  /** The easiest word that a word of a text can be ("leaves" is leaf or leave); its parts when it is joined by hyphens. */
  bandOf(token: string): number | undefined;
  /** The dictionary words that a word of a text can be a form of. */
  basesOf(token: string): readonly VocabularyWord[];
}

/** Every learner's first words count as the first band, wherever newspapers rank them ("panda"). */
const FIRST_LIBRARY = '小学';

export function createVocabulary(rows: readonly TableRow[]): Vocabulary {
  const byWord = new Map<string, VocabularyWord>();
  const byForm = new Map<string, VocabularyWord[]>();
  const addForm = (form: string, word: VocabularyWord) => {
    const known = byForm.get(form);
    if (!known) byForm.set(form, [word]);
    else if (!known.includes(word)) known.push(word);
  };
  for (const row of rows) {
    const inflections =
      row.inflections === '[]' ? [] : (JSON.parse(row.inflections!) as WordInflection[]);
    const word: VocabularyWord = {
      word: row.word!,
      band: Number(row.bnc_coca_level),
      libraries: JSON.parse(row.tags!) as string[],
      isHeadword: row.is_headword === '1',
      forms: inflections.map(({ inflection }) => inflection.toLowerCase()),
    };
    byWord.set(word.word, word);
    for (const form of [word.word.toLowerCase(), ...word.forms]) addForm(form, word);
  }

  const basesOf = (token: string) => byForm.get(token) ?? [];
  const bandOf = (token: string): number | undefined => {
    const bases = basesOf(token);
    if (bases.length) {
      return Math.min(
        ...bases.map(({ band, libraries }) => (libraries.includes(FIRST_LIBRARY) ? 1 : band)),
      );
    }
    if (!token.includes('-')) return undefined;
    const parts = token.split('-').map(bandOf);
    return parts.some((band) => band === undefined) ? undefined : Math.max(...(parts as number[]));
  };
  return { byWord, basesOf, bandOf };
}
