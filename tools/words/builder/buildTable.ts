// From the sources to the dictionary table. The same sources give the same table.
import type { Collocation, DictionaryWord } from '../dictionaryWord';
import { assignBands, type BandedEntry } from './assignBands';
import { shortMeaning } from './chineseGlosses';
import { chooseMeanings } from './chooseMeanings';
import { collectPhrases } from './collectPhrases';
import { defineInEnglish } from './defineInEnglish';
import type { Entries, Sources } from './entry';
import { etymologyOf } from './etymologyOf';
import { inflectionsOf } from './inflectionsOf';
import { levelOf, librariesOf } from './libraries';
import { linkFamilies } from './linkFamilies';
import { linkSpellings } from './linkSpellings';
import { rankEntries } from './ranks';
import { selectEntries } from './selectEntries';
import { soundOf } from './soundOf';
import { createWordParts, type WordParts } from './wordParts';

export function buildTable(sources: Sources): DictionaryWord[] {
  const entries = selectEntries(sources);
  // This and the next calls change the entries in place and build on one another: `chooseMeanings`
  // hands a variant the meanings of the entry it points to, and `assignBands` follows both kinds
  // of links through `headOf` and sorts by rank.
  linkSpellings(entries, sources.spellings);
  rankEntries(entries);
  linkFamilies(entries);
  // Deletes the entries that end up without a meaning; `defineInEnglish` and `toWord` read
  // `meanings[0]` unchecked, so they must come later.
  chooseMeanings(entries, sources);
  defineInEnglish(entries, sources);
  // Keys are unique in the map, so this plain comparison fixes the row order, whatever the locale.
  const words = assignBands(entries, sources).sort((a, b) => (a.entry.key < b.entry.key ? -1 : 1));
  // `assignBands` has left out some entries; a phrase whose content word is among them is dropped,
  // as it would have no row to stand in.
  const held = new Set(words.map(({ entry }) => entry.key));
  const phrases = collectPhrases(sources, (key) => held.has(key));
  const parts = createWordParts(sources.tables.wordParts, sources.tables.unsplit);
  return words.map((word) => toWord(word, { sources, entries, phrases, parts }));
}

interface Context {
  sources: Sources;
  entries: Entries;
  phrases: ReadonlyMap<string, Collocation[]>;
  parts: WordParts;
}

function toWord(
  banded: BandedEntry,
  { sources, entries, phrases, parts }: Context,
): DictionaryWord {
  const { entry, head, band } = banded;
  const { us, uk } = soundOf(entry, entries, sources.pronunciations);
  const libraries = librariesOf(banded);
  // `head` is null where `headOf` ends at the entry itself, otherwise it is a key; `spellingOf`
  // holds the written word instead.
  return {
    id: entry.key,
    word: entry.word,
    phoneticUs: us,
    phoneticUk: uk,
    meaningCn: shortMeaning(entry.meanings[0]!.senses),
    level: levelOf(libraries, band),
    band,
    head: head === entry ? null : head.key,
    spellingOf: entry.variantOf?.word ?? null,
    meanings: entry.meanings.map(({ pos, senses, en, register }) => ({
      pos,
      cn: senses.join('；'),
      en,
      register,
    })),
    etymology: etymologyOf(banded, entries, parts),
    collocations: phrases.get(entry.key) ?? [],
    forms: inflectionsOf(entry, sources.spellings),
    libraries,
  };
}
