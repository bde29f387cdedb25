// What a reader mended in the built table: sounds, and which words a library teaches.
import { join } from 'node:path';
import { levelOf } from './builder/libraries';
import { type DictionaryWord, LIBRARIES } from './dictionaryWord';
import { readTsv } from './tsv';

export interface Corrections {
  /** Word → American and British sound. */
  sounds: ReadonlyMap<string, readonly [us: string, uk: string]>;
  /** Library → ids of words that it has too, or that it hasn't. */
  added: ReadonlyMap<string, ReadonlySet<string>>;
  removed: ReadonlyMap<string, ReadonlySet<string>>;
}

const read = (name: string) => readTsv(join(__dirname, 'corrections', name));

/**
 * Picks the rows of one sign, "+" or "-". Several rows for one library are merged into one set,
 * and the ids in a cell must be separated by a comma and a space.
 */
function readLists(sign: string): Map<string, Set<string>> {
  const lists = new Map<string, Set<string>>();
  for (const [library, rowSign, words] of read('libraries.tsv'))
    if (rowSign === sign)
      lists.set(library!, new Set([...(lists.get(library!) ?? []), ...words!.split(', ')]));
  return lists;
}

export const readCorrections = (): Corrections => ({
  sounds: new Map(read('sounds.tsv').map(([word, us, uk]) => [word!, [us!, uk!]])),
  added: readLists('+'),
  removed: readLists('-'),
});

export function correctWord(
  word: DictionaryWord,
  { sounds, added, removed }: Corrections,
): DictionaryWord {
  // A row that names the American spelling reaches the British one too, through spellingOf.
  const ids = [word.id, word.spellingOf ?? word.id];
  const isIn = (lists: Corrections['added'], library: string) =>
    ids.some((id) => lists.get(library)?.has(id));
  // Sounds are looked up by the written word, not by the id, and both are replaced together.
  const [phoneticUs, phoneticUk] = sounds.get(word.word) ?? [word.phoneticUs, word.phoneticUk];
  // An addition wins over a removal of the same word. Filtering LIBRARIES also puts the result in
  // that fixed order, without duplicates.
  const libraries = LIBRARIES.filter(
    (library) =>
      isIn(added, library) || (word.libraries.includes(library) && !isIn(removed, library)),
  );
  // The level is worked out anew only when the list of libraries differs; otherwise the built
  // level stands. The comparison is of joined text, so a different order counts as a change too.
  const isMoved = libraries.join() !== word.libraries.join();
  return {
    ...word,
    phoneticUs,
    phoneticUk,
    libraries,
    level: isMoved ? levelOf(libraries, word.band) : word.level,
  };
}
