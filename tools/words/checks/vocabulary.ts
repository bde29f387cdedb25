// Which dictionary word a word of a text belongs to, and how early learners meet it.
import type { DictionaryWord } from '../dictionaryWord';

export interface Vocabulary {
  byWord: ReadonlyMap<string, DictionaryWord>;
  /** The easiest word that a word of a text can be ("leaves" is leaf or leave); its parts when it is joined by hyphens. */
  bandOf(token: string): number | undefined;
  /** The dictionary words that a word of a text can be a form of. */
  basesOf(token: string): readonly DictionaryWord[];
}

export function createVocabulary(words: readonly DictionaryWord[]): Vocabulary {
  const byWord = new Map<string, DictionaryWord>();
  const byForm = new Map<string, DictionaryWord[]>();
  const addForm = (form: string, word: DictionaryWord) => {
    const known = byForm.get(form);
    if (!known) byForm.set(form, [word]);
    else if (!known.includes(word)) known.push(word);
  };
  for (const word of words) {
    byWord.set(word.word, word);
    // whoever knows "ice cream" can read "cream"
    const parts = word.word.includes(' ') ? word.word.split(' ') : [];
    for (const form of [word.word, ...parts, ...word.forms.map(({ text }) => text)])
      addForm(form.toLowerCase(), word);
  }

  const basesOf = (token: string) => byForm.get(token) ?? [];
  const bandOf = (token: string): number | undefined => {
    const bases = basesOf(token);
    if (bases.length) return Math.min(...bases.map(({ band }) => band));
    if (!token.includes('-')) return undefined;
    const parts = token.split('-').map(bandOf);
    return parts.some((band) => band === undefined) ? undefined : Math.max(...(parts as number[]));
  };
  return { byWord, basesOf, bandOf };
}
